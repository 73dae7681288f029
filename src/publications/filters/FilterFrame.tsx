/*
 * Draws the closed state of a filter as one pressable row: left icon, fixed label, current choice,
 * right icon, each left out when its own content is missing. Two local helpers turn config blocks
 * into texts and icons, so that label and choice, and likewise both icons, follow the same rules.
 * Nothing is kept here; a press is handed to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Frame, Icon } from '@/config/formats/shared';
import type { TextBlock } from '@/config/formats/textBlock';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  config: {
    frame?: Frame;
    text?: TextBlock;
    label?: TextBlock & { text?: string };
    iconLeft?: Icon;
    iconRight?: Icon;
  };
  /** What is chosen. */
  text: string | undefined;
  iconSize: number;
  testID?: string;
  onPress: () => void;
};

/** A filter while it is closed: names what is chosen. Without a text style it is an empty frame. */
export function FilterFrame({ config, text, iconSize, testID, onPress }: Props) {
  const { frame, label, iconLeft, iconRight } = config;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Both texts stay on one line and ignore the system's font scale, because a frame with a
  // configured height doesn't grow with them.
  const drawText = (style: TextBlock, content: string) => (
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[
        styles.text,
        getTextElementStyles(customColors, style, scheme),
        getMarginStyles(style),
        getPaddingStyles(style),
      ]}
    >
      {content}
    </Text>
  );
  // A block without a name draws nothing, so its margins and padding take no room either. The
  // icon's own size wins over iconSize.
  const drawIcon = (icon: Icon | undefined) =>
    icon?.name ? (
      <View style={[getMarginStyles(icon), getPaddingStyles(icon)]}>
        <IconViewConfig
          name={icon.name}
          size={icon.size ?? iconSize}
          color={getConfigColor(customColors, icon, scheme, 'orange')}
        />
      </View>
    ) : null;
  // The height comes last in the style list and so wins over one from the styles before it.
  // Without config.text even a configured label and icons are left out, yet the frame can still be
  // pressed.
  return (
    <PressArea
      size={frame?.height}
      onPress={onPress}
      testID={testID}
      style={[
        styles.frame,
        getMarginStyles(frame),
        getBoxStyles(customColors, frame, scheme),
        getJustifyStyles(frame),
        { height: frame?.height },
      ]}
    >
      {config.text ? (
        <>
          {drawIcon(iconLeft)}
          {label?.text ? drawText(label, label.text) : null}
          {text ? drawText(config.text, text) : null}
          {drawIcon(iconRight)}
        </>
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', flexShrink: 1 },
  text: { flexShrink: 1, textAlign: 'center' },
});
