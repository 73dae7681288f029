import { applog } from '@/foundation/log/applog';
import {
  getEditionExistsFile,
  getEditionHideProgressBarFile,
  getEditionIsReadFile,
  getPubdayEditionFolder,
} from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { setEditionIsRead } from '@/store/slices/editionlist';
import type { AppThunk } from '@/store/types';

const log = applog.extend('editionData');

/*
 * Small files in an edition's folder tell over restarts how far the edition is on the device; only their presence
 * counts. `edition` is the edition's name, `uuid` the key of its load state.
 */

/** Tells the store whether the reader has opened the edition; nothing when the device can't say. */
export const checkEditionIsRead =
  (pubday: string, edition: string, uuid: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const found = await documents.exists(getEditionIsReadFile(pubday, edition));
      log.debug(`checkIsRead(): ${found}, ${edition}/${pubday}`);
      dispatch(setEditionIsRead(pubday, edition, uuid, found));
    } catch (error) {
      log.error('checkIsRead(): ', error);
    }
  };

async function mark(caller: string, write: () => Promise<void>): Promise<boolean> {
  try {
    await write();
    log.info(caller);
    return true;
  } catch (error) {
    log.error(`${caller}: `, error);
    return false;
  }
}

/** An edition that was deleted while it was loading must not come back as a complete one without pages. */
async function writeIntoFolder(pubday: string, edition: string, file: string, content: string): Promise<void> {
  const folder = getPubdayEditionFolder(pubday, edition);
  if (!(await documents.exists(folder))) throw new Error(`no folder ${folder}`);
  await documents.write(file, content);
}

/** Notes that the edition's download has finished. False when that could not be written. */
export const setEditionExistFile = (pubday: string, edition: string): Promise<boolean> =>
  mark(`setEditionExistFile(): exists-file written ${pubday} ${edition}`, () =>
    writeIntoFolder(pubday, edition, getEditionExistsFile(pubday, edition), 'exists'),
  );

/** Notes that the page files are done, so that the tile shows no progress any more. */
export const setPdfLoadedFile = (pubday: string, edition: string): Promise<boolean> =>
  mark(`setPdfLoadedFile(): hide-progress-bar written for ${pubday} ${edition}`, () =>
    writeIntoFolder(pubday, edition, getEditionHideProgressBarFile(pubday, edition), 'hideProgress'),
  );

/** Notes that the reader has opened the edition. */
export const setEditionIsReadFile = (pubday: string, edition: string): Promise<boolean> =>
  mark(`setEditionIsReadFile(): read-file written ${pubday} ${edition}`, () =>
    documents.write(getEditionIsReadFile(pubday, edition), 'read'),
  );
