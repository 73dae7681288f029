/*
 * Carries out commands that other parts of the app leave in the session state, and handles the
 * hardware back button. `obey` acts on each command that is set and then clears it in the store.
 * While the screen lacks focus or the cell is not on show, commands stay in the store and are
 * obeyed once both hold.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler } from 'react-native';
import type { WebviewConfig } from '@/config/formats/cells/webviewCell';
import { applog } from '@/foundation/log/applog';
import { isSameSite } from '@/foundation/site';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setHeaderLogoTouched, setNavigationGo, setRedirectUrl, setWebMainMenu } from '@/store/slices/session';
import type { WebPage } from './useWebPage';

const log = applog.extend('GridWebView');

/** Follows the header's buttons and the login's redirection while the cell is on show, each once. */
export function useWebCommands(config: WebviewConfig, page: WebPage, isOnShow: boolean): void {
  const dispatch = useAppDispatch();
  const isListening = useIsFocused() && isOnShow;
  const { navigationGo, webMainMenu, redirectUrl, headerLogoTouched } = useAppSelector((state) => state.session);
  const start = page.start;

  const menuItem = (tag: string) => config.onMainMenu?.find((item) => item.tag === tag);
  // An effect event sees the latest `config` and `page` without their changes setting off the
  // effect.
  const obey = useEffectEvent(() => {
    if (navigationGo) {
      page.go(navigationGo);
      dispatch(setNavigationGo());
    }
    if (webMainMenu) {
      page.apply(menuItem(webMainMenu) ?? {});
      dispatch(setWebMainMenu());
    }
    if (redirectUrl) {
      if (isSameSite(redirectUrl, start)) page.load(redirectUrl);
      else log.warn('a redirection to another site was dropped');
      // Cleared even if it was dropped, or it would be tried again at the next command.
      dispatch(setRedirectUrl());
    }
    // Comes last, so the start page wins if a redirection is waiting as well.
    if (headerLogoTouched) {
      page.load(start);
      dispatch(setHeaderLogoTouched());
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is a command
  useEffect(() => {
    // Clearing a command changes the dependencies, so the effect runs once more and then finds
    // nothing to do.
    if (isListening) obey();
  }, [isListening, navigationGo, webMainMenu, redirectUrl, headerLogoTouched]);

  // The way back leads to the page's main menu first; a second press in a row leaves.
  const wasMenuShown = useRef(false);
  // True tells React Native that the press is dealt with, false passes it on. At the start page
  // with a `main` item, the first press applies the item and returns true, the second returns
  // false and resets the memory, and a third would apply the item again.
  const goBack = useEffectEvent(() => {
    const item = menuItem('main');
    const isMenuNext = item !== undefined && page.isAtStart() && !wasMenuShown.current;
    if (isMenuNext) page.apply(item);
    wasMenuShown.current = isMenuNext;
    return isMenuNext;
  });
  // Listens only while the cell is on show, so that it does not take the button from other
  // screens.
  useEffect(() => {
    if (!isListening) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => listener.remove();
  }, [isListening]);
}
