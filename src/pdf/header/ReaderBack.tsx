import { HeaderBackButton } from '@react-navigation/elements';
import { useMultipleConfigs } from '@/config/accessors/configValue';
import { getColorNoCheck, getConfigColor } from '@/config/look/colors';
import { getBreakData } from '@/config/look/getBreakData';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { pdfTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = { width: number; height: number; onPress: () => void };

/** The way out of the reader. */
export function ReaderBack({ width, height, onPress }: Props) {
  const configs = useMultipleConfigs({
    headerButtons: 'pdfView.headerButtons',
    customColor: 'commonGui.customColor',
    margin: 'commonGui.headerButtonMarginHorizontal',
  });
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { back, breaks } = configs.headerButtons ?? {};
  const fallback = getColorNoCheck(customColors, configs.customColor, scheme);
  const color = getConfigColor(customColors, back, scheme, fallback);
  const { marginLeft } = getBreakData(breaks, { width, height }, configs.margin ?? 16);
  return (
    <HeaderBackButton
      onPress={onPress}
      tintColor={color}
      label={back?.title}
      labelStyle={[getTextElementStyles(customColors, back, scheme, fallback), getMarginStyles(back)]}
      displayMode={back?.title ? 'default' : 'minimal'}
      accessibilityLabel={locale('shell.back')}
      backImage={
        back?.iconName
          ? () => (
              <IconViewConfig
                name={back.iconName}
                size={(back.iconSize ?? 22) + 2}
                color={color}
                style={{ marginLeft }}
              />
            )
          : undefined
      }
      {...pdfTestID('header_back')}
    />
  );
}
