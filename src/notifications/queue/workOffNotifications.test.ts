/*
 * Checks that working off the queue hands an announced issue to the loader that fits the
 * configured server, and empties the queue. Both loaders are mocked to record their arguments in
 * one shared list.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { changeAppState } from '@/platform/appState/testing';
import { clearAllNotifications, enqueueNotification, getQueueStats } from './notificationQueue';
import { workOffNotifications } from './workOffNotifications';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only when
 * the name starts with "mock".
 */
const mockLoaded: unknown[] = [];
jest.mock('../newsstand/loadCompleteEdition', () => ({
  loadCompleteEdition: (push: unknown, network: unknown) => async () => void mockLoaded.push(['fcms', push, network]),
}));
jest.mock('../newsstand/loadNewsstandZip', () => ({
  loadNewsstandZip: (push: unknown) => () => void mockLoaded.push(['zip', push]),
}));

beforeEach(() => {
  clearAllNotifications();
  // Emptied in place, since the mocks hold on to this same array.
  mockLoaded.length = 0;
  changeAppState('active');
});

test.each([
  ['fcms', [['fcms', { pubday: '1', epaperDate: '2' }, { isInternetReachable: true }]]],
  ['zarn', [['zip', { pubday: '1', epaperDate: '2' }]]],
])('hands announced issues to the loader of the server (%s) and drops all messages', async (kind, loaded) => {
  const store = await openTestStore({ epaper: { interface: kind } });
  enqueueNotification({ data: { content_available: '1', pubday: '1', epaperDate: '2' } });
  enqueueNotification({ data: { content_available: '1' } });
  enqueueNotification({ data: { pubday: '1' } });
  store.dispatch(workOffNotifications());
  // The second run finds nothing pending, so the issue is loaded once.
  store.dispatch(workOffNotifications());
  expect(mockLoaded).toEqual(loaded);
  expect(getQueueStats().total).toBe(0);
});
