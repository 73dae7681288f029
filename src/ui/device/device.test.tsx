/*
 * Checks how the app state, the network status and the current moment reach a component through
 * the two providers and `useMoment`. `start` renders `Status` with a store of its own, then the
 * tests change app state, network or time and read the text that is drawn. The platform fakes keep
 * their state between tests, so both are set back, and the clock is faked, before anything
 * renders.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { changeAppState } from '@/platform/appState/testing';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { changeNetwork } from '@/platform/network/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { setOnboardingCounter } from '@/store/slices/settingsReducer';
import { AppStateProvider, useAppState } from './AppStateProvider';
import { NetInfoProvider, useNetInfo } from './NetInfoProvider';
import { useMoment } from './useMoment';

// Jest lifts these calls above the imports, so the providers listen to the same fake modules that
// `changeAppState` and `changeNetwork` drive.
jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState/testing'));
jest.mock('@/platform/network', () => jest.requireActual('@/platform/network/testing'));
jest.mock('@/platform/device', () => jest.requireActual('@/platform/device/testing'));

const wifi = { type: 'wifi', isConnected: true, isInternetReachable: true } as const;

function Status() {
  const appState = useAppState();
  const status = useNetInfo();
  return (
    <>
      <p>{`${appState} ${status ? `${status.type} ${status.wifiConnect}` : 'unknown'}`}</p>
      <time>{`${new Date(useMoment()).getHours()} h`}</time>
    </>
  );
}

function start() {
  const { store } = configureStore({ keyValueStore, secureStorage });
  // While the static files aren't loaded, an undefined counter counts as running onboarding, and
  // `reasonToKeepStatus` would then keep the network status in the background.
  store.dispatch(setOnboardingCounter(1));
  const trackScreen = jest.fn();
  render(
    <Provider store={store}>
      <AppStateProvider trackScreen={trackScreen}>
        <NetInfoProvider>
          <Status />
        </NetInfoProvider>
      </AppStateProvider>
    </Provider>,
  );
  return { store, trackScreen };
}

/**
 * `getByText` compares the whole text of an element and throws when none or several match.
 */
const shows = (text: string) => expect(screen.getByText(text)).toBeTruthy();
/**
 * All states go into one `act`, so React draws only after the last of them.
 */
const go = (...states: Parameters<typeof changeAppState>[0][]) => act(() => states.forEach(changeAppState));
/**
 * The async variant lets promises settle between the timers, which the network's answer needs.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  changeAppState('active');
  changeNetwork(wifi);
});
afterEach(() => jest.useRealTimers());

it('forgets the network in the background and asks for it again on return', async () => {
  const { trackScreen } = start();
  shows('active unknown');
  await pass(50);
  shows('active wifi true');

  await go('inactive', 'background');
  shows('background unknown');
  // News from the network must not bring the status back while the app is in the background.
  await act(() => changeNetwork(wifi));
  shows('background unknown');
  expect(trackScreen).not.toHaveBeenCalled();

  await go('active');
  shows('active unknown');
  await pass(50);
  shows('active wifi true');
  // Comparing the whole list of calls also proves that one trip to the background is tracked just
  // once.
  expect(trackScreen.mock.calls).toEqual([['Tidegram', expect.stringMatching(/^Tidegram \S+, Android 14, activate$/)]]);
});

it('stays active while a system dialog is open, and follows changes that outrun the rendering', async () => {
  const { trackScreen } = start();
  await pass(50);
  await go('inactive', 'active');
  shows('active wifi true');
  expect(trackScreen).not.toHaveBeenCalled();
  // Only the app state is compared, because the network part may be unknown or known again by now.
  await go('background', 'active');
  expect(screen.getByText(/^active/)).toBeTruthy();
});

it('keeps the network status while the app itself asks the system for something', async () => {
  const { store } = start();
  await pass(50);
  act(() => {
    store.dispatch({ type: 'SET_NOTIFICATION_ACTION', value: true });
  });
  // The action is sent by its bare type, and a reducer silently ignores a type it doesn't know, so
  // this proves that it arrived.
  expect(store.getState().session.notificationAction).toBe(true);
  await go('background');
  shows('background wifi true');
});

// `wifiConnect` needs both the type "wifi" and a reachability of exactly true: the first case
// fails on the type, the second on null.
it.each([
  [{ type: 'cellular', isConnected: true, isInternetReachable: true }, 'active cellular false'],
  [{ type: 'wifi', isConnected: true, isInternetReachable: null }, 'active wifi false'],
] as const)('reports %j as no usable Wi-Fi', async (state, text) => {
  start();
  await act(() => changeNetwork(state));
  shows(text);
});

it('tells the moment anew at midnight, when an issue becomes ready, and on return', async () => {
  // Comes before `start`, as `useMoment` reads the clock in its first render. Without a zone the
  // string is local time, like `getHours`.
  jest.setSystemTime(new Date('2027-01-14T21:00'));
  const { store } = start();
  await act(() => store.dispatch(setPaperConfig([{ name: 'p', Editions: [{ name: 'nord', readyTime: '+5' }] }])));
  // The clock runs 23:54, 0:06, 4:54, 5:06, 14:06. The drawn hour moves only past midnight and
  // past the ready time at 5, and otherwise stays at the last look.
  for (const [hours, time] of [
    [2.9, '21 h'],
    [0.2, '0 h'],
    [4.8, '0 h'],
    [0.2, '5 h'],
    [9, '5 h'],
  ] as const) {
    await pass(hours * 3_600_000);
    shows(time);
  }
  // In the background no timer looks at the clock, so 15:06 is drawn only on return.
  await go('background');
  await pass(3_600_000);
  shows('5 h');
  await go('active');
  shows('15 h');
});
