import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { buildArticleUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import { NO_EDITION } from '@/foundation/paths';
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import { bareId } from '../bareId';
import { buildArticleSummary, buildStoredArticle } from './article';
import { getHugoDocument } from './client';
import type { HugoArticle, HugoAsset } from './documents';

const log = applog.extend('hugo');

/** Where the article and its pictures go, when not to the folders of its edition. */
export type ArticlePlace = { file?: string; imageFolder?: string };

/** What belongs to an article. Its pictures name the files that they are meant for. */
function readAsset({ type, url, meta }: HugoAsset, folder: string): ArticleMedia[] {
  if (type === 'AUDIO') return [{ type: 'audio', projectid: meta?.externalAudioProjectId }];
  if (type !== 'PIC' || !url || !meta?.assetExternalId) return [];
  try {
    const file = folder + pathSegment(`${meta.assetExternalId}.jpg`);
    return [{ type: 'localimage', url: file, caption: meta.assetCaption, source: url }];
  } catch (error) {
    log.warn(`picture ${url}: `, error);
    return [];
  }
}

/**
 * Puts an article on the device and gives its summary, with the pictures that are still to be fetched. Nothing when the
 * server has none.
 */
export async function downloadHugoArticle(
  servername: string,
  edition: string,
  date: string | undefined,
  uuid: string,
  token: string,
  timeout: number,
  place: ArticlePlace = {},
): Promise<ArticleObject | undefined> {
  const pubday = dayjs(date).format(PUBDAY_FORMAT);
  const url = `${servername}editions/${edition}/${pubday}/article/${encodeURIComponent(bareId(uuid))}`;
  const request = { url, token, timeout, retries: 3, log };
  const { document } = await getHugoDocument<{ count?: number; articles?: HugoArticle[] }>(request);
  const article = document.articles?.[0];
  if (document.count !== 1 || !article) return undefined;
  const file = place.file ?? (await buildArticleUriByPubdayAndUuid(pubday, edition, uuid));
  // An article that is wanted without its day is filed among those of no edition.
  const imageFolder = place.imageFolder ?? (await getImageFolder(pubday, place.file ? NO_EDITION : edition));
  const mediadata = article.assets?.flatMap((asset) => readAsset(asset, imageFolder)) ?? [];
  await documents.write(file, JSON.stringify(buildStoredArticle(article, uuid, mediadata)));
  return { ...buildArticleSummary(article, pubday, edition), mediadata };
}
