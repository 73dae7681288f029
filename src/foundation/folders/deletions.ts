import { documents } from '@/platform/documents';
import { applog } from '../log/applog';
import { _getPubdayFolder, getPubdayBaseFolder, getPubdayEditionFolder } from '../paths';
import { getBookmarksFolder } from './filePaths';
import { exists, makeFolder } from './makeFolder';

const logger = applog.extend('FileSystem');

async function deleteFolder(path: string): Promise<void> {
  try {
    await documents.remove(path);
  } catch (error) {
    logger.error(`could not delete folder ${path}`, error);
  }
  if (await exists(path)) logger.error(`could not delete folder (still exists!!!!!)${path}`);
}

export async function deletePubdayEdition(pubday: string, edition: string): Promise<void> {
  if (!pubday || !edition) {
    logger.error(`Tried to delete edition "${edition}" of pubday "${pubday}" !!!!!!!!!!!!`);
    return;
  }
  logger.info(`delete edition/pubday: ${edition}/${pubday}`);
  try {
    await deleteFolder(getPubdayEditionFolder(pubday, edition));
    logger.info(`Deleted pubday/edition: ${pubday}/${edition}`);
  } catch (error) {
    logger.error(error);
  }
}

export async function deletePubday(pubday: string): Promise<void> {
  if (!pubday) {
    logger.error('Tried to delete empty pubday !!!!!!!!!!!!');
    return;
  }
  if (!/^\d{4}-\d{2}-\d{2}$/.test(pubday)) {
    logger.error(`Tried to delete invalid pubday "${pubday}" !!!!!!!!!!!!`);
    return;
  }
  logger.info(`delete pubday: ${pubday}`);
  await deleteFolder(_getPubdayFolder(pubday));
  logger.info(`Deleted pubday: ${pubday}`);
}

export async function deleteAllPubdays(): Promise<void> {
  await deleteFolder(getPubdayBaseFolder());
  await makeFolder(getPubdayBaseFolder());
}

export async function deleteBookmarks(): Promise<void> {
  await deleteFolder(await getBookmarksFolder());
}
