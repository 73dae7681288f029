import type { Point } from '../pageDrawing/geometry';

export type Gestures = {
  /** While true, a drag moves the pages; else it belongs to what surrounds them. */
  holdsDrags(): boolean;
  /** Something touches the pages: what still moves stops. */
  onTouch(): void;
  /** What lay under `from` lies under `to` now, `factor` times as large. */
  onMove(from: Point, to: Point, factor: number): void;
  /** The pages were let go, at a speed in layout units a millisecond. */
  onRelease(speed: Point): void;
  onTap(point: Point): void;
  onDoubleTap(point: Point): void;
  /** The mouse wheel, or two fingers on a touchpad. Returns false to leave the event to the surroundings. */
  onWheel(point: Point, event: WheelEvent): boolean;
};

const TAP_DISTANCE = 10;
const TAP_TIME = 500;
const DOUBLE_TAP_DISTANCE = 40;
const DOUBLE_TAP_TIME = 280;
/** A finger that rests this long before it leaves throws nothing. */
const REST = 60;

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/** Middle and spread of the first two fingers. */
function gripOf(fingers: Map<number, Point>): { middle: Point; spread: number } | undefined {
  const [first, second] = fingers.values();
  if (!first) return undefined;
  if (!second) return { middle: first, spread: 1 };
  return {
    middle: { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 },
    spread: Math.max(1, distance(first, second)),
  };
}

/** Turns fingers, mouse and wheel over the element into moves and taps, until the signal ends it. */
export function watchGestures(element: HTMLElement, gestures: Gestures, signal: AbortSignal): void {
  const fingers = new Map<number, Point>();
  let press: { point: Point; time: number } | undefined;
  let lastTap: { point: Point; timer: ReturnType<typeof setTimeout> } | undefined;
  let speed = { x: 0, y: 0 };
  let lastMove = 0;

  const pointOf = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top } = element.getBoundingClientRect();
    return { x: clientX - left, y: clientY - top };
  };

  function tap(point: Point) {
    const former = lastTap;
    clearTimeout(former?.timer);
    lastTap = undefined;
    if (former && distance(former.point, point) < DOUBLE_TAP_DISTANCE) return gestures.onDoubleTap(point);
    const timer = setTimeout(() => {
      lastTap = undefined;
      gestures.onTap(point);
    }, DOUBLE_TAP_TIME);
    lastTap = { point, timer };
  }

  const down = (event: PointerEvent) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    const point = pointOf(event);
    press = fingers.size === 0 ? { point, time: event.timeStamp } : undefined;
    fingers.set(event.pointerId, point);
    speed = { x: 0, y: 0 };
    gestures.onTouch();
  };

  const move = (event: PointerEvent) => {
    if (!fingers.has(event.pointerId)) return;
    const before = gripOf(fingers);
    const point = pointOf(event);
    if (press) {
      if (distance(press.point, point) < TAP_DISTANCE) return;
      press = undefined;
      // The mouse may leave the pages while it holds them.
      if (event.pointerType === 'mouse') element.setPointerCapture(event.pointerId);
    }
    fingers.set(event.pointerId, point);
    const after = gripOf(fingers);
    if (!before || !after || (fingers.size === 1 && !gestures.holdsDrags())) return;
    const time = Math.max(8, event.timeStamp - lastMove);
    lastMove = event.timeStamp;
    // Two fingers zoom, they throw nothing.
    const share = fingers.size === 1 ? 0.5 : 0;
    speed = {
      x: (speed.x + (after.middle.x - before.middle.x) / time) * share,
      y: (speed.y + (after.middle.y - before.middle.y) / time) * share,
    };
    gestures.onMove(before.middle, after.middle, after.spread / before.spread);
  };

  const up = (event: PointerEvent) => {
    if (!fingers.delete(event.pointerId) || fingers.size > 0) return;
    const isTap = press && event.type === 'pointerup' && event.timeStamp - press.time < TAP_TIME;
    press = undefined;
    if (isTap) tap(pointOf(event));
    else gestures.onRelease(event.timeStamp - lastMove < REST ? speed : { x: 0, y: 0 });
  };

  // The browser would scroll or zoom the whole app with these fingers.
  const hold = (event: TouchEvent) => {
    if (event.cancelable && (event.touches.length > 1 || gestures.holdsDrags())) event.preventDefault();
  };
  const wheel = (event: WheelEvent) => {
    if (gestures.onWheel(pointOf(event), event)) event.preventDefault();
  };

  element.addEventListener('pointerdown', down, { signal });
  element.addEventListener('pointermove', move, { signal });
  element.addEventListener('pointerup', up, { signal });
  element.addEventListener('pointercancel', up, { signal });
  element.addEventListener('touchstart', hold, { signal, passive: false });
  element.addEventListener('touchmove', hold, { signal, passive: false });
  element.addEventListener('wheel', wheel, { signal, passive: false });
  signal.addEventListener('abort', () => clearTimeout(lastTap?.timer));
}
