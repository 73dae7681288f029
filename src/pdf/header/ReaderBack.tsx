/*
 * Draws the reader's back button from the `pdfView.headerButtons` config, with fallbacks for what
 * is not set there. The size passed in serves to pick the margin among the config's `breaks`, not
 * to size the button.
 */
import { useMultipleConfigs } from '@/config/accessors/configValue';
import { getConfigColor } from '@/config/look/colors';
import { getBreakData } from '@/config/look/getBreakData';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { BackButton } from '@/navigation/header/BackButton';
import { useHeaderColors } from '@/navigation/header/useHeaderColors';
import { pdfTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = { width: number; height: number; onPress: () => void };

/** The way out of the reader. */
export function ReaderBack({ width, height, onPress }: Props) {
  const configs = useMultipleConfigs({
    headerButtons: 'pdfView.headerButtons',
    margin: 'commonGui.headerButtonMarginHorizontal',
  });
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Both may be undefined. The icon then has a size of 22 + 2 = 24, as the 2 is added to a
  // configured size as well.
  const { back, breaks } = configs.headerButtons ?? {};
  // The header's own colour, handed on as the fallback for both icon and label.
  const { foreground } = useHeaderColors();
  const { marginLeft } = getBreakData(breaks, { width, height }, configs.margin ?? 16);
  return (
    <BackButton
      iconName={back?.iconName}
      iconSize={(back?.iconSize ?? 22) + 2}
      color={getConfigColor(customColors, back, scheme, foreground)}
      label={back?.title}
      labelStyle={[getTextElementStyles(customColors, back, scheme, foreground), getMarginStyles(back)]}
      style={marginLeft ? { marginLeft } : undefined}
      onPress={onPress}
      {...pdfTestID('header_back')}
    />
  );
}
