import { type ElementSetting, elementDataByName } from '@/foundation/elementData';
import { filterHtmlText } from '@/foundation/html';
import type { ArticleObject } from '@/foundation/records/article';
import { writeIssueDay } from '@/foundation/writeIssueDay';

const plainText = (html: unknown): string =>
  typeof html === 'string' || typeof html === 'number' ? (filterHtmlText(String(html)) ?? '').trim() : '';

const withFullStop = (sentence: string) => (sentence === '' || sentence.endsWith('.') ? sentence : `${sentence}.`);

/** What is read aloud of an article, piece by piece. A full stop and a blank end a sentence, also after a "Dr". */
export function listSentences(
  article: ArticleObject,
  pubday: string | undefined,
  elements: ElementSetting[] | undefined,
): string[] {
  const textOf = (name: string) => plainText(elementDataByName(article, elements, name));
  const story = textOf('story').split(/(?<=\.) /);
  return [
    pubday ? writeIssueDay(pubday.slice(0, 10)) : '',
    ...['title', 'teaser', 'author'].map(textOf),
    ...story.map((sentence) => withFullStop(plainText(sentence))),
  ].filter(Boolean);
}
