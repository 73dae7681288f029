import { createSelector } from '@reduxjs/toolkit';
import { selectServer } from '@/backends/backends';
import { deepEqual } from '@/foundation/deepEqual';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import type { RootState } from '@/store/types';
import { insertInlays } from './insertInlays';
import { mergeTitles } from './mergeTitles';

type Issue = Pick<IssuedEdition, 'uuid' | 'name' | 'publicationDay'>;

const isSameList = (left: readonly unknown[], right: readonly unknown[]) =>
  left.length === right.length && left.every((item, index) => item === right[index]);

/** The new list with the earlier records of all pages that are equal to them; the earlier list when all are. */
export function keepEqualPages(earlier: PageEntry[] | undefined, later: PageEntry[]): PageEntry[] {
  if (!earlier) return later;
  const pages = later.map((page, index) => {
    const former = earlier[index];
    return former && deepEqual(former, page) ? former : page;
  });
  return isSameList(earlier, pages) ? earlier : pages;
}

/**
 * Makes a selector of the pages of an edition in the order in which they are read. What it gives stays the same object
 * while its content does, and stays at all while the store has no pages.
 */
export function createReadingPages() {
  const selectList = createSelector(
    [
      (state: RootState, edition: Issue) => state.readingData.data[edition.uuid]?.pages,
      (state: RootState, edition: Issue) => state.editionlist.data[edition.uuid]?.inlayData,
    ],
    (pages, inlays) => pages && insertInlays(pages, inlays),
  );
  // Page flags change all the time while an edition loads, its titles seldom.
  const selectTitles = createSelector(
    [selectList, (state: RootState) => state.contentData.pagelist],
    (pages, pagelist) => pages?.map(({ id }) => pagelist[id]?.titles) ?? [],
    { memoizeOptions: { resultEqualityCheck: isSameList } },
  );
  const selectTitled = createSelector(
    [
      selectList,
      selectTitles,
      (_state: RootState, { name }: Issue) => name,
      (_state: RootState, { publicationDay }: Issue) => publicationDay,
    ],
    (pages, titles, name, publicationDay) =>
      pages?.map((page, index) => mergeTitles(page, titles[index], { name, publicationDay })),
  );
  let seen: PageEntry[] | undefined;
  let shown: PageEntry[] | undefined;

  return (state: RootState, edition: Issue | undefined): PageEntry[] | undefined => {
    if (!edition) return shown;
    const pages = selectServer(state).hasTitlesApart ? selectTitled(state, edition) : selectList(state, edition);
    if (pages && pages !== seen) {
      seen = pages;
      shown = keepEqualPages(shown, pages);
    }
    return shown;
  };
}
