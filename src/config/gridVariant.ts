import { isObject } from '@/foundation/deepMerge';
import { applog, logColor } from '@/foundation/log/applog';

type Orientation = 'landscape' | 'portrait';
type Size = { width: number; height: number };

export type GridBreakpoint = {
  width: number;
  height: number;
  /** Width divided by height that the area has to exceed. */
  ratio?: number;
  devicetype?: string;
  /** The orientation in which width and height are measured. */
  valueOrientation?: string;
};

type Variant = { orientation?: string; size?: string | string[]; description?: string };

const logger = applog.extend('Utils');

const minimumWidth = (width: number): GridBreakpoint => ({ width, height: 0 });

/** For grid definitions without breakpoints of their own. Among equals the later one wins. */
export const defaultBreakpoints: Record<string, GridBreakpoint> = {
  smallTablet: minimumWidth(0),
  mediumTablet: minimumWidth(768),
  largeTablet: minimumWidth(1024),
  xlargeTablet: minimumWidth(1280),
  '2xlargeTablet': minimumWidth(1536),
  smallSmartphone: minimumWidth(0),
  mediumSmartphone: minimumWidth(320),
  largeSmartphone: minimumWidth(360),
  xlargeSmartphone: minimumWidth(400),
  '2xlargeSmartphone': minimumWidth(440),
};

/** The breakpoints whose value the area exceeds, in ascending order of it; equal ones keep theirs. */
function exceeded<Item>(items: Item[], measure: (item: Item) => number, limitOf: (item: Item) => number): Item[] {
  return items.filter((item) => measure(item) < limitOf(item)).sort((a, b) => measure(a) - measure(b));
}

function findBreakpoint(
  breakpoints: Record<string, GridBreakpoint>,
  deviceType: string | undefined,
  frame: Size,
  orientation: Orientation,
): [string, GridBreakpoint] | undefined {
  type Named = [string, GridBreakpoint];
  const isTurned = ([, { valueOrientation = 'landscape' }]: Named) => valueOrientation !== orientation;
  let fitting = Object.entries(breakpoints).filter(([, { devicetype }]) => !devicetype || devicetype === deviceType);
  fitting = exceeded(
    fitting,
    ([, { width }]) => width,
    (item) => (isTurned(item) ? frame.height : frame.width),
  );
  fitting = exceeded(
    fitting,
    ([, { height }]) => height,
    (item) => (isTurned(item) ? frame.width : frame.height),
  );
  fitting = exceeded(
    fitting,
    ([, { ratio = 0 }]) => ratio,
    () => frame.width / frame.height,
  );
  return fitting.at(-1);
}

function failure(caller: string, problem: string): { error: string } {
  const error = `Fehlerhafte Layoutdefinition (${caller}): ${problem}`;
  logger.error(error);
  return { error };
}

/**
 * The layout for the area that a screen has: the one declared for the largest size class that the area exceeds and for
 * its orientation. Absent while area or definition are.
 */
export function findGridConfig<GridVariant extends Variant>(
  variants: GridVariant[] | undefined,
  breakpoints: Record<string, GridBreakpoint> | undefined,
  deviceType: string | undefined,
  frame: Size | undefined,
  caller: string,
): GridVariant | { error: string } | undefined {
  if (!frame || !isObject(breakpoints)) return undefined;
  const orientation = frame.width > frame.height ? 'landscape' : 'portrait';
  const breakpoint = findBreakpoint(breakpoints, deviceType, frame, orientation);
  if (!breakpoint) {
    return failure(caller, `Keine geeigneten Breakpoints für Bildschirmbreite '${frame.width}' definiert.`);
  }
  logger.info(`found breakpoint: ${JSON.stringify(breakpoint)}`);
  const [name] = breakpoint;
  const variant = variants?.findLast(
    ({ orientation: declared, size }) => declared === orientation && [size].flat().includes(name),
  );
  if (!variant) {
    return failure(caller, `Es wurde kein Layout für Breakpoint '${name}' und Orientierung '${orientation}' gefunden.`);
  }
  logColor(logger, 'blue', `LayoutGrid (${caller}): ${variant.description}(${JSON.stringify(frame)})`);
  return variant;
}
