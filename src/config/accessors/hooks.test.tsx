/*
 * Checks that `useMultipleConfigs` keeps its result's identity in a mounted component, since a new
 * record would render its users again for nothing.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setProgressSimple } from '@/store/slices/progressSimple';
import { useMultipleConfigs } from './configValue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function createApp() {
  const { store } = configureStore({ keyValueStore, secureStorage });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { store, wrapper };
}

it('gives the same record of configured values until one of them changes', () => {
  const { store, wrapper } = createApp();
  // One object for all three configurations: the hook compares values shallowly, so an equal copy
  // would count as a change.
  const epaper = { interface: 'hugo' };
  store.dispatch(setConfig({ servername: 'a', epaper }));
  const { result, rerender } = renderHook(() => useMultipleConfigs({ server: 'servername', kind: 'epaper' }), {
    wrapper,
  });
  const first = result.current;
  expect(first).toEqual({ server: 'a', kind: epaper });
  // The callback builds a new mapping on each render; the selector survives because it is memoized
  // on the mapping's JSON text.
  rerender();
  act(() => void store.dispatch(setProgressSimple(1)));
  // New configuration data makes the selector build a new record, but both values in it are
  // unchanged, so the old one is kept.
  act(() => void store.dispatch(setConfig({ servername: 'a', epaper, more: 1 })));
  expect(result.current).toBe(first);
  act(() => void store.dispatch(setConfig({ servername: 'b', epaper })));
  expect(result.current).toEqual({ server: 'b', kind: epaper });
});
