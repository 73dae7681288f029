/*
 * Downloads the zip archive with an edition's articles and unpacks it into the edition's article
 * and image folders. The address comes from the configuration, and loadZipFile fetches the archive
 * and hands it to a callback that first stores the articles and then the pictures. Success is told
 * by a flag that the callback sets at its very end.
 */
import { buildNewsstandUrl } from '@/backends/newsstand/buildNewsstandUrl';
import { pictureName } from '@/backends/newsstand/pictures';
import { isArticle, processArticleData, storeArticles } from '@/backends/newsstand/processArticleData';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { loadZipFile } from '@/files/zipDownload';
import { getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { getArticleFolder } from '@/foundation/paths';
import { readArchive, unzip } from '@/platform/zip';
import type { AppThunk, RootState } from '@/store/types';

const SOURCE = 'newsstandzip.loadNewsstandArticleZipFile';
const log = applog.extend(SOURCE);

type ArticleZip = { pubday: string; edition: string; paper: string | undefined; tenant: string | undefined };

/**
 * Only the address takes the day without hyphens, "2024-05-02" as "20240502"; the folders below
 * are built from the day as it was given.
 */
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
    // The result of loadZipFile is not looked at, so this flag alone decides whether the thunk
    // resolves or rejects at the end.
    let isUnpacked = false;

    const read = async (archive: string) => {
      const articles = await processArticleData(await readArchive(archive, isArticle));
      const articleFolder = getArticleFolder(pubday, name);
      log.info(`Move article: ${archive} to: ${articleFolder}`);
      await storeArticles(articles, articleFolder);
      const imageFolder = await getImageFolder(pubday, name);
      log.info(`Move images: ${archive} to: ${imageFolder}`);
      // Entries are renamed on the way out; a picture "a" without an ending has to arrive as
      // "a.jpg".
      await unzip(archive, imageFolder, { rename: pictureName });
      log.info(`Article and images imported: ${description}`);
      // Must stay the last step: a rejection in any step above leaves the flag false.
      isUnpacked = true;
    };

    await loadZipFile({
      url: buildArticleZipUrl(state, edition),
      edition: name,
      id: '',
      log,
      identity: { appId, appName },
      source: SOURCE,
      verbose: true,
      read,
    });
    if (!isUnpacked) throw new Error(`the article archive can't be unpacked: ${description}`);
  };
