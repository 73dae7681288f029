import { useState } from 'react';
import type { NoAuthData } from '@/foundation/records/account';
import { useAppSelector } from '@/store/hooks';
import type { LoginState } from '@/store/slices/loginReducer';

export function getIsLoggedIn({ isloggedin, noAuthData, username, token }: LoginState): boolean {
  if (!isloggedin) return false;
  return noAuthData?.noauth === false || (username ? username !== noAuthData?.abono : Boolean(token));
}

/** Whether the device reads through the shared account that the publisher offers to everybody. */
export function isAnonymousSession(login: LoginState, noAuthData: NoAuthData | undefined): boolean {
  const { isloggedin, username, userData } = login;
  if (!isloggedin || username || !noAuthData?.noauth) return false;
  return !userData?.username || userData.username === noAuthData.abono;
}

/** Logged in with an account of the reader's own. */
export const getIsSubscriber = (login: LoginState): boolean =>
  getIsLoggedIn(login) && !isAnonymousSession(login, login.noAuthData);

/** `getIsSubscriber`, and the last answer while the facts about the shared account are being fetched anew. */
export function useIsSubscriber(): boolean {
  const isSubscriber = useAppSelector((state) => getIsSubscriber(state.loginReducer));
  const isCertain = useAppSelector(
    ({ loginReducer }) => !loginReducer.isloggedin || loginReducer.username !== '' || !!loginReducer.noAuthData,
  );
  const [known, setKnown] = useState(isSubscriber);
  if (isCertain && known !== isSubscriber) setKnown(isSubscriber);
  return isCertain ? isSubscriber : known;
}
