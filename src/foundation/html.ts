import { decodeHTML } from 'entities';

/** Tags go after the entities, so an escaped tag goes too. */
export function filterHtmlText(html?: string): string | undefined {
  if (!html) return undefined;
  return decodeHTML(html)
    .replace(/\t|<[^>]*>/g, ' ')
    .trim();
}

/** The first words of a text, followed by the suffix when there is more. */
export function getFirstWordsOfHtml(html: string | undefined, count: number, suffix?: string): string {
  let rest = (html ?? '')
    .replace(/<[^>]*>/g, '')
    .replace(/ {2}/g, ' ')
    .replace(/ {2}/g, ' ')
    .trim();
  const words: string[] = [];
  while (words.length < count && rest) {
    const end = rest.indexOf(' ');
    words.push(end < 0 ? rest : rest.slice(0, end));
    rest = end < 0 ? '' : rest.slice(end + 1);
  }
  const isCut = rest.length > 1 || words.length === 0;
  return [...words, ...(isCut && suffix ? [suffix] : [])].join(' ');
}
