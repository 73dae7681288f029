/*
 * Runs the favourites hook with fake timers against a loader that first fails and then answers. It
 * shows that the hook asks again by itself, shows the issues once they are in the calendar and
 * then stops asking.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { openTestStore } from '@/backends/openTestStore.testing';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setFavoriteEditionList } from '@/store/slices/favEditionListReducer';
import { addCalendarData } from '@/store/slices/paperData';
import { loadFavouriteIssues } from './loadFavouriteIssues';
import { useFavEditionList } from './useFavEditionList';

jest.mock('./loadFavouriteIssues', () => ({ loadFavouriteIssues: jest.fn() }));
// The hook doesn't load while the access is undefined, so a fixed value lets it begin at once.
jest.mock('@/backends/useServerAccess', () => ({ useServerAccess: () => 'T' }));

it('has the issues of the favourites as soon as the server can tell them', async () => {
  const store = await openTestStore({});
  store.dispatch(setFavoriteEditionList([{ name: 'a' }, { name: 'b' }]));
  store.dispatch(setPublicationDay('2026-01-02'));
  const load = jest.mocked(loadFavouriteIssues);
  load.mockReturnValue(async () => false);
  jest.useFakeTimers();
  // The async variant also lets promises settle between timers, and act applies the state changes
  // that follow from them.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useFavEditionList, { wrapper });
  await pass(60_000);

  const edition = ['a', 'b'].map((id) => ({ id, uuid: id }));
  // This loader works as the hook expects: it puts the issues into the store and returns only
  // whether the server has answered.
  load.mockReturnValue(async (dispatch) => {
    dispatch(addCalendarData({ publicationList: [{ pubday: '2026-01-02', edition }] }));
    return true;
  });
  await pass(60_000);
  expect(result.current.issues.map(({ name }) => name)).toEqual(['a', 'b']);
  const { length } = load.mock.calls;
  // Two minutes have passed, so the limit proves that there are pauses between the requests.
  expect(length).toBeLessThan(10);
  await pass(600_000);
  // Ten more minutes bring no further call, since the answer was true.
  expect(load).toHaveBeenCalledTimes(length);
  jest.useRealTimers();
});
