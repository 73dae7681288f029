/*
 * Lays a gradient over the top edge, the bottom edge or both, with touches passing through to the
 * content beneath.
 */
import { StyleSheet, View } from 'react-native';
import type { GridPageConfig } from '@/config/formats/gridPage';
import { getColorFromConfig } from '@/config/look/colors';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { fadeColors } from '../fadeColors';

type Props = {
  /** For each scheme, or colours to be used as they are. */
  gradientColor?: GridPageConfig['borderGradientColor'] | string[];
  backgroundColor?: unknown;
  borderOpacityHeight: number;
  borderLocation?: GridPageConfig['borderLocation'];
};

/** Bands over the edges of the parent, in which its content fades out. */
export function GridGradient({ gradientColor, backgroundColor, borderOpacityHeight, borderLocation }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // A list counts for both schemes. Otherwise the entry of the scheme is taken, and anything but
  // `dark` reads the light one.
  const ofScheme = Array.isArray(gradientColor) ? gradientColor : gradientColor?.[scheme === 'dark' ? 'dark' : 'light'];
  // A list goes through unchanged, while a single colour becomes a pair: `#fff` gives `#fff` and
  // `#fff0`. Without a gradient colour the background colour is used.
  const colors = fadeColors(
    Array.isArray(ofScheme) ? ofScheme : getColorFromConfig(customColors, ofScheme ?? backgroundColor, scheme),
  );
  const height = borderOpacityHeight;
  // A band is left out only when the other edge is named, so an unset location draws both. The
  // reversed list makes the bottom band mirror the top one.
  return (
    <>
      {borderLocation !== 'bottom' ? (
        <View pointerEvents="none" style={[styles.band, styles.top, { height }]}>
          <LinearGradient colors={colors} />
        </View>
      ) : null}
      {borderLocation !== 'top' ? (
        <View pointerEvents="none" style={[styles.band, styles.bottom, { height }]}>
          <LinearGradient colors={colors.toReversed()} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0 },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
