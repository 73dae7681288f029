/*
 * Draws a horizontal line as the bottom border of a view without content, coloured by the
 * configuration and the colour scheme. A second line with its own width and alignment follows if
 * the configuration has one.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { SeparatorLine } from '@/config/formats/articleLayout';
import { getConfigColor } from '@/config/look/colors';
import { getPaddingStyles } from '@/config/look/insets';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = { conf: SeparatorLine; deviceWidth: number };

/** A rule, if wanted with a shorter one below it. */
export function ArticleViewSeparator({ conf, deviceWidth }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { additional, separatorWidth } = conf;
  // Both lines go through here, so the second takes its thickness and colour from `additional` and
  // not from the first.
  const lineOf = (line: { color?: unknown; separatorWidth?: number }) => ({
    borderBottomWidth: line.separatorWidth,
    borderBottomColor: getConfigColor(customColors, line, scheme),
  });
  return (
    <View style={[{ width: deviceWidth, minHeight: separatorWidth }, getPaddingStyles(conf)]}>
      <View style={[styles.line, lineOf(conf)]} />
      {additional ? (
        <View style={[styles.line, { alignItems: additional.alignItems }]}>
          <View style={[lineOf(additional), { width: additional.width as DimensionValue }]} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexGrow: 1 } });
