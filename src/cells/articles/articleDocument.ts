import type { ArticleListNode } from '@/backends/articles/getArticleList';
import { asList, type OneOrMany } from '@/backends/asList';
import { isElement } from '@/config/look/element';
import { feedPart, feedText } from '../feedText';

/** An online article as its list gives it, with nothing but texts inside. */
export type DynArticleNode = ArticleListNode & {
  channel: ArticleListNode['channel'] & {
    /** The name of the channel, such as "Online". */
    attribute: { name?: string };
    Summary?: string;
    image?: string;
    video?: string;
  };
};

export type ArticleDocument = {
  /** How many articles the list says it has. */
  count: number;
  /** Undefined when it says nothing about any. */
  nodes: DynArticleNode[] | undefined;
};

const readNode = (node: unknown): DynArticleNode => ({
  attribute: { xmdId: feedText(node, 'attribute', 'xmdId'), name: feedText(node, 'attribute', 'name') },
  channel: {
    attribute: { name: feedText(node, 'channel', 'attribute', 'name') },
    publication: feedText(node, 'channel', 'publication'),
    Title: feedText(node, 'channel', 'Title'),
    Summary: feedText(node, 'channel', 'Summary'),
    location: feedText(node, 'channel', 'location'),
    image: feedText(node, 'channel', 'image', 'attribute', 'url'),
    video: feedText(node, 'channel', 'video', 'attribute', 'url'),
    detailedstory: { attribute: { href: feedText(node, 'channel', 'detailedstory', 'attribute', 'href') } },
  },
});

/** Nothing for a document that is no list of articles. */
export function readArticleDocument(content: unknown): ArticleDocument | undefined {
  const list = feedPart(content, 'nodes');
  if (!isElement(list)) return undefined;
  const nodes = asList(feedPart(list, 'node') as OneOrMany<unknown> | undefined);
  return {
    count: Number.parseInt(feedText(list, 'count') ?? '', 10) || 0,
    nodes: nodes.length > 0 ? nodes.map(readNode) : undefined,
  };
}
