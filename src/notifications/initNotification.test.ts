/*
 * Runs the notification setup against a test store and the testing doubles for push, CleverPush
 * and permission. Each test sets the permission or device token where it differs from the default,
 * dispatches the setup with a list of services, moves the fake clock forward and then reads the
 * store, the doubles or the navigation calls. Subscriptions outlive a store, so they are cleaned
 * up after each test.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { cleverPushState } from '@/platform/cleverPush/testing';
import { setPermission } from '@/platform/notificationPermission/testing';
import { setDeviceToken, subscribedTopics, tap } from '@/platform/push/testing';
import { setNotifationTopics, setNotificationToken } from '@/store/slices/settingsReducer';
import { initNotification } from './initNotification';
import { cleanupNotifications } from './subscriptions';

/**
 * Jest lifts the mock above the imports and allows its factory only outer names that begin with
 * "mock". The arrow function in the factory reads this constant at call time, when it has been
 * initialised.
 */
const mockNavigate = jest.fn();
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: { isReady: () => true, navigate: (...args: unknown[]) => mockNavigate(...args) },
}));

const firebase = { enabled: true, type: 'firebase', topics: { default: 'neue-ausgabe' } } as const;
const clever = { enabled: true, type: 'cleverpush', id: 'kanal', topics: { default: 'Neue Ausgabe' } } as const;

beforeEach(() => {
  jest.useFakeTimers();
  mockNavigate.mockClear();
  setPermission('granted');
  setDeviceToken('device');
});
afterEach(() => {
  cleanupNotifications();
  jest.useRealTimers();
});

/**
 * The stored topic "sport" lets a test see that saved topics are subscribed to alongside the
 * default topic of the service.
 */
async function openStore(token?: string) {
  const store = await openTestStore({});
  store.dispatch(setNotificationToken(token));
  store.dispatch(setNotifationTopics(['sport']));
  return store;
}

test('Firebase starts at once with its token and topics, CleverPush two seconds later', async () => {
  const store = await openStore();
  store.dispatch(initNotification([firebase, clever]));
  // 1900 ms is just short of the two seconds: Firebase has finished by then, while CleverPush has
  // no channel yet. The 100 ms further down complete the wait.
  await jest.advanceTimersByTimeAsync(1900);
  expect(store.getState().settingsReducer.notificationToken).toBe('device');
  expect(store.getState().session.firebaseAction).toBe(false);
  expect(subscribedTopics()).toEqual(['neue-ausgabe', 'sport']);
  expect(cleverPushState().channels).toEqual([]);
  await jest.advanceTimersByTimeAsync(100);
  expect(cleverPushState()).toEqual({
    channels: ['kanal'],
    topics: ['b2'],
    listeners: ['opened', 'received', 'subscribed'],
  });
});

test('a refusal stops Firebase and forgets its token, but not CleverPush', async () => {
  setPermission('refused');
  const store = await openStore('old');
  // Counted beforehand, so that the check holds whatever earlier tests left in the list of
  // channels.
  const channels = cleverPushState().channels.length;
  store.dispatch(initNotification([firebase, clever]));
  await jest.advanceTimersByTimeAsync(2000);
  expect(store.getState().settingsReducer.notificationToken).toBe('');
  expect(cleverPushState().channels).toHaveLength(channels + 1);

  // The first store had the token "old", which a refusal turns into an empty string. A store that
  // never had a token keeps undefined.
  const other = await openStore(undefined);
  other.dispatch(initNotification([firebase]));
  await jest.advanceTimersByTimeAsync(0);
  expect(other.getState().settingsReducer.notificationToken).toBeUndefined();
});

test('a tapped message opens its article once after a second, however often the services were set up', async () => {
  const store = await openStore();
  // Sets the service up twice: if the first listener stayed active, one tap would navigate twice.
  for (let i = 0; i < 2; i++) {
    store.dispatch(initNotification([firebase]));
    await jest.advanceTimersByTimeAsync(0);
  }
  tap({ data: { articleId: '4711' } });
  // Has no article id and must open nothing, so the single call expected below belongs to the
  // first tap.
  tap({ data: {} });
  await jest.advanceTimersByTimeAsync(999);
  expect(mockNavigate).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(mockNavigate.mock.calls).toEqual([
    [
      'ArticleScreen',
      { uuid: '4711', channel: 'Online', title: '', isEpaperArticle: false, headerTitle: 'Benachrichtung' },
    ],
  ]);
});

test('a build without push messages keeps everything else', async () => {
  // An undefined device token is how this test represents such a build; the setup must still
  // finish without storing a token.
  setDeviceToken(undefined);
  const store = await openStore();
  store.dispatch(initNotification([firebase, { enabled: false, type: 'firebase' }]));
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().session.firebaseAction).toBe(false);
  expect(store.getState().settingsReducer.notificationToken).toBeUndefined();
});
