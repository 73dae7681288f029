/*
 * Looks up the link of a printed ad in its article file and returns the box with it. The file is
 * downloaded first if it is missing, then read and tried as JSON, and as XML if that fails.
 * Failures of download, reading and parsing are logged and not thrown, so the caller gets the
 * unchanged box.
 */
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { buildArticleUriByPubdayAndUuid } from './folders/filePaths';
import { exists } from './folders/makeFolder';
import { applicationNameForUserAgent, getUserAgentHeaders } from './headers';
import { applog } from './log/applog';
import type { IssuedEdition } from './records/edition';
import type { PageBox } from './records/page';
import { resolvePath } from './resolvePath';

const logger = applog.extend('Utils');
/**
 * With these names an attribute is reached by a plain path such as
 * `channel.mediaobject.attribute.url`.
 */
const xmlOptions = { ignoreAttributes: false, attributesGroupName: 'attribute', attributeNamePrefix: '' };

/**
 * Resolves even when the download fails; the caller notices by the file that it can't read.
 */
async function downloadArticle(url: string, file: string): Promise<void> {
  try {
    const headers = getUserAgentHeaders(applicationNameForUserAgent());
    const { status } = await download(url, file, { headers, noCache: true });
    // Thrown into the catch below, so that a refusal and a broken connection end the same way.
    if (status !== 200) throw new Error(`status ${status}`);
    logger.info(`downloaded article ad file from ${url} to ${file}.`);
  } catch (error) {
    logger.warn(`could not store file locally: ${error}`);
  }
}

/**
 * The wrapper tells valid JSON whose value is `null` from text that isn't JSON.
 */
function parseJson(text: string): { content: unknown } | undefined {
  try {
    return { content: JSON.parse(text) };
  } catch {
    return undefined;
  }
}

/**
 * File contents are unchecked, so anything but a text counts as no address.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

function withLinkOfJson(box: PageBox, article: unknown): PageBox {
  const media = resolvePath(article, 'mediadata');
  // The first entry of type "link" wins; images and other media before it are passed over.
  const link = Array.isArray(media) ? media.find((item) => resolvePath(item, 'type') === 'link') : undefined;
  if (!link) return box;
  const mediaUrl = asText(resolvePath(link, 'url'));
  logger.info(`detect ad link in json article file: ${mediaUrl}`);
  return { ...box, mediaUrl };
}

async function withLinkOfXml(box: PageBox, text: string, file: string): Promise<PageBox> {
  try {
    // Loaded on demand, as the parser is needed only for articles that aren't JSON.
    const { parseXml } = await import('./parseXml');
    // Strict parsing makes broken XML throw, which keeps the box as it was.
    const mediaUrl = asText(resolvePath(parseXml(text, xmlOptions, true), 'channel.mediaobject.attribute.url'));
    if (mediaUrl) logger.info(`detect ad link in xml article file: ${mediaUrl}`);
    return { ...box, mediaUrl };
  } catch (error) {
    logger.warn(`cannot parse local file ${file}: ${error}`);
    return box;
  }
}

/**
 * Answers the box of a printed ad with its link, which stands in the ad's article file. The file is fetched when it isn't
 * on the device; a box without a link comes back as it is.
 */
export async function getMediaUrlFromArticle(
  urlTemplate: string,
  box: PageBox,
  editionInfo: Pick<IssuedEdition, 'publicationDay' | 'name'>,
): Promise<PageBox> {
  const uuid = box.uuid ?? '';
  const file = await buildArticleUriByPubdayAndUuid(editionInfo.publicationDay, editionInfo.name, uuid);
  // The uuid is inserted through a function because `replace` would give a `$` in a plain text a
  // special meaning.
  if (!(await exists(file)))
    await downloadArticle(
      urlTemplate.replace('<uuid>', () => uuid),
      file,
    );
  // Read even after a failed download: a missing file ends in the catch here.
  let text: string;
  try {
    text = await documents.readText(file);
  } catch (error) {
    logger.warn(`cannot read local file ${file}: ${error}`);
    return box;
  }
  const json = parseJson(text);
  return json ? withLinkOfJson(box, json.content) : withLinkOfXml(box, text, file);
}
