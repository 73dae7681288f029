import { decodeHTML } from 'entities';
import { dayjs } from '@/foundation/dayjs';
import { filterHtmlText } from '@/foundation/html';
import { writeIssueDay } from '@/foundation/writeIssueDay';

const withoutFirstBreak = (text: string) => text.replace(/\s*(\r\n|\n|\r)\s*/, ' ');

/** A title as plain text. */
export const cleanResultTitle = (title: unknown): string =>
  typeof title === 'string' ? (filterHtmlText(withoutFirstBreak(title)) ?? '') : '';

/** The beginning of an article. Markup stays where search words are marked, as their places were found with it. */
export function cleanResultText(text: unknown, isMarked: boolean): string {
  if (typeof text !== 'string') return '';
  const joined = withoutFirstBreak(text).replace('<br>', '');
  const plain = isMarked ? joined : decodeHTML(joined.replace(paragraphEnds, ' ').replace(/<[^>]*>/g, ''));
  return plain.replace(/ {2,}/g, ' ').trim();
}

/** Words on both sides of these don't belong together. */
const paragraphEnds = /<(\/(p|div|li|h\d)|br)\b[^>]*>/gi;

/** The day of publication; configurations write its year in small letters, too. */
export const writeResultDay = (publication: string | undefined, format = 'dd DD.MM.yyyy'): string =>
  publication && dayjs(publication).isValid() ? writeIssueDay(publication, format.replaceAll('yyyy', 'YYYY')) : '';
