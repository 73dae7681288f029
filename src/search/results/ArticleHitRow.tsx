/*
 * Draws one article hit through ResultItem and adds what the lists don't pass: the configured
 * look, the bookmark state read by uuid, and a height that grows with the system's letters.
 */
import type { ComponentProps } from 'react';
import { ResultItem } from '@/article/results/ResultItem';
import { useConfig } from '@/config/accessors/configValue';
import { useIsBookmarked } from '@/config/accessors/isBookmarked';
import { useRowHeight } from './useRowHeight';

const ROW_HEIGHT = 100;

type Props = Omit<ComponentProps<typeof ResultItem>, 'itemConf' | 'cellHeight' | 'isBookmarked'> & {
  uuid: string | undefined;
  /** What is bookmarked has a colour of its own. */
  marksBookmarks: boolean;
};

/** A hit that opens as an article. */
export function ArticleHitRow({ uuid, marksBookmarks, ...props }: Props) {
  const item = useConfig('search.UI.searchResult.item');
  const isBookmarked = useIsBookmarked(uuid);
  // A height of 100 becomes 130 at a font scale of 1.3 and stays 100 at 0.8.
  const cellHeight = useRowHeight(item?.height ?? ROW_HEIGHT);
  // Without `marksBookmarks` this also becomes the unset colour, written into a copy because other
  // rows share the config object.
  const color = item?.archiveButtonColor ?? 'deepskyblue';
  return (
    <ResultItem
      {...props}
      itemConf={item && !marksBookmarks ? { ...item, archiveButtonColorUnset: color } : item}
      cellHeight={cellHeight}
      isBookmarked={isBookmarked}
    />
  );
}
