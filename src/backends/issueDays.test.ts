/*
 * Checks how lists of issue days get from a server into the calendar, with a local test server and
 * a real store. The tests cover refused tickets, broken answers, merging with issues already
 * known, asking for a single day, and the speed of merging. Most of them count requests as well as
 * results, because asking too often is as much a failure as not asking. The server is shared, and
 * its record of requests is emptied before each test.
 */
import { fetchTicket } from '@/account/fetchTicket';
import { startTestServer } from '@/files/testServer.testing';
import type { PubdayEntry } from '@/foundation/records/edition';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setPlakorTicket } from '@/store/slices/loginReducer';
import { addCalendarData, setCalendarData, setIsLatestPubday } from '@/store/slices/paperData';
import { setLoadEditions } from '@/store/slices/session';
import { loadEditionData } from './loadEditionData';
import { leaveMissingDay, loadPublicationListByPubday } from './loadPublicationListByPubday';
import { openTestStore } from './openTestStore.testing';

jest.mock('@/account/fetchTicket');

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
beforeEach(() => server.takeRequests());
// Done here and not at the end of a test, so that a test that fails doesn't leave its clock to the
// next one.
afterEach(() => jest.useRealTimers());

/**
 * Stops at half past eleven in the evening, local time, where a mix-up of local and UTC days is
 * likely to show. With `advanceTimers` the fake time moves on with the real one, so timeouts still
 * fire.
 */
