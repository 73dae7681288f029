import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { member } from '@/config/look/element';
import { getTextElementStyles } from '@/config/look/texts';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useHeaderColors } from './useHeaderColors';

type Props = {
  title?: string;
  /** Its `text` in the style `title`, in place of the plain title. */
  config?: unknown;
  style?: StyleProp<TextStyle>;
  /** Of a header that has another colour than the title bar. */
  backgroundColor?: string;
};

/** The title of a header, in the colours of the title bar. */
export function HeaderTitle({ title, config, style, backgroundColor }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { foreground: color, background } = useHeaderColors();
  const text = config ? member(config, 'text') : title;
  const look = config ? getTextElementStyles(customColors, member(config, 'title'), scheme, color, 18) : { color };
  return (
    <View style={[styles.frame, { backgroundColor: backgroundColor ?? background }]}>
      <Text allowFontScaling={false} numberOfLines={1} accessibilityRole="header" style={[styles.title, look, style]}>
        {typeof text === 'string' ? text : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 18, fontWeight: '500', textAlign: 'center' },
});
