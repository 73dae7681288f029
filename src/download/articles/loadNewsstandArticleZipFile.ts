import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { loadZipFile } from '@/files/zipDownload';
import { getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { getArticleFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import type { AppThunk, RootState } from '@/store/types';
import { processArticleData } from './processArticleData';

const SOURCE = 'newsstandzip.loadNewsstandArticleZipFile';
const log = applog.extend(SOURCE);

type ArticleZip = { pubday: string; edition: string; paper: string | undefined; tenant: string | undefined };

export function buildArticleZipUrl(state: RootState, { pubday, edition, paper, tenant }: ArticleZip) {
  const template = selectConfig(state, 'globalPurchase.newsstandzip');
  if (!template) return undefined;
  const server = template.startsWith('http') ? '' : (selectConfig(state, 'globalPurchase.servername') ?? '');
  const values = { edition, tenant, paper, pubday: pubday.replaceAll('-', ''), type: 'article' };
  return Object.entries(values).reduce(
    (url, [name, value]) => url.replaceAll(`<${name}>`, () => value ?? ''),
    server + template,
  );
}

/** Pictures are found by their names, which end in ".jpg" when the server gives no ending. */
async function importPictures(from: string, to: string): Promise<void> {
  const move = (name: string) => documents.move(from + name, to + (name.includes('.') ? name : `${name}.jpg`));
  await Promise.all((await documents.list(from)).map(move));
}

/** Puts all articles of an edition with their pictures on the device. Rejects when the archive can't be had or read. */
export const loadNewsstandArticleZipFile =
  (edition: ArticleZip): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const { pubday, edition: name } = edition;
    const { appName } = selectRequestSettings(state);
    const { appID: appId = '' } = state.settingsReducer;
    const description = JSON.stringify(edition);
    log.info(`Load article zip file: ${description}`);
    let isUnpacked = false;

    const process = async (folder: string) => {
      try {
        const articleFolder = getArticleFolder(pubday, name);
        log.info(`Move article: ${folder}article/ to: ${articleFolder}`);
        await processArticleData(`${folder}article/`, articleFolder);
        const imageFolder = await getImageFolder(pubday, name);
        log.info(`Move images: ${folder}image/ to: ${imageFolder}`);
        await importPictures(`${folder}image/`, imageFolder);
        log.info(`Article and images imported: ${description}`);
        isUnpacked = true;
      } catch (error) {
        log.error(`import of ${description}: `, error);
      } finally {
        log.info('delete unzip folder');
        await documents.remove(folder).catch((error) => log.error(`could not delete folder ${folder}: `, error));
      }
    };

    await loadZipFile({
      url: buildArticleZipUrl(state, edition),
      edition: name,
      pubday,
      id: '',
      log,
      identity: { appId, appName },
      source: SOURCE,
      verbose: true,
      process,
    });
    if (!isUnpacked) throw new Error(`the article archive can't be unpacked: ${description}`);
  };
