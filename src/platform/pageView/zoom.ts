import { intersect, type Point, type Rect } from '../pageDrawing/geometry';

/** How the pages are moved in their frame: a point of theirs appears at point × zoom + (x, y). */
export type Zoom = Point & { zoom: number };

export const WHOLE: Zoom = { zoom: 1, x: 0, y: 0 };

export const isZoomed = ({ zoom }: Zoom) => zoom > 1.01;

/** From the place that something has at zoom 1 to the one where it appears. */
export const onScreen = (rect: Rect, { zoom, x, y }: Zoom): Rect => ({
  x: rect.x * zoom + x,
  y: rect.y * zoom + y,
  width: rect.width * zoom,
  height: rect.height * zoom,
});

export const offScreen = (rect: Rect, { zoom, x, y }: Zoom): Rect => ({
  x: (rect.x - x) / zoom,
  y: (rect.y - y) / zoom,
  width: rect.width / zoom,
  height: rect.height / zoom,
});

/** Zooms so that what lies under the point stays there. */
export function zoomAround(from: Zoom, zoom: number, point: Point): Zoom {
  const factor = zoom / from.zoom;
  return { zoom, x: point.x - (point.x - from.x) * factor, y: point.y - (point.y - from.y) * factor };
}

function holdAxis(offset: number, start: number, length: number, windowStart: number, windowLength: number): number {
  if (length <= windowLength) return windowStart + (windowLength - length) / 2 - start;
  return Math.min(windowStart - start, Math.max(windowStart + windowLength - length - start, offset));
}

/** The nearest position that leaves no gap beside the pages, or centres them where they are smaller than the window. */
export function holdInside(wanted: Zoom, pages: Rect, window: Rect): Zoom {
  const { zoom } = wanted;
  return {
    zoom,
    x: holdAxis(wanted.x, pages.x * zoom, pages.width * zoom, window.x, window.width),
    y: holdAxis(wanted.y, pages.y * zoom, pages.height * zoom, window.y, window.height),
  };
}

/** What the reader sees of a page, widened to whole pixels of the screen. */
export function seenPart(page: Rect, at: Zoom, window: Rect, density: number): Rect | undefined {
  const seen = intersect(onScreen(page, at), window);
  if (!seen) return undefined;
  const x = Math.floor(seen.x * density) / density;
  const y = Math.floor(seen.y * density) / density;
  return {
    x,
    y,
    width: Math.ceil((seen.x + seen.width - x) * density) / density,
    height: Math.ceil((seen.y + seen.height - y) * density) / density,
  };
}
