/*
 * Sets paragraphs into a limited number of rows. Each paragraph is wrapped whole first; if it
 * overflows, it is cut into sentences, and these are dropped from the end, with a new wrap each
 * time, until the rest fits. The first paragraph that had to be shortened ends the text, so
 * nothing is printed after a gap.
 */
import { type Line, wrap } from './wrap';

/**
 * `rows` is the most lines the result may have. `firstIndent` counts for the very first line only;
 * later paragraphs are indented by `size`, one em.
 */
type Options = { size: number; width: number; rows: number; firstIndent: number };

/**
 * Matches just the space, so joining with a space restores the text. The mark must follow a small
 * letter, a bracket or a closing quote, and a capital or „ must come next: "am 9. Mai" stays whole
 * because a digit precedes the full stop.
 */
const sentenceEnd = /(?<=[a-zäöüß)“][.!?]“?) (?=[„A-ZÄÖÜ])/;
const count = (text: string, letter: string): number => text.split(letter).length - 1;

/** Sentences, with a quotation of several sentences kept as one. */
function splitSentences(paragraph: string): string[] {
  const sentences: string[] = [];
  let open = '';
  for (const piece of paragraph.split(sentenceEnd)) {
    // „Es geht. Wir warten.“ arrives as two pieces. The first has one „ and no “, so it is held
    // until the second closes the quotation.
    open = open ? `${open} ${piece}` : piece;
    if (count(open, '„') === count(open, '“')) {
      sentences.push(open);
      open = '';
    }
  }
  // A quotation that never closes keeps the rest of the paragraph as one sentence, so no text is
  // lost.
  if (open) sentences.push(open);
  return sentences;
}

/** Breaks paragraphs into lines. What exceeds the rows is left out, whole sentences at a time. */
export function fitText(paragraphs: string[], { size, width, rows, firstIndent }: Options): Line[] {
  const lines: Line[] = [];
  // Reads `lines` at the moment of the call, so the indent depends on whether anything has been
  // set already.
  const set = (text: string): Line[] =>
    wrap(text, { font: 'Times-Roman', size, width, indent: lines.length ? size : firstIndent, hyphens: true });
  for (const paragraph of paragraphs) {
    let text = paragraph;
    let broken = set(text);
    if (lines.length + broken.length > rows) {
      const sentences = splitSentences(paragraph);
      // With 10 rows and 8 lines set, sentences go until the paragraph takes 2 lines. Wrapping
      // anew each time also marks the right line as the last, which must not be stretched.
      while (sentences.length && lines.length + broken.length > rows) {
        sentences.pop();
        text = sentences.join(' ');
        broken = set(text);
      }
      // Wrapping an empty text still gives one empty line; leaving here keeps it out of the
      // result.
      if (!sentences.length) break;
    }
    lines.push(...broken);
    // Later paragraphs might fit the rows left over, but they would then follow a passage that is
    // missing.
    if (text !== paragraph) break;
  }
  return lines;
}
