import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { Size } from '../layoutPage';

/** The size of each link of a list, and how many lie across its direction. */
export function layoutLinks({ width, height }: Size, cell: GridCellConfig): { item: Size; groupSize: number } {
  const { direction, elements = 1, space = 0, horizontalWidthMultiplier = 1, verticalHeightMultiplier = 1 } = cell;
  const groupSize = Math.max(Math.floor(elements), 1);
  const share = (length: number) => (length - space * (groupSize - 1)) / groupSize;
  const item =
    direction === 'horizontal'
      ? { width: height * horizontalWidthMultiplier, height: share(height) }
      : { width: share(width), height: width * verticalHeightMultiplier };
  return { item, groupSize };
}
