/*
 * Measures text from tables of character widths, without a drawing library. The tables are built
 * once when the module loads, one for each font, and textWidth adds up their entries and scales
 * the sum to the font size.
 */
import { characters, widths } from './widths';

export type Font = keyof typeof widths;

/**
 * In thousandths of the font size, like the table entries. Stands in for a character without a
 * listed width: at size 9 it takes 500 * 9 / 1000 = 4.5 points.
 */
const otherWidth = 500;

/**
 * The table is indexed by UTF-16 code, so a lookup needs no search.
 */
function readTable(list: string): Uint16Array {
  const table = new Uint16Array(8400).fill(otherWidth);
  list.split(' ').forEach((width, i) => {
    // The first width belongs to the first character and so on. The list must keep the order of
    // `characters`, or widths land on the wrong letters.
    table[characters.charCodeAt(i)] = Number(width);
  });
  return table;
}

const tables: Record<Font, Uint16Array> = {
  'Times-Roman': readTable(widths['Times-Roman']),
  'Times-Bold': readTable(widths['Times-Bold']),
  'Times-Italic': readTable(widths['Times-Italic']),
  Helvetica: readTable(widths.Helvetica),
  'Helvetica-Bold': readTable(widths['Helvetica-Bold']),
};

/** Width of a text in points. Good enough to break lines before any drawing library is loaded. */
export function textWidth(text: string, font: Font, size: number): number {
  const table = tables[font];
  let sum = 0;
  // Codes from 8400 up lie outside the table and read as undefined, hence the fallback. An emoji
  // made of two code units counts twice.
  for (let i = 0; i < text.length; i++) sum += table[text.charCodeAt(i)] ?? otherWidth;
  return (sum * size) / 1000;
}
