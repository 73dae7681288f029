/**
 * The key of what stands at a position of the reader. Where page views are few, one that comes near the page on show gets
 * the key, and with it the view, of one that has been left behind.
 */
export function placeKey(position: number, index: number, keptViews: number): string {
  const isBeside = 2 * Math.abs(position - index) < keptViews;
  return isBeside ? `view ${position % keptViews}` : `picture ${position}`;
}
