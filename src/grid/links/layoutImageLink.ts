import type { Size } from '../layoutPage';

/** The golden ratio: anything wider has its picture beside the texts. */
const WIDE = 1.618;

/** Shares a link's area between its picture and its texts. */
export function layoutImageLink({ width, height }: Size, isSquare: boolean): { isBeside: boolean; image: Size } {
  const isBeside = width > WIDE * height;
  const image = isBeside
    ? { width: isSquare ? height : (width * 1.528) / 5, height }
    : { width, height: isSquare ? width : (width * 2.472) / 5 };
  return { isBeside, image };
}
