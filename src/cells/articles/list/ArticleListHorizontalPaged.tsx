/*
 * Puts each article on a page of its own in a pager, up to the configured number.
 */
import { StyleSheet } from 'react-native';
import type { ArticleListConfig } from '@/config/formats/cells/articleList';
import { ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { ArticleTeaser } from '../teaser/ArticleTeaser';
import type { ArticleListData } from './listLayout';

type Props = { config: ArticleListConfig; articleData: ArticleListData; pagename: string };

/** One article a page, to swipe through. */
export function ArticleListHorizontalPaged({ config, articleData: { nodes, count }, pagename }: Props) {
  const { layout, editionAccess, accessWithAnyEdition } = config;
  // A configured count of 0 or none falls back to the count of the list. Each teaser also gets all
  // `nodes`, not just the pages shown; its `index` fits them because the cut starts at the first
  // node.
  return (
    <ZarnViewPager style={styles.fill} showPageIndicator overScrollMode="never">
      {nodes.slice(0, config.count || count).map((node, index) => (
        <ArticleTeaser
          // biome-ignore lint/suspicious/noArrayIndexKey: an article can come from several documents
          key={index}
          node={node}
          nodes={nodes}
          layout={layout}
          contentBox={layout?.contentBox}
          editionAccess={editionAccess}
          accessWithAnyEdition={accessWithAnyEdition}
          pagename={pagename}
          index={index}
        />
      ))}
    </ZarnViewPager>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
