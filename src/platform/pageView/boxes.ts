import type { Point, Rect, Size } from '../pageDrawing/geometry';
import type { PageViewBox } from './types';

/** Where a box lies in the frame at zoom 1. The boxes of a second page begin at the first one's width. */
export function placeBox(box: PageViewBox, pages: Rect[], unit: Size): Rect | undefined {
  const [x, y, width, height] = [box.x, box.y, box.width, box.height].map(Number);
  if (x === undefined || y === undefined || !width || !height || Number.isNaN(x + y + width + height)) return undefined;
  const index = Math.min(pages.length - 1, Math.max(0, Math.floor((x + width / 2) / unit.width)));
  const page = pages[index];
  if (!page) return undefined;
  const scale = { x: page.width / unit.width, y: page.height / unit.height };
  return {
    x: page.x + (x - index * unit.width) * scale.x,
    y: page.y + y * scale.y,
    width: width * scale.x,
    height: height * scale.y,
  };
}

const holds = (rect: Rect, { x, y }: Point) =>
  x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;

/** The box at a point. Of boxes inside each other the smallest is meant. */
export function boxAt(point: Point, boxes: PageViewBox[], pages: Rect[], unit: Size): PageViewBox | undefined {
  let found: PageViewBox | undefined;
  let size = Number.POSITIVE_INFINITY;
  for (const box of boxes) {
    const place = placeBox(box, pages, unit);
    if (!place || !holds(place, point) || place.width * place.height >= size) continue;
    found = box;
    size = place.width * place.height;
  }
  return found;
}

/** Boxes that lead out of the paper carry a mark; articles open in the reader. */
export const isMarked = (box: PageViewBox) => Boolean(box.mediaUrl) && box.type !== 'AR';
