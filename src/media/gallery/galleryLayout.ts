type Size = { width: number; height: number };

const LOW = 500;
/** Room at the sides of a thumbnail, both together. */
export const THUMB_GAP = 10;

/** Where everything stands in a gallery of that size. */
export function layoutGallery({ width, height }: Size, thumbSize: number, hasThumbs: boolean, captionHeight: number) {
  const isLow = width > height && height < LOW;
  const unit = isLow ? 8 : 16;
  const thumb = isLow ? thumbSize * 0.8 : thumbSize;
  const strip = hasThumbs ? thumb + 16 : 0;
  const captionBottom = strip + (isLow ? 16 : 0) + (strip === 0 ? 20 : 0);
  const listHeight = height - (captionHeight > 0 ? captionBottom + captionHeight : strip);
  return {
    unit,
    thumb,
    listHeight,
    /** Clear of the header, the caption and the strip. */
    picture: { width, height: listHeight - unit },
    captionBottom,
    stripBottom: isLow ? 0 : 16,
  };
}

/** How far the strip is scrolled for a picture: its thumbnail stands at the start, unless it is among the first. */
export function stripOffset(index: number, thumb: number, width: number): number {
  const place = index * (thumb + THUMB_GAP);
  return place - thumb / 2 > width / 2 ? place : 0;
}
