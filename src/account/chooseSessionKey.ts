import type { LoginState } from '@/store/slices/loginReducer';
import type { Credentials } from './askLogin';

export type SessionKey = { token: string } | Credentials;

/** What the reader's session can be taken up with again. */
export function chooseSessionKey(login: LoginState, autoLogin?: Credentials): SessionKey | undefined {
  const { isloggedin, token, userData, username, password, noAuthData } = login;
  const known = token || userData?.token;
  if (isloggedin && known) return { token: known };
  if (username && password) return { username, password };
  if (!username && autoLogin) return autoLogin;
  // A sign-on session has no password. One lost request must not trade it for the shared account.
  if (token) return { token };
  const { noauth, abono } = noAuthData ?? {};
  return noauth && abono ? { username: abono, password: abono, isShared: true } : undefined;
}
