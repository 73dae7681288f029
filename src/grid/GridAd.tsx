/*
 * Fills a cell with an advertising picture that leads to a web page. Both addresses pass through
 * useGlobalUrl first. Without a picture address the cell shows an error instead, while without a
 * destination the picture stays and merely cannot be pressed. The measured size of the press area
 * flows back into the indent of the heading above it, so that heading and visible picture begin at
 * the same edge.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { Picture } from '@/platform/picture';
import { HeaderView } from '@/ui/kit/HeaderView';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { GridError } from './components/GridError';
import { useBoxLook } from './components/useBoxLook';

/** The part of a cell that an ad reads; entries of lists have it too. */
type AdCell = Pick<GridCellConfig, 'adConfig' | 'containerTitle' | 'backgroundColor'>;

const log = applog.extend('GridAd');

/** Where the picture begins in room that is wider than it. */
const findIndent = (size: { width: number; height: number } | undefined, ratio: number | undefined) =>
  size && ratio ? Math.max((size.width - size.height * ratio) / 2, 0) : 0;

/** A picture that opens a web page. */
export function GridAd({ config }: { config: AdCell }) {
  const { adConfig, containerTitle } = config;
  const navigation = useNavigation<AppNavigation>();
  const mainColor = useListingMainBgndColor();
  // The colour of the cell's own look wins, and the listing's main background fills in when that
  // is undefined.
  const { backgroundColor = mainColor } = useBoxLook(config);
  // The size is undefined until the press area has been laid out, and findIndent gives 0 until
  // then. In an area of 400 by 200 a picture of ratio 1.5 is drawn 300 wide, so the heading moves
  // in by 50.
  const { size, measured } = useMeasuredSize();
  const picture = useGlobalUrl(adConfig?.imageURL);
  const url = useGlobalUrl(adConfig?.destinationURL);
  if (!adConfig || !picture) return <GridError message="GridAd: missing adConfig.imageURL" />;

  // An empty webViewTitle falls back to the general word as well. The title also names the button
  // for screen readers, which is why the picture itself has an empty label.
  const title = adConfig.webViewTitle || locale('global.advertisement');
  // Scripts run unless the publisher has set the field to false.
  const { javaScriptEnabled = true } = adConfig;
  // The template only satisfies the type of the route: the press area is disabled while there is
  // no url.
  const open = () =>
    navigation.navigate('WebViewScreen', { url: `${url}`, title, javaScriptEnabled, sharingAllowed: true });
  return (
    <View style={[styles.fill, { backgroundColor }]}>
      {containerTitle?.text ? (
        <View style={{ marginLeft: findIndent(size, adConfig.imageRatio) }}>
          <HeaderView titleConfig={containerTitle} />
        </View>
      ) : null}
      <PressArea
        {...measured}
        style={styles.fill}
        disabled={!url}
        accessibilityLabel={title}
        onPress={open}
        {...buttonTestID('ad')}
      >
        <Picture
          source={picture}
          contentFit="contain"
          cachePolicy="disk"
          style={styles.fill}
          accessibilityLabel=""
          onError={({ error }) => log.warn(`${picture}: ${error}`)}
        />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
