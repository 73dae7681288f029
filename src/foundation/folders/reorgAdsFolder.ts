import { documents } from '@/platform/documents';
import { applog } from '../log/applog';

const logger = applog.extend('FileSystem');
const HOUR = 60 * 60 * 1000;

async function reorgSingleAdFile(path: string, hours: number): Promise<void> {
  try {
    const facts = await documents.info(path);
    if (!facts.exists) return;
    if (facts.modified >= Date.now() - hours * HOUR) {
      logger.debug(`reorgSingleAdFile() not deleted: ${path}, fileDate=${new Date(facts.modified)}`);
      return;
    }
    await documents.remove(path);
    logger.console(`reorgSingleAdFile(): deleted file ${path}`);
  } catch (error) {
    logger.console(`reorgSingleAdFile(): could not delete file ${path}`);
    logger.warn(error);
  }
}

/** Removes the ad files that are older than the given days. Never rejects. */
export async function reorgAdsFolder(days: number): Promise<void> {
  const folder = `${documents.root}ads/`;
  try {
    const names = await documents.list(folder);
    await Promise.all(names.map((name) => reorgSingleAdFile(folder + name, days * 24)));
  } catch (error) {
    logger.warn(`cannot read folder ${folder}: ${error}`);
  }
}
