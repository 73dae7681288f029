/*
 * Fetches the devices on which an account is in use and puts the age of an access into words. When
 * the server refuses the token, fetchUsedDevices drops it, logs in again through
 * connectAsSubscriber and calls itself once more.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { batch } from '@/store/batch';
import { setIsLoggedIn, setToken } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { INVALID_TOKEN } from './accountFailure';
import { connectAsSubscriber } from './connectAsSubscriber';
import { sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('usedDevices');

export type UsedDevice = { devicename: string; application: string; lastaccess: number };

/**
 * Only application is checked, because the filter below compares it; devicename and lastaccess may
 * still be missing or of another type.
 */
const isDevice = (value: unknown): value is UsedDevice =>
  typeof value === 'object' && value !== null && 'application' in value && typeof value.application === 'string';

/** The devices on which the account is used with this app; undefined when the server does not tell. */
export const fetchUsedDevices =
  (isRepeated = false): AppThunk<Promise<UsedDevice[] | undefined>> =>
  async (dispatch, getState) => {
    const { token, userData } = getState().loginReducer;
    try {
      const request = { address: 'devices', token: token || userData?.token } as const;
      const { error_code, devices } = await sendAccountRequest(getState(), request);
      if (Array.isArray(devices)) {
        const application = selectConfig(getState(), 'globalPurchase.accessid.android');
        return devices.filter(isDevice).filter((device) => device.application === application);
      }
      log.error(`no devices: ${error_code}`);
      // String() lets the code match whether it comes as a number or as text. isRepeated ends the
      // renewal after one round, so a second refusal can't loop.
      if (String(error_code) !== INVALID_TOKEN || isRepeated) return undefined;
    } catch (error) {
      log.error(`no devices: ${error}`);
      return undefined;
    }
    batch(() => {
      // The old token has to go first: the check after connectAsSubscriber takes any token in the
      // store as a sign that the login worked.
      dispatch(setToken(''));
      dispatch(setIsLoggedIn(false));
    });
    await dispatch(connectAsSubscriber());
    return getState().loginReducer.token ? dispatch(fetchUsedDevices(true)) : undefined;
  };

const MINUTE = 60_000;
/**
 * Ordered from the longest to the shortest, because describeAge takes the first unit that fits.
 */
const units = [
  { length: 24 * 60 * MINUTE, one: 'day', many: 'days' },
  { length: 60 * MINUTE, one: 'hour', many: 'hours' },
  { length: MINUTE, one: 'minute', many: 'minutes' },
];

/** "3 Tage", in the largest unit that has passed. */
export function describeAge(milliseconds: number): string {
  // 5,400,000 milliseconds are less than a day but more than an hour; 1.5 is rounded down to 1,
  // which picks the singular "hour". Anything below 60,000 finds no unit and reads as "now".
  const unit = units.find(({ length }) => milliseconds >= length);
  if (!unit) return locale('listuseddevices.now');
  const count = Math.floor(milliseconds / unit.length);
  return `${count} ${locale(`listuseddevices.${count === 1 ? unit.one : unit.many}`)}`;
}
