/*
 * Requests one edition's page list as XML and stores it as the edition's record, with the bound-in
 * ads attached. The ads are loaded before the list; their references wait in a variable of the
 * outer thunk until handleList puts them into the record. handleList turns the XML tree into
 * pages, completes their ids and addresses and leaves the storing to storePageList. A failure
 * while loading the ads doesn't stop the page list, but an answer without a list throws.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { getEpaperUrl, selectPageListUrl } from '@/config/accessors/epaperUrl';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord, InlayRef } from '@/foundation/records/page';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import { deletePageData } from '@/store/slices/contentData';
import { setCheckEditionPreview, setEditionInlayData } from '@/store/slices/editionlist';
import type { setReadingEditionData } from '@/store/slices/readingData';
import type { AppThunk } from '@/store/types';
import { clearChangedPages } from '../pageList/clearChangedPages';
import { type PageListStep, runPageListStep } from '../pageList/runPageListStep';
import { storePageList } from '../pageList/storePageList';
import { loadInterstitialsAsInlay } from './loadInterstitialsAsInlay';
import { completePages, getPagesFromPageXml, type PageListElement } from './pages';

const log = applog.extend('fetchZarnPageList');

/** Loads the ads that are bound in and hands their records to the reader when they changed. */
const loadInlays =
  (edition: IssuedEdition, paper: string | undefined, usePdf: boolean): AppThunk<Promise<InlayRef[] | undefined>> =>
  async (dispatch, getState) => {
    try {
      const loaded = await dispatch(loadInterstitialsAsInlay(edition, paper, usePdf, log));
      // Undefined means that no ad list is configured, so the record gets no inlays and nothing is
      // dispatched.
      if (!loaded) return undefined;
      const { inlays, dataArray } = loaded;
      const { readingData, editionlist } = getState();
      // A withdrawn ad leaves no entry with a changed flag, so the counts are compared too: with 3
      // stored and 2 loaded, both unchanged, the records are still handed over.
      const storedCount = readingData.data[edition.uuid]?.inlays?.length ?? 0;
      const isChanged = inlays.some(({ changed }) => changed) || inlays.length !== storedCount;
      // Unchanged ads are dispatched as well while the edition list holds no inlayData for this
      // edition.
      if (isChanged || !editionlist.data[edition.uuid]?.inlayData) {
        dispatch(setEditionInlayData(edition.publicationDay, edition.name, edition.uuid, dataArray));
      }
      return inlays;
    } catch (error) {
      log.error('ERROR loadInterstitialsAsInlay: ', error);
      // Somebody may be reading them.
      return getState().readingData.data[edition.uuid]?.inlays;
    }
  };

async function handleList(content: unknown, inlays: InlayRef[] | undefined, step: PageListStep) {
  const { dispatch, getState, pubday, edition, usePdf, paper, isAborted } = step;
  const { name, uuid } = edition;
  // An empty answer becomes an object here, so it ends in the error below and not in a failed
  // destructuring.
  const { newsstandedition } = (content || {}) as { newsstandedition?: PageListElement };
  if (!newsstandedition) throw new Error('the answer holds no newsstandedition');
  const state = getState();
  const pageimage = selectConfig(state, 'pdfView.pageimage');
  const hasMediumPreview = selectConfig(state, 'pdfView.previewRes') === 'medium';
  const { pages: parsed, modified } = getPagesFromPageXml(newsstandedition, usePdf, pageimage, hasMediumPreview);
  // The edition's uuid goes along because a page without an id gets one built from it and its page
  // number.
  const pages = completePages(parsed, uuid, (address) =>
    getEpaperUrl(selectConfig(state, 'epaper.servername'), selectConfig(state, 'servername'), undefined, address),
  );
  const record = { paper, edition: name, pubday, uuid, pages, inlays, modifiedServer: modified };
  await storePageList(step, {
    record: stripEmptyItemsFromObject(record) as EditionRecord,
    stamp: modified,
    always: true,
    onChanged: () => dispatch(setCheckEditionPreview(pubday, name, uuid, false)),
    async clearPages() {
      await clearChangedPages(pages, {
        pubday,
        edition: name,
        log,
        isAborted,
        onChanged: ({ id }) => dispatch(deletePageData(pubday, id)),
      });
    },
  });
}

/** Gets an edition's page list from the maker's server. */
export const fetchZarnPageList =
  (
    pubday: string,
    edition: IssuedEdition,
    pagesUrl: string,
    usePdf: boolean,
    signal: AbortSignal | undefined,
    online: boolean | null | undefined,
    setRecord: typeof setReadingEditionData,
    paper: string | undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Filled by prepare and read by handleList, so prepare has to finish before the answer is
    // handled.
    let inlays: InlayRef[] | undefined;
    const request = { pubday, edition, usePdf, signal, online, setReadingEditionData: setRecord, paper };
    await dispatch(
      runPageListStep(request, {
        name: 'fetchZarnPageList',
        log,
        url: pagesUrl,
        fetch: { type: 'xml' },
        alertsFailure: false,
        // The ads come first and the address is selected last, from a fresh state, since loading
        // the ads can itself set off a ticket renewal.
        async prepare() {
          inlays = await dispatch(loadInlays(edition, paper, usePdf));
          // The reader may have got a new ticket meanwhile.
          return selectPageListUrl(getState(), edition);
        },
        handleList: (content, step) => handleList(content, inlays, step),
      }),
    );
  };
