import type { Point, Rect, Size } from '../pageDrawing/geometry';
import type { PageViewBox, ZarnPDFProps } from './types';

type PageUnits = Pick<ZarnPDFProps, 'pdfwidth' | 'pdfheight' | 'rightsize'>;

/** The sizes of the pages in the unit of their boxes. */
export const unitsOf = ({ pdfwidth: width, pdfheight: height, rightsize }: PageUnits): [Size, Size] => {
  const left = { width, height };
  return [left, rightsize ?? left];
};

/** Where a box lies in the frame at zoom 1. The boxes of a second page begin at the first one's width. */
export function placeBox(box: PageViewBox, pages: Rect[], [left, right]: [Size, Size]): Rect | undefined {
  const [x, y, width, height] = [box.x, box.y, box.width, box.height].map(Number);
  if (x === undefined || y === undefined || !width || !height || Number.isNaN(x + y + width + height)) return undefined;
  const isRight = pages.length > 1 && x + width / 2 >= left.width;
  const page = pages[isRight ? 1 : 0];
  if (!page) return undefined;
  const unit = isRight ? right : left;
  const scale = { x: page.width / unit.width, y: page.height / unit.height };
  return {
    x: page.x + (isRight ? x - left.width : x) * scale.x,
    y: page.y + y * scale.y,
    width: width * scale.x,
    height: height * scale.y,
  };
}

const holds = (rect: Rect, { x, y }: Point) =>
  x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;

/** The box at a point. Of boxes inside each other the smallest is meant. */
export function boxAt(point: Point, boxes: PageViewBox[], pages: Rect[], units: [Size, Size]): PageViewBox | undefined {
  let found: PageViewBox | undefined;
  let size = Number.POSITIVE_INFINITY;
  for (const box of boxes) {
    const place = placeBox(box, pages, units);
    if (!place || !holds(place, point) || place.width * place.height >= size) continue;
    found = box;
    size = place.width * place.height;
  }
  return found;
}

/** Boxes that lead out of the paper carry a mark; articles open in the reader. */
export const isMarked = (box: PageViewBox) => Boolean(box.mediaUrl) && box.type !== 'AR';
