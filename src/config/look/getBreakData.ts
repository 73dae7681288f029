import { member } from './element';
import { getMarginStyles } from './insets';

export type SizeBreak = { size: { width: number; height: number }; [key: string]: unknown };

export type BreakData = {
  marginLeft: number;
  marginRight: number;
  buttonStyle: { marginLeft: number; marginRight: number };
  breakpoint: SizeBreak | undefined;
};

type Frame = { width: number; height: number };
type WarningLog = { warn: (...values: unknown[]) => void };

/** The highest break that is smaller than the frame both ways; among equal heights the widest. */
function getBreak(breaks: readonly SizeBreak[], frame: Frame): SizeBreak | undefined {
  return [...breaks]
    .sort((a, b) => a.size.width - b.size.width)
    .filter((entry) => entry.size.width < frame.width)
    .sort((a, b) => a.size.height - b.size.height)
    .filter((entry) => entry.size.height < frame.height)
    .at(-1);
}

function chooseBreak(breaks: readonly SizeBreak[] | null | undefined, frame: Frame, log?: WarningLog) {
  if (!breaks?.length) {
    log?.warn('getBreak empty.');
    return undefined;
  }
  try {
    return getBreak(breaks, frame);
  } catch (error) {
    log?.warn(error); // an entry without a size
    return undefined;
  }
}

/** The header margins for the frame's size. */
export function getBreakData(
  breaks: readonly SizeBreak[] | null | undefined,
  frame: Frame,
  defaultButtonMargin: number,
  log?: WarningLog,
): BreakData {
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
