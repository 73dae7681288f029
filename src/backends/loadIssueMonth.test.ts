/*
 * Runs the month and day loaders against a local HTTP server and a real store, and judges them by
 * the requests that arrive and by the calendar left in the store. One server serves all the tests,
 * while a store is opened per test with the kind of backend under test. Answers are keyed by path
 * and query, so a wrongly computed date range finds no answer and the test fails. The clock is
 * fixed because those ranges count from today.
 */
import { startTestServer } from '@/files/testServer.testing';
import { addCalendarData, renewCalendarData, setCalendarData } from '@/store/slices/paperData';
import type { AppStore } from '@/store/types';
import { loadIssueDays } from './loadIssueDays';
import { loadIssueMonth } from './loadIssueMonth';
import { openTestStore } from './openTestStore.testing';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
beforeEach(() => {
  // The time has no zone, so it is 15 March wherever the tests run. With advanceTimers the fake
  // clock moves along with real time, so timers around the real requests still fire.
  jest.useFakeTimers({ now: new Date('2024-03-15T10:00:00'), advanceTimers: true });
  // Drops what an earlier test left, so that the request counts below start from zero.
  server.takeRequests();
});
afterEach(() => jest.useRealTimers());

const edition = { name: 'a', paper: 'p' };
const open = (epaper: object) => openTestStore({ epaper: { servername: server.root, ...epaper } });
const zarnDay = (date: string, id: string) =>
  `<publicationDay date="${date}"><edition id="${id}" uuid="${id}${date}"/></publicationDay>`;
const zarnList = (paper: string, ...days: string[]) => ({
  body: `<newsstandeditions><tenant><title id="${paper}">${days.join('')}</title></tenant></newsstandeditions>`,
});

it("asks the maker's server for a month once, and keeps the newest day in front", async () => {
  const store = await open({ interface: 'zarn', editions: '/list' });
  const known = { pubday: '2024-03-14', edition: [{ id: 'a', uuid: 'known' }] };
  store.dispatch(addCalendarData({ publicationList: [known] }));
  // The server's today may be another, so that it is asked for a day more on both sides.
  const days = [zarnDay('2024-03-15', 'a'), zarnDay('2024-03-01', 'b'), zarnDay('2024-02-29', 'b')];
  // The query counts days back from today, 15 March. The month's last day, the 31st, is -16 and
  // its first is 14; one more day on both sides gives -17 and 15. That margin lets 29 February
  // into the answer, and the calendar must not take it.
  server.answers['/list?from=-17&to=15'] = zarnList('p', ...days);
  expect(await store.dispatch(loadIssueMonth(edition, '2024-03'))).toBe(true);
  // The first call noted the month as loaded, so this one returns true without a request.
  expect(await store.dispatch(loadIssueMonth(edition, '2024-03'))).toBe(true);
  expect(server.takeRequests()).toHaveLength(1);
  const { publDates } = store.getState().paperData.editions;
  expect(publDates).toEqual(['2024-03-15', '2024-03-14', '2024-03-01']);
});

// These answers hold a single edition's issues, so a month noted as loaded must not spare the next
// request. An empty list still counts as an answer, hence true. 2024 is a leap year, so February
// ends on the 29th.
it.each([
  ['hugo', '/editions/a/2024-02-01/cover?endDate=2024-02-29', { editions: [], pageDocs: [] }],
  [
    'fcms',
    '/tagesausgaben/?fs-date-type=frei&fs-edition-ids=a&fs-date-start=2024-02-01&fs-date-end=2024-02-29',
    { issueList: [] },
  ],
])('asks the %s server again with every visit', async (kind, path, answer) => {
  const store = await open({ interface: kind, servername: kind === 'hugo' ? `${server.root}/` : server.root });
  server.answers[path] = { body: JSON.stringify(answer) };
  for (let visit = 0; visit < 2; visit++) expect(await store.dispatch(loadIssueMonth(edition, '2024-02'))).toBe(true);
  expect(server.takeRequests()).toHaveLength(2);
});

// Noting the month after a 404 would keep the zarn calendar from asking for it again.
it('does not count a month that failed', async () => {
  const store = await open({ interface: 'zarn', editions: '/broken' });
  server.answers['/broken?from=14&to=44'] = { status: 404 };
  expect(await store.dispatch(loadIssueMonth(edition, '2024-02'))).toBe(false);
  expect(store.getState().session.loadedCalendarMonth).toEqual([]);
});

it('is not taken for the list that replaces an outdated one', async () => {
  const store = await open({ interface: 'zarn', editions: '/list' });
  const old = { pubday: '2023-01-02', edition: [{ id: 'a', uuid: 'old' }] };
  store.dispatch(setCalendarData({ publDates: [old.pubday], publicationList: [old] }));
  store.dispatch(renewCalendarData());
  server.answers['/list?from=14&to=44'] = zarnList('p', zarnDay('2024-02-02', 'a'));
  // Only a month is added here: the old day stays behind the new one, and the mark that asks for a
  // fresh list must survive.
  await store.dispatch(loadIssueMonth(edition, '2024-02'));
  const { editions, isOutdated } = store.getState().paperData;
  expect([editions.publDates, isOutdated]).toEqual([['2024-02-02', '2023-01-02'], true]);
});

describe('the issues of several editions', () => {
  const known = ({ getState }: AppStore) =>
    getState().paperData.editions.publicationList?.flatMap((day) => day.edition.map(({ id }) => id));

  it("come from each of their papers on the maker's server, as far as it answers", async () => {
    const store = await open({ interface: 'zarn', editionsTitle: '/list?titel=<title>' });
    server.answers['/list?titel=p&from=0&to=7'] = zarnList('p', zarnDay('2024-03-15', 'a'));
    server.answers['/list?titel=q&from=0&to=7'] = zarnList('q', zarnDay('2024-03-15', 'c'));
    // Four editions but three papers: a and b share p, so three requests are enough. The failing
    // paper turns the result to false without costing the issues of the other two.
    const editions = [edition, { name: 'b', paper: 'p' }, { name: 'c', paper: 'q' }, { name: 'd', paper: 'away' }];
    server.answers['/list?titel=away&from=0&to=7'] = { status: 404 };
    expect(await store.dispatch(loadIssueDays(editions, 0, 7))).toBe(false);
    expect(known(store)).toEqual(['a', 'c']);
    expect(server.takeRequests()).toHaveLength(3);
    // Edition b has no issue in the answer for p. That is no failure, so without d the result is
    // true.
    expect(await store.dispatch(loadIssueDays(editions.slice(0, 3), 0, 7))).toBe(true);
  });

  it('are those that the Hugo server answers for', async () => {
    const store = await open({ interface: 'hugo', servername: `${server.root}/` });
    // Hugo is asked per edition and by date: 0 to 7 days back from 15 March is 8 to 15 March.
    const path = (name: string) => `/editions/${name}/2024-03-08/cover?endDate=2024-03-15`;
    const issue = { editionDefId: 'a', editionId: 1, publicationDate: '2024-03-15', pages: [{ pageDocId: 1 }] };
    server.answers[path('a')] = { body: JSON.stringify({ editions: [issue], pageDocs: [{ id: 1 }] }) };
    server.answers[path('b')] = { status: 404 };
    expect(await store.dispatch(loadIssueDays([{ name: 'b' }], 0, 7))).toBe(false);
    // When nobody answers, the calendar stays untouched instead of receiving an empty list.
    expect(store.getState().paperData.editions).toEqual({});
    expect(await store.dispatch(loadIssueDays([edition, { name: 'b' }], 0, 7))).toBe(false);
    expect(known(store)).toEqual(['a']);
  });
});
