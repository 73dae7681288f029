/*
 * Writes a screen's title or logo and its button rows into the options of the navigation object
 * that `getTopNavigation` finds. Only the focused screen writes, and since the focus is a
 * dependency of the effect, a screen writes its header again when the reader returns to it. Window
 * size and configuration are dependencies too, so a rotation picks new break data.
 */
import { type NavigationProp, type ParamListBase, useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getBreakData } from '@/config/look/getBreakData';
import { getTopNavigation } from '../getTopNavigation';
import { type HeaderBlock, mainNavigationOptions } from './mainNavigationOptions';
import { type ButtonBar, renderHeaderButtons } from './renderHeaderButtons';
import { useHeaderColors } from './useHeaderColors';

type Options = {
  navigation: NavigationProp<ParamListBase>;
  routeName: string;
  /** Without a title there is the logo. */
  title?: HeaderBlock['title'];
  breaks?: HeaderBlock['breaks'];
  leftNavBar?: ButtonBar;
  rightNavBar?: ButtonBar;
  /** In place of the title bar's colour. */
  backgroundColor?: string;
  hasBorder?: boolean;
  /** False leaves the header as it is. */
  isEnabled?: boolean;
};

/** Gives the app's header the screen's title and buttons whenever the screen has the focus. */
export function useMainHeader({ navigation, routeName, isEnabled = true, ...header }: Options): void {
  const { title, breaks, leftNavBar, rightNavBar, hasBorder = false } = header;
  const isFocused = useIsFocused();
  const { width, height } = useWindowDimensions();
  const buttonMargin = useConfig('commonGui.headerButtonMarginHorizontal', 11);
  const { background } = useHeaderColors();
  const backgroundColor = header.backgroundColor ?? background;

  // A layout effect runs before painting, so the previous title doesn't flash up. Dependencies are
  // compared by identity: callers should keep `title`, `breaks` and the bars stable, as a new
  // object in each render would set the options each time.
  useLayoutEffect(() => {
    // Nothing is undone on losing the focus; the header stays until something else sets the
    // options.
    if (!isFocused || !isEnabled) return;
    const breakData = getBreakData(breaks, { width, height }, buttonMargin);
    const row = { breakData, routeName, navigation };
    // For a nested screen this differs from `navigation`. No navigation is then passed on for the
    // header, so it gets no back button even when it has no left buttons.
    const topNavigation = getTopNavigation(navigation);
    topNavigation.setOptions(
      mainNavigationOptions({
        title,
        logo: breakData.breakpoint?.logo,
        backgroundColor,
        hasBorder,
        navigation: topNavigation === navigation ? navigation : undefined,
        left: renderHeaderButtons({ ...row, buttonBar: leftNavBar, isLeft: true }),
        right: renderHeaderButtons({ ...row, buttonBar: rightNavBar, isLeft: false }),
      }),
    );
  }, [
    isFocused,
    isEnabled,
    width,
    height,
    buttonMargin,
    backgroundColor,
    hasBorder,
    title,
    breaks,
    leftNavBar,
    rightNavBar,
    routeName,
    navigation,
  ]);
}
