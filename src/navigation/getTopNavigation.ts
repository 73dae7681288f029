import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type Navigation = NavigationProp<ParamListBase>;

/** The outermost navigator, whose header shows the screens' options. */
export function getTopNavigation(navigation: Navigation): Navigation {
  const parent = navigation.getParent();
  return parent ? getTopNavigation(parent) : navigation;
}
