import type { Rect, Size } from '../pageDrawing/geometry';

/** What the reader scrolls up and down to see all of the frame; undefined when the frame is seen as a whole. */
export function findScroller(element: HTMLElement): HTMLElement | undefined {
  for (let outer = element.parentElement; outer; outer = outer.parentElement) {
    const canScroll = ['auto', 'scroll'].includes(getComputedStyle(outer).overflowY);
    if (canScroll && outer.scrollHeight > outer.clientHeight + 1) return outer;
  }
  return undefined;
}

/** The part of the frame that isn't scrolled away. */
export function seenWindow(element: HTMLElement, { width, height }: Size, scroller: HTMLElement | undefined): Rect {
  if (!scroller) return { x: 0, y: 0, width, height };
  const frame = element.getBoundingClientRect();
  const outer = scroller.getBoundingClientRect();
  const y = Math.max(0, outer.top - frame.top);
  return { x: 0, y, width, height: Math.max(1, Math.min(height, outer.bottom - frame.top) - y) };
}
