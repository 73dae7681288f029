/*
 * Turns a title from the configuration into a coloured box with a heading that fades in. The
 * configuration is untyped, so values are read through helpers and checked or given a default
 * here, while colours also depend on the current scheme.
 */
import { Animated, type FlexAlignType, View } from 'react-native';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useAppColorScheme } from '../look/useAppColorScheme';
import { useCustomColors } from '../look/useCustomColors';
import { useFadeIn } from './useFadeIn';

type Props = {
  /** A container title of a cell. */
  titleConfig: unknown;
  /**
   * Changes the text just before it is drawn; it isn't called for a missing or empty one.
   */
  modifyText?: (text: string) => string;
};

/** The title above a cell's content. */
export function HeaderView({ titleConfig, modifyText }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Only the text fades; the box and its background are there at once.
  const opacity = useFadeIn();
  // Can be of any type. Unless it is a string with content, the box is drawn without a heading.
  const text = member(titleConfig, 'text');
  const margins = getMarginStyles(titleConfig);
  const backgroundColor = getConfigBackgroundColor(customColors, titleConfig, scheme);
  // `||` rather than `??`, so an empty string also becomes "flex-start". The cast checks nothing:
  // another value from the configuration goes through as it is.
  const alignSelf = (member(titleConfig, 'alignSelf') || 'flex-start') as FlexAlignType;
  return (
    <View style={[{ backgroundColor }, margins, getPaddingStyles(titleConfig)]}>
      {typeof text === 'string' && text ? (
        <Animated.Text
          accessibilityRole="header"
          allowFontScaling={false}
          style={[{ alignSelf, opacity }, margins, getTextElementStyles(customColors, titleConfig, scheme)]}
        >
          {modifyText ? modifyText(text) : text}
        </Animated.Text>
      ) : null}
    </View>
  );
}
