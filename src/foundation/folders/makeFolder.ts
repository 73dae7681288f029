import { documents } from '@/platform/documents';
import { applog } from '../log/applog';

const logger = applog.extend('FileSystem');

export async function exists(path: string): Promise<boolean> {
  try {
    return await documents.exists(path);
  } catch (error) {
    logger.warn(`Filesystem exists folder: ${path} error: ${error}`);
    return false;
  }
}

/** With all missing parents. Never rejects: the caller meets the missing folder when it writes. */
export async function makeFolder(path: string): Promise<void> {
  if (await exists(path)) return;
  try {
    await documents.makeFolder(path);
    logger.info(`folder ${path} created.`);
  } catch (error) {
    logger.error(`folder not created:${path},`, error);
  }
}
