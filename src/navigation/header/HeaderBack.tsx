import { HeaderBackButton } from '@react-navigation/elements';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { headerGoBack } from '../headerGoBack';
import { useHeaderColors } from './useHeaderColors';

type Props = { navigation: NavigationProp<ParamListBase>; title?: string };

/** The way back from a screen, with the publisher's icon and the title where there is room for one. */
export function HeaderBack({ navigation, title }: Props) {
  const back = useConfig('commonGui.headerButtons.back');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { foreground } = useHeaderColors();
  const color = getColorFromConfig(customColors, back?.color, scheme, foreground);
  const label = title || back?.title;
  return (
    <HeaderBackButton
      onPress={() => headerGoBack(navigation)}
      tintColor={color}
      label={label}
      displayMode={label ? 'default' : 'minimal'}
      accessibilityLabel={locale('shell.back')}
      style={getMarginStyles(back)}
      backImage={
        back?.iconName
          ? () => <IconViewConfig name={back.iconName} size={back.iconSize || 22} color={color} />
          : undefined
      }
      {...buttonTestID('header_back')}
    />
  );
}
