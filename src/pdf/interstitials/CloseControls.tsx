/*
 * Offers two ways to close an ad, each set up by its own part of the `interstitials.close`
 * configuration: a bar with a text button and an icon in the corner. Both only call `onPress` and
 * keep no state, so whether and when they appear is decided by whoever renders them.
 */
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { TGButton } from '@/ui/kit/TGButton';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

/** The way back to the page, below an ad. */
export function CloseBar({ height, onPress }: { height: number; onPress: () => void }) {
  const config = useConfig('interstitials.close.button');
  const { bgndSectionColor } = useDefaultColors();
  // The section background from the default colours is handed over as the fallback. The two hooks
  // called among the arguments run on each render, as hooks must, so this line mustn't move behind
  // a condition.
  const backgroundColor = getConfigBackgroundColor(useCustomColors(), config, useAppColorScheme(), bgndSectionColor);
  return (
    <View style={[styles.bar, { height, backgroundColor }]}>
      <TGButton text={config?.text || 'close'} borderWidth={1} padding={4} onPress={onPress} testId="close" />
    </View>
  );
}

/** The same in the corner of the ad. */
export function CloseIcon({ onPress }: { onPress: () => void }) {
  const config = useConfig('interstitials.close.icon');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // With `||` a size of 0 counts as not set and becomes 25, and so does a missing one.
  const size = config?.size || 25;
  // An opacity of 0 likewise becomes 1, so the configuration can't hide the icon this way. The
  // border styles are spread last and win over the keys above wherever they name the same one.
  const look = {
    width: size,
    height: size,
    opacity: config?.opacity || 1,
    backgroundColor: getConfigBackgroundColor(customColors, config, scheme, '#fff'),
    ...getBorderStyles(customColors, config, scheme),
  };
  return (
    <PressArea
      size={size}
      style={styles.corner}
      onPress={onPress}
      accessibilityLabel={locale('global.close')}
      {...buttonTestID('close')}
    >
      <View style={[styles.icon, look]}>
        <IconViewConfig
          name={config?.name || 'times-circle'}
          size={size}
          color={getConfigColor(customColors, config, scheme, '#000')}
        />
      </View>
    </PressArea>
  );
}

/**
 * `corner` is placed absolutely, 10 from the top and right edges of its parent, so it takes no
 * room from the picture. `icon` cuts off what reaches beyond its square.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', right: 10, top: 10 },
  icon: { overflow: 'hidden' },
});
