/*
 * Fetches the page list of one edition's issue and stores it, clearing pages that have changed
 * since the last time. runPageListStep makes the request and calls handleList with the answer,
 * which builds the record and gives it to storePageList. clearPages compares the new pages with
 * those in the edition's file and deletes the files of the changed ones, together with the
 * articles their boxes pointed to.
 */
import { getLocalContent } from '@/foundation/localContent';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import { articleFileName, getArticleFolder } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { deletePageData } from '@/store/slices/contentData';
import type { setReadingEditionData } from '@/store/slices/readingData';
import type { AppThunk } from '@/store/types';
import { asText } from '../asText';
import { bareId } from '../bareId';
import { deleteFiles, type FileToDelete, filesOfPage } from '../pageList/deletePageFiles';
import { type PageListStep, runPageListStep } from '../pageList/runPageListStep';
import { storePageList, type UnchangedPageList } from '../pageList/storePageList';
import type { FcmsIssuePages } from './documents';
import { getfCMSPagesFromPageJson } from './pages';

const log = applog.extend('fetchFCMSPageList');

/** The articles behind the boxes of a page. */
const articlesOfPage = (pubday: string, edition: string, { page, boxlist = [] }: PageEntry): FileToDelete[] =>
  boxlist.flatMap(({ uuid }) => {
    // An article's file may be named by the full or the bare id, so both are tried. The set drops
    // the second when they are equal.
    const ids = uuid ? new Set([uuid, bareId(uuid)]) : [];
    return [...ids].map((id) => ({
      label: `article ${id} of page ${page}`,
      path: () => getArticleFolder(pubday, edition) + pathSegment(`${articleFileName(id)}.json`),
    }));
  });

/** Deletes the files of pages whose stamp differs from the one in the edition's file. */
async function clearPages(pages: PageEntry[], step: PageListStep): Promise<void> {
  const { dispatch, pubday, edition, paper, fileUri, isAborted } = step;
  const { name } = edition;
  // Without an old list there is nothing to compare. The map below is then empty and no page is
  // cleared.
  const before = await getLocalContent(fileUri, name, paper, step.setReadingEditionData, dispatch).catch(() => {
    log.info('No old pages data found for comparison');
  });
  const pagesBefore = new Map(before?.pages.map((page) => [page.id, page]));
  const clearPage = async (page: PageEntry) => {
    const old = pagesBefore.get(page.id);
    // A change needs a stamp on both sides. A page that has none, now or before, is left alone.
    const isChanged = old?.modified && page.modified && old.modified !== page.modified;
    // The abort is looked at after the old list has been read, as the step may have ended
    // meanwhile. An id that is no number above 0 gives false or NaN here and is skipped.
    if (isAborted() || !old || !isChanged || !(Number(page.id) > 0)) return;
    log.info(`page ${page.page} changed: ${pubday}/${page.id}/${old.modified}/${page.modified}`);
    dispatch(deletePageData(pubday, page.id));
    // The articles come from the old page, since the new one may no longer have the boxes that led
    // to them.
    await deleteFiles([...filesOfPage(pubday, name, page), ...articlesOfPage(pubday, name, old)], log);
  };
  await Promise.all(pages.map(clearPage));
}

async function handleList(content: unknown, step: PageListStep) {
  const { pubday, edition, usePdf, paper } = step;
  // An answer of null is read as an empty object and ends in the warning below.
  const { issue } = (content || {}) as { issue?: FcmsIssuePages };
  if (!issue) {
    log.warn('no data found!');
    return undefined;
  }
  const { pages } = getfCMSPagesFromPageJson(issue, usePdf);
  // The stamp of the whole issue. The pages carry their own, and clearPages goes by those.
  const stamp = asText(issue.pageContentChanged);
  const record = { paper, edition: edition.name, pubday, uuid: edition.uuid, pages, modified: stamp };
  return storePageList(step, {
    record: stripEmptyItemsFromObject(record) as EditionRecord,
    stamp,
    // Passed as a function, so that storePageList decides whether and when it runs. It has to read
    // the edition's file before the new list is written there, or each page would be compared with
    // itself and none cleared.
    clearPages: () => clearPages(pages, step),
  });
}

/** Gets an edition's page list from the fCMS server; `modified` is false when it is the one in the store. */
export const fetchfCMSPageList =
  (
    pubday: string,
    edition: IssuedEdition,
    usePdf: boolean,
    signal: AbortSignal | undefined,
    online: boolean | null | undefined,
    setRecord: typeof setReadingEditionData,
    paper: string | undefined,
  ): AppThunk<Promise<EditionRecord | UnchangedPageList | undefined>> =>
  (dispatch) =>
    dispatch(
      runPageListStep(
        { pubday, edition, usePdf, signal, online, setReadingEditionData: setRecord, paper },
        {
          name: 'fetchfCMSPageList',
          log,
          url: edition.pagesUrl ?? '',
          fetch: { type: 'json' },
          alertsFailure: true,
          handleList,
        },
      ),
    );
