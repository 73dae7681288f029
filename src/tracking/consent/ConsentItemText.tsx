import { type StyleProp, Text, type TextStyle } from 'react-native';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** The configured look of a text of the consent dialog. */
export function useConsentTextStyle(item: unknown): TextStyle {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = useListingLabelColor();
  return {
    ...getMarginStyles(item),
    ...getPaddingStyles(item),
    ...getTextElementStyles(customColors, item, scheme, color, 16),
  };
}

type Props = {
  item: { label?: string } | undefined;
  style?: StyleProp<TextStyle>;
  isHeader?: boolean;
  /** Makes it a link. */
  onPress?: () => void;
};

/** A text that keeps its configured size, whatever size the device's texts have. */
export function ConsentItemText({ item, style, isHeader, onPress }: Props) {
  const look = useConsentTextStyle(item);
  if (!item?.label) return null;
  return (
    <Text
      allowFontScaling={false}
      accessibilityRole={onPress ? 'link' : isHeader ? 'header' : undefined}
      onPress={onPress}
      style={[look, style]}
    >
      {item.label}
    </Text>
  );
}
