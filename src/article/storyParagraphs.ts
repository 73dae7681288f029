import { filterHtmlText } from '@/foundation/html';

/** The text of an article without its markup, one entry a paragraph. */
export const storyParagraphs = (html: string): string[] =>
  html
    .split(/<\/(?:p|h\d|li|div)>|(?:<br\s*\/?>\s*)+/i)
    .map((part) => filterHtmlText(part)?.replace(/\s+/g, ' ') ?? '')
    .filter(Boolean);
