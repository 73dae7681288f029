import type { InterstitialEntry, InterstitialMotif } from '@/foundation/records/interstitial';

/** Page numbers on show; 0 where there is none. */
export type ShownPages = readonly [left: number, right: number];

/**
 * The ad that comes up when a page is reached: its own ad first, then one behind the pages that were left. Before the
 * first page nothing was left.
 */
export function chooseInterstitial(
  entries: readonly InterstitialEntry[],
  left: number | undefined,
  right: number | undefined,
  leftBehind: ShownPages | undefined,
): InterstitialEntry | undefined {
  const before = (wanted: number | undefined) =>
    entries.find(({ page, position }) => position === 'before' && page === wanted && wanted !== undefined);
  const isLeft = ({ page, position }: InterstitialEntry) =>
    position === 'behind' && leftBehind !== undefined && leftBehind.some((number) => number === page);
  return before(left) ?? entries.find(isLeft) ?? before(right || undefined);
}

/** The motif that was made for this device as it is held. */
export function chooseMotif(
  { motivList }: InterstitialEntry,
  isPhone: boolean,
  isLandscape: boolean,
): InterstitialMotif | undefined {
  const kind = `${isPhone ? 'smartphone' : 'tablet'}_${isLandscape ? 'landscape' : 'portrait'}`;
  return motivList?.find(({ type }) => type === kind);
}

/** How high an ad stands over pages of this size; `shape` is its width divided by its height. */
export const interstitialHeight = (container: { width: number; height: number }, shape: number): number =>
  Math.min(container.height * 0.85, container.width / shape);
