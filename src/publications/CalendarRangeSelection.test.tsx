import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { builtInTranslations, setI18nConfig } from '@/foundation/texts/locale';
import { configureStore } from '@/store/configureStore';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setConfig } from '@/store/sharedActions';
import { setShowCalendarRange } from '@/store/slices/session';
import { CalendarRangeSelection } from './CalendarRangeSelection';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage/testing'));
jest.mock('@/platform/randomBytes', () => jest.requireActual('@/platform/randomBytes/testing'));
jest.mock('@/platform/digests', () => jest.requireActual('@/platform/digests/testing'));

const storage = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };

beforeAll(() => {
  // Icons come with a configuration.
  for (const level of ['info', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  setI18nConfig(builtInTranslations);
});

it('leads to the first day of a range, once both of its ends are tapped', () => {
  const { store } = configureStore({ keyValueStore: storage, secureStorage: storage });
  store.dispatch(setConfig({}));
  store.dispatch(setPublicationDay('2024-05-15'));
  store.dispatch(setShowCalendarRange(true));
  render(
    <Provider store={store}>
      <CalendarRangeSelection />
    </Provider>,
  );
  const state = () => {
    const { publicationDay, showCalendarRange } = store.getState().session;
    return [publicationDay, showCalendarRange];
  };
  fireEvent.click(screen.getByText('20'));
  expect(state()).toEqual(['2024-05-15', true]);
  fireEvent.click(screen.getByText('17'));
  expect(state()).toEqual(['2024-05-17', false]);
});
