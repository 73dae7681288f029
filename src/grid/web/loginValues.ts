import type { LoginValue, WebviewConfig } from '@/config/formats/cells/webviewCell';
import { member } from '@/config/look/element';
import { base64EncodeUnicode } from '@/foundation/base64';
import type { LoginState } from '@/store/slices/loginReducer';

const isFromUserData = ({ value }: LoginValue) => value === '%userData%';

function loginValue(entry: LoginValue, login: LoginState): string {
  const value = member(isFromUserData(entry) ? login.userData : login, entry.item ?? '');
  return typeof value === 'string' ? value : '';
}

/** What makes a request fail as a whole. */
const isHeaderText = (value: string) => value !== '' && !/[\r\n\0]/.test(value);

/** The headers of the requests that a web cell starts itself. */
export function buildLoginHeaders(config: WebviewConfig, login: LoginState): Record<string, string> {
  const headers: Record<string, string> = {};
  if (config.credentials) headers.Authorization = `Basic ${base64EncodeUnicode(config.credentials)}`;
  for (const entry of config.headers ?? []) {
    const value = loginValue(entry, login);
    if (entry.name && isHeaderText(value))
      headers[entry.name] = isFromUserData(entry) ? value : encodeURIComponent(value);
  }
  return headers;
}

/** Sets the cookies of a page; one whose value is gone goes too. */
export const buildCookieScript = (config: WebviewConfig, login: LoginState): string =>
  (config.cookies ?? [])
    .filter(({ name }) => name)
    .map((entry) => {
      const value = encodeURIComponent(loginValue(entry, login));
      return `document.cookie = ${JSON.stringify(`${entry.name}=${value}; path=/${value ? '' : '; max-age=0'}`)};`;
    })
    .join('\n');

/** User and password, which may hold colons itself. */
export function readCredentials(credentials: string | undefined) {
  if (!credentials) return undefined;
  const [username = '', ...password] = credentials.split(':');
  return { username, password: password.join(':') };
}
