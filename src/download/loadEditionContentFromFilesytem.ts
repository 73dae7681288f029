/*
 * Brings an edition that is stored on the device back into the store. The thunk reads the
 * edition's JSON file, passes its data on for reading, and then decides by the marker file whether
 * the page files have to be looked up or can all be taken as present. restorePages hands page
 * flags and titles over in batches and returns the flush of the last one, which its caller has to
 * run. The restoring flag goes up before the first await and comes down in the finally block,
 * however the work ends. Errors and aborts leave the edition marked as not in the filesystem.
 */
import { fitsPageFormat } from '@/backends/pageList/pageFormat';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import {
  buildPageUriByPageFolder,
  getEditionExistsFile,
  getEditionHideProgressBarFile,
  getPubdayPageFolder,
} from '@/foundation/paths';
import type { ArticleTitle } from '@/foundation/records/article';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { batch } from '@/store/batch';
import { setPageData, setPagePDFLoaded, setPagePreviewLoaded } from '@/store/slices/contentData';
import {
  type EditionLoadState,
  setEditionHasToLoad,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionLoadContent,
  setLoadingEditionDataFromFilesystem,
} from '@/store/slices/editionlist';
import type { setReadingEditionData } from '@/store/slices/readingData';
import type { AppThunk } from '@/store/types';
import { findStoredPages, type StoredPage } from './pages/findStoredPages';
import { inGrowingBatches } from './pages/growingBatches';
import { readPageTitles } from './pages/loadPageTitles';

const log = applog.extend('editionFiles');

/** The marker of a complete edition stands for all of its page files. */
const isComplete = (): StoredPage => ({ hasView: true, hasPreview: true });

/** Marks stored pages as loaded, with the titles of their articles. The last batch is left to the caller. */
const restorePages =
  (
    pubday: string,
    edition: string,
    pages: PageEntry[],
    find: (page: PageEntry) => StoredPage,
  ): AppThunk<Promise<() => void>> =>
  async (dispatch) => {
    const folder = getPubdayPageFolder(pubday, edition);
    type Page = StoredPage & { id: PageEntry['id']; titles: ArticleTitle[] | undefined };
    const restored = inGrowingBatches((list: Page[]) =>
      batch(() => {
        for (const { id, titles, hasView, hasPreview } of list) {
          // Only true is dispatched here, so a page whose file was not found keeps the flag it
          // already had.
          if (hasView) dispatch(setPagePDFLoaded(pubday, id, true));
          if (hasPreview) dispatch(setPagePreviewLoaded(pubday, id, true));
          if (titles) dispatch(setPageData(pubday, id, titles));
        }
      }),
    );
    // All are read at once, and handed over in their order.
    const reads = pages.map(async (entry) => {
      // An entry without an id has no JSON path to read. It still goes through the queue, but is
      // dropped before it reaches a batch.
      const { id, page } = entry;
      const titles = id ? await readPageTitles(buildPageUriByPageFolder(folder, id, '.json')) : undefined;
      if (!titles) log.debug(`No titles for page: ${page}`);
      return { id, titles, ...find(entry) };
    });
    for (const read of reads) {
      const page = await read;
      if (page.id) restored.add(page);
    }
    return restored.flush;
  };

/**
 * Shows an edition from the device, or the part of it that is there. When its page files are not of the wanted kind and the
 * device is online, the edition is set up to be loaded again; offline it can be read as it is.
 */
