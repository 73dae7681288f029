/**
 * Finds the ranges of comments and trailing commas in one pass and overwrites them with spaces,
 * keeping line breaks. Strings are skipped whole, so marks inside them don't count. The ranges
 * must be in order and apart, because the result is stitched together from left to right.
 */
type Range = { from: number; to: number };

/** The place behind the text that begins at a quote. */
function endOfString(text: string, start: number): number {
  for (let end = text.indexOf('"', start + 1); end >= 0; end = text.indexOf('"', end + 1)) {
    let backslashes = 0;
    while (text[end - 1 - backslashes] === '\\') backslashes++;
    // An even number of backslashes escape one another, so the quote closes the string; after an
    // odd number it is part of the text.
    if (backslashes % 2 === 0) return end + 1;
  }
  return text.length;
}

function endOfComment(text: string, start: number): number {
  if (text[start + 1] === '*') {
    const end = text.indexOf('*/', start + 2);
    return end < 0 ? text.length : end + 2;
  }
  const length = text.slice(start).search(/[\n\r]/);
  return length < 0 ? text.length : start + length;
}

// Configurations have megabytes: a pattern that visits each text of them takes ten times as long.
function findCommentsAndLastCommas(text: string): Range[] {
  const found: Range[] = [];
  let comma = -1;
  for (let index = 0; index < text.length; index++) {
    const character = text[index];
    if (character === '"') {
      // The loop adds one itself, hence the step back.
      index = endOfString(text, index) - 1;
      comma = -1;
    } else if (character === '/' && (text[index + 1] === '/' || text[index + 1] === '*')) {
      const to = endOfComment(text, index);
      found.push({ from: index, to });
      index = to - 1;
    } else if (character === ',') {
      comma = index;
    } else if (comma >= 0 && !/\s/.test(character ?? '')) {
      if (character === ']' || character === '}') found.push({ from: comma, to: comma + 1 });
      comma = -1;
    }
  }
  return found.sort((a, b) => a.from - b.from);
}

/** Blanks out comments and trailing commas, so that `JSON.parse` reads the text. */
export function removeJSONComments(text: string): string;
export function removeJSONComments(text: string | undefined): string | undefined;
export function removeJSONComments(text: string | undefined): string | undefined {
  if (!text) return text;
  let result = '';
  let end = 0;
  for (const { from, to } of findCommentsAndLastCommas(text)) {
    result += text.slice(end, from) + text.slice(from, to).replace(/[^\n\r]/g, ' ');
    end = to;
  }
  return result + text.slice(end);
}
