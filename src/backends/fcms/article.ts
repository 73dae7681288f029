/*
 * Turns the server's JSON answer into the app's article record, so that the server's field names
 * go no further. An answer without an article throws, which makes the backend's `fetchArticle`
 * reject.
 */
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';
import type { FcmsArticleDocument } from './documents';

/** The article of the server's answer. */
export function getArticleObjectFromJson(document: unknown): ArticleObject {
  const article = (document as FcmsArticleDocument | undefined)?.layer?.article;
  if (!article) throw new Error('the answer holds no article');
  const { pictureList, picture } = article;
  // A filled list goes before the single picture, which counts only if it has an address.
  const pictures = pictureList?.length ? pictureList : picture?.url ? [picture] : [];
  const mediadata: ArticleMedia[] = pictures.map(({ url, id, text, photographer }) => ({
    type: 'image',
    url,
    uid: id,
    Unterschrift: text,
    Quelle: photographer,
  }));
  return {
    uuid: String(article.id),
    modified: article.editDate,
    pubday: article.publicationDay,
    Author: article.authorText,
    title: article.title,
    teaser: article.teaser || article.leadtext,
    overline: article.superscript,
    body: article.body,
    mediadata,
  };
}
