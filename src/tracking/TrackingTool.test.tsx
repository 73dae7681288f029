/*
 * Runs the tracking tool against a test store with doubles for the network state, HTTP and the two
 * native services, and compares what each service receives. `open` renders the tool and returns
 * helpers that dispatch an action or switch the connection and then wait until the resulting sends
 * are through. The order of `setOnline`, `start` and `show` is the substance of each test, as
 * events may arise before a service runs or a connection exists.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openTestStore } from '@/backends/openTestStore.testing';
import { nextTurn } from '@/foundation/nextTurn';
import type { RemoteConfig } from '@/foundation/records/document';
import { seenByFirebase } from '@/platform/firebaseAnalytics/testing';
import { sendHttpRequest } from '@/platform/http';
import { seenBySnowplow } from '@/platform/snowplow/testing';
import { addTrackingEvent } from '@/store/slices/tracking';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { initTracking } from './initTracking';
import { trackingHandles } from './services/trackingHandles';
import { TrackingTool } from './TrackingTool';
import { trackScreen } from './trackScreen';
import { trackScreenConfig } from './trackScreenConfig';

jest.mock('@/ui/device/NetInfoProvider');
jest.mock('@/platform/http', () => ({ sendHttpRequest: jest.fn() }));
// The double takes the place of the real module, so that the tool fills the same arrays which the
// tests import and read.
jest.mock('@/platform/snowplow', () => jest.requireActual('@/platform/snowplow/testing'));
jest.mock('@/platform/firebaseAnalytics', () => jest.requireActual('@/platform/firebaseAnalytics/testing'));

const analytics = {
  snowplow: { enabled: true, endpoint: 'https://s.example', namespace: 'n', trackerConfig: { appId: 'a' } },
  matomo: { enabled: true, urlBase: 'https://m.example', siteId: 7 },
  firebase: { enabled: true },
  upscore: { enabled: true, urlBase: 'https://u.example/hit' },
};
/**
 * The title holds quotes and `$&`, which `String.replace` would read as "the matched text" in a
 * replacement; it has to arrive unchanged. The ticket in the address must not arrive.
 */
const article = {
  title: 'Was "$&" kostet',
  pubday: '2027-01-15',
  articleSeen: 80,
  upscoreInfo: { url: 'https://a.example/1?alf_ticket=secret', object_id: 1, object_type: 'article', section: '' },
};

const http = jest.mocked(sendHttpRequest);
/** What was sent to an address, in order. */
const sentTo = (host: string) => http.mock.calls.flatMap(([{ url, body = '' }]) => (url.includes(host) ? [body] : []));
const screensOf = (host: string) => sentTo(host).map((body) => new URLSearchParams(body).get('action_name'));

async function open(config: RemoteConfig = { analytics }) {
  const store = await openTestStore(config);
  const tool = () => (
    <Provider store={store}>
      <TrackingTool />
    </Provider>
  );
  const view = render(tool());
  /** Until what it has caused is sent. */
  const run = async (work: () => Promise<unknown>) => {
    // `act` lets React finish its effects; the extra turn gives the promises they started time to
    // settle before anything is compared.
    await act(work);
    await nextTurn();
  };
  const setOnline = (isInternetReachable: boolean) => {
    // React doesn't notice that a mock returns something else, so the tool is rendered again with
    // a fresh element. The same element could be skipped without calling the hook.
    jest.mocked(useNetInfo).mockReturnValue({ isInternetReachable } as ReturnType<typeof useNetInfo>);
    return run(async () => view.rerender(tool()));
  };
  const show = (name: string, info?: object) =>
    run(() => store.dispatch(trackScreen('ArticleView', name, info && { article: info })));
  return { store, run, setOnline, show, start: () => run(() => store.dispatch(initTracking())) };
}

beforeEach(() => {
  // Also drops the rejecting implementation that one of the tests installs, besides the recorded
  // calls.
  http.mockReset().mockResolvedValue({ status: 200, statusText: '', headers: {}, text: '' });
  // The lists are emptied in place, because the doubles hold on to these same arrays. The handles
  // live in a module object and would otherwise carry started services into the next test.
  for (const list of [seenBySnowplow, seenByFirebase]) list.length = 0;
  for (const name of Object.keys(trackingHandles)) delete trackingHandles[name];
});

