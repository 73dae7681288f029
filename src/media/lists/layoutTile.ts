import type { MediaListConfig } from '@/config/formats/cells/mediaListCells';
import { getInnerHeight, getPaddingWidth } from '@/config/look/insets';

/** The `item` block of a list. */
export type ItemConfig = NonNullable<MediaListConfig['item']>;

const LINE = 1.3;
const TEXT_SIZE = 12;

/** The measures of a tile as high as the list, for a thumbnail that is `ratio` times as wide as it is high. */
export function layoutTile(height: number, ratio: number, { publication, title, container }: ItemConfig) {
  const titleHeight = (title?.lines || 1) * (title?.fontSize || TEXT_SIZE) * LINE;
  const insets = getInnerHeight(publication) + getInnerHeight(title) + getInnerHeight(container);
  const thumbHeight = Math.max(height - (publication?.fontSize || 0) * LINE - titleHeight - insets, 0);
  const thumbWidth = thumbHeight * ratio;
  return {
    width: thumbWidth + getPaddingWidth(title),
    marginRight: container?.space || 15,
    thumb: { width: thumbWidth, height: thumbHeight },
    dateHeight: (publication?.fontSize || TEXT_SIZE) * LINE + getInnerHeight(publication),
    titleHeight: titleHeight + getInnerHeight(title),
  };
}
