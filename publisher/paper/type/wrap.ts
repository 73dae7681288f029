/*
 * Breaks one paragraph into lines by filling each with as many words as fit. A word that doesn't
 * fit may be split at a point from breakPoints if hyphens are on; otherwise it moves to the next
 * line whole. Widths come from textWidth, so font and size must be those used for drawing.
 */
import { breakPoints } from './hyphenate';
import { type Font, textWidth } from './metrics';

export type Line = {
  text: string;
  indent: number /** The last line of a paragraph is not stretched. */;
  last: boolean;
};

/**
 * `indent` applies to the first line only and takes away from its width. Hyphens are off unless
 * asked for.
 */
type Options = { font: Font; size: number; width: number; indent?: number; hyphens?: boolean };

/** The longest beginning of a word that fits, with its hyphen. */
function splitWord(word: string, room: number, { font, size }: Options): [string, string] | undefined {
  // Skips leading quotes or digits, then needs six letters, as breakPoints keeps three on either
  // side.
  const letters = /^[^A-Za-zÄÖÜäöüß]*([A-Za-zÄÖÜäöüß]{6,})/.exec(word);
  // Words in capitals, such as abbreviations, are not split.
  if (!letters?.[1] || letters[1] === letters[1].toUpperCase()) return undefined;
  const start = letters[0].length - letters[1].length;
  // Points come in rising order, so reversing tries the longest beginning first. „Muskelkater“
  // gives 3, 6 and 8: „Muskelka- is tried first, then „Muskel-, then „Mus-. Whatever follows the
  // letters stays with the second half.
  for (const point of breakPoints(letters[1]).reverse()) {
    const head = `${word.slice(0, start + point)}-`;
    if (textWidth(head, font, size) <= room) return [head, word.slice(start + point)];
  }
  return undefined;
}

export function wrap(text: string, options: Options): Line[] {
  const { font, size, width, hyphens = false } = options;
  const space = textWidth(' ', font, size);
  const lines: Line[] = [];
  let indent = options.indent ?? 0;
  let line = '';
  let used = indent;
  // Clears the indent as well, so lines after the first use the full width.
  const finish = (last: boolean) => {
    lines.push({ text: line, indent, last });
    line = '';
    indent = 0;
    used = 0;
  };
  for (const full of text.split(' ')) {
    let word = full;
    let wordWidth = textWidth(word, font, size);
    const gap = line ? space : 0;
    // On an empty line without indent a word that is too wide is set anyway, since a new line
    // would offer no more room. An indented empty line is given up, because the next one is wider.
    if (used + gap + wordWidth > width && (line || indent)) {
      // With width 100, 70 used and a space of 2.5, the beginning and its hyphen have 27.5 points.
      const split = hyphens ? splitWord(word, width - used - gap, options) : undefined;
      if (split) {
        line += (line ? ' ' : '') + split[0];
        // The remainder opens the next line and is not split a second time.
        word = split[1];
        wordWidth = textWidth(word, font, size);
      }
      finish(false);
    }
    // Tests `line` again instead of using `gap`, because finish may have emptied it and a new line
    // starts without a space.
    used += (line ? space : 0) + wordWidth;
    line += (line ? ' ' : '') + word;
  }
  // Runs for an empty text too, so the result holds at least one line and its final one is marked
  // last.
  finish(true);
  return lines;
}
