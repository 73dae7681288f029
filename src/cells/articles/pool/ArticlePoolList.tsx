/*
 * Fills a fixed set of places with articles by index, the first place with the first node and so
 * on. The outer view is measured first, `layoutPool` turns that size and the config into frames,
 * and the teasers are then placed absolutely inside a scroll view of the computed height.
 * Scrolling feeds back through `reach`, which lets rows further down be drawn. A config that can't
 * be laid out shows a message instead.
 */
import { Fragment, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { applog } from '@/foundation/log/applog';
import { GridError } from '@/grid/components/GridError';
import { extendLimit } from '@/grid/extendLimit';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ArticleSectionTitle } from '../list/ArticleSectionTitle';
import type { ArticleListData } from '../list/listLayout';
import { useListRefresh } from '../list/useListRefresh';
import { ArticleTeaser } from '../teaser/ArticleTeaser';
import { layoutPool } from './poolLayout';

const log = applog.extend('ArticlePoolList');

/** Teasers further down are drawn in steps of so many points, so that not every scroll event draws. */
const STEP = 50;

type Props = {
  config: GridCellConfig;
  articleData: ArticleListData;
  /**
   * The pull's spinner stays up until this promise resolves.
   */
  onRefresh: () => Promise<void>;
  pagename: string;
  onJump?: (index: number) => void;
};

/**
 * Gives the first thing wrong with the config, or undefined. `Number.isInteger` turns down missing
 * values, fractions and numbers written as text alike, so the grid is computed from whole numbers.
 */
function findFault({ articleListConfig, ...cell }: GridCellConfig): string | undefined {
  for (const key of ['rows', 'columns', 'x', 'y'] as const) {
    if (!Number.isInteger(cell[key])) return `missing/invalid articlelist.${key}`;
  }
  if (!articleListConfig?.cells) return 'missing articlelist.cells';
  return articleListConfig.cells.length === 0 ? 'missing articlelist.cells definitions.' : undefined;
}

/** Teasers in places of different sizes, each with the next article. */
export function ArticlePoolList({ config, articleData: { nodes }, onRefresh, pagename, onJump }: Props) {
  // The empty block lets the hooks below run even when there is no list config; `findFault`
  // reports that case afterwards.
  const block = config.articleListConfig ?? {};
  const { size, measured } = useMeasuredSize();
  const refreshControl = useListRefresh(onRefresh);
  const [reach, setReach] = useState(0);
  const fault = findFault(config);
  const placeCount = block.cells?.length ?? 0;

  // One warning for each place that has no article: with 6 places and 4 nodes, for indexes 4 and
  // 5. It is an effect with these dependencies so that drawing anew while scrolling doesn't repeat
  // the warnings.
  useEffect(() => {
    for (let index = nodes.length; index < placeCount; index++) {
      log.warn(`page '${pagename}': no xml data found for index ${index}: articleData.xml length=${nodes.length}`);
    }
  }, [nodes.length, placeCount, pagename]);

  // This return has to stay below all hooks, since their order must be the same in each render.
  if (fault) return <GridError message={`ArticlePoolList: ${fault}`} />;
  // Undefined until the view has been measured, and also when `layoutPool` finds no room. The
  // outer view is rendered regardless, as it is what gets measured.
  const pool = size && layoutPool(size, config, block);
  return (
    <View {...measured} style={styles.fill}>
      {pool ? (
        <ScrollView
          // What stands still can't be pulled: the pull belongs to the page around it.
          refreshControl={pool.height > size.height ? refreshControl : undefined}
          overScrollMode="never"
          nestedScrollEnabled
          pagingEnabled={block.pagingEnabled === true}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setReach((known) => extendLimit(known, nativeEvent.contentOffset.y, STEP))}
          contentContainerStyle={{ height: pool.height }}
        >
          {pool.teasers.map(({ place, frame, rowTop, title }, index) => {
            const node = nodes[index];
            // In a view 600 high with `reach` at 0, a row that begins at 590 is drawn and one at
            // 600 is not. `rowTop` leaves out the titles above, so a teaser that they push down is
            // drawn rather early than late. A skipped place takes its title with it.
            if (!node || rowTop >= reach + size.height) return null;
            // A place's own layout replaces the common one as a whole; the two are not merged.
            // `layoutPool` picks the layout in the same way when it subtracts the shadow, so both
            // choices must stay alike.
            const layout = place.layout ?? block.layout;
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a place is its index
              <Fragment key={index}>
                {title ? (
                  <ArticleSectionTitle
                    sectionElem={title.section}
                    position={{ ...styles.placed, ...title.frame }}
                    onJump={onJump}
                  />
                ) : null}
                <ArticleTeaser
                  node={node}
                  nodes={nodes}
                  layout={layout}
                  contentBox={layout?.contentBox}
                  position={{ ...styles.placed, ...frame }}
                  editionAccess={block.editionAccess}
                  accessWithAnyEdition={block.accessWithAnyEdition}
                  pagename={pagename}
                  index={index}
                />
              </Fragment>
            );
          })}
        </ScrollView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, placed: { position: 'absolute' } });
