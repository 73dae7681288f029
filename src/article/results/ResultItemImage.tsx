/*
 * Draws the picture cell of a result row: it takes a share of the row's width, waits for its own
 * measured size, and then fills the inside with a picture or an icon. The article's own address
 * goes first and the configured default address second; the icon appears when both are empty. The
 * inside stays blank until a size is known, because the inner box is worked out in numbers from
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { SearchResultElement } from '@/config/formats/remoteConfig/search';
import { getBorderStyles } from '@/config/look/borders';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { imageFits } from '@/ui/look/imageFits';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  /** The row's element of type "image". */
  config: SearchResultElement | undefined;
  /** A file of the documents folder or an address. */
  imageUrl: string | undefined;
};

/** The share of a row that its picture takes. */
export const IMAGE_SHARE = 0.35;
const ICON_SIZE = 60;

/** The picture of a result row, else the configured stand-in. */
export function ResultItemImage({ config, imageUrl }: Props) {
  // These defaults also hold when there is no config at all, so such a cell takes 35 % of the row
  // without a margin.
  const { widthFactor = IMAGE_SHARE, maxWidth = 9999, space = 0 } = config ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The hook runs even when `imageUrl` is given, since hooks have to be called in the same order
  // on each render. An empty `defaultIconUrl` counts as none.
  const defaultUrl = useGlobalUrl(config?.defaultIconUrl || undefined);
  const { size, measured } = useMeasuredSize();
  const address = imageUrl || defaultUrl;
  // The space comes off both sides: a cell measured at 140 by 100 with a space of 10 gets an inner
  // box of 120 by 80 with a margin of 10.
  const inner = size && { width: size.width - 2 * space, height: size.height - 2 * space, margin: space };
  return (
    <View {...measured} style={{ width: `${widthFactor * 100}%`, maxWidth, height: '100%' }}>
      {inner ? (
        <View style={[styles.centred, inner]}>
          {address ? (
            <View style={[styles.image, imageUrl ? getBorderStyles(customColors, config, scheme) : undefined]}>
              <Picture
                source={address.startsWith(documents.root) ? documents.toUrl(address) : address}
                style={StyleSheet.absoluteFill}
                contentFit={imageFits[config?.resizeMode ?? 'cover']}
                cachePolicy="none"
                accessible={false}
                accessibilityLabel=""
              />
            </View>
          ) : (
            <IconViewConfig
              name={config?.defaultIconName || 'image'}
              size={Math.min(ICON_SIZE, inner.width, inner.height)}
              color={scheme === 'dark' ? '#B0B0B0' : 'lightgray'}
            />
          )}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  image: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
