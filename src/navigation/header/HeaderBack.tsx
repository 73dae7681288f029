import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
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
    <PressArea
      size={24}
      accessibilityLabel={label || locale('shell.back')}
      onPress={() => headerGoBack(navigation)}
      style={[styles.button, getMarginStyles(back)]}
      {...buttonTestID('header_back')}
    >
      {back?.iconName ? (
        <IconViewConfig name={back.iconName} size={back.iconSize || 22} color={color} />
      ) : (
        <Text allowFontScaling={false} style={[styles.arrow, { color }]}>
          ‹
        </Text>
      )}
      {label ? (
        <Text allowFontScaling={false} numberOfLines={1} style={[styles.label, { color }]}>
          {label}
        </Text>
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 12 },
  arrow: { fontSize: 34, lineHeight: 34 },
  label: { fontSize: 16, maxWidth: 180 },
});
