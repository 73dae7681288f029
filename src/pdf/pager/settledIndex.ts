/** Nearer than this part of a page, the page counts as reached. */
const NEAR = 0.2;

/** The position at which a swipe has ended, if it is one. */
export function settledIndex(offset: number, width: number): number | undefined {
  const place = offset / width;
  const nearest = Math.round(place);
  return Math.abs(nearest - place) < NEAR ? nearest : undefined;
}
