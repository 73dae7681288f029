/*
 * Draws the way back as an icon or an arrow, with a label beside it if there is one. It knows
 * nothing of navigation: `onPress` and `testID` go straight through to the `PressArea`.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';

type Props = {
  /** Without one there is a plain arrow. */
  iconName: string | undefined;
  /**
   * Applies to the icon alone; the arrow keeps its own font size of 34.
   */
  iconSize: number;
  color: string;
  /**
   * Undefined and empty are alike: no text is drawn, and the accessibility label falls back to the
   * `shell.back` text.
   */
  label: string | undefined;
  /**
   * Comes last in the label's styles, so a colour in it replaces `color`.
   */
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress: () => void;
};

/** The button that leads back, as it looks in every header. */
export const BackButton = ({ iconName, iconSize, color, label, labelStyle, style, ...press }: Props) => (
  <PressArea size={24} accessibilityLabel={label || locale('shell.back')} style={[styles.button, style]} {...press}>
    {iconName ? (
      <IconViewConfig name={iconName} size={iconSize} color={color} />
    ) : (
      <Text allowFontScaling={false} style={[styles.arrow, { color }]}>
        ‹
      </Text>
    )}
    {label ? (
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.label, { color }, labelStyle]}>
        {label}
      </Text>
    ) : null}
  </PressArea>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 12 },
  arrow: { fontSize: 34, lineHeight: 34 },
  label: { fontSize: 16, maxWidth: 180 },
});
