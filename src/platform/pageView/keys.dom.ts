import type { Point } from '../pageDrawing/geometry';

const STEP = 80;
const ZOOM_STEP = 1.5;

/** What a key does: zoom by a factor (0 for the whole page) or move the pages. */
export type KeyMove = { factor: number } | { by: Point };

const moves: Record<string, KeyMove> = {
  '+': { factor: ZOOM_STEP },
  '=': { factor: ZOOM_STEP },
  '-': { factor: 1 / ZOOM_STEP },
  '0': { factor: 0 },
  Escape: { factor: 0 },
  ArrowLeft: { by: { x: STEP, y: 0 } },
  ArrowRight: { by: { x: -STEP, y: 0 } },
  ArrowUp: { by: { x: 0, y: STEP } },
  ArrowDown: { by: { x: 0, y: -STEP } },
};

/** Another screen may lie over the pages and want the keys for itself. */
function isUncovered(element: HTMLElement): boolean {
  const { left, top, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}

const isWriting = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.closest('input, textarea, select, [contenteditable]') !== null;

/** `move` returns false for keys that it leaves to others. */
export function watchKeys(element: HTMLElement, move: (move: KeyMove) => boolean, signal: AbortSignal): void {
  const press = (event: KeyboardEvent) => {
    const wanted = moves[event.key];
    if (!wanted || event.defaultPrevented || event.ctrlKey || event.metaKey || event.altKey) return;
    if (!isWriting(event.target) && isUncovered(element) && move(wanted)) event.preventDefault();
  };
  // Before everybody else: a zoomed page moves by keys that turn pages otherwise.
  window.addEventListener('keydown', press, { signal, capture: true });
}
