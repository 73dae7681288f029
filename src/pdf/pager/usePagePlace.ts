import { startTransition, useState } from 'react';
import type { PageEntry } from '@/foundation/records/page';
import { getPdfPageIndex, holdsNumber, type PageMap, type PageMapEntry } from '../pages/pageMap';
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
  { pageMap, pageno = 0, askedPage, startPage, startPageId, date }: Wanted & { pageMap: PageMap },
): Pick<Place, 'index' | 'travel'> | undefined {
  const isSameMap = pageMap === known.pageMap;
  const here = isSameMap ? known.index : findSamePlace(pageMap, known.pageMap[known.index]);
  /** Numbers can come twice: who names no page means the one on show if it has the number. */
  const find = (number: number, id: PageEntry['id'] | undefined) => {
    const entry = pageMap[here];
    return id === undefined && entry && holdsNumber(entry, number) ? here : getPdfPageIndex(pageMap, number, id);
  };
  // The reader of articles, open above the pages, has come to another one.
  if (askedPage && askedPage !== known.askedPage) return { index: find(pageno, askedPage.id), travel: 'jump' };
  if (date !== undefined && date !== known.date) {
    return { index: find(startPage, startPageId), travel: isSameMap ? 'glide' : 'jump' };
  }
  if (date === undefined && startPage !== 0 && startPage !== known.startPage) {
    return { index: find(startPage, startPageId), travel: 'jump' };
  }
  // The strip must not move for nothing: it may have been swiped on already.
  const isSamePlace = here === known.index && pageMap.length === known.pageMap.length;
  return isSamePlace ? undefined : { index: here, travel: 'jump' };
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
  const isChanged = (['askedPage', 'date', 'startPage'] as const).some((name) => known[name] !== start[name]);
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
