import { useState } from 'react';
import { getPdfPageIndex, type PageMap } from '../pages/pageMap';
import { chooseStartIndex, findSamePlace, type Start } from './startPosition';

type Wanted = Start & {
  /** Another time stamp asks for `startPage` again. */
  date: number | undefined;
};
type Place = Wanted & { pageMap: PageMap; index: number; isAnimated: boolean };

/** Where the reader goes because of what has changed since the last render; undefined when it stays. */
function findMove(known: Place, { pageMap, pageno, startPage, date }: Wanted & { pageMap: PageMap }) {
  // The reader of articles, open above the pages, has come to another one.
  if (pageno && pageno !== known.pageno) return { index: getPdfPageIndex(pageMap, pageno), isAnimated: false };
  if (date !== undefined && date !== known.date) {
    return { index: getPdfPageIndex(pageMap, startPage), isAnimated: pageMap === known.pageMap };
  }
  if (date === undefined && startPage !== 0 && startPage !== known.startPage) {
    return { index: getPdfPageIndex(pageMap, startPage), isAnimated: false };
  }
  if (pageMap === known.pageMap) return undefined;
  return { index: findSamePlace(pageMap, known.pageMap[known.index]), isAnimated: false };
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
    isAnimated: false,
  }));
  let place = known;
  const isChanged = (['pageno', 'date', 'startPage'] as const).some((name) => known[name] !== start[name]);
  if (isChanged || known.pageMap !== pageMap) {
    place = { ...known, ...start, pageMap, ...findMove(known, { ...start, pageMap }) };
    setPlace(place);
  }
  const moveTo = (index: number, isAnimated: boolean) => setPlace({ ...place, index, isAnimated });
  return { index: place.index, isAnimated: place.isAnimated, moveTo };
}
