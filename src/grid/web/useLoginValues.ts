import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsSubscriber } from '@/account/loggedIn';
import type { WebviewConfig } from '@/config/formats/cells/webviewCell';
import { useAppSelector } from '@/store/hooks';
import { buildCookieScript, buildLoginHeaders } from './loginValues';
import type { WebPage } from './useWebPage';

/** What the page gets to know of the login. It is told when the reader logs in or out. */
export function useLoginValues(config: WebviewConfig, page: WebPage) {
  const login = useAppSelector((state) => state.loginReducer);
  const isLoggedIn = useIsSubscriber();
  const cookieScript = buildCookieScript(config, login);
  const told = useRef({ isLoggedIn, cookieScript });

  const tell = useEffectEvent(() => {
    const before = told.current;
    told.current = { isLoggedIn, cookieScript };
    if (cookieScript !== before.cookieScript) page.run(cookieScript);
    if (isLoggedIn !== before.isLoggedIn) page.apply((isLoggedIn ? config.onLogin : config.onLogout) ?? {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the changes to tell of
  useEffect(() => tell(), [isLoggedIn, cookieScript]);

  return { headers: buildLoginHeaders(config, login), cookieScript };
}
