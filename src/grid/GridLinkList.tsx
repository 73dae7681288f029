/*
 * Draws a list of links under the cell's title in one of two ways. For swiping, each link becomes
 * a page of a pager. Otherwise the room is measured first, and LinkStrip arranges links and ads in
 * it. If checkLinkList reports a problem, the cell shows that instead.
 */
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { GridError } from './components/GridError';
import { ListAd } from './components/ListAd';
import { TitledCell } from './components/TitledCell';
import type { GridCellProps } from './gridParts';
import { checkLinkList } from './links/checkLinks';
import { LinkStrip } from './links/LinkStrip';
import { LinkView } from './links/LinkView';

/** Links in a row, in a column or to swipe through, with the publisher's ads among them. */
export function GridLinkList({ config, params }: GridCellProps) {
  const { direction = 'vertical' } = config;
  const checked = checkLinkList(config);
  // Ads are meant for one direction each: a list without a direction counts as vertical and takes
  // the vertical ads. Without any configured ads the list is empty.
  const ads = useConfig('ads.linkList')?.filter(({ scrollDirection }) => scrollDirection === direction) ?? [];
  const { size, measured } = useMeasuredSize();
  // Stands after the hooks, which React needs in the same order on every draw.
  if ('problem' in checked) return <GridError message={checked.problem} />;

  const links = checked.map((link, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a link is its place
    <LinkView key={index} checked={link} params={params} />
  ));
  // The word in the key keeps ads and links apart when they become neighbours: the first of each
  // has index 0.
  const adViews = ads.map((ad, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: an ad is its place
    <ListAd key={`ad ${index}`} ad={ad} />
  ));
  return (
    <TitledCell title={config.containerTitle}>
      {direction === 'horizontal-paged' ? (
        <ZarnViewPager style={styles.fill} showPageIndicator>
          {links}
        </ZarnViewPager>
      ) : (
        <View {...measured} style={styles.fill}>
          {size ? <LinkStrip config={config} size={size} links={links} ads={adViews} /> : null}
        </View>
      )}
    </TitledCell>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
