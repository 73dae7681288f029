/*
 * Runs the hook against a real test store, with the feed, the network state and the focus mocked.
 * It walks one mounted hook through a full answer, a failure, a shorter answer and an empty one,
 * so each step builds on what the one before left on show.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { openTestStore } from '@/backends/openTestStore.testing';
import { parseXml } from '@/foundation/parseXml';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { setMainName } from '@/store/sharedActions';
import { useSupplements } from './useSupplements';

/**
 * Jest lifts its mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". Both are read at call time, so a test can change them on the way.
 */
let mockAnswer: Omit<FetchResult, 'url'>;
let mockIsOnline = true;
jest.mock('../fetchFeed', () => ({ fetchFeed: () => async () => mockAnswer }));
jest.mock('@/ui/device/NetInfoProvider', () => ({ useNetInfo: () => ({ isInternetReachable: mockIsOnline }) }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const feed = (...titles: string[]): typeof mockAnswer => {
  const entries = titles.map(
    (title) => `<entry><title>${title}</title><Issues><Issue><id>a</id></Issue></Issues></entry>`,
  );
  return { status: 'loaded', content: parseXml(`<feed>${entries.join('')}</feed>`) };
};

it('keeps what is on show when its document fails, and takes an empty one for an answer', async () => {
  const store = await openTestStore({});
  store.dispatch(setMainName({ name: 'a' }));
  jest.useFakeTimers();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const config = { interface: 'cominto', url: 'https://shops.example/feed.xml' } as const;
  mockAnswer = feed('Garten', 'Reise');
  const { result, rerender } = renderHook(() => useSupplements(config), { wrapper });
  // Five seconds of fake time let the pending request, or the next try after a failure, finish
  // before the titles are read.
  const titles = async () => {
    await act(() => jest.advanceTimersByTimeAsync(5000));
    return result.current.supplements?.map(({ title }) => title);
  };
  // Going offline and online again changes what the hook's request depends on, which makes it ask
  // anew.
  const returnToApp = () => {
    for (const isOnline of [false, true]) {
      mockIsOnline = isOnline;
      rerender();
    }
  };
  expect(await titles()).toEqual(['Garten', 'Reise']);
  mockAnswer = { status: 'failed' };
  returnToApp();
  expect(await titles()).toEqual(['Garten', 'Reise']);
  // No return to the app here: after the failure the hook must ask again by itself.
  mockAnswer = feed('Garten');
  expect(await titles()).toEqual(['Garten']);
  // The last answer was a success, so a new request needs the network to come back first. An empty
  // feed is an answer too and clears the list.
  mockAnswer = feed();
  returnToApp();
  expect(await titles()).toEqual([]);
  jest.useRealTimers();
});
