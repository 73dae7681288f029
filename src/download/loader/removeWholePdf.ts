/*
 * Deletes the whole PDF of an edition with its page PDFs and markers, then resets the edition in
 * the store so that it is loaded anew. Without a whole PDF nothing is touched, so the thunk may be
 * dispatched again and again.
 */
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import {
  getEditionExistsFile,
  getEditionHideProgressBarFile,
  getEditionPdfFile,
  getPdfPathWithId,
} from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { batch } from '@/store/batch';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import {
  setCheckEditionPreview,
  setEditionHasToLoad,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionLoadContent,
} from '@/store/slices/editionlist';
import type { AppThunk } from '@/store/types';

const log = applog.extend('useLoadEdition');

/** An edition stored as one PDF has to be loaded again when its pages are to be shown as images. */
export const removeWholePdf =
  ({ name, uuid, publicationDay }: IssuedEdition, pages: PageEntry[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const pdf = getEditionPdfFile(publicationDay, name);
    if (!(await exists(pdf))) return;
    // The path is built inside the chain, so that an error in building it is caught like one in
    // deleting. Each removal therefore resolves, and a file that can't be deleted keeps neither
    // the others nor the store update from their turn.
    const remove = (path: () => string, problem: string) =>
      Promise.resolve()
        .then(() => documents.remove(path()))
        .catch((error) => log.warn(problem, error));
    await remove(() => pdf, 'deleting complete pdf: ');
    await Promise.all([
      ...pages.map(({ id }) => remove(() => getPdfPathWithId(publicationDay, name, id), 'deleting single pdf: ')),
      remove(() => getEditionExistsFile(publicationDay, name), 'deleting marker: '),
      remove(() => getEditionHideProgressBarFile(publicationDay, name), 'deleting marker: '),
    ]);
    // The files are dealt with before the store is told. The hasToLoad flag set here is what makes
    // useLoadEdition start a new pass, which should not meet files that are still being deleted.
    batch(() => {
      for (const { id } of pages) dispatch(setPagePDFLoaded(publicationDay, id, false));
      dispatch(setCheckEditionPreview(publicationDay, name, uuid, true));
      dispatch(setEditionIsLoaded(publicationDay, name, uuid, false));
      dispatch(setEditionIsInFilesystem(publicationDay, name, uuid, false));
      dispatch(setEditionHasToLoad(publicationDay, name, uuid, true));
      dispatch(setEditionLoadContent(publicationDay, name, uuid, false));
    });
    log.warn('remove pdf files and reload image view files.');
  };
