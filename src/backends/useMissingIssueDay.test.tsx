/*
 * Runs the hook against a real store and a mocked loader that fails each time, and counts the
 * calls while fake time passes.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { addCalendarData } from '@/store/slices/paperData';
import { loadPublicationListByPubday } from './loadPublicationListByPubday';
import { openTestStore } from './openTestStore.testing';
import { useMissingIssueDay } from './useMissingIssueDay';

// Only the loader is replaced, since the hook also calls other functions of this module.
jest.mock('./loadPublicationListByPubday', () => ({
  ...jest.requireActual('./loadPublicationListByPubday'),
  loadPublicationListByPubday: jest.fn(),
}));

it('asks again until the issue day is there, ever more rarely', async () => {
  const store = await openTestStore({});
  jest.useFakeTimers();
  const load = jest.mocked(loadPublicationListByPubday);
  load.mockReturnValue(async () => false);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(useMissingIssueDay, { wrapper });
  // The first advance fires the retry timer, which renders anew. The effect then sets a timeout of
  // zero, which needs the second advance to run.
  const pass = async (time: number) => {
    await act(() => jest.advanceTimersByTimeAsync(time));
    await act(() => jest.advanceTimersByTimeAsync(0));
  };
  await act(async () => {
    store.dispatch(setMainName({ name: 'a' }));
    store.dispatch(setPublicationDay('2026-01-02'));
  });
  await pass(0);
  expect(load).toHaveBeenCalledTimes(1);
  await pass(15_000);
  expect(load).toHaveBeenCalledTimes(2);
  // The delays are 10, 20, 40, 80, 160 and 320 seconds, then 640 each time. That makes eleven
  // calls in these 3,615 seconds.
  for (let minute = 0; minute < 60; minute++) await pass(60_000);
  expect(load).toHaveBeenCalledTimes(11);
  expect(load).toHaveBeenLastCalledWith(expect.anything(), { name: 'a' }, '2026-01-02');
  await act(
    async () => void store.dispatch(addCalendarData({ pubday: '2026-01-02', edition: { id: 'a', uuid: 'u' } })),
  );
  expect(load).toHaveBeenCalledTimes(11);
  jest.useRealTimers();
});
