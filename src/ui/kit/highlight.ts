import type { TextStyle } from 'react-native';

/** Words to mark in a text, and how. */
export type Highlight = { keywords: readonly string[]; style?: TextStyle; onPress?: (word: string) => void };
export type HighlightedPart = { text: string; highlight?: Highlight };

type Word = { text: string; highlight: Highlight };

/** Search words may stand in quotes. */
const bare = (keyword: string) => keyword.replaceAll('"', '').trim();

/** Case is ignored letter by letter, so that "ß" is not "SS". */
const startsAt = (text: string, position: number, word: string, isCaseSensitive: boolean): boolean =>
  word.split('').every((letter, index) => {
    const other = text[position + index];
    return letter === other || (!isCaseSensitive && letter.toLowerCase() === other?.toLowerCase());
  });

/** The text cut at its marked words. Where two begin at one place the first listed counts. */
export function splitText(
  text: string | undefined,
  highlights: readonly Highlight[] = [],
  isCaseSensitive = false,
): HighlightedPart[] {
  if (!text) return [];
  const words: Word[] = highlights.flatMap((highlight) =>
    highlight.keywords.map((keyword) => ({ text: bare(keyword), highlight })).filter((word) => word.text !== ''),
  );
  const parts: HighlightedPart[] = [];
  let plainFrom = 0;
  let position = 0;
  while (position < text.length) {
    const word = words.find((candidate) => startsAt(text, position, candidate.text, isCaseSensitive));
    if (!word) {
      position++;
      continue;
    }
    if (position > plainFrom) parts.push({ text: text.slice(plainFrom, position) });
    plainFrom = position + word.text.length;
    parts.push({ text: text.slice(position, plainFrom), highlight: word.highlight });
    position = plainFrom;
  }
  if (plainFrom < text.length) parts.push({ text: text.slice(plainFrom) });
  return parts;
}