export const loadEditionContentFromFilesytem =
  (
    loadState: EditionLoadState | undefined,
    edition: IssuedEdition,
    usePdf: boolean | undefined,
    signal: AbortSignal | undefined,
    setReadingData: typeof setReadingEditionData,
    paper: string | undefined,
    online?: boolean | null,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A newpreviewLoaded of 0 stops here just like an unset one. The checks use the state that was
    // passed in, not a fresh one from the store.
    if (!loadState?.newpreviewLoaded || loadState.isLoading || loadState.contentIsLoading) return;
    if (loadState.loadingFromFilesystem) return;
    const { name, uuid, publicationDay } = edition;
    const pubday = loadState.pubday ?? publicationDay;
    const issue = `${name}/${pubday}`;
    // Taken before the first dispatch and await, so it tells how things stood at the start. An
    // edition that was already loaded then keeps its reading data.
    const wasLoaded = getState().editionlist.data[uuid]?.isLoaded === true;
    const setRestoring = (isRestoring: boolean) =>
      dispatch(setLoadingEditionDataFromFilesystem(pubday, name, uuid, isRestoring));
    const setStored = (isStored: boolean) => dispatch(setEditionIsInFilesystem(pubday, name, uuid, isStored));
    setRestoring(true);
    // The listener only logs. The work itself stops at the check after the first file lookup; a
    // later abort lets it run on, and the finally block then takes the stored flag back.
    const abort = () => log.info(`ABORTED loadEditionContentFromFilesytem: ${issue}`);
    signal?.addEventListener('abort', abort);

    const restore = async () => {
      const file = await buildEditionUriByPubdayAndUuid(pubday, name, uuid, '.json');
      const hasFile = await documents.exists(file);
      if (signal?.aborted) return;
      const marker = getEditionExistsFile(pubday, name);
      if (!hasFile) {
        log.info(`edition NOT in filesystem: ${issue}, ${file}`);
        // A marker without this file was left by another issue of the day.
        await Promise.all([documents.remove(marker), documents.remove(getEditionHideProgressBarFile(pubday, name))]);
        setStored(false);
        return;
      }
      log.info(`read edition from filesystem: ${issue}`);
      const stored: EditionRecord = JSON.parse(await documents.readText(file));
      const { pages } = stored;
      if (!wasLoaded) dispatch(setReadingData({ ...stored, edition: name, paper }));
      if (!(await documents.exists(marker))) {
        log.info(`no complete data available for publication ${issue}`);
        // The rest may never come. Pages that have changed go when the new list is there.
        const flush = await dispatch(restorePages(pubday, name, pages, await findStoredPages(pubday, name)));
        flush();
        setStored(false);
        return;
      }
      log.info(`edition exists in filesystem: ${issue}`);
      // With online null or undefined the stored edition is kept, whatever its format, because
      // only a definite true allows giving it up.
      if (online === true && !fitsPageFormat(stored, usePdf)) {
        log.warn(`view type changed, the view files will be loaded again: ${issue}`);
        // Both flags have to go: chooseContentStep answers 'is loaded' for an edition that still
        // counts as loaded, and 'restore' for one that still counts as stored, so it would not get
        // to 'load'.
        batch(() => {
          for (const { id } of pages) dispatch(setPagePDFLoaded(pubday, id, false));
          dispatch(setEditionIsLoaded(pubday, name, uuid, false));
          setStored(false);
          dispatch(setEditionHasToLoad(pubday, name, uuid, true));
          dispatch(setEditionLoadContent(pubday, name, uuid, false));
        });
        return;
      }
      const flush = await dispatch(restorePages(pubday, name, pages, isComplete));
      // The last pages and the loaded flag go out in one batch, so the edition is not reported as
      // loaded ahead of its own pages.
      batch(() => {
        flush();
        dispatch(setEditionIsLoaded(pubday, name, uuid, true));
        setStored(true);
        setRestoring(false);
      });
    };

    try {
      await restore();
    } catch (error) {
      log.error(`error while loading from filesystem: ${issue}: `, error);
      // An unreadable or malformed JSON file ends here too. The error is not passed on, so the
      // caller's promise still resolves.
      setStored(false);
    } finally {
      signal?.removeEventListener('abort', abort);
      batch(() => {
        if (signal?.aborted) setStored(false);
        setRestoring(false);
      });
    }
  };
