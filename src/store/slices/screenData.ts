/*
 * Stores loose values under a screen and a name, logging each request before it looks whether
 * anything changes.
 */
import { applog } from '@/foundation/log/applog';

const log = applog.extend('screenData');

export type ScreenDataState = {
  /** Named values by screen name, such as "selectedEditions". */
  data: Record<string, Record<string, unknown>>;
};

const defaults: ScreenDataState = { data: {} };

export const setScreenData = (screen: string, name: string, value: unknown) =>
  ({ type: 'SET_SCREEN_DATA', value: { screen, name, value } }) as const;

export function screenData(state = defaults, action: ReturnType<typeof setScreenData>): ScreenDataState {
  if (action.type !== 'SET_SCREEN_DATA') return state;
  log.info(`setScreenData: ${JSON.stringify(action.value)}`);
  const { screen, name, value } = action.value;
  const values = state.data[screen];
  // `in` tells a stored undefined from a name not yet set, so a first undefined still creates its
  // key. Object.is also treats NaN as equal to itself.
  if (values && name in values && Object.is(values[name], value)) return state;
  return { ...state, data: { ...state.data, [screen]: { ...values, [name]: value } } };
}
