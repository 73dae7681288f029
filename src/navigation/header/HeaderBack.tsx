/*
 * Joins the plain `BackButton` to the app: the publisher's settings supply its icon, size, margins
 * and spare label, the header's colours take part in choosing its colour, and a press hands this
 * screen's navigation to `headerGoBack`.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { headerGoBack } from '../headerGoBack';
import { BackButton } from './BackButton';
import { useHeaderColors } from './useHeaderColors';

/**
 * An empty `title` counts as none, and the configured one is shown instead.
 */
type Props = { navigation: NavigationProp<ParamListBase>; title?: string };

/** The way back from a screen, with the publisher's icon and the title where there is room for one. */
export function HeaderBack({ navigation, title }: Props) {
  // May be undefined, hence the `?.` below: the button then has no icon name and draws its arrow.
  // A configured icon size of 0 becomes 22.
  const back = useConfig('commonGui.headerButtons.back');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { foreground } = useHeaderColors();
  return (
    <BackButton
      iconName={back?.iconName}
      iconSize={back?.iconSize || 22}
      color={getColorFromConfig(customColors, back?.color, scheme, foreground)}
      label={title || back?.title}
      style={getMarginStyles(back)}
      onPress={() => headerGoBack(navigation)}
      {...buttonTestID('header_back')}
    />
  );
}
