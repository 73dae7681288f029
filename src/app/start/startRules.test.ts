/*
 * Checks the rules of the app's start in two ways. First, isDue of each rule is asked about
 * moments that momentOf builds by laying a few changes over an idle app; no rule is run there.
 * Then whole starts are played: runStartRules drives a store against a local server, while the
 * test reports network and app state through update and waits with until for what the store shows.
 * The server and the address in REMOTE_CONFIG_URL are shared by these tests, so a value set by one
 * stays for the next. A table for the orientation lock comes last.
 */
import { startTestServer } from '@/files/testServer.testing';
import { getEnvRemoteConfigUrl } from '@/foundation/buildValues';
import { beginStart, firstScreenIsDrawn } from '@/foundation/firstScreen';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig, setMainName } from '@/store/sharedActions';
import { setLoadConfigUrl } from '@/store/slices/config';
import { setFavoriteEditionList } from '@/store/slices/favEditionListReducer';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { setAppID } from '@/store/slices/settingsReducer';
import type { RootState } from '@/store/types';
import { chooseOrientationLock } from './chooseOrientationLock';
import { type Moment, newRun, type Run } from './moment';
import { runStartRules } from './runStartRules';
import { createStartRules, type StartFeatures } from './startRules';

const nothing = () => async () => {};
const features: StartFeatures = {
  loadPodcasts: nothing,
  fetchBookmarks: nothing,
  writeBookmarks: nothing,
  fetchMissingCopies: nothing,
  initTracking: nothing,
  initNotification: nothing,
  setAppBadgeCounter: () => {},
  workOffNotifications: nothing,
  takeUpArrivedIssues: nothing,
};

// On a busy machine the test server would count as slow.
jest.mock('@/config/loading/patience', () => ({ PATIENCE: 30_000 }));
/**
 * The object that the mocked module exports, held here so that a single test can replace PATIENCE
 * for itself.
 */
const patience: { PATIENCE: number } = jest.requireMock('@/config/loading/patience');

const wifi = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  wifiConnect: true,
  loadConfigUrl: '',
} as const;
const noNetwork = {
  ...wifi,
  type: 'none',
  isConnected: false,
  isInternetReachable: false,
  wifiConnect: false,
} as const;
const edition = { name: 'nord' };
const paper = { object: 'Blatt', tabbar: { tabs: [{ name: 'Heute' }] } };
const onboarding = { enabled: true, counter: 2, pages: [{ nextButton: { frame: {} } }] };

