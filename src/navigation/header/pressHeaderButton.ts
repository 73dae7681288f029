/*
 * Turns the press of a configured header button into a thunk. Some actions only set a value in the
 * session slice, `back` acts on the navigation object directly, and a name without a case of its
 * own is opened as a route.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  setNavigationGo,
  setShowCalendar,
  setShowCalendarRange,
  setShowEditionSelection,
  setWebMainMenu,
} from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { headerGoBack } from '../headerGoBack';
import { openRoute } from '../openRoute';

type Navigation = NavigationProp<ParamListBase>;
type Button = { action?: string; tag?: string };

const screens: Record<string, string> = { bookmark: 'BookmarkScreen', showSearch: 'SearchScreen' };

/** What a configured header button does. An action that isn't built in is the name of a route. */
export const pressHeaderButton =
  ({ action, tag }: Button, routeName: string, navigation: Navigation): AppThunk =>
  (dispatch) => {
    switch (action) {
      case 'showEdition':
        return void dispatch(setShowEditionSelection(true));
      case 'showCalendar':
        return void dispatch(setShowCalendar(true));
      case 'showCalendarRange':
        return void dispatch(setShowCalendarRange(true));
      case 'goBack':
        // Unlike `back`, this and `goForward` move nothing here: they leave -1 or 1 in the store.
        return void dispatch(setNavigationGo(-1));
      case 'goForward':
        return void dispatch(setNavigationGo(1));
      case 'webmainmenu':
        return void dispatch(setWebMainMenu(tag || 'main'));
      case 'back':
        return headerGoBack(navigation);
      // Without this case the default branch would try to open a route called "showSettings".
      case 'showSettings':
      case undefined:
      case '':
        return;
      default:
        // `bookmark` becomes "BookmarkScreen", while a name outside the map, such as
        // "WeatherScreen", is passed on unchanged.
        openRoute(navigation, screens[action] ?? action, { name: routeName, main: true });
    }
  };
