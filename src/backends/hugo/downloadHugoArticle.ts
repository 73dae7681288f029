import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { buildArticleUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { bareId } from '../bareId';
import { buildArticleSummary, buildStoredArticle } from './article';
import { getHugoDocument } from './client';
import type { HugoArticle, HugoAsset } from './documents';

const log = applog.extend('hugo');

/** Where the article and its pictures go, when not to the folders of its edition. */
export type ArticlePlace = { file?: string; imageFolder?: string };

/** A picture that can't be fetched keeps its place in the article. */
async function storeAsset({ type, url, meta }: HugoAsset, folder: string, appName: string): Promise<ArticleMedia[]> {
  if (type === 'AUDIO') return [{ type: 'audio', projectid: meta?.externalAudioProjectId }];
  if (type !== 'PIC' || !url || !meta?.assetExternalId) return [];
  const file = folder + pathSegment(`${meta.assetExternalId}.jpg`);
  const warn = (error: unknown) => log.warn('could not store file locally: ', error);
  await download(url, file, { headers: getUserAgentHeaders(appName), noCache: true }).catch(warn);
  return [{ type: 'localimage', url: file, caption: meta.assetCaption }];
}

async function storeArticleLocally(
  article: HugoArticle,
  uuid: string,
  file: string,
  imageFolder: string,
  appName: string,
): Promise<void> {
  const media: ArticleMedia[] = [];
  for (const asset of article.assets ?? []) {
    try {
      media.push(...(await storeAsset(asset, imageFolder, appName)));
    } catch (error) {
      log.warn(`asset of article ${uuid}: `, error);
    }
  }
  await documents.write(file, JSON.stringify(buildStoredArticle(article, uuid, media)));
}

/** Puts an article with its pictures on the device and gives its summary; nothing when the server has none. */
export async function downloadHugoArticle(
  servername: string,
  edition: string,
  date: string | undefined,
  uuid: string,
  token: string,
  timeout: number,
  appName: string,
  place: ArticlePlace = {},
): Promise<ArticleObject | undefined> {
  const pubday = dayjs(date).format(PUBDAY_FORMAT);
  const url = `${servername}editions/${edition}/${pubday}/article/${encodeURIComponent(bareId(uuid))}`;
  const request = { url, token, timeout, retries: 3, log };
  const { document } = await getHugoDocument<{ count?: number; articles?: HugoArticle[] }>(request);
  const article = document.articles?.[0];
  if (document.count !== 1 || !article) return undefined;
  const file = place.file ?? (await buildArticleUriByPubdayAndUuid(pubday, edition, uuid));
  const imageFolder = place.imageFolder ?? (await getImageFolder(pubday, edition));
  await storeArticleLocally(article, uuid, file, imageFolder, appName);
  return buildArticleSummary(article, pubday, edition);
}
