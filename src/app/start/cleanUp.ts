/*
 * Clears old log files, ads, publication folders and download records in turn, by the age limit
 * from the settings. For a removed folder, forgetFolder makes the store forget the edition too.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { forgetEdition } from '@/download/forgetEdition';
import { listOpenDays, renewOpenEditions } from '@/download/openEditions';
import { db } from '@/files/downloadDatabase';
import { reorgDownloadsTable } from '@/files/reorgDownloadsTable';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { reorgAdsFolder } from '@/foundation/folders/reorgAdsFolder';
import { reorgPublicationFolders } from '@/foundation/folders/reorgPublicationFolders';
import { applog } from '@/foundation/log/applog';
import { flushFileTransport, reorgLogfiles } from '@/foundation/log/logFiles';
import { replaceUmlautsAndSpaces } from '@/foundation/umlauts';
import type { AppThunk } from '@/store/types';

const log = applog.extend('AppData');

/** Folders of editions are named after them, but for umlauts and spaces. */
const forgetFolder =
  (pubday: string, folder: string): AppThunk =>
  (dispatch, getState) => {
    // The folder name can't be turned back into the edition's name, so the known names of that day
    // are converted and compared. If none matches, the folder name itself is used.
    const known = Object.values(getState().editionlist.data).find(
      ({ edition, ...state }) => state.pubday === pubday && edition && replaceUmlautsAndSpaces(edition) === folder,
    );
    dispatch(forgetEdition(pubday, known?.edition ?? folder));
  };

/** Removes what has grown old on the device. */
export const cleanUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Without a limit nothing is removed, not even logs.
  const days = getState().settingsReducer.archivedDeleteDays;
  if (days === undefined) return;
  await reorgLogfiles(selectConfig(getState(), 'log.keepDays') || 3);
  await flushFileTransport();
  await reorgAdsFolder(days);
  // Open editions are renewed before folders are judged by age. A failure in here is logged, and
  // the downloads table is still tidied.
  try {
    await renewOpenEditions();
    await reorgPublicationFolders(days, db.deleteModifiedByPubdays, {
      openDays: listOpenDays(),
      onRemoved: (pubday, folder) => dispatch(forgetFolder(pubday, folder)),
    });
    addBreadcrumb('app', 'finished background reorg');
  } catch (error) {
    log.error(`error in reorgPublicationFolders(): ${error}`);
  }
  await reorgDownloadsTable(getState().config.loadConfigUrl);
};
