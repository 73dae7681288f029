/*
 * Gathers the texts, file address, name and media type of a page and hands them to the share
 * function of the platform. The thunk reads the store once at its start. A missing page, or one
 * whose file is not loaded, ends it with a warning, and an error while sharing is logged instead
 * of thrown.
 */
import { getConfigEdition } from '@/config/accessors/configEdition';
import { selectConfig } from '@/config/accessors/configValue';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { issueOf } from '@/foundation/issueOf';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { shareFile } from '@/platform/share';
import type { AppThunk } from '@/store/types';
import { getPageFile } from '../pages/pageFiles';
import { getPageMediaType, getShareTexts, nameSharedPage } from './shareTexts';

const log = applog.extend('PDFShareButton');

/** Offers a page as a file to other apps. */
export const openShare =
  (edition: IssuedEdition, page: PageEntry | undefined): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState();
    if (!page) {
      log.warn('could not open pdf share, pages list wrong.');
      return;
    }
    if (state.contentData.pagelist[page.id]?.pdfLoaded !== true) {
      log.warn('could not open pdf share, pdfLoaded=false.');
      return;
    }
    const { subject, message } = getShareTexts(page, selectConfig(state, 'pdfView.share'));
    const address = getPageFile(edition, page);
    // The ending includes its dot, so it can be appended to the name as it is.
    const ending = address.slice(address.lastIndexOf('.'));
    // A page of an inlay can belong to another issue than the edition being read, and the file is
    // named after its own.
    const issue = issueOf(page, edition);
    const definition = getConfigEdition(state.paperConfig.editions, issue.name);
    const name = nameSharedPage(issue, page, definition) + ending;
    try {
      const type = getPageMediaType(page);
      const result = await shareFile({ address, type, name, title: subject, text: message });
      if (result === 'dismissed') {
        log.info('Share pdfShared canceled.');
        return;
      }
      log.info(`Share pdfShared: ${address}`);
      addBreadcrumb('pdf', 'open share view');
    } catch (error) {
      log.warn('error building page share: ', error);
    }
  };
