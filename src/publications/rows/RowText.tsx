/*
 * Draws one line of text followed by an icon, both styled from the same row config. The date, day
 * and edition rows share it, so a change here reaches all three.
 */
import { StyleSheet, View } from 'react-native';
import type { Icon } from '@/config/formats/shared';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { FittedText } from '@/ui/kit/FittedText';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/**
 * `object &` lets row configs of different shapes in. The whole config goes on to the text styles,
 * and `icon` is the one field read here by name.
 */
type Props = { config: object & { icon?: Icon }; text: string };

/** A row's text on one line, with the configured icon behind it. */
export function RowText({ config, text }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { icon } = config;
  return (
    <View style={styles.row}>
      <FittedText lines={1} style={[styles.text, getTextElementStyles(customColors, config, scheme)]}>
        {text}
      </FittedText>
      {icon?.name ? (
        <IconViewConfig
          name={icon.name}
          size={icon.size ?? 15}
          color={getConfigColor(customColors, icon, scheme, 'red')}
          style={getMarginStyles(icon)}
        />
      ) : null}
    </View>
  );
}

/**
 * React Native does not shrink items by default. With `flexShrink` on both row and text, a long
 * text gives way and the icon keeps its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  text: { flexShrink: 1 },
});
