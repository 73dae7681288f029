import { wholeNumber } from '@/backends/pageList/geometry';
import type { PageBox, PageEntry } from '@/foundation/records/page';

type Size = { width: number; height: number };
export type Insets = { top: number; bottom: number; left: number; right: number };

const SMALL_SCREEN = 500;
/** A page whose size the server didn't give. */
const UNKNOWN = { width: 1000, height: 1414 };

/** How far pages can be zoomed. Large screens show them larger from the start. */
export const calcPdfNativeScale = (maximum: number, { width, height }: Size): number =>
  Math.min(width, height) < SMALL_SCREEN ? maximum : (maximum * 3) / 4;

/** The free space around a page. */
export function getPdfInsets(pdfView: { insets?: number | Partial<Insets> } | undefined): Partial<Insets> {
  const insets = pdfView?.insets;
  if (typeof insets === 'object' && insets !== null) return insets;
  const side = typeof insets === 'number' ? insets : 0;
  return { top: side, bottom: side, left: side, right: side };
}

/** The size of a page in the unit in which its areas are measured. */
export function getPageSize(...pages: PageEntry[]): Size {
  const first = <Side extends 'width' | 'height'>(side: Side) =>
    pages.map((page) => wholeNumber(page[side])).find((length) => length > 0);
  return { width: first('width') ?? UNKNOWN.width, height: first('height') ?? UNKNOWN.height };
}

/** An ad that is a page of its own can be tapped anywhere. */
const place = (box: PageBox, size: Size): PageBox =>
  box.type === 'inlay' && box.width === undefined ? { ...box, x: 0, y: 0, ...size } : box;

/** The areas of one or two pages in one space. Those of the right page begin where the left one ends. */
export function combineBoxes(left: PageEntry, right?: PageEntry): PageBox[] {
  const size = getPageSize(left, ...(right ? [right] : []));
  const leftBoxes = left.boxlist?.map((box) => place(box, size)) ?? [];
  const rightBoxes = right?.boxlist?.map((box) => {
    const placed = place(box, getPageSize(right, left));
    return { ...placed, x: String(size.width + wholeNumber(placed.x)) };
  });
  return rightBoxes ? [...leftBoxes, ...rightBoxes] : leftBoxes;
}
