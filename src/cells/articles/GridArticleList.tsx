/*
 * Loads a list of online articles and hands it to one of three views, chosen by the configured
 * direction. Faults in the configuration and problems of the list are shown as errors instead. The
 * loaded nodes, their count and the refresh action come from `useArticleList`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ArticleListConfig } from '@/config/formats/cells/articleList';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import { TitledCell } from '@/grid/components/TitledCell';
import type { GridCellProps } from '@/grid/gridParts';
import { FocusRender } from '@/navigation/FocusRender';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { ArticleListHorizontalPaged } from './list/ArticleListHorizontalPaged';
import { ArticleListScrollView } from './list/ArticleListScrollView';
import { useArticleList } from './list/useArticleList';
import { ArticlePoolList } from './pool/ArticlePoolList';

/**
 * `space` has to be given, if only as 0, since undefined is no integer.
 */
function findFault({ url, urls, space }: ArticleListConfig): string | undefined {
  if (!url && !urls) return 'missing articleListConfig.url or articleListConfig.urls';
  if (!Number.isInteger(space)) return 'missing/invalid articleListConfig.space';
  return undefined;
}

function Loading() {
  const { lightTextColor: color } = useDefaultColors();
  const indicator = useAppColorScheme() === 'dark' ? '#f0f0f0' : '#7f7f7f';
  return (
    <View style={styles.loading}>
      <ActivityIndicator size="large" color={indicator} />
      <Text style={{ color }}>{locale('article.loading')}</Text>
    </View>
  );
}

/** Online articles as teasers: on pages, in a list or on a grid of their own. */
export function GridArticleList({ config, pageIndex = 0, curIndex, pagename, onJump }: GridCellProps) {
  const block = config.articleListConfig ?? {};
  // The page shown and its direct neighbours count as near: page 3 does while page 4 is shown, but
  // not with page 5. Without a current index the cell is near as well.
  const isNear = curIndex === undefined || Math.abs(pageIndex - curIndex) < 2;
  const fault = findFault(block);
  // Runs before the error returns to keep the order of hooks; the second argument is false for a
  // far page or a faulty configuration.
  const { list, edition, refresh } = useArticleList(block, isNear && !fault);

  if (fault) return <GridError message={`GridArticleList: ${fault}`} />;
  if (list?.problem) return <GridError message={list.problem} />;
  // Without an edition no waiting view appears, and the cell stays empty.
  if (!list && edition) return <Loading />;

  const content = () => {
    if (!list?.nodes.length) return null;
    // With `urls` the count is that of the loaded nodes. Otherwise the larger number wins: 10
    // configured and 4 stated by the list give 10.
    const count = block.urls ? list.nodes.length : Math.max(block.count ?? 0, list.count);
    const articleData = { nodes: list.nodes, count };
    const place = { articleData, pagename };
    if (block.direction === 'horizontal-paged') return <ArticleListHorizontalPaged {...place} config={block} />;
    const actions = { onRefresh: refresh, onJump };
    if (block.direction === 'pool') return <ArticlePoolList {...place} {...actions} config={config} />;
    return <ArticleListScrollView {...place} {...actions} config={block} />;
  };
  return (
    <FocusRender>
      <TitledCell title={config.containerTitle}>{content()}</TitledCell>
    </FocusRender>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
});
