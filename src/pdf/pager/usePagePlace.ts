import { startTransition, useState } from 'react';
import { getPdfPageIndex, type PageMap, type PageMapEntry } from '../pages/pageMap';
import { chooseStartIndex, findSamePlace, type Start } from './startPosition';

type Wanted = Start & {
  /** Another time stamp asks for `startPage` again. */
  date: number | undefined;
};
/** How the strip of pages gets to a position. Where the reader has swiped, it stands already. */
export type Travel = 'jump' | 'glide' | 'swipe';
type Place = Wanted & { pageMap: PageMap; index: number; travel: Travel };

/** Where the reader goes because of what has changed since the last render; undefined when it stays. */
function findMove(
  known: Place,
  { pageMap, pageno, startPage, date }: Wanted & { pageMap: PageMap },
): Pick<Place, 'index' | 'travel'> | undefined {
  // The reader of articles, open above the pages, has come to another one.
  if (pageno && pageno !== known.pageno) return { index: getPdfPageIndex(pageMap, pageno), travel: 'jump' };
  if (date !== undefined && date !== known.date) {
    return { index: getPdfPageIndex(pageMap, startPage), travel: pageMap === known.pageMap ? 'glide' : 'jump' };
  }
  if (date === undefined && startPage !== 0 && startPage !== known.startPage) {
    return { index: getPdfPageIndex(pageMap, startPage), travel: 'jump' };
  }
  if (pageMap === known.pageMap) return undefined;
  return { index: findSamePlace(pageMap, known.pageMap[known.index]), travel: 'jump' };
}

/**
 * The position on show. It follows the page that is asked for, and keeps the one on show when the pages are arranged
 * anew.
 */
export function usePagePlace(pageMap: PageMap, start: Wanted) {
  const [known, setPlace] = useState<Place>(() => ({
    ...start,
    pageMap,
    index: chooseStartIndex(pageMap, start),
    travel: 'jump',
  }));
  let place = known;
  const isChanged = (['pageno', 'date', 'startPage'] as const).some((name) => known[name] !== start[name]);
  if (isChanged || known.pageMap !== pageMap) {
    place = { ...known, ...start, pageMap, ...findMove(known, { ...start, pageMap }) };
    setPlace(place);
  }
  return {
    index: place.index,
    travel: place.travel,
    moveTo: (index: number) => setPlace({ ...place, index, travel: 'glide' }),
    /** To the next position or the one before, if it may be opened. A swipe just before the tap may not be on record yet. */
    moveBy: (step: 1 | -1, mayOpen: (entry: PageMapEntry | undefined) => boolean) =>
      setPlace((current) => {
        const { length } = current.pageMap;
        const index = (current.index + step + length) % length;
        return mayOpen(current.pageMap[index]) ? { ...current, index, travel: 'glide' } : current;
      }),
    /** The reader has swiped there. What changes around the page gives way to the next touch. */
    settleAt: (index: number) => startTransition(() => setPlace({ ...place, index, travel: 'swipe' })),
  };
}
