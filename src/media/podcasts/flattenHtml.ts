import { filterHtmlText } from '@/foundation/html';

/** HTML as running text. What stood between its tags would leave gaps. */
export const flattenHtml = (html: string | undefined): string | undefined => filterHtmlText(html)?.replace(/\s+/g, ' ');
