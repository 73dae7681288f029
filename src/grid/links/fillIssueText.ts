import { writeIssueDay } from '@/foundation/writeIssueDay';

export type Issue = { edition?: string; pubday?: string; editionCount: number };

/** Puts the edition and the issue day on show into a configured text. */
export function fillIssueText(text: string, { edition, pubday, editionCount }: Issue, format = 'YYYY-MM-DD'): string {
  const day = pubday ? writeIssueDay(pubday, format) : '';
  return text
    .replaceAll('<edition>', () => edition ?? '')
    .replaceAll('<pubday>', day)
    .replaceAll('%PUBLDATE%', day)
    .replaceAll('<editioncount>', `${editionCount}`);
}