const startClock = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T23:30:00`), advanceTimers: true });

const edition = { name: 'a', paper: 'p' };

async function open(epaper: object) {
  // The given settings come last and could replace the server's address.
  const store = await openTestStore({ epaper: { servername: server.root, ...epaper } });
  store.dispatch(setMainName(edition));
  return store;
}

it('does not go round with a server that refuses every new ticket', async () => {
  startClock('2024-05-15');
  // Makes each ticket a new one; with the same ticket twice the subscriber below would see no
  // change and the loop couldn't arise.
  let count = 0;
  jest.mocked(fetchTicket).mockImplementation(() => async (dispatch) => {
    count += 1;
    dispatch(setPlakorTicket(`ticket${count}`));
  });
  const store = await open({ interface: 'zarn', editions: '/refused' });
  // The second ticket has its refusal ready too, though the test allows two requests in all.
  for (const ticket of ['', '&alf_ticket=ticket1', '&alf_ticket=ticket2']) {
    server.answers[`/refused?from=0&to=14${ticket}`] = { status: 401 };
  }
  let ticket = '';
  let loads: Promise<unknown> = Promise.resolve();
  // What the loader of editions does: a new ticket is a reason to load the list.
  store.subscribe(() => {
    const { plakorticket } = store.getState().loginReducer;
    // The subscriber hears of every change in the store; without this check each of them would
    // start another load.
    if (plakorticket === ticket) return;
    ticket = plakorticket;
    // The loads are chained so that they don't overlap, and the timeout puts a turn of the event
    // loop between them.
    loads = loads.then(() => new Promise((done) => setTimeout(done))).then(() => store.dispatch(loadEditionData(true)));
  });
  await store.dispatch(loadEditionData(true));
  // A load may bring a new ticket and with it another load, so waiting once isn't enough. The loop
  // ends when `loads` is still the same promise after the wait.
  for (let before: unknown; before !== loads; ) {
    before = loads;
    await loads;
  }
  expect(server.takeRequests()).toHaveLength(2);
  expect(store.getState().session.isEditionsLoading).toBe(false);
});

it('ends the loading whatever the server answers', async () => {
  startClock('2024-05-15');
  const store = await open({ interface: 'zarn', editions: '/broken' });
  const editions = { publDates: ['2024-05-02'], publicationList: [{ pubday: '2024-05-02', edition: [] }] };
  // Known issues that must survive each of the bad answers below.
  store.dispatch(setCalendarData(editions));
  for (const answer of [{ status: 404 }, { status: 206, body: '' }, { body: '<a __proto__="1"/>' }, { body: 'text' }]) {
    // Raised again in every round, as the load is expected to clear it even when the answer is
    // useless.
    store.dispatch(setLoadEditions(true));
    server.answers['/broken?from=0&to=14'] = answer;
    jest.advanceTimersByTime(2000);
    await store.dispatch(loadEditionData(true));
    const { session, paperData } = store.getState();
    expect([session.isEditionsLoading, session.loadEditions, paperData.editions]).toEqual([false, false, editions]);
  }
  // One request for each answer shows that no round ended without asking the server.
  expect(server.takeRequests()).toHaveLength(4);
});

it('keeps the issues of other editions when the list of one comes again', async () => {
  startClock('2024-05-15');
  const store = await open({ interface: 'fcms' });
  // Both editions begin with an issue of this day, "a1" and "b1". The answer brings only "a" with
  // the address "/a2/", so the day must end up with "a2" and the old "b1".
  const publicationList = [{ pubday: '2024-05-15', edition: ['a', 'b'].map((id) => ({ id, uuid: `${id}1` })) }];
  store.dispatch(addCalendarData({ publicationList }));
  const issue = { edition: { id: 'a' }, publicationDay: '2024-05-15', mainUrl: '/a2/' };
  // Seen from 15 May, the window reaches from six days back to one day ahead.
  const window = 'fs-date-start=2024-05-09&fs-date-end=2024-05-16';
  server.answers[`/tagesausgaben/?fs-date-type=frei&fs-edition-ids=a&${window}`] = {
    body: JSON.stringify({ issueList: [issue] }),
  };
  await store.dispatch(loadEditionData(true));
  const [day] = store.getState().paperData.editions.publicationList ?? [];
  expect(day?.edition.map(({ uuid }) => uuid)).toEqual(['a2', 'b1']);
});

describe('an issue day that the list lacks', () => {
  const online = { isInternetReachable: true };
  const offline = { isInternetReachable: false };
  const path = (day: string) =>
    `/tagesausgaben/?fs-date-type=frei&fs-edition-ids=a&fs-date-start=${day}&fs-date-end=${day}`;
  const answer = (...days: string[]) => ({
    body: JSON.stringify({
      issueList: days.map((publicationDay) => ({ edition: { id: 'a' }, publicationDay, mainUrl: 'u' })),
    }),
  });

  // With today on 15 May these are a day two weeks back, today itself, tomorrow, and a day more
  // than two years ago.
  it.each(['2024-05-01', '2024-05-15', '2024-05-16', '2022-02-28'])('is asked for alone: %s', async (day) => {
    startClock('2024-05-15');
    const store = await open({ interface: 'fcms' });
    server.answers[path(day)] = answer(day);
    expect(await store.dispatch(loadPublicationListByPubday(online, edition, day))).toBe(true);
    expect(store.getState().paperData.editions.publDates).toEqual([day]);
  });

  it("isn't mixed up with the day that had its distance from today before", async () => {
    const stamp = 'Wed, 15 May 2024 04:00:00 GMT';
    const list = (day: string) =>
      `<newsstandeditions><tenant><title id="p"><publicationDay date="${day}"><edition id="a" uuid="u"/></publicationDay></title></tenant></newsstandeditions>`;
    // Both days lie five days before their today, so with a day of margin on each side both rounds
    // ask for "from=4&to=6". The stamp is the same as well; only the body differs. An answer kept
    // from the first round would show 10 May in the second.
    for (const [today, day] of [
      ['2024-05-15', '2024-05-10'],
      ['2024-05-16', '2024-05-11'],
    ] as const) {
      startClock(today);
      const store = await open({ interface: 'zarn', editions: '/days' });
      server.answers['/days?from=4&to=6'] = { stamp, body: list(day) };
      await store.dispatch(loadPublicationListByPubday(online, edition, day));
      expect(store.getState().paperData.editions.publDates).toEqual([day]);
      jest.useRealTimers();
    }
  });

  it('is asked for until the server has answered, and again after the network was away', async () => {
    const store = await open({ interface: 'fcms' });
    const ask = (netInfo = online, day = '2024-05-02') =>
      store.dispatch(loadPublicationListByPubday(netInfo, edition, day));
    const asked = async (...results: Promise<boolean>[]) => [
      ...(await Promise.all(results)),
      server.takeRequests().length,
    ];

    // Without a network nothing is requested, and the result is true all the same.
    expect(await asked(ask(offline))).toEqual([true, 0]);
    // No answer is prepared yet, so the request fails and the day stays open.
    expect(await asked(ask())).toEqual([false, 1]);
    server.answers[path('2024-05-02')] = answer();
    // The first day now gets an answer, though an empty one. The second, asked for at the same
    // moment, returns false without a request of its own.
    expect(await asked(ask(), ask(online, '2024-05-03'))).toEqual([true, false, 1]);
    // An empty list is an answer too: the day counts as settled and isn't requested again.
    expect(await asked(ask())).toEqual([true, 0]);
    // Nothing came out on the day that the reader has chosen, which is no choice then.
    store.dispatch(setPublicationDay('2024-05-02'));
    store.dispatch(setIsLatestPubday(false));
    // The other day comes first and must change nothing; only leaving the chosen day returns the
    // reader to the latest issue.
    for (const day of ['2024-05-03', '2024-05-02']) {
      store.dispatch(leaveMissingDay(edition, day));
      expect(store.getState().paperData.latestPubday).toBe(day === '2024-05-02');
    }
    // Asking while offline makes the settled day open again, so the next call goes to the server
    // and finds the issue that has come out since.
    await ask(offline);
    server.answers[path('2024-05-02')] = answer('2024-05-02');
    expect(await asked(ask())).toEqual([true, 1]);
    expect(store.getState().paperData.editions.publDates).toEqual(['2024-05-02']);
  });
});

it('merges a month into ten years in less than 5 ms', async () => {
  const store = await open({});
  // Counts backwards from a day of January 2026. `Date.UTC` accepts numbers outside the month, so
  // 62 is 3 March and 0 is the last day of 2025.
  const days = (first: number, count: number): PubdayEntry[] =>
    Array.from({ length: count }, (_, index) => ({
      pubday: new Date(Date.UTC(2026, 0, first - index)).toISOString().slice(0, 10),
      edition: ['a', 'b', 'c', 'd'].map((id) => ({ id, uuid: `${id}${index}`, pages: `/pages/${id}/${index}` })),
    }));
  store.dispatch(addCalendarData({ publicationList: days(1, 3650) }));
  const times = Array.from({ length: 15 }, (_, month) => {
    const publicationList = days(31 * (month + 1), 31);
    // The list is built before the clock starts, so only the merge is measured.
    const start = performance.now();
    store.dispatch(addCalendarData({ publicationList }));
    return performance.now() - start;
  });
  // The first month runs from 31 January back to 1 January, which the ten years already hold. That
  // one shared day is taken off: 3650 + 465 - 1 = 4114.
  expect(store.getState().paperData.editions.publDates).toHaveLength(3650 + 15 * 31 - 1);
  // The quickest run: the others share the machine.
  expect(Math.min(...times)).toBeLessThan(5);
});
