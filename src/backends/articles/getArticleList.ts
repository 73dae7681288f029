import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';

const log = applog.extend('ArticleUtils');

/** An entry of an article list, as the XML parser gives it. */
export type ArticleListNode = {
  attribute?: { xmdId?: string; name?: string };
  channel?: {
    Title?: string;
    publication?: string;
    location?: string;
    detailedstory?: { attribute?: { href?: string } };
  };
};

const getArticleListItem = ({ attribute = {}, channel = {} }: ArticleListNode): ArticleRef => ({
  uuid: attribute.xmdId ?? '',
  title: channel.Title,
  channel: attribute.name,
  pubday: channel.publication,
  location: channel.location,
  href: channel.detailedstory?.attribute?.href,
});

/** What the article reader turns over; a single article needs no list. */
export function getArticleList(nodes: ArticleListNode[] | undefined): ArticleRef[] | undefined {
  if (!nodes || nodes.length < 2) return undefined;
  log.info(`articleList: ${nodes.length}`);
  return nodes.map(getArticleListItem);
}
