import type { PageBox } from '@/foundation/records/page';
import type { Rect, Size } from '@/platform/pageDrawing/geometry';

/** Where a box stands on its page. Some servers send the size at which it was set as well, which counts. */
export function placeOfBox(box: PageBox): Rect {
  const { x, y, width, height } = { ...box, ...box.orgSize };
  return { x: Number(x), y: Number(y), width: Number(width), height: Number(height) };
}

/**
 * The part of a page's picture that shows one box, as large as it fits in the area: the size of the part, and the place
 * of the whole picture in it.
 */
export function cropBox(
  box: PageBox,
  page: Size,
  picture: Size,
  area: Size,
): { size: Size; picture: Rect } | undefined {
  if (!page.width || !page.height) return undefined;
  const { x, y, width, height } = placeOfBox(box);
  const scale = Math.min(
    (area.width * page.width) / (picture.width * width),
    (area.height * page.height) / (picture.height * height),
  );
  const whole = { width: picture.width * scale, height: picture.height * scale };
  return {
    size: { width: (whole.width * width) / page.width, height: (whole.height * height) / page.height },
    picture: { ...whole, x: -(whole.width * x) / page.width, y: -(whole.height * y) / page.height },
  };
}
