/*
 * Finds the titles of an article for places that show it without opening it. The texts come from
 * the article's file, or from the reference itself when that is already read, and pass through the
 * configured element names. The title, kicker and teaser keep their markup, while the short title
 * is plain text.
 */
import { type ElementSetting, elementDataByName } from '@/foundation/elementData';
import { buildArticleUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { exists } from '@/foundation/folders/makeFolder';
import { filterHtmlText, getFirstWordsOfHtml } from '@/foundation/html';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef, ArticleTitle } from '@/foundation/records/article';
import type { JsonRecord } from '@/foundation/records/document';
import { documents } from '@/platform/documents';

const log = applog.extend('ArticleUtils');

type ElementSettings = ElementSetting[] | undefined;

function textOf(record: JsonRecord, elementSettings: ElementSettings, name: string): string | undefined {
  // A list or an object under that name counts as absent.
  const value = elementDataByName(record, elementSettings, name);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

/** The title as plain text, else the kicker, else the teaser, else how the story begins. */
export function buildArticleTitle(record: JsonRecord, elementSettings: ElementSettings): string {
  for (const name of ['title', 'kicker', 'teaser']) {
    const text = filterHtmlText(textOf(record, elementSettings, name));
    // A text that is empty once its markup is gone lets the next name have its turn.
    if (text) return text;
  }
  return getFirstWordsOfHtml(filterHtmlText(textOf(record, elementSettings, 'story')), 2, '…');
}

async function readArticle(file: string): Promise<JsonRecord> {
  try {
    // A file that holds just null gives an empty record too.
    return (JSON.parse(await documents.readText(file)) as JsonRecord | null) ?? {};
  } catch (error) {
    log.warn(`could not read file: ${file}: `, error);
    // The caller then still gets an answer: no title, kicker or teaser, and a short title made
    // from an empty story.
    return {};
  }
}

/** Titles from the article's file on the device. */
export async function getArticleTitle(
  reference: Partial<ArticleRef>,
  pubday: string,
  edition: string,
  elementSettings: ElementSettings,
): Promise<ArticleTitle | undefined> {
  const { uuid, fileUri, read } = reference;
  if (!uuid) return undefined;
  const file = fileUri ?? (await buildArticleUriByPubdayAndUuid(pubday, edition, uuid));
  if (!(await exists(file))) {
    log.info(`Article does not exist: ${file}`);
    return undefined;
  }
  // The file has to exist even when the reference serves as the record.
  const record: JsonRecord = read ? reference : await readArticle(file);
  return {
    title: textOf(record, elementSettings, 'title'),
    kicker: textOf(record, elementSettings, 'kicker'),
    teaser: textOf(record, elementSettings, 'teaser'),
    shortTitle: buildArticleTitle(record, elementSettings),
  };
}
