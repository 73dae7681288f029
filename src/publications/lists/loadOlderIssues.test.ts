/*
 * Runs the thunk with a real test store against a local test server and compares the day windows
 * it requested. Answers are registered per window in the tests; windows without one stand for
 * failing pages.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { startTestServer } from '@/files/testServer.testing';
import { loadOlderIssues } from './loadOlderIssues';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
// Empties the request log, so that a test doesn't count the requests of the one before.
beforeEach(() => server.takeRequests());

const list = (...days: string[]) => ({
  body: `<newsstandeditions><tenant><title id="p">${days
    .map((day) => `<publicationDay date="${day}"><edition id="a" uuid="${day}"/></publicationDay>`)
    .join('')}</title></tenant></newsstandeditions>`,
});

/** The windows that the server is asked for, in days back. */
async function load(wanted: number, properties?: { days: string }, kind = 'zarn') {
  const store = await openTestStore({ epaper: { interface: kind, servername: server.root, editions: '/list' } });
  await store.dispatch(loadOlderIssues({ name: 'a', properties }, wanted, new AbortController().signal));
  // Reduces a request with from=50&to=150 to '50-150'.
  const windows = server.takeRequests().map((request) => request.replace(/^.*from=(-?\d+)&to=(\d+).*$/, '$1-$2'));
  // The set keeps first-seen order and drops repeats, so a window requested twice counts once.
  return { windows: [...new Set(windows)], days: store.getState().paperData.editions.publDates };
}

it('looks further and further back for an edition with few issues', async () => {
  // With 50 days a page ends at twice its start plus 50. After 350 the next start lies beyond the
  // limit of 4 * 50 = 200.
  for (const window of ['from=0&to=50', 'from=50&to=150', 'from=150&to=350']) {
    server.answers[`/list?${window}`] = list('2027-01-02', '2027-01-03');
  }
  expect(await load(10)).toEqual({ windows: ['0-50', '50-150', '150-350'], days: ['2027-01-03', '2027-01-02'] });
});

it('stops once there are more issues than wanted', async () => {
  // Two issues exceed the one wanted, so no second page follows.
  server.answers['/list?from=0&to=30'] = list('2027-01-01', '2027-01-02');
  expect((await load(1, { days: '"30"' })).windows).toEqual(['0-30']);
});

it('goes on after a page that fails, but not for ever', async () => {
  const { windows } = await load(1, { days: '7' });
  // A failed page moves the start by 7 only; 28 is the last start allowed, with its end at 2 * 28
  // + 7 = 63.
  expect(windows).toEqual(['0-7', '7-21', '14-35', '21-49', '28-63']);
});

it('leaves the other servers alone', async () => {
  expect((await load(10, undefined, 'fcms')).windows).toEqual([]);
});
