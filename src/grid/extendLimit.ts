/**
 * How far beyond the visible height a page's cells are created, after a scroll to `position`. Without `offset` the
 * first scroll lifts the limit; with it, the cells follow in steps of more than that many points.
 */
export function extendLimit(limit: number | undefined, position: number, offset: number | undefined): number {
  if (offset === undefined) return Number.POSITIVE_INFINITY;
  return limit === undefined || position - limit > offset ? position : limit;
}
