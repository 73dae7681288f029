/*
 * Draws a link's text in a row with an optional icon, all of it one pressable area. Colours are
 * settled first, because the text's look also colours the button's border. The background belongs
 * to the whole area, while margin, padding and arrangement apply to the row inside it.
 */
import { StyleSheet, View } from 'react-native';
import type { LinkConfig } from '@/config/formats/cells/linkCell';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { FittedText } from '@/ui/kit/FittedText';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { useBoxLook } from '../components/useBoxLook';

type Props = { link: LinkConfig; text: string; onPress: () => void };

/** A link that is written out, with an icon in front if it has one. */
export function TextLink({ link, text, onPress }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { backgroundColor } = useBoxLook(link);
  // The last resort for text and icon alike: an icon takes iconColor, then the link's color, then
  // this one.
  const { textColor } = useDefaultColors();
  const look = getTextElementStyles(customColors, link, scheme, textColor);
  // Without isButtonStyle this is falsy, which a style array ignores. A button also keeps its text
  // to one line.
  const button = link.isButtonStyle && [styles.button, { borderColor: look.color }];
  return (
    <PressArea
      style={[styles.fill, { backgroundColor }, button]}
      accessibilityLabel={text}
      onPress={onPress}
      {...buttonTestID('link')}
    >
      <View style={[styles.row, getJustifyStyles(link), getMarginStyles(link), getPaddingStyles(link)]}>
        {link.iconName ? (
          <IconViewConfig
            name={link.iconName}
            size={link.iconSize || 30}
            color={getColorFromConfig(customColors, link.iconColor ?? link.color, scheme, textColor)}
            style={styles.icon}
          />
        ) : null}
        <FittedText
          isFitted={link.adjustsFontSizeToFit}
          lines={link.isButtonStyle ? 1 : undefined}
          style={[link.justifyContent ? styles.hugging : styles.fill, look]}
        >
          {text}
        </FittedText>
      </View>
    </PressArea>
  );
}

/**
 * Text in fill takes all the room beside the icon, which would leave justifyContent nothing to
 * distribute. With justifyContent set, hugging keeps the text at its own width and lets it shrink
 * when the row is too narrow.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  hugging: { flexShrink: 1 },
  icon: { marginRight: 8 },
  button: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
});
