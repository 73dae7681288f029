/*
 * Turns the parsed XML of an article into an article record. The parser options keep each
 * element's HTML as text, and the helpers turn named elements into fields, for the article itself
 * as well as for its media. The record is put together in layers, where a later one wins: base
 * record, channel and meta data, named elements, then media and the modification time.
 */
import { applog } from '@/foundation/log/applog';
import type { XmlOptions } from '@/foundation/parseXml';
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';
import { asList, type OneOrMany } from '../asList';

const log = applog.extend('ArticleUtils');

/**
 * An element comes as a bare value or, when it has attributes, as an object with its text inside.
 */
type TextNode = string | number | { text?: string | number; attribute?: { name?: string } };
type MediaNode = { attribute?: Record<string, string>; element?: OneOrMany<TextNode> };
type ChannelNode = {
  attribute?: { name?: string };
  meta?: { publication?: TextNode; absolutePage?: TextNode; modified?: TextNode };
  element?: OneOrMany<TextNode>;
  mediaobject?: OneOrMany<MediaNode>;
};

/** The contents of every `element` are HTML and stay as they are. */
export const articleXmlOptions: XmlOptions = {
  ignoreAttributes: false,
  attributesGroupName: 'attribute',
  attributeNamePrefix: '',
  textNodeName: 'text',
  stopNodes: ['..element'],
  htmlEntities: true,
};

const mediaAttributes = ['type', 'url', 'uid', 'x0', 'x1', 'y0', 'y1'];

const contentOf = (node: TextNode | undefined) => (typeof node === 'object' ? node.text : node);
/**
 * Each break character becomes a space of its own, so "a\r\nb" gets two spaces.
 */
const lineOf = (node: TextNode) => String(contentOf(node) ?? '').replace(/[\r\n]/g, ' ');

/** One field for each element that has a name. */
const fieldsOf = (elements: OneOrMany<TextNode> | undefined, toText: (node: TextNode) => string) =>
  asList(elements).flatMap((node): [string, string][] => {
    // Elements without a name are dropped, and of several with the same name the last one wins
    // once the pairs become an object.
    const name = typeof node === 'object' ? node.attribute?.name : undefined;
    return name === undefined ? [] : [[name, toText(node)]];
  });

/**
 * Named elements come after the attributes, so an element called "url" replaces the attribute of
 * that name.
 */
const readMedia = ({ attribute = {}, element }: MediaNode): ArticleMedia =>
  Object.fromEntries([
    ...Object.entries(attribute).filter(([name]) => mediaAttributes.includes(name)),
    ...fieldsOf(element, lineOf),
  ]);

/** The article of the maker's XML; what it doesn't name comes from the base record. */
export function getArticleObjectFromXml(
  document: unknown,
  uuid: string,
  base: Partial<ArticleObject> = {},
): ArticleObject {
  const { channel } = (document || {}) as { channel?: ChannelNode };
  // An empty channel that is parsed to a string fails here too, while a channel without elements
  // only gives a warning.
  if (typeof channel !== 'object' || channel === null) throw new Error(`article ${uuid} has no channel`);
  const { attribute, meta = {}, element, mediaobject } = channel;
  if (asList(element).length === 0) log.warn(`getArticleObjectFromXml(): no elements found for article ${uuid}`);
  // Only a value longer than ten characters sets the day: "2026-01-02T05:00" gives "2026-01-02".
  // Otherwise the base record's day stays.
  const publication = String(contentOf(meta.publication) ?? '');
  // An empty or zero page number leaves that of the base record in place.
  const pageNo = contentOf(meta.absolutePage);
  const media = asList(mediaobject).map(readMedia);
  return {
    ...base,
    channel: attribute?.name,
    uuid,
    ...(publication.length > 10 && { pubday: publication.slice(0, 10) }),
    ...(pageNo && { pageNo }),
    ...Object.fromEntries(fieldsOf(element, (node) => lineOf(node).trim())),
    ...(media.length > 0 && { mediadata: media }),
    modified: String(contentOf(meta.modified) ?? ''),
  };
}
