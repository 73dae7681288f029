/*
 * Plays the way of an issue that arrives by push through to the reader, with test servers of
 * several kinds. An app is opened and its state is stored, the app stops, and the background task
 * runs on that stored state alone. Later apps then take the issue up, and the recorded requests
 * show what was still fetched. The last test goes another way: there a running app loads the issue
 * file by file.
 */
import type { ServerKind } from '@/config/formats/remoteConfig/interfaceType';
import { until } from '@/download/sampleReader.testing';
import { isComplete, offline, online, setUpReaders } from '@/download/setUpReaders.testing';
import { keyValueStore } from '@/platform/keyValueStore';
import { takeShown } from '@/platform/localNotifications/testing';
import { changeNetwork } from '@/platform/network/testing';
import { setPurchaseList } from '@/store/slices/loginReducer';
import type { RootState } from '@/store/types';
import { handleNewsstandBackgroundTask } from './handleNewsstandBackgroundTask';
import { loadCompleteEdition } from './loadCompleteEdition';
import { takeUpArrivedIssues } from './takeUpArrivedIssues';

// Each test opens several apps or loads a whole issue, which can outlast Jest's default of five
// seconds.
jest.setTimeout(60_000);
// Cropping a cover needs its size; here each cover measures the same.
jest.mock('@/platform/imageSize', () => ({ measureImage: async () => ({ width: 960, height: 1400 }) }));

const { desk, forgetRequests, requests, ...readers } = setUpReaders();
// Taking the shown notifications also empties the list, so none is left over from the test before.
beforeEach(() => void takeShown());

/**
 * Opens an app whose reader has bought the main edition; without the purchase the access check
 * would end the download.
 */
async function openApp(kind: ServerKind) {
  const app = await readers.openApp(kind);
  const { mainEdition } = app.store.getState().settingsReducer;
  app.store.dispatch(setPurchaseList([{ edition: mainEdition?.name ?? '' }]));
  return app;
}

/** As the app leaves its state to processes without a store. */
async function keepState({ config, loginReducer, settingsReducer, session, paperConfig }: RootState): Promise<void> {
  // Encoded twice, as redux-persist does it: each member becomes a string, and then the object of
  // these strings.
  const record = (members: object) =>
    JSON.stringify(Object.fromEntries(Object.entries(members).map(([name, value]) => [name, JSON.stringify(value)])));
  await keyValueStore.set('persist:config', record(config));
  await keyValueStore.set('persist:loginReducer', record(loginReducer));
  await keyValueStore.set('persist:appdata', record({ settingsReducer, session, paperConfig }));
}

/**
 * Narrows the requests to the PDF files of pages, so that lists and covers don't count.
 */
const pageRequests = async () => (await requests()).filter((path) => /seite\.pdf/.test(path));

describe.each(['zarn', 'hugo'] as const)('an issue that a push message brings from the %s server', (kind) => {
  it('opens without a network, and later only corrected pages are fetched', async () => {
    const app = await openApp(kind);
    const issue = await app.findIssue(1);
    await keepState(app.store.getState());
    // The state has to be stored before this, as the task below finds its settings nowhere else.
    await app.stop();
    await handleNewsstandBackgroundTask({
      data: { content_available: '1', pubday: issue.publicationDay, paper: 'morgenglocke' },
    });
    expect(await isComplete(issue)).toBe(true);
    expect(takeShown()).toMatchObject([{ body: expect.stringContaining('Morgenglocke Birkenfurt') }]);

    changeNetwork(offline);
    const offlineApp = await openApp(kind);
    // Puts the issue that the task has noted into the list of this app, so that it can be chosen.
    await offlineApp.store.dispatch(takeUpArrivedIssues());
    // Whatever was asked for at the start is dropped; the check for no requests is about opening
    // the issue alone.
    await forgetRequests();
    offlineApp.choose(issue);
    await until('the stored edition', () => offlineApp.stateOf(issue)?.isLoaded);
    const pages = offlineApp.pagesOf(issue);
    expect(pages.length).toBeGreaterThan(3);
    expect(pages.every(({ pdfLoaded, previewLoaded }) => pdfLoaded && previewLoaded)).toBe(true);
    expect(pages.filter(({ titles }) => titles?.[0]?.title).length).toBeGreaterThan(pages.length / 2);
    expect(await requests()).toEqual([]);
    await offlineApp.stop();

    changeNetwork(online);
    // The server now has a newer page 2, which is pages[1] in the list counted from 0.
    await desk('pages', { edition: 'birkenfurt', day: issue.publicationDay, page: 2 });
    const laterApp = await openApp(kind);
    await forgetRequests();
    laterApp.choose(issue);
    await laterApp.whenLoaded(issue);
    await until('the complete edition', () => isComplete(issue));
    // A single entry is expected: the unchanged pages must not be fetched again.
    expect(await pageRequests()).toEqual([expect.stringContaining(String(pages[1]?.id))]);
  });
});

test('the magazines that are bound into such an issue come as soon as there is an app', async () => {
  await desk('bind', { day: '2027-01-09' });
  const app = await openApp('hugo');
  const issue = await app.findIssue(0);
  await keepState(app.store.getState());
  await app.stop();
  await handleNewsstandBackgroundTask({
    data: { content_available: '1', pubday: issue.publicationDay, paper: 'morgenglocke' },
  });
  const laterApp = await openApp('hugo');
  await laterApp.store.dispatch(takeUpArrivedIssues());
  laterApp.choose(issue);
  await until('the magazine', () => laterApp.stateOf(issue)?.inlayData?.length);
});

test('the fCMS server is asked for the day of the message when that costs nothing, and the reader is told', async () => {
  const app = await openApp('fcms');
  const issue = await app.findIssue(1);
  const day = issue.publicationDay;
  const load = () =>
    app.store.dispatch(loadCompleteEdition({ pubday: day, epaperDate: day }, { isInternetReachable: true }));
  await forgetRequests();
  // On a mobile network without leave, loading ends before the issue list is asked for, hence no
  // requests at all.
  changeNetwork({ ...online, type: 'cellular' });
  await load();
  expect(await requests()).toEqual([]);
  changeNetwork(online);
  await load();
  expect(await requests()).toContain(
    `/fcms/tagesausgaben/?fs-date-type=frei&fs-edition-ids=${issue.name}&fs-date-start=${day}&fs-date-end=${day}`,
  );
  expect(await isComplete(issue)).toBe(true);
  // The flag is lowered again after both attempts; left up, it would block the next one.
  expect(app.store.getState().session.zipIsLoading).toBe(false);
  let shown = takeShown();
  // The announcement isn't awaited by the loading, so it may come later. Each look empties the
  // list, which is why the finds are gathered.
  await until('the notification', () => {
    shown = [...shown, ...takeShown()];
    return shown.length;
  });
  expect(shown).toHaveLength(1);
});
