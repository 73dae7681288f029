import { useState } from 'react';
import { getPdfPageIndex, type PageMap } from '../pages/pageMap';
import { chooseStartIndex, findSamePlace, type Start } from './startPosition';

type Wanted = Start & {
  /** Another time stamp asks for `startPage` again. */
  date: number | undefined;
};
type Place = Wanted & { pageMap: PageMap; index: number; isAnimated: boolean };

/** Where the reader goes because of what has changed since the last drawing; undefined when it stays. */
function findMove(known: Place, { pageMap, startPage, date }: Wanted & { pageMap: PageMap }) {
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
  if (known.pageMap !== pageMap || known.date !== start.date || known.startPage !== start.startPage) {
    place = { ...known, ...start, pageMap, ...findMove(known, { ...start, pageMap }) };
    setPlace(place);
  }
  const moveTo = (index: number, isAnimated: boolean) => setPlace({ ...place, index, isAnimated });
  return { index: place.index, isAnimated: place.isAnimated, moveTo };
}
