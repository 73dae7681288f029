import { selectConfig } from '@/config/accessors/configValue';
import { getEpaperUrl } from '@/config/accessors/epaperUrl';
import { applog } from '@/foundation/log/applog';
import type { PageEntry } from '@/foundation/records/page';
import { batch } from '@/store/batch';
import { setPagePDFLoaded, setPagePreviewLoaded } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import { loadNewsstandArticleZipFile } from '../articles/loadNewsstandArticleZipFile';
import {
  type AbortHolder,
  type DownloadedEdition,
  type DownloadNetwork,
  type EditionDownload,
  runEditionDownload,
} from './editionDownload';
import { inGrowingBatches } from './growingBatches';
import { loadPageArticles } from './loadPageArticles';
import { loadPageTitles } from './loadPageTitles';
import { loadPage } from './pageFiles';

const log = applog.extend('editionFiles');

/** One page after another, as this server wants it. */
async function loadPageWise(run: EditionDownload): Promise<boolean> {
  const { pubday, pages, files, dispatch, getState, advance } = run;
  const state = getState();
  const epaperServername = selectConfig(state, 'epaper.servername');
  const servername = selectConfig(state, 'servername');
  const toUrl = ({ page }: PageEntry, address: string | undefined) =>
    page ? getEpaperUrl(epaperServername, servername, state.loginReducer.plakorticket, address) : undefined;

  type Result = { id: PageEntry['id']; pdfExists: boolean; previewExists: boolean };
  const results = inGrowingBatches((list: Result[]) =>
    batch(() => {
      for (const { id, pdfExists, previewExists } of list) {
        if (pdfExists) dispatch(setPagePDFLoaded(pubday, id, true));
        if (previewExists) dispatch(setPagePreviewLoaded(pubday, id, true));
      }
    }),
  );
  let hasAll = true;
  for (const page of pages) {
    if (run.isAborted()) return false;
    if (run.isStopped()) break;
    const { id } = page;
    try {
      log.info(`load highres/pdf and preview for page ${page.page}`);
      const addresses = { url: toUrl(page, page.url), preview: toUrl(page, page.preview) };
      const { hasView, hasPreview } = await loadPage(page, files, { addresses });
      results.add({ id, pdfExists: hasView, previewExists: hasPreview });
      hasAll &&= hasView && hasPreview;
      advance(100 / pages.length);
    } catch (error) {
      hasAll = false;
      log.error(`Error while loading pdf file of page ${page.page} | ${id}: `, error);
    }
  }
  results.flush();
  return hasAll && !run.isStopped();
}

async function loadArticleAndImagesAsync(run: EditionDownload): Promise<void> {
  const { pubday, edition, pages, dispatch, isAborted } = run;
  const { name, paper, tenant } = edition;
  try {
    await dispatch(loadNewsstandArticleZipFile({ pubday, edition: name, paper, tenant }));
  } catch (error) {
    log.error('error in loading article zip file: ', error);
    for (const page of pages) {
      if (isAborted()) return;
      if (page.boxlist?.length) await loadPageArticles(run, page);
    }
  }
  await dispatch(loadPageTitles(pubday, name, pages));
}

/** Brings an edition of the maker's server onto the device. */
export const downloadZarnEditionFiles = (
  netInfo: DownloadNetwork,
  uuid: string,
  pubday: string,
  edition: DownloadedEdition,
  pages: PageEntry[],
  loadArticles: boolean,
  abortRef: AbortHolder,
  withProgress: boolean,
  callerName: string,
): AppThunk<Promise<void>> =>
  runEditionDownload(
    { netInfo, uuid, pubday, edition, pages, abortRef, withProgress, callerName },
    {
      log,
      loadPages: loadPageWise,
      loadArticles: loadArticles ? loadArticleAndImagesAsync : undefined,
      articlesComeLater: true,
    },
  );
