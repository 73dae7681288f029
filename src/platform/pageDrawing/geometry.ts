export type Point = { x: number; y: number };
export type Size = { width: number; height: number };
export type Rect = Point & Size;

/**
 * Where the pages stand in the frame: side by side, equally high, as large as possible and centred.
 * One whose size nobody knows takes the shape of the other.
 */
export function placePages(frame: Size, pages: (Size | undefined)[]): Rect[] {
  const model = pages.find((page) => page !== undefined) ?? frame;
  const shapes = pages.map((page = model) => page.width / page.height);
  const shape = shapes.reduce((sum, one) => sum + one, 0);
  const height = Math.min(frame.height, frame.width / shape);
  let x = (frame.width - height * shape) / 2;
  return shapes.map((one) => {
    const page = { x, y: (frame.height - height) / 2, width: height * one, height };
    x += page.width;
    return page;
  });
}

export function intersect(a: Rect, b: Rect): Rect | undefined {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.min(a.x + a.width, b.x + b.width) - x;
  const height = Math.min(a.y + a.height, b.y + b.height) - y;
  return width > 0 && height > 0 ? { x, y, width, height } : undefined;
}

export function enclose(rects: Rect[]): Rect {
  const x = Math.min(...rects.map((rect) => rect.x));
  const y = Math.min(...rects.map((rect) => rect.y));
  const width = Math.max(...rects.map((rect) => rect.x + rect.width)) - x;
  const height = Math.max(...rects.map((rect) => rect.y + rect.height)) - y;
  return { x, y, width, height };
}
