import { dayjs } from '@/foundation/dayjs';
import { deviceLanguage } from '@/foundation/texts/locale';

export type Issue = { edition?: string; pubday?: string; editionCount: number };

const writeDay = (pubday: string, format: string) =>
  dayjs(pubday)
    .locale(deviceLanguage() === 'en' ? 'en' : 'de')
    .format(format);

/** Puts the edition and the issue day on show into a configured text. */
export function fillIssueText(text: string, { edition, pubday, editionCount }: Issue, format = 'YYYY-MM-DD'): string {
  const day = pubday ? writeDay(pubday, format) : '';
  return text
    .replaceAll('<edition>', () => edition ?? '')
    .replaceAll('<pubday>', day)
    .replaceAll('%PUBLDATE%', day)
    .replaceAll('<editioncount>', `${editionCount}`);
}
