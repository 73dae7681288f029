import { dayjs } from '@/foundation/dayjs';
import { filterHtmlText } from '@/foundation/html';

/** The words of a text from a feed, with its line breaks. */
export const cleanTeaserText = (text: string | undefined): string | undefined =>
  filterHtmlText(text?.replace(/[\r\n]/g, '').replace(/<br\s*\/?>/gi, '\n')) || undefined;

/** An article's time of publication. Publishers also write the year as "yyyy". */
export function writePublication(publication: string | undefined, format?: string): string | undefined {
  const time = publication ? dayjs(publication) : undefined;
  return time?.isValid() ? time.format((format || 'dd DD.MM.yyyy').replaceAll('yyyy', 'YYYY')) : undefined;
}
