/*
 * Works out the header's look from the gallery configuration and writes it into the navigation
 * options: back button, tint, background and shadow. Colours depend on the colour scheme and the
 * margin on the window size, so a change of either writes the options again. The background colour
 * is also returned, for the caller to put behind its title.
 */
import { useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { getBreakData } from '@/config/look/getBreakData';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { BackButton } from '@/navigation/header/BackButton';
import { headerGoBack } from '@/navigation/headerGoBack';
import type { AppNavigation } from '@/navigation/routes';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** Gives the header the look that the publisher chose for galleries, if any. Returns its colour. */
export function useGalleryHeader(navigation: AppNavigation): string | undefined {
  const header = useConfig('gallery.headerButtons');
  const buttonMargin = useConfig('commonGui.headerButtonMarginHorizontal', 11);
  const customColor = useConfig('commonGui.customColor');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { width, height } = useWindowDimensions();
  const backgroundColor = header?.backgroundColor
    ? getColorFromConfig(customColors, header.backgroundColor, scheme)
    : undefined;

  useLayoutEffect(() => {
    // Without this configuration the options stay untouched, and the colour returned is undefined.
    if (!header) return;
    const { back, breaks, noborder } = header;
    // Colours of the back button fall back in steps: its own, then the app's custom colour, then
    // white.
    const fallback = getColorFromConfig(customColors, customColor, scheme, '#fff');
    // The left margin comes on top of the button margin and overrides the horizontal one: 20 from
    // the breaks with the default 11 gives 31 on the left and 11 on the right.
    const { marginLeft } = getBreakData(breaks, { width, height }, buttonMargin);
    // Background and shadow are spread in only when configured, so that an absent value does not
    // replace the navigator's own with undefined.
    navigation.setOptions({
      // An icon size that is unset or 0 becomes 22, and 2 is added either way, which makes 24.
      headerLeft: () => (
        <BackButton
          iconName={back?.iconName}
          iconSize={(back?.iconSize || 22) + 2}
          color={getColorFromConfig(customColors, back?.color, scheme, fallback)}
          label={back?.title}
          labelStyle={[getTextElementStyles(customColors, back, scheme, fallback), getMarginStyles(back)]}
          style={{ marginHorizontal: buttonMargin, marginLeft: marginLeft + buttonMargin }}
          onPress={() => headerGoBack(navigation)}
          {...buttonTestID('header_back')}
        />
      ),
      headerTintColor: '#fff',
      ...(backgroundColor && { headerStyle: { backgroundColor } }),
      ...(noborder && { headerShadowVisible: false }),
    });
  }, [navigation, header, buttonMargin, customColor, customColors, scheme, width, height, backgroundColor]);

  return backgroundColor;
}