type Changes = { run?: Partial<Run> } & { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** An app that runs online and has nothing to do: loaded, logged out, with an edition. */
const idle: Changes = {
  run: { appState: 'active', activations: 1, network: wifi, onlineTurns: 1, loadsEnded: 1, turnsAtLoad: 1 },
  config: {
    loadConfigUrl: getEnvRemoteConfigUrl(),
    data: { epaper: { interface: 'zarn' } },
    isLoading: false,
    loadConfigData: false,
    loadingDone: true,
  },
  settingsReducer: { appID: 'id', archivedDeleteDays: 3, mainEdition: edition, newsStandDefEdition: edition },
  paperConfig: { editions: [edition, { name: 'sued', default: true }] },
  favEditionListReducer: { favoriteEditionList: [edition] },
  messages: { messagesJSONConfig: {} },
};

const { store } = configureStore({ keyValueStore, secureStorage });
const defaults = store.getState();

/**
 * Builds a moment in layers: the defaults of the store, then the idle app, then the changes.
 * Slices are merged one level deep, so a config with isLoading true keeps the idle data and
 * loadingDone, but a new data object replaces the idle one whole. A field given as undefined
 * counts as a change, too, and removes the idle value.
 */
function momentOf(changes: Changes): Moment {
  const { run: idleRun, ...idleSlices } = idle;
  const { run, ...slices } = changes;
  const state = { ...defaults };
  for (const part of [idleSlices, slices]) {
    for (const [name, fields] of Object.entries(part)) {
      // The slice is read from the state built so far, not from the defaults, so that the second
      // pass adds to what the first has laid down. The spread makes a new object; writing into the
      // slice itself would change the defaults for the cases that follow.
      Object.assign(state, { [name]: { ...Reflect.get(state, name), ...fields } });
    }
  }
  return { state, run: { ...newRun(), ...idleRun, ...run } };
}

/**
 * Changes the interface in the configuration, on which some rules depend: with hugo the token is
 * made and the editions are not loaded, while the idle app has zarn and it is the other way round.
 */
const backend = (kind: string, more = {}) => ({ data: { epaper: { interface: kind, ...more } } });
const offline = { network: noNetwork };

describe('a rule is due', () => {
  const rules = createStartRules(features);
  type Case = [name: string, due: Changes, ...notDue: Changes[]];
  // The rules that follow a load share these reasons to wait: no network, an app in the
  // background, no configuration, one that is just being loaded, or an online follow-up already
  // made. One made offline doesn't count, so 'load what the configuration names' is still due
  // after it.
  const followUp: Changes[] = [
    { run: offline },
    { run: { appState: 'background' } },
    { config: { data: undefined } },
    { config: { isLoading: true } },
    { run: { followedUp: 'online' } },
  ];
  // In each row the first change makes the rule due, and the others must not. An empty change is
  // the idle app itself: in second place it shows that the rule rests there, in first place that
  // it is due even then. For 'write changed bookmarks' this reads: due with needToWrite, not due
  // when idle, and not due with needToWrite but no network.
  const cases: Case[] = [
    [
      'look what is stored',
      { run: { loadsEnded: 0, network: undefined } },
      {},
      { run: { loadsEnded: 0, isLoadRunning: true } },
      { run: { loadsEnded: 0 }, config: { data: undefined } },
    ],
    [
      'ask for the configuration',
      { run: offline },
      { run: { network: undefined } },
      { run: { network: { ...wifi, isInternetReachable: null } } },
    ],
    [
      'load the configuration',
      { config: { loadingDone: false, loadConfigData: true } },
      { config: { loadingDone: true, loadConfigData: true } },
      { config: { loadingDone: false } },
      { config: { loadingDone: false, loadConfigData: true }, run: { isLoadRunning: true } },
      { config: { loadingDone: false, loadConfigData: true }, run: { recentLoads: 2 } },
      { config: { loadingDone: false, loadConfigData: true }, run: { appState: 'background' } },
      { config: { loadingDone: false, loadConfigData: true }, settingsReducer: { appID: '' } },
      { config: { loadingDone: false, data: undefined }, run: { failedLoads: 1 } },
    ],
    ['load the texts', {}, ...followUp],
    ['load the messages', { run: { followedUp: 'online' }, messages: { messagesJSONConfig: undefined } }, ...followUp],
    ['load the look of articles', {}, ...followUp],
    ['load what the configuration names', { run: { followedUp: 'offline' } }, ...followUp],
    [
      'read the first screen',
      { run: { network: undefined } },
      { config: { data: undefined } },
      { session: { staticFilesLoaded: true, messageConfigLoaded: true } },
    ],
    [
      'let the others begin',
      { session: { staticFilesLoaded: true, messageConfigLoaded: true } },
      {},
      { config: { data: undefined }, run: offline },
    ],
    [
      'get ready for what comes next',
      { session: { staticFilesLoaded: true, messageConfigLoaded: true } },
      {},
      { run: offline },
    ],
    [
      'go on with what is stored',
      { run: { canGoOn: true } },
      {},
      { run: { canGoOn: true, ...offline } },
      { run: { canGoOn: true }, session: { staticFilesLoaded: true, messageConfigLoaded: true } },
    ],
    [
      'take the stored files',
      { run: offline },
      {},
      { run: { ...offline, followedUp: 'online' } },
      { run: { network: undefined } },
    ],
    [
      'ask the server that the first load could not reach',
      { config: { data: undefined }, run: { turnsAtLoad: 0 } },
      { config: { data: undefined } },
      { config: { loadConfigUrl: 'https://old.example/config.json' } },
      { run: { turnsAtLoad: 0 } },
    ],
    ['load the editions', {}, { run: offline }, { config: { isLoading: true } }, { config: backend('hugo') }],
    ['keep to published editions', {}, { run: { isReading: true } }],
    ['make the token', { config: backend('hugo') }, {}, { config: backend('hugo'), run: offline }],
    ['sign on', { loginReducer: { code: 'c' } }, {}],
    ['open the account', { loginReducer: { noAuthData: { success: true } } }, {}],
    ['bring the bookmarks into line', { loginReducer: { isloggedin: true, username: 'x', token: 't' } }, {}],
    [
      'write changed bookmarks',
      { bookmarks: { needToWrite: true } },
      {},
      { bookmarks: { needToWrite: true }, run: offline },
    ],
    [
      'fetch the articles of bookmarks',
      { bookmarks: { bookmarkList: [{ uuid: 'a' }] } },
      {},
      { bookmarks: { bookmarkList: [{ uuid: 'a' }] }, run: offline },
    ],
    [
      'start the push messages',
      { config: { data: { notification: {} } }, session: { messageConfigLoaded: true } },
      { config: { data: { notification: {} } } },
      { session: { messageConfigLoaded: true } },
      {
        config: { data: { notification: {} } },
        session: { messageConfigLoaded: true },
        messages: { messagesJSONConfig: { onboarding } },
      },
    ],
    [
      'register for push messages',
      { config: backend('fcms'), settingsReducer: { notificationToken: '' } },
      { config: backend('fcms') },
      { settingsReducer: { notificationToken: 't' } },
      {
        config: backend('fcms'),
        settingsReducer: { notificationToken: 't', oldNewsStandDefEdition: edition },
        run: offline,
      },
    ],
    ['take up the issues that push messages have brought', { run: offline }, { run: { appState: 'background' } }],
    ['take up the push messages', { run: { activations: 2 } }, {}, { run: { activations: 2, ...offline } }],
    ['clear the badge', {}, { run: { appState: 'background' } }, { run: offline }],
    [
      'choose the edition of push messages',
      { settingsReducer: { newsStandDefEdition: undefined } },
      {},
      { settingsReducer: { newsStandDefEdition: undefined }, messages: { messagesJSONConfig: { onboarding } } },
    ],
    ['choose how long editions are kept', { settingsReducer: { archivedDeleteDays: undefined } }, {}],
    ['renew the issue list', {}, { run: offline }],
    ['forget what was read long ago', {}, { run: { appState: undefined } }],
    ['come to rest', { run: { appState: 'background' } }, {}],
    [
      'clean up',
      { run: { appState: 'background' } },
      {},
      { run: { appState: 'background', activations: 0 } },
      { run: { appState: 'background' }, settingsReducer: { archivedDeleteDays: undefined } },
    ],
    ['come back', { run: { activations: 2 } }, {}],
    ['check the configuration again', { run: { isResuming: true } }, {}, { run: { isResuming: true, ...offline } }],
    ['hold the orientation', { config: { loaded: true } }, {}],
    [
      'start the trackers',
      { session: { messageConfigLoaded: true } },
      {},
      { session: { messageConfigLoaded: true }, messages: { messagesJSONConfig: { onboarding } } },
    ],
    [
      'allow the brochures',
      { session: { messageConfigLoaded: true } },
      {},
      { session: { messageConfigLoaded: true }, messages: { messagesJSONConfig: undefined } },
      {
        session: { messageConfigLoaded: true },
        messages: { messagesJSONConfig: { startupRequest: { enabled: true } } },
      },
    ],
  ];

  it.each(cases)('to %s', (name, due, ...notDue) => {
    const rule = rules.find((entry) => entry.name === name);
    expect(rule?.isDue(momentOf(due))).toBe(true);
    // Comparing whole lists shows by its place in the row which moment is wrong. A row without
    // such moments compares two empty lists and passes.
    expect(notDue.map((changes) => rule?.isDue(momentOf(changes)))).toEqual(notDue.map(() => false));
  });

  // Names are compared in order, so a rule that is added, renamed or moved in createStartRules
  // needs the same change in the table. The order matters because runStartRules checks the rules
  // from first to last in each pass.
  it('in a case above', () => expect(cases.map(([name]) => name)).toEqual(rules.map(({ name }) => name)));
});

describe('the start', () => {
  /** The network is known only a moment after a return. */
  const steps = {
    leave: { appState: 'background', network: undefined },
    return: { appState: 'active', network: undefined },
    find: { appState: 'active', network: wifi },
    lose: { appState: 'active', network: noNetwork },
  } as const;
  type Step = keyof typeof steps;

  /** Nothing is stored, and nothing will be. */
  const keyValueStore = { get: async () => null, getMany: async () => [], set: async () => {}, remove: async () => {} };
  let server: Awaited<ReturnType<typeof startTestServer>>;
  beforeAll(async () => {
    server = await startTestServer();
    process.env.REMOTE_CONFIG_URL = `${server.root}/config.json`;
  });
  afterAll(async () => {
    delete process.env.REMOTE_CONFIG_URL;
    await server.stop();
  });

  // Counts the requests for a file since the last call. Taking the list empties it, so two counts
  // of 1 in a row mean two requests, and a count for one file also drops what was recorded for the
  // others.
  const asked = (file = 'config') =>
    server.takeRequests().filter((request) => request.endsWith(`/${file}.json`)).length;
  // Looks about every 20 milliseconds whether something has come true, and gives up after the
  // given seconds without an error. The expectation that follows has to tell whether it was
  // reached in time.
  const until = async (isSo: () => unknown, seconds = 10) => {
    for (const end = Date.now() + seconds * 1000; !isSo() && Date.now() < end; )
      await new Promise((resolve) => setTimeout(resolve, 20));
  };

  it('loads the configuration once, again after a return, and keeps the issues until there are new ones', async () => {
    server.answers['/config.json'] = {
      body: JSON.stringify(paper),
      stamp: 'Mon, 01 Jan 2024 00:00:00 GMT',
    };
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    const running = runStartRules(own, createStartRules(features));
    // With the network still unknown, the rules must not choose an address yet; it stays empty
    // until the next update reports the wifi.
    running.update({ appState: 'active', network: undefined });
    expect(own.getState().config.loadConfigUrl).toBe('');

    running.update({ appState: 'active', network: wifi });
    await until(() => own.getState().session.staticFilesLoaded && own.getState().session.messageConfigLoaded);
    expect(own.getState().config.data).toEqual(paper);
    expect(own.getState().session).toMatchObject({ staticFilesLoaded: true, messageConfigLoaded: true });
    expect(own.getState().paperData.isOutdated).toBe(true);
    expect(asked()).toBe(1);

    // The return comes in two reports: first active with an unknown network, then with the wifi.
    // The first must not ask for the configuration, which is why loadConfigData is still false;
    // the second leads to exactly one more request.
    running.update({ appState: 'background', network: undefined });
    running.update({ appState: 'active', network: undefined });
    expect(own.getState().config.loadConfigData).toBe(false);
    running.update({ appState: 'active', network: wifi });
    await until(() => own.getState().config.loadingDone);
    expect(asked()).toBe(1);
    running.stop();
  });

  it('asks for the messages once after each configuration', async () => {
    process.env.REMOTE_CONFIG_URL = `${server.root}/named.json`;
    server.answers['/named.json'] = { body: JSON.stringify({ ...paper, messagesConfig: 'named-messages.json' }) };
    server.answers['/named-messages.json'] = { body: '{}' };
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    const running = runStartRules(own, createStartRules(features));
    running.update(steps.find);
    await until(() => own.getState().messages.messagesJSONConfig);
    expect(asked('named-messages')).toBe(1);
    for (const step of ['leave', 'return', 'find'] as const) running.update(steps[step]);
    await until(() => own.getState().config.loadingDone);
    // A needless request for the messages might be sent a little after loadingDone, so the count
    // gives it 200 milliseconds to show up. The 1 expected here belongs to the second
    // configuration, as the earlier count has emptied the list.
    await new Promise((resolve) => setTimeout(resolve, 200));
    expect(asked('named-messages')).toBe(1);
    running.stop();
  });

  it('takes the messages that a late configuration names', async () => {
    // With 10 milliseconds of patience against an answer delayed by 500, the app goes on with the
    // stored configuration and its old.json first. When the late one arrives, new.json has to take
    // over.
    jest.replaceProperty(patience, 'PATIENCE', 10);
    process.env.REMOTE_CONFIG_URL = `${server.root}/slow.json`;
    const name = (messagesConfig: string) => ({ ...paper, messagesConfig });
    server.answers['/slow.json'] = { body: JSON.stringify(name('new.json')), delay: 500 };
    for (const file of ['old', 'new']) server.answers[`/${file}.json`] = { body: JSON.stringify({ version: file }) };
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    own.dispatch(setConfig(name('old.json')));
    // A set keeps the order of first appearance, so the list tells the way: no messages, then the
    // old ones, then the new ones. A return to an earlier version would not show up here.
    const versions = new Set<unknown>();
    own.subscribe(() => versions.add(own.getState().messages.messagesJSONConfig?.version));
    const running = runStartRules(own, createStartRules(features));
    running.update(steps.find);
    await until(() => versions.has('new'));
    expect([...versions]).toEqual([undefined, 'old', 'new']);
    running.stop();
    jest.restoreAllMocks();
  });

  it.each([
    ['after its first screen where the device has all of it', {}, 0],
    ['at once where a file is missing', { staticFiles: ['/missing.png'] }, 1],
  ])('asks a later start’s server %s', async (_case, more, askedBefore) => {
    process.env.REMOTE_CONFIG_URL = `${server.root}/later.json`;
    server.answers['/later.json'] = { body: JSON.stringify(paper) };
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    // A stored configuration is what makes this a later start. In the second case it names a
    // picture that the device does not have, and then the app may not wait for the first screen
    // before it asks.
    own.dispatch(setConfig({ ...paper, ...more }));
    beginStart(async () => {});
    server.takeRequests();
    const asked = () => server.takeRequests().filter((request) => request === 'GET /later.json').length;
    const running = runStartRules(own, createStartRules(features));
    running.update({ appState: 'active', network: wifi });
    await firstScreenIsDrawn();
    expect(asked()).toBe(askedBefore);
    await until(() => own.getState().config.loadingDone);
    // One request is sent in both cases, just at another time: 0 before the first screen and 1
    // after it, or 1 before and 0 after.
    expect(asked()).toBe(1 - askedBefore);
    running.stop();
  });

  it('without a network waits for it', async () => {
    process.env.REMOTE_CONFIG_URL = `${server.root}/never-loaded.json`;
    server.answers['/never-loaded.json'] = { body: JSON.stringify(paper) };
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    const running = runStartRules(own, createStartRules(features));
    running.update({ appState: 'active', network: noNetwork });
    await until(() => own.getState().config.loadingError);
    running.update({ appState: 'active', network: wifi });
    await until(() => own.getState().config.data);
    expect(own.getState().config.data).toEqual(paper);
    running.stop();
  });

  // The third answer is valid JSON but no configuration, so a load that can merely be parsed must
  // not replace the stored one.
  it.each([
    ['without a network', noNetwork, { body: JSON.stringify(paper) }],
    ['when the new server fails', wifi, { status: 503 }],
    ['when the new server has another page there', wifi, { body: '{"error":"maintenance"}' }],
  ])('goes on under the old address after an update %s, until the new one serves', async (_case, network, answer) => {
    process.env.REMOTE_CONFIG_URL = `${server.root}/new/config.json`;
    server.answers['/new/config.json'] = answer;
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    own.dispatch(setConfig({ object: 'Alt' }));
    own.dispatch(setLoadConfigUrl(`${server.root}/old/config.json`));
    // Collects the pairs of configuration and address that the store holds after its changes. Both
    // have to change in one step: if the new address were set before its configuration had
    // arrived, 'Alt /new/config.json' would be in the set.
    const addresses = new Set<string>();
    const unsubscribe = own.subscribe(() => {
      const { data, loadConfigUrl } = own.getState().config;
      addresses.add(`${data?.object} ${loadConfigUrl.replace(server.root, '')}`);
    });
    const running = runStartRules(own, createStartRules(features));
    running.update({ appState: 'active', network });
    await until(() => own.getState().config.loadingDone);
    expect(own.getState().config.data).toEqual({ object: 'Alt' });
    server.answers['/new/config.json'] = { body: JSON.stringify(paper) };
    running.update({ appState: 'active', network: noNetwork });
    running.update({ appState: 'active', network: wifi });
    await until(() => own.getState().config.data?.object === 'Blatt');
    expect([...addresses]).toEqual(['Alt /old/config.json', 'Blatt /new/config.json']);
    unsubscribe();
    running.stop();
  });

  it('tries again by itself until there are a configuration, messages and papers', async () => {
    process.env.REMOTE_CONFIG_URL = `${server.root}/late.json`;
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    const running = runStartRules(own, createStartRules(features));
    // This is the only report from the device in this test. What is loaded after a failure comes
    // from the rules' own further tries, which runAgain plans with a timer.
    running.update({ appState: 'active', network: wifi });
    await until(() => own.getState().config.loadingError);
    // The address of the papers is put together from this account: the server name, /papers and
    // the access id a, which gives the /papers?appid=a that is answered below.
    const account = { servername: server.root, getPapersAndEditions: '/papers', accessid: { android: 'a' } };
    const more = { epaper: { interface: 'zarn' }, globalPurchase: account, messagesConfig: 'messages.json' };
    const body = JSON.stringify({ ...paper, ...more });
    server.answers['/late.json'] = { body };
    await until(() => own.getState().paperConfig.loadingError);
    expect(own.getState().config.data).toBeDefined();
    server.answers['/papers?appid=a'] = { body: JSON.stringify([{ name: 'p', Editions: [edition] }]) };
    await until(() => own.getState().paperConfig.editions.length > 0);
    expect(own.getState().settingsReducer.mainEdition).toMatchObject(edition);
    expect(own.getState().messages.messagesJSONConfig).toBeUndefined();
    server.answers['/messages.json'] = { body: '{"version": 3}' };
    await until(() => own.getState().messages.messagesJSONConfig);
    expect(own.getState().messages.messagesJSONConfig).toEqual({ version: 3 });
    running.stop();
  });

  it('keeps what is published of the reader’s editions, once the open one is closed', () => {
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    const running = runStartRules(own, createStartRules(features));
    const choice = () => {
      const { favEditionListReducer, settingsReducer } = own.getState();
      return [settingsReducer.mainEdition?.name, favEditionListReducer.favoriteEditionList?.map(({ name }) => name)];
    };
    // Publishing a list changes the store, and the rules run within that dispatch. That is why the
    // choices can be compared right away, without waiting.
    const publish = (...names: string[]) =>
      own.dispatch(setPaperConfig([{ name: 'p', Editions: names.map((name) => ({ name })) }]));
    publish('nord', 'ost', 'sued', 'west');
    expect(choice()).toEqual(['nord', ['nord']]);
    own.dispatch(setMainName({ name: 'sued' }));
    // An empty list of favourites is filled with the main edition, which is sued by now.
    own.dispatch(setFavoriteEditionList([]));
    expect(choice()).toEqual(['sued', ['sued']]);
    own.dispatch(setFavoriteEditionList([{ name: 'sued' }, { name: 'west' }]));
    running.update({ appState: 'active', network: undefined, isReading: true });
    // The new list lacks sued, but the reader has an issue open. As long as isReading is true,
    // neither the main edition nor the favourites may change.
    publish('nord', 'west');
    expect(choice()).toEqual(['sued', ['sued', 'west']]);
    running.update({ appState: 'active', network: undefined, isReading: false });
    // Now sued is dropped. Of the favourites west is left and becomes the main edition, ahead of
    // nord, which comes first in the list but is no favourite.
    expect(choice()).toEqual(['west', ['west']]);
    running.stop();
  });

  it('ends each return online with a checked configuration, whatever came before', async () => {
    process.env.REMOTE_CONFIG_URL = `${server.root}/config.json`;
    server.answers['/config.json'] = { body: JSON.stringify(paper), delay: 30 };
    // Each entry lists what is reported between a return and the next leave; the empty one is a
    // stay that ends before the network is known. Five first stays, five second ones and two
    // pauses for each of them give 5 × 5 × 2 × 2 = 100 ways.
    const stays: Step[][] = [['find'], ['lose'], ['lose', 'find'], ['find', 'lose'], []];
    const pauses = [0, 200];
    const ways = stays.flatMap((first) =>
      stays.flatMap((second) =>
        pauses.flatMap((pause) => pauses.map((laterPause) => ({ first, second, pause, laterPause }))),
      ),
    );
    const fails = await Promise.all(
      ways.map(async (way) => {
        const { store: own } = configureStore({ keyValueStore, secureStorage });
        own.dispatch(setAppID('id'));
        own.dispatch(setConfig(paper));
        const running = runStartRules(own, createStartRules(features));
        const walk = async (stay: Step[], pause: number) => {
          for (const step of ['return', ...stay, 'leave'] as const) {
            running.update(steps[step]);
            // There is no wait after the return, so the first report about the network follows at
            // once. After the other steps even a pause of 0 gives work that has been started a
            // moment to go on.
            if (step !== 'return') await new Promise((resolve) => setTimeout(resolve, pause));
          }
        };
        await walk(way.first, way.pause);
        await walk(way.second, way.laterPause);
        running.update(steps.return);
        let isChecked = false;
        // Listening begins after the return but before the network is found, so that a load which
        // starts within the next update is noticed. Without isChecked, the state left by an
        // earlier load could pass as done at once.
        const unsubscribe = own.subscribe(() => {
          isChecked ||= own.getState().config.isLoading === true;
        });
        running.update(steps.find);
        const isDone = () => {
          const { loaded, loadConfigData, isLoading } = own.getState().config;
          return isChecked && loaded && !loadConfigData && !isLoading;
        };
        // A third load has to wait for ten seconds.
        await until(isDone, 30);
        unsubscribe();
        running.stop();
        return isDone() ? [] : [JSON.stringify(way)];
      }),
    );
    expect(fails.flat()).toEqual([]);
  });

  it('offline goes on with the stored configuration', async () => {
    const { store: own } = configureStore({ keyValueStore, secureStorage });
    own.dispatch(setAppID('id'));
    own.dispatch(setConfig({ object: 'Alt' }));
    const running = runStartRules(own, createStartRules(features));
    running.update({ appState: 'active', network: noNetwork });
    // Waits for a value other than undefined and not for true, because offline the flag settles at
    // false.
    await until(() => own.getState().session.staticFilesLoaded !== undefined);
    expect(own.getState().config.data).toBeDefined();
    expect(own.getState().session.staticFilesLoaded).toBe(false);
    expect(own.getState().paperData.isOutdated).toBeUndefined();
    running.stop();
  });
});

// The third row forbids both positions on a phone, and the phone is held upright all the same. A
// setting counts for its own kind of device: a phone stays free where landscape is forbidden for
// tablets. Where landscape alone is forbidden, a phone gets upright and a tablet portrait.
it.each([
  [{ portrait: { smartphone: false } }, 'phone', 'landscape'],
  [{ landscape: { smartphone: false } }, 'phone', 'upright'],
  [{ portrait: { smartphone: false }, landscape: { smartphone: false } }, 'phone', 'upright'],
  [{ landscape: { tablet: false } }, 'tablet', 'portrait'],
  [{ landscape: { tablet: false } }, 'phone', 'free'],
  [undefined, 'tablet', 'free'],
] as const)('%j holds a %s %s', (orientations, device, lock) => {
  expect(chooseOrientationLock(orientations, device)).toBe(lock);
});
