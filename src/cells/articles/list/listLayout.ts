import type {
  ArticleListConfig,
  ArticleListContentBox,
  ArticleListLayout,
  ArticleListSection,
} from '@/config/formats/cells/articleList';
import type { DynArticleNode } from '../articleDocument';

export type ArticleListData = {
  nodes: DynArticleNode[];
  /** Slots that the list has room for, which may be more than there are articles. */
  count: number;
};

type Size = { width: number; height: number };

/** The look of the article at an index: the first one that is meant for it. */
export function chooseContentBox(
  layout: ArticleListLayout | undefined,
  index: number,
): ArticleListContentBox | undefined {
  if (!layout?.contentBoxes?.length) return layout?.contentBox;
  return layout.contentBoxes.find(
    ({ indexFrom, indexTo }) =>
      indexFrom === undefined || indexTo === undefined || (indexFrom <= index && index <= indexTo),
  );
}

/** The size of the teaser at an index. Its shadow needs room too. */
export function getTeaserSize(room: Size, config: ArticleListConfig, count: number, index: number): Size {
  const contentBox = chooseContentBox(config.layout, index);
  const { direction, scrollable, space = 0, horizontalWidthMultiplier, verticalHeightMultiplier } = config;
  const isHorizontal = direction === 'horizontal';
  const width = isHorizontal ? room.height * (horizontalWidthMultiplier || 1) : room.width;
  const height = () => {
    if (isHorizontal) return room.height;
    if (scrollable === false) return (room.height - space * (count - 1)) / count || 1;
    return room.width * (contentBox?.verticalHeightMultiplier || verticalHeightMultiplier || 1);
  };
  const { width: shadowWidth = 0, height: shadowHeight = 0 } = contentBox?.shadow?.offset ?? {};
  return { width: width - shadowWidth, height: height() - shadowHeight };
}

/** Before which article each ad stands. Those without a place of their own are spread evenly. */
export function placeAds(ads: { position?: number }[], articleCount: number): number[] {
  return ads.map(({ position = -1 }, index) =>
    position === -1 ? Math.round((articleCount / (ads.length + 1)) * (index + 1)) : position,
  );
}

export const getSectionHeight = ({ height }: ArticleListSection): number => height || 40;
