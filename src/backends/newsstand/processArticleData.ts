import { applog } from '@/foundation/log/applog';
import { inTurns } from '@/foundation/nextTurn';
import type { parseXml } from '@/foundation/parseXml';
import { pathSegment } from '@/foundation/pathSegment';
import { articleFileName } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { isDeviceFull } from '@/platform/documents/isDeviceFull';
import { createQueue } from '@/platform/downloads/createQueue';
import type { ArchiveFiles } from '@/platform/zip/types';
import { articleXmlOptions, getArticleObjectFromXml } from '../zarn/article';

const log = applog.extend('newsstandzip.processArticleData');

const FOLDER = 'article/';

/** Tells which files of an archive are articles. */
export const isArticle = (entry: string) => entry.startsWith(FOLDER) && entry.includes('.xml');

/** What goes into an article's file. */
export type ArticleText = { fileName: string; text: string };

/** Page boxes name an article without the channel that its file may end in. */
const withoutChannel = (id: string) => id.replace(/_Online|_Print/g, '');

function readArticle(parse: typeof parseXml, entry: string, content: Uint8Array): ArticleText {
  const id = entry.slice(FOLDER.length, entry.lastIndexOf('.xml'));
  const article = getArticleObjectFromXml(parse(new TextDecoder().decode(content), articleXmlOptions), id);
  return {
    fileName: pathSegment(`${articleFileName(withoutChannel(id))}.json`),
    text: JSON.stringify(article),
  };
}

/** Reads the articles among the files of an archive. A broken one costs only that article. */
export async function processArticleData(files: ArchiveFiles): Promise<ArticleText[]> {
  const { parseXml: parse } = await import('@/foundation/parseXml');
  return inTurns(function* (isTurnOver) {
    const entries = [...files].filter(([entry]) => isArticle(entry));
    const articles: ArticleText[] = [];
    for (const [entry, content] of entries) {
      if (isTurnOver()) yield;
      try {
        articles.push(readArticle(parse, entry, content));
      } catch (error) {
        log.warn(`${entry}: `, error);
      }
    }
    log.info(`Articles read from zip file: ${entries.length}`);
    return articles;
  });
}

/** The device's storage answers late, and several requests side by side wait hardly longer than one. */
const AT_ONCE = 8;

/** Rejects when the device is full. */
export async function storeArticles(articles: ArticleText[], folder: string): Promise<void> {
  const inTurn = createQueue(AT_ONCE);
  let isFull = false;
  const store = async ({ fileName, text }: ArticleText) => {
    if (isFull) return;
    try {
      await documents.write(folder + fileName, text);
    } catch (error) {
      isFull ||= isDeviceFull(error);
      if (isFull) throw error;
      log.warn(`${fileName}: `, error);
    }
  };
  await Promise.all(articles.map((article) => inTurn(() => store(article))));
}
