import { exists } from '@/foundation/folders/makeFolder';
import { nextTurn } from '@/foundation/nextTurn';
import { getEditionExistsFile } from '@/foundation/paths';
import type { EditionRecord } from '@/foundation/records/page';
import { batch } from '@/store/batch';
import { deletePageData, setPagePDFLoaded, setPagePreviewLoaded } from '@/store/slices/contentData';
import {
  setEditionContentIsLoading,
  setEditionHasToLoad,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionLoadContent,
} from '@/store/slices/editionlist';
import { setReadingEditionData } from '@/store/slices/readingData';
import { setAllowDownload, setAllowDownloadShowed } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** The page lists of the maker's server have it under a name of their own. */
const stampOf = ({ modified, modifiedServer }: Partial<EditionRecord> = {}) => modified ?? modifiedServer;

/** Tells the screens that an edition has come to the device as a whole, perhaps in place of an earlier one. */
export const showArrivedEdition =
  (record: EditionRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { pubday, edition, uuid, pages } = record;
    // What an incomplete one lacks is fetched like that of any other.
    if (!(await exists(getEditionExistsFile(pubday, edition)))) return;
    const { contentData, editionlist, readingData } = getState();
    const stamp = stampOf(record);
    if (stamp && editionlist.data[uuid]?.infilesystem && stampOf(readingData.data[uuid]) === stamp) return;
    const { pagelist } = contentData;
    const shown = pages.filter(({ id }) => pagelist[id]);
    if (shown.length > 0) {
      batch(() => {
        for (const { id } of shown) dispatch(deletePageData(pubday, id));
      });
      // An open page is drawn anew when its flag comes back.
      await nextTurn();
    }
    batch(() => {
      dispatch(setReadingEditionData(record));
      dispatch(setEditionIsLoaded(pubday, edition, uuid, true));
      dispatch(setEditionIsInFilesystem(pubday, edition, uuid, true));
      dispatch(setEditionHasToLoad(pubday, edition, uuid, false));
      dispatch(setEditionContentIsLoading(pubday, edition, uuid, false));
      dispatch(setEditionLoadContent(pubday, edition, uuid, false));
      dispatch(setAllowDownloadShowed(false));
      dispatch(setAllowDownload(false));
      for (const { id } of pages) {
        dispatch(setPagePDFLoaded(pubday, id, true));
        dispatch(setPagePreviewLoaded(pubday, id, true));
      }
    });
  };
