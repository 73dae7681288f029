/*
 * Tests the range dialog against a real store, with the platform's storage, random bytes, digests
 * and network replaced by their testing versions. The store gets its issues, main edition and
 * starting day before the first rendering, then taps on days are checked by what they leave in the
 * session.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openTestStore } from '@/backends/openTestStore.testing';
import { builtInTranslations, setI18nConfig } from '@/foundation/texts/locale';
import { changeNetwork } from '@/platform/network/testing';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setCalendarData } from '@/store/slices/paperData';
import { setShowCalendarRange } from '@/store/slices/session';
import { NetInfoProvider } from '@/ui/device/NetInfoProvider';
import { CalendarRangeSelection } from './CalendarRangeSelection';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage/testing'));
jest.mock('@/platform/randomBytes', () => jest.requireActual('@/platform/randomBytes/testing'));
jest.mock('@/platform/digests', () => jest.requireActual('@/platform/digests/testing'));
jest.mock('@/platform/network', () => jest.requireActual('@/platform/network/testing'));
// Every issue counts as not being on the device, whatever the test machine holds.
jest.mock('./isOnDevice', () => ({ isOnDevice: async () => false }));

beforeAll(() => {
  // Icons come with a configuration.
  for (const level of ['info', 'error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  setI18nConfig(builtInTranslations);
});

it('leads to the first issue of a range, once both of its ends are tapped', async () => {
  const store = await openTestStore({ epaper: { archiveMinDate: '2024-01-01' } });
  // The days between, such as the 16th, have no issue, which the second tap relies on.
  const publDates = ['2024-05-20', '2024-05-17', '2024-05-15'];
  const publicationList = publDates.map((pubday) => ({ pubday, edition: [{ id: 'nord', uuid: pubday }] }));
  store.dispatch(setCalendarData({ publDates, publicationList }));
  store.dispatch(setMainName({ name: 'nord' }));
  // Starts on a day that none of the taps names, so that a change can't be missed.
  store.dispatch(setPublicationDay('2024-05-15', true));
  store.dispatch(setShowCalendarRange(true));
  changeNetwork({ type: 'wifi', isConnected: true, isInternetReachable: true });
  render(
    <Provider store={store}>
      <NetInfoProvider>
        <CalendarRangeSelection />
      </NetInfoProvider>
    </Provider>,
  );
  // Gives pending promises and timers a moment to finish, inside `act` so that React applies their
  // updates before the first tap.
  await act(() => new Promise((done) => setTimeout(done, 200)));
  // Returns the session's state right after the tap, as the day and whether the dialog is still
  // wanted.
  const tap = (day: number) => {
    fireEvent.click(screen.getByText(day));
    const { publicationDay, showCalendarRange } = store.getState().session;
    return [publicationDay, showCalendarRange];
  };
  // The first end alone changes nothing.
  expect(tap(20)).toEqual(['2024-05-15', true]);
  // A day without an issue doesn't complete the range.
  expect(tap(16)).toEqual(['2024-05-15', true]);
  // The second end was tapped after the first but is earlier, and the 17th, not the 20th, becomes
  // the day.
  expect(tap(17)).toEqual(['2024-05-17', false]);
});
