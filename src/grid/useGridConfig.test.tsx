/*
 * Drives the hook with a real store and a mocked loader whose promises the test resolves by hand.
 * The order of loads matters, since `answer` picks them by position: 0 is the stored grid of
 * address a, 1 the online one, 2 a load that is abandoned, and 3 the load for address b.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { GridLoad } from '@/config/loading/loadGridDefinition';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfigLoadingState } from '@/store/slices/config';

import { useGridConfig } from './useGridConfig';

/**
 * The name has to begin with `mock`, as Jest lets the factories that it hoists use only such outer
 * variables.
 */
const mockLoads: { address: string; resolve: (grid: GridLoad) => void }[] = [];
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/config/loading/loadGridDefinition', () => ({
  loadGridDefinition: (address: string) => () =>
    new Promise((resolve) => {
      mockLoads.push({ address, resolve });
    }),
}));
/**
 * The asynchronous `act` lets the hook's awaits and state updates settle before the test goes on.
 */
const answer = (load: number, grid: GridLoad) => act(async () => mockLoads[load]?.resolve(grid));

const grid = (title: string): GridLoad => ({ definition: { headerButtons: { title: { text: title } } } });

it('shows the stored grid at once, keeps an equal one and drops what an abandoned load brings', async () => {
  const { store } = configureStore({ keyValueStore, secureStorage });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(({ address }) => useGridConfig(address, true), {
    wrapper,
    initialProps: { address: 'a' },
  });
  expect(result.current).toMatchObject({ isLoading: true });
  await answer(0, grid('one'));
  const stored = result.current.definition;
  expect(result.current).toMatchObject({ ...grid('one'), isLoading: true });
  await answer(1, grid('one'));
  expect(result.current.isLoading).toBe(false);
  // Identity is compared here, not content: load 1 brought an equal grid in a new object, and the
  // first object has to stay.
  expect(result.current.definition).toBe(stored);

  // With a grid on screen already, a loading configuration starts no load; its end starts load 2.
  act(() => void store.dispatch(setConfigLoadingState(true)));
  expect(result.current.isLoading).toBeUndefined();
  act(() => void store.dispatch(setConfigLoadingState(false)));
  rerender({ address: 'b' });
  expect(mockLoads.slice(2)).toMatchObject([{ address: 'a' }, { address: 'b' }]);
  // The new address has ended load 2, so its grid is dropped even though it arrives before the
  // answer to load 3.
  await answer(2, grid('abandoned'));
  expect(result.current).toMatchObject({ definition: stored, isLoading: true });
  await answer(3, { error: 'failed' });
  expect(result.current).toEqual({ definition: stored, isLoading: false, error: 'failed' });
});
