import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { getInnerHeight } from '@/config/look/insets';

type Size = { width: number; height: number };

/** A portrait cover is so many times as high as it is wide. */
const PORTRAIT = 1.41;

/** The height of the line under a cover. */
export const getTitleHeight = (title: SupplementsCellConfig['title']): number =>
  title ? (title.android?.fontSize || title.fontSize || 12) + getInnerHeight(title) + 5 : 0;

export type TileRoom = {
  cell: Size;
  isHorizontal: boolean;
  /** Tiles across the direction of the list. */
  elements: number;
  space: number;
  titleHeight: number;
  isSquare: boolean;
};

/** Between the covers of a list that scrolls down: more with more columns, but never more than a cover has. */
export const getColumnGap = ({ cell, elements, space }: TileRoom): number =>
  Math.min((elements - 1) * space, cell.width / elements / 2);

/** The cover of a tile. In a horizontal list it is as wide as the picture wants, once that is known. */
export function getCoverSize(room: TileRoom, picture: Size | undefined): Size {
  const { cell, isHorizontal, elements, space, titleHeight, isSquare } = room;
  if (!isHorizontal) {
    const width = cell.width / elements - getColumnGap(room);
    return { width, height: isSquare ? width : width * PORTRAIT };
  }
  const height = (cell.height - (elements - 1) * space) / elements - titleHeight;
  if (isSquare) return { width: height, height };
  return { width: picture ? (height * picture.width) / picture.height : height / PORTRAIT, height };
}

/** In columns of so many; the last one may be shorter. */
export const toColumns = <Item>(items: Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, index) => items.slice(index * size, (index + 1) * size));
