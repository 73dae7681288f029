import { filterHtmlText } from '@/foundation/html';

/** A title as plain text; undefined when there is none. */
export const cleanTitle = (title: unknown): string | undefined =>
  typeof title === 'string' ? (filterHtmlText(title.replace(/\r\n|\n|\r/, ' ') || ' ') ?? '') : undefined;

/** The beginning of an article as plain text; undefined when there is none. */
export function cleanText(text: string | undefined): string | undefined {
  const joined = (text ?? '')
    .replace(/\r\n|\n|\r/, '')
    .replace('<br>', '')
    .trim()
    .replace(/ {2,}/g, ' ');
  return filterHtmlText(joined) || undefined;
}
