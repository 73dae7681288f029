import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { GotoRoute } from '@/foundation/records/account';
import { locale } from '@/foundation/texts/locale';
import { getTopNavigation } from '@/navigation/getTopNavigation';
import { openRoute } from '@/navigation/openRoute';
import { showAlert } from '@/platform/alert';
import type { AppThunk } from '@/store/types';
import { getIsSubscriber } from './loggedIn';
import { getNoAccessText } from './routeAccess';

let isAlertOpen = false;

/**
 * What a reader gets who may not open something: the login, which leads on to the wanted route, or the reason why their
 * account does not do. Tiles repeat a denied press at once, so nothing opens twice.
 */
export const handleAccessDenied =
  (
    navigation: NavigationProp<ParamListBase>,
    goto?: GotoRoute,
    mainTitle?: string,
    editionTitle?: string,
  ): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const isLoginOpen = getTopNavigation(navigation)
      .getState()
      ?.routes.some(({ name }) => name === 'LoginScreen');
    if (isLoginOpen || isAlertOpen) return;
    if (!getIsSubscriber(getState().loginReducer)) {
      openRoute(navigation, 'LoginScreen', { goto, mainTitle });
      return;
    }
    isAlertOpen = true;
    await showAlert(locale('global.section_screen_LoginScreen'), getNoAccessText(getState(), goto, editionTitle));
    isAlertOpen = false;
  };
