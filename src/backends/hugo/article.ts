/*
 * Maps a Hugo article to two shapes: the full one that is written to the article's file and the
 * short one that goes into lists. Both leave the source untouched and pass through the same
 * removal of empty members. downloadHugoArticle uses them side by side for one article.
 */
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';
import { stripEmptyItemsFromObject } from '@/foundation/stripEmptyItems';
import type { HugoArticle } from './documents';

/** The article as its file holds it. */
export function buildStoredArticle(article: HugoArticle, uuid: string, mediadata: ArticleMedia[]): ArticleObject {
  // The uuid comes from the caller and not from the article, so the stored article keeps the id
  // under which it was asked for.
  const { title, author, department, headline, subline, body } = article;
  return stripEmptyItemsFromObject({
    channel: 'Online',
    uuid,
    title,
    author,
    department,
    headline,
    subline,
    body,
    mediadata: mediadata.length > 0 ? mediadata : undefined,
    modified: '',
  }) as ArticleObject;
}

/** The article as lists show it. */
export function buildArticleSummary(article: HugoArticle, pubday: string, edition: string): ArticleObject {
  // The server may send the id as a number. As text it serves as both uuid and afnra.
  const id = String(article.articleId);
  // Lists use other names: the department becomes the kicker, and the whole body is the text.
  return stripEmptyItemsFromObject({
    type: 'ART',
    channel: 'Online',
    uuid: id,
    afnra: id,
    title: article.title,
    kicker: article.department,
    text: article.body,
    pubday,
    edition,
    modified: '',
    mediaUrl: article.assets?.[0]?.url,
  }) as ArticleObject;
}
