import { stringToAsciiToSha256Base64Encoded } from '@/foundation/digest';
import { applog } from '@/foundation/log/applog';
import type { SsoState } from '@/foundation/records/account';
import { randomBytes } from '@/platform/randomBytes';
import { secureStorage } from '@/platform/secureStorage';
import { batch } from '@/store/batch';
import { setCode, setNextScreen } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { parseSsoState } from './parseSsoState';

const log = applog.extend('signOn');
const ASKED_FOR = 'signOn.random';

type Goal = Pick<SsoState, 'goto' | 'redirectUrl'>;

const isTemplate = (address: string) => /<(code_challenge|state)>/.test(address);

/**
 * Fills the address of a sign-on page. The page leads back with a random value that only this app knows, so nobody can
 * slip the reader a foreign login.
 */
export const createSignOnUrl =
  (address: string, goal: Goal = {}): AppThunk<Promise<string>> =>
  async (_dispatch, getState) => {
    if (!isTemplate(address)) return address;
    const { appID } = getState().settingsReducer;
    const random = Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
    const state: SsoState = { close: { name: 'WebViewScreen' }, ...goal, random };
    const challenge = await stringToAsciiToSha256Base64Encoded(appID + appID);
    try {
      await secureStorage.set(ASKED_FOR, random);
    } catch (error) {
      log.error(`the sign-on can't be remembered: ${error}`);
    }
    return address
      .replaceAll('<code_challenge>', challenge)
      .replaceAll('<state>', () => encodeURIComponent(JSON.stringify(state)));
  };

let accepted: string | undefined;

/** Takes the code of a return link. False: this app did not ask for it, or has used it already. */
export const receiveSignOn =
  (code: string, state: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { random } = parseSsoState(state);
    try {
      const expected = await secureStorage.get(ASKED_FOR);
      if (!code || !random || random !== expected || random === accepted) {
        log.warn('a sign-on that nobody asked for was dropped');
        return false;
      }
      accepted = random;
      await secureStorage.remove(ASKED_FOR);
    } catch (error) {
      log.error(`the sign-on can't be checked: ${error}`);
      return false;
    }
    batch(() => {
      dispatch(setCode(code));
      dispatch(setNextScreen(state));
    });
    return true;
  };
