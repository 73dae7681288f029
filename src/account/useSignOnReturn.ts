import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { locale } from '@/foundation/texts/locale';
import { removeSpecificScreens } from '@/navigation/removeSpecificScreens';
import { showAlert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setNextScreen } from '@/store/slices/loginReducer';
import { setRedirectUrl } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { getLoginFailureText } from './loginFailureText';
import { parseSsoState } from './parseSsoState';
import { getNoAccessText, mayOpenRoute } from './routeAccess';

/** Leaves the sign-on page, and opens what the reader was on the way to if the login has made it open. */
export const finishSignOn =
  (navigation: NavigationProp<ParamListBase>): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { nextScreen, isloggedin, error, errorCode: code, errorMsg: message } = state.loginReducer;
    // Who reads through the shared account is logged in all the time.
    const isSignedOn = isloggedin && !error;
    const { close, goto, redirectUrl } = parseSsoState(nextScreen);
    dispatch(setNextScreen());
    const mayOpen = isSignedOn && goto !== undefined && mayOpenRoute(state, goto);
    removeSpecificScreens({
      navigation,
      screensToRemove: close ? [close.name] : [],
      goto: mayOpen ? { name: goto.name, params: goto.params } : undefined,
    });
    if (!isSignedOn) void showAlert(locale('login.error'), getLoginFailureText({ code, message }));
    else if (goto && !mayOpen)
      void showAlert(locale('global.section_screen_LoginScreen'), getNoAccessText(state, goto));
    else if (redirectUrl) dispatch(setRedirectUrl(redirectUrl));
  };

/** Waits for the return from a sign-on page. Mounted once, where the root stack shows the main screens. */
export function useSignOnReturn(navigation: NavigationProp<ParamListBase>): void {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(
    ({ loginReducer: { nextScreen, code, isLoading, checkPurchaseLoading } }) =>
      Boolean(nextScreen?.trim()) && !code && !isLoading && !checkPurchaseLoading,
  );
  const finish = useEffectEvent(() => dispatch(finishSignOn(navigation)));
  useEffect(() => {
    if (isReady) finish();
  }, [isReady]);
}
