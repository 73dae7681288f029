import { selectConfig } from '@/config/accessors/configValue';
import { db } from '@/files/downloadDatabase';
import { reorgDownloadsTable } from '@/files/reorgDownloadsTable';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { reorgAdsFolder } from '@/foundation/folders/reorgAdsFolder';
import { reorgPublicationFolders } from '@/foundation/folders/reorgPublicationFolders';
import { applog } from '@/foundation/log/applog';
import { flushFileTransport, reorgLogfiles } from '@/foundation/log/logFiles';
import type { AppThunk } from '@/store/types';

const log = applog.extend('AppData');

/** Removes what has grown old on the device. */
export const cleanUp = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const days = getState().settingsReducer.archivedDeleteDays;
  if (days === undefined) return;
  await reorgLogfiles(selectConfig(getState(), 'log.keepDays') || 3);
  await flushFileTransport();
  await reorgAdsFolder(days);
  try {
    await reorgPublicationFolders(days, db.deleteModifiedByPubdays);
    addBreadcrumb('app', 'finished background reorg');
  } catch (error) {
    log.error(`error in reorgPublicationFolders(): ${error}`);
  }
  await reorgDownloadsTable();
};
