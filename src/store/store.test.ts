/*
 * Checks two promises of the assembled store: a batch is heard as one change, and `latestPubday`
 * follows the day on show and the calendar of the main edition.
 */
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { batch } from './batch';
import { configureStore } from './configureStore';
import { setPublicationDay } from './setPublicationDay';
import { setMainName } from './sharedActions';
import { addCalendarData } from './slices/paperData';
import { setProgressSimple } from './slices/progressSimple';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('tells subscribers once of a batch, after its last action, even when it fails', () => {
  const { store } = configureStore({ keyValueStore, secureStorage });
  const heard: number[] = [];
  const unsubscribe = store.subscribe(() => heard.push(store.getState().progressSimple.progress));
  const progress = (...values: number[]) => {
    for (const value of values) store.dispatch(setProgressSimple(value));
  };
  batch(() => {
    progress(1);
    // The inner batch ends before the outer one and must stay silent; 1, 2 and 3 are therefore not
    // heard.
    batch(() => progress(2, 3));
    progress(4);
  });
  expect(heard).toEqual([4]);
  // The error reaches the caller, yet the 5 dispatched before it is still announced. The 6 that
  // follows is heard at once, which shows that the failed batch was closed.
  expect(() =>
    batch(() => {
      progress(5);
      throw new Error('stop');
    }),
  ).toThrow('stop');
  progress(6);
  unsubscribe();
  progress(7);
  expect(heard).toEqual([4, 5, 6]);
});

it('knows whether the day on show is the newest of the main edition', () => {
  const { store } = configureStore({ keyValueStore, secureStorage });
  const latest = () => store.getState().paperData.latestPubday;
  store.dispatch(setPublicationDay('2026-01-02', true));
  // With no main edition and no calendar there is nothing to compare with, so the answer is
  // undefined and not false.
  expect(latest()).toBeUndefined();

  store.dispatch(setMainName({ name: 'a' }));
  const edition = [{ id: 'a', uuid: 'u' }];
  const publicationList = ['2026-01-01', '2026-01-02'].map((pubday) => ({ pubday, edition }));
  store.dispatch(addCalendarData({ publicationList }));
  const { session } = store.getState();
  store.dispatch(setPublicationDay('2026-01-02', true));
  expect(latest()).toBe(true);
  // The day was already set, so only the paper data may change; `toBe` demands the very same
  // session object.
  expect(store.getState().session).toBe(session);
  store.dispatch(setPublicationDay('2026-01-01', true));
  expect(latest()).toBe(false);
  expect(store.getState().session.publicationDay).toBe('2026-01-01');
});
