import type { PageEntry } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';

/** What a screen reader says of the pages on show: "Seite 2, Meinung. Seite 3, Das Tal". */
export const describePages = (pages: readonly PageEntry[]): string =>
  pages
    .map(({ page, section }) => [page ? `${locale('shell.page')} ${page}` : '', section].filter(Boolean).join(', '))
    .filter(Boolean)
    .join('. ');
