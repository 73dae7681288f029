const DEFAULT_SIZES = [80, 100, 120];

/** The percentages on offer, the smallest first. */
export const listSizes = (sizesList: number[] | undefined): number[] => (sizesList?.length ? sizesList : DEFAULT_SIZES);

/** The text size in pixels. */
export const toFontSize = (percentage: number, base: number): number => Math.round((percentage / 100) * base);

/** The next size on offer in that direction; nothing at the end, or when the current one isn't on offer. */
export function findStep(sizes: number[], current: number, step: 1 | -1): number | undefined {
  const position = sizes.indexOf(current);
  return position < 0 ? undefined : sizes[position + step];
}

/** The same beside a slider, which may stand between two sizes. At an end it stays. */
export function findNearStep(sizes: number[], current: number, step: 1 | -1): number | undefined {
  if (step < 0) {
    const position = sizes.findIndex((size, index) => index > 0 && size >= current);
    return position < 0 ? undefined : sizes[position - 1];
  }
  const position = sizes.findLastIndex((size, index) => index < sizes.length - 1 && size <= current);
  return position < 0 ? undefined : sizes[position + 1];
}
