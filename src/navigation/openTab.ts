import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { AppThunk } from '@/store/types';
import { openRoute } from './openRoute';
import { selectHomeTab } from './selectTabs';
import { tabRouteName } from './tabRouteName';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

/** Opens a tab from anywhere; the way to it leads from the bottom bar inwards. */
export function openTab(navigation: Navigation, [tab, inner]: string[]): void {
  openRoute(navigation, 'MainNavigator', { screen: tab, params: inner ? { screen: inner } : undefined });
}

/** Brings the home screen into sight, whatever lies over it. */
export const openHomeTab =
  (navigation: Navigation): AppThunk =>
  (_dispatch, getState) => {
    const tab = selectHomeTab(getState());
    if (tab) openTab(navigation, [tabRouteName(tab)]);
  };
