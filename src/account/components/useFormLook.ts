/*
 * Turns the listing section of the configuration into the styles and colours that the account
 * forms use. Custom colours and the current colour scheme go into each lookup, and the app's
 * default colours serve as fallbacks.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig, getConfigBackgroundColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getTextElementStyles } from '@/config/look/texts';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

/**
 * Styles for the parts of a field, and bare colour strings for texts that bring their own style.
 */
type FormLook = {
  label: TextStyle;
  value: TextStyle;
  input: ViewStyle;
  link: string;
  success: string;
  /**
   * Depends on the colour scheme alone; the configuration has no say in it.
   */
  alarm: string;
};

/** The configured look of lists, for what a form is made of. */
export function useFormLook(): FormLook {
  const listingUI = useConfig('listingUI');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor, bgndInputColor, itemBorderColor, iconColor } = useDefaultColors();
  const isDark = scheme === 'dark';
  const textInput = member(listingUI, 'textInput');
  // Looks up the color entry of one block in listingUI, such as icon, and hands over the fallback
  // for when none is set.
  const colorOf = (block: string, fallback: string) =>
    getColorFromConfig(customColors, member(member(listingUI, block), 'color'), scheme, fallback);
  // Inside input the configured borders are spread last, so that they win over the default width
  // of 1 and radius of 8.
  return {
    label: getTextElementStyles(customColors, member(listingUI, 'label'), scheme, textColor, 16),
    value: getTextElementStyles(customColors, member(listingUI, 'value'), scheme, textColor, 16),
    input: {
      backgroundColor: getConfigBackgroundColor(customColors, textInput, scheme, bgndInputColor),
      borderColor: itemBorderColor,
      borderWidth: 1,
      borderRadius: 8,
      ...getBorderStyles(customColors, textInput, scheme, itemBorderColor),
    },
    link: colorOf('icon', iconColor),
    success: colorOf('successInfo', isDark ? '#8ccf9b' : '#2f6b3e'),
    alarm: isDark ? '#ff9d92' : '#a3271c',
  };
}
