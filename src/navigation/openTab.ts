import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { openRoute } from './openRoute';

/** Opens a tab from anywhere; the way to it leads from the bottom bar inwards. */
export function openTab(navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>, [tab, inner]: string[]): void {
  openRoute(navigation, 'MainNavigator', { screen: tab, params: inner ? { screen: inner } : undefined });
}
