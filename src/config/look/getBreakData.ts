/*
 * Picks the size break that suits a frame and reads the header's margins from it. `chooseBreak`
 * filters the list, `getMarginStyles` reads the margins of the break and of its `headerButtons`,
 * and defaults fill what is absent. Without a suitable break the same path runs on undefined and
 * ends at the defaults.
 */
import { member } from './element';
import { getMarginStyles } from './insets';

export type SizeBreak = { size?: { width?: number; height?: number } };

export type BreakData<Break extends SizeBreak = SizeBreak> = {
  marginLeft: number;
  marginRight: number;
  buttonStyle: { marginLeft: number; marginRight: number };
  breakpoint: Break | undefined;
};

type Frame = { width: number; height: number };
type WarningLog = { warn: (...values: unknown[]) => void };

const widthOf = ({ size }: SizeBreak) => size?.width ?? 0;
const heightOf = ({ size }: SizeBreak) => size?.height ?? 0;

/** The highest break that is smaller than the frame both ways; among equal heights the widest. */
function chooseBreak<Break extends SizeBreak>(
  breaks: readonly Break[] | null | undefined,
  frame: Frame,
  log?: WarningLog,
): Break | undefined {
  if (!breaks?.length) {
    log?.warn('getBreak empty.');
    return undefined;
  }
  // One entry without a size rejects the whole list.
  if (!breaks.every((entry) => entry?.size)) {
    log?.warn('A header break has no size.');
    return undefined;
  }
  // Copied because `sort` works in place. Sorting is stable, so the earlier order by width
  // survives among equal heights: of 300x500 and 400x500 the latter comes last and is taken. A
  // break exactly as wide or high as the frame does not fit.
  return [...breaks]
    .sort((a, b) => widthOf(a) - widthOf(b))
    .filter((entry) => widthOf(entry) < frame.width)
    .sort((a, b) => heightOf(a) - heightOf(b))
    .filter((entry) => heightOf(entry) < frame.height)
    .at(-1);
}

/** The header margins for the frame's size. */
export function getBreakData<Break extends SizeBreak>(
  breaks: readonly Break[] | null | undefined,
  frame: Frame,
  defaultButtonMargin: number,
  log?: WarningLog,
): BreakData<Break> {
  const breakpoint = chooseBreak(breaks, frame, log);
  const margin = getMarginStyles(breakpoint);
  const button = getMarginStyles(member(breakpoint, 'headerButtons'));
  return {
    marginLeft: margin.marginHorizontal ?? margin.marginLeft ?? 0,
    marginRight: margin.marginHorizontal ?? margin.marginRight ?? 0,
    buttonStyle: {
      marginLeft: button.marginHorizontal ?? button.marginLeft ?? defaultButtonMargin,
      marginRight: button.marginHorizontal ?? button.marginRight ?? defaultButtonMargin,
    },
    breakpoint,
  };
}
