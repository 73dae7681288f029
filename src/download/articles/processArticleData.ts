import { articleXmlOptions, getArticleObjectFromXml } from '@/backends/zarn/article';
import { parseXml } from '@/files/cachedFetch/parseXml';
import { applog } from '@/foundation/log/applog';
import { nextTurn } from '@/foundation/nextTurn';
import { pathSegment } from '@/foundation/pathSegment';
import { articleFileName } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { isDeviceFull } from '@/platform/documents/isDeviceFull';

const log = applog.extend('newsstandzip.processArticleData');

/** Page boxes name an article without the channel that its file may end in. */
const withoutChannel = (id: string) => id.replace(/_Online|_Print/g, '');

/** The device's storage answers late, and several requests side by side wait hardly longer than one. */
const AT_ONCE = 8;

async function importArticle(xmlFolder: string, name: string, targetPrefix: string): Promise<void> {
  const end = name.lastIndexOf('.xml');
  if (end < 0) return;
  const id = name.slice(0, end);
  try {
    const text = await documents.readText(xmlFolder + name);
    // Hundreds of articles in a row would hold up the interface.
    await nextTurn();
    const article = getArticleObjectFromXml(parseXml(text, articleXmlOptions), id);
    const fileName = pathSegment(`${articleFileName(withoutChannel(id))}.json`);
    await documents.write(targetPrefix + fileName, JSON.stringify(article));
  } catch (error) {
    if (isDeviceFull(error)) throw error;
    log.warn(`${name}: `, error);
  }
}

/** Makes an article file of each XML file of a folder. A broken one costs only that article. */
export async function processArticleData(xmlFolder: string, targetPrefix: string): Promise<void> {
  const names = await documents.list(xmlFolder);
  let isStopped = false;
  const waiting = names.values();
  const work = async () => {
    for (const name of waiting) {
      if (isStopped) return;
      await importArticle(xmlFolder, name, targetPrefix).catch((error) => {
        isStopped = true;
        throw error;
      });
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  log.info(`Articles read from zip file: ${names.length}`);
}