it('sends what waited offline once and in its order, to each service in its own form', async () => {
  const { store, setOnline, show, start } = await open();
  await setOnline(false);
  await show('first', article);
  await start();
  await show('second');
  // One event came before the start and one after it; both wait, since the connection is down.
  expect(store.getState().tracking.trackingEvents).toHaveLength(2);
  await setOnline(true);
  await show('third');

  expect(store.getState().tracking.trackingEvents).toEqual([]);
  expect(store.getState().session.trackingProvider).toEqual(['snowplow', 'matomo', 'firebase', 'upscore']);
  expect(seenBySnowplow.map(({ name, type }) => [name, type])).toEqual(
    ['first', 'second', 'third'].map((name) => [name, 'ArticleView']),
  );
  // The start message leads although "first" was queued before the services started.
  expect(screensOf('m.example')).toEqual(['App / start', 'Screen / first', 'Screen / second', 'Screen / third']);
  expect(seenByFirebase.slice(0, 2)).toEqual(['on', { screen_class: 'first', screen_name: 'ArticleView' }]);
  // The "on" and three screens; a second sending of the queue would give more.
  expect(seenByFirebase).toHaveLength(4);

  // Index 1 is the screen "first", as index 0 is the start message. Its article comes without
  // `upscoreInfo`, which is meant for another service.
  const form = new URLSearchParams(sentTo('m.example')[1]);
  expect([form.get('idsite'), form.get('rec'), form.get('send_image')]).toEqual(['7', '1', '0']);
  expect(JSON.parse(form.get('article') ?? '')).toEqual({
    title: article.title,
    pubday: article.pubday,
    articleSeen: 80,
  });
  // One hit for three screens, because only "first" carried an article. A pattern is needed since
  // `hit_id` holds a time.
  expect(sentTo('u.example')).toEqual([
    expect.stringMatching(
      /^\{"hit_id":"-\d\d-\d\dT[\d:.]+Z","url":"https:\/\/a\.example\/1","object_id":1,"object_type":"article","section":"","pubdate":"2027-01-15","title":"Was \\"\$&\\" kostet","article_seen":80\}$/,
    ),
  ]);
  expect(JSON.stringify(http.mock.calls)).not.toContain('secret');
});

it('gives the configured form to every service that takes it', async () => {
  const { store, run, setOnline, start } = await open();
  await setOnline(true);
  await start();
  const values = [{ label: 'name', value: 'Seite %PAGENUMBER%' }];
  await run(() => store.dispatch(trackScreenConfig(values, 'PDFSingleView', { pageno: 3 })));
  // `%PAGENUMBER%` is filled from `pageno`, here 3. The slice leaves out the "on" that precedes
  // the events.
  expect([seenBySnowplow, seenByFirebase.slice(1)]).toEqual([[{ name: 'Seite 3' }], [{ name: 'Seite 3' }]]);
  expect(screensOf('m.example')).toEqual(['App / start', 'Screen / Seite 3']);
  expect(sentTo('u.example')).toEqual([]);
});

it('leaves out what can’t start, and a collector that fails costs only its own events', async () => {
  // Snowplow is enabled but its `trackerConfig` has no `appId`, so it must be absent from the
  // providers while the others start.
  const { store, setOnline, show, start } = await open({
    analytics: { ...analytics, snowplow: { ...analytics.snowplow, trackerConfig: {} } },
  });
  http.mockImplementation(({ url }) =>
    url.includes('m.example')
      ? Promise.reject(new Error('500'))
      : Promise.resolve({ status: 200, statusText: '', headers: {}, text: '' }),
  );
  await setOnline(true);
  await start();
  await show('first', article);
  await show('second', article);
  expect(store.getState().session).toMatchObject({
    trackingProvider: ['matomo', 'firebase', 'upscore'],
    allowAnalytics: true,
  });
  // Rejected calls are recorded as well, so each message appearing once means that a failed one
  // isn't sent again. The other two services still get both screens.
  expect(screensOf('m.example')).toEqual(['App / start', 'Screen / first', 'Screen / second']);
  expect(sentTo('u.example')).toHaveLength(2);
  expect(seenByFirebase).toHaveLength(3);
});

it.each([
  ['no analytics', {}],
  ['nothing enabled', { analytics: { firebase: { enabled: false } } }],
])('starts nothing with %s, and keeps the newest thousand events', async (_name, config) => {
  const { store, setOnline, start } = await open(config);
  await setOnline(false);
  await start();
  act(() => {
    for (let count = 1; count <= 1002; count++) {
      store.dispatch(addTrackingEvent({ screenType: 'GridScreen', screenName: `${count}`, messageInfo: {} }));
    }
  });
  expect(store.getState().session).toMatchObject({ trackingProvider: [], allowAnalytics: false });
  // Firebase is switched off explicitly in both cases, even where the configuration doesn't
  // mention it.
  expect(seenByFirebase).toEqual(['off']);
  const names = store.getState().tracking.trackingEvents.map(({ screenName }) => screenName);
  // 1002 events in a queue of 1000 push out "1" and "2", so "3" is now the oldest.
  expect([names.length, names[0], names.at(-1)]).toEqual([1000, '3', '1002']);
});
