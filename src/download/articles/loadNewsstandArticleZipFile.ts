import { selectRequestSettings } from '@/config/loading/requestSettings';
import { loadZipFile } from '@/files/zipDownload';
import { getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { getArticleFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import type { AppThunk, RootState } from '@/store/types';
import { buildNewsstandUrl } from './buildNewsstandUrl';
import { importPictures } from './importPictures';
import { processArticleData } from './processArticleData';

const SOURCE = 'newsstandzip.loadNewsstandArticleZipFile';
const log = applog.extend(SOURCE);

type ArticleZip = { pubday: string; edition: string; paper: string | undefined; tenant: string | undefined };

export const buildArticleZipUrl = (state: RootState, { pubday, ...issue }: ArticleZip) =>
  buildNewsstandUrl(state, { ...issue, pubday: pubday.replaceAll('-', ''), type: 'article' });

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
