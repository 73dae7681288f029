import type { ArticleListContentBox } from '@/config/formats/cells/articleList';
import { member } from '@/config/look/element';

type Size = { width: number; height: number };

/** In points; a side that is not set stays open. */
export type Frame = { left?: number; top?: number; width?: number; height?: number };

export type TeaserRects = {
  /** Picture and texts stand side by side. */
  isHorizontal: boolean;
  /** Every part has a place of its own. */
  isPlaced: boolean;
  image: Frame;
  publication?: Frame;
  title?: Frame;
  summary?: Frame;
  metadata?: Frame;
};

const GOLDEN_RATIO = 1.618;

/** A share of the teaser, given as a number or a text like "40%"; 0 leaves the side open. */
const share = (length: number, percent: unknown) => (length * Number.parseFloat(String(percent))) / 100 || undefined;

function placePart({ width, height }: Size, part: unknown): Frame {
  const rect = member(part, 'rect');
  return {
    left: share(width, member(rect, 'x')),
    top: share(height, member(rect, 'y')),
    width: share(width, member(rect, 'width')),
    height: share(height, member(rect, 'height')),
  };
}

function chooseImageSize({ width, height }: Size, isHorizontal: boolean, isSquare: boolean): Size {
  if (isSquare) return isHorizontal ? { width: height, height } : { width, height: width };
  return isHorizontal ? { width: (width / 5) * 1.528, height } : { width, height: (width / 5) * 2.472 };
}

/** Where the parts of a teaser stand: in places of the publisher's, or with the picture first and the texts after it. */
export function getTeaserRects(size: Size, contentBox: ArticleListContentBox | undefined, forceSquare = false) {
  const isHorizontal = size.width / size.height > GOLDEN_RATIO;
  const { image, publication, title, summary, metadata } = contentBox ?? {};
  if (!image?.rect && !title) {
    const area = chooseImageSize(size, isHorizontal, forceSquare);
    return { isHorizontal, isPlaced: false, image: { left: 0, top: 0, ...area } } satisfies TeaserRects;
  }
  return {
    isHorizontal,
    isPlaced: true,
    image: placePart(size, image),
    publication: placePart(size, publication),
    title: placePart(size, title),
    summary: placePart(size, summary),
    metadata: placePart(size, metadata),
  } satisfies TeaserRects;
}
