/*
 * Tests login, grants, sign-on and logout with a real store, against the sample publisher running
 * as a process of its own. Where a test needs answers that the publisher would not give, such as
 * broken or delayed ones, it starts a small test server and sets them by path. Each test creates
 * its own reader with separate storages, while the publisher is shared and set back after each
 * test through its desk. The functions under test are dispatched as the app would, and the results
 * are read from the login state.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { startTestServer } from '@/files/testServer.testing';
import { getLastLogfileAsString } from '@/foundation/log/logFiles';
import { documents } from '@/platform/documents';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { addBookmark } from '@/store/slices/bookmarks';
import { setCode, setPassword, setToken, setUserData } from '@/store/slices/loginReducer';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { setAppID } from '@/store/slices/settingsReducer';
import type { AppStore } from '@/store/types';
import { checkAccessForEdition } from './checkAccessForEdition';
import { checkPurchase } from './checkPurchase';
import { checkUser } from './checkUser';
import { connectAsSubscriber } from './connectAsSubscriber';
import { doLogout } from './doLogout';
import { getNoAuth } from './getNoAuth';
import { getIsSubscriber } from './loggedIn';
import { loginByCode } from './loginByCode';
import { createSignOnUrl, receiveSignOn } from './signOn';
import { fetchUsedDevices } from './usedDevices';

const TODAY = '2026-05-14';
const YESTERYEAR = '2025-06-12';
/**
 * Tests name an edition by its index here: 0 is birkenfurt, 1 is wellhafen.
 */
const PAPER = {
  name: 'morgenglocke',
  Editions: [
    { name: '101', authname: 'birkenfurt' },
    { name: '102', authname: 'wellhafen' },
  ],
};

let newspaper: ChildProcess;
let origin: string;

beforeAll(async () => {
  // With port 0 the system picks a free port, which is why the address has to be read from the
  // output below.
  const options = ['--port', '0', '--today', TODAY];
  newspaper = spawn(process.execPath, ['--import', 'tsx', join(__dirname, '../../publisher/main.ts'), ...options], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Waits until the output names the port of the zarn server; parts without it are skipped. No
  // test can start earlier, since they all build their addresses from origin.
  for await (const part of newspaper.stdout ?? []) {
    const [, port] = /zarn .*:(\d+)/.exec(`${part}`) ?? [];
    if (!port) continue;
    origin = `http://127.0.0.1:${port}`;
    break;
  }
});
afterAll(async () => {
  // Listens before the kill, so that an exit that comes quickly is not missed.
  const ended = once(newspaper, 'exit');
  newspaper.kill();
  await ended;
});

/**
 * Collects the flush of each store a test has created, so that no write is still pending when the
 * next test begins.
 */
let unwritten: (() => Promise<void>)[] = [];
afterEach(async () => {
  // Takes back what a test changed at the publisher, such as expired tokens or the shared access,
  // which would otherwise reach the next test.
  await desk('reset');
  await Promise.all(unwritten.map((flush) => flush()));
  unwritten = [];
});

/**
 * Posts to the control routes of the sample publisher, by which a test changes how the servers
 * behave.
 */
const desk = (path: string, body: object = {}) =>
  fetch(`${origin}/_desk/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

/**
 * Both platforms get the same access id, so expectations such as application 'app' hold whichever
 * one the tests run as.
 */
const accountServer = (servername: string) => ({
  servername,
  accessid: { android: 'app', ios: 'app' },
  login: '/login',
  purchases: '/berechtigungen',
  getNoAuth: '/gastzugang',
  loginWithCode: '/code',
  plakorticket: '/ticket',
  devices: '/geraete',
});

/** Each reader has a device of their own. */
function createStorage() {
  // The map is handed out as well, so that a test can look at what was really written and under
  // which names.
  const values = new Map<string, string>();
  const get = async (name: string) => values.get(name) ?? null;
  return {
    values,
    get,
    getMany: (names: string[]) => Promise.all(names.map(get)),
    set: async (name: string, value: string) => void values.set(name, value),
    remove: async (name: string) => void values.delete(name),
  };
}

/**
 * The default address is worked out at each call, when beforeAll has already set origin.
 */
function createReader(servername = `${origin}/konto`) {
  const keyValueStore = createStorage();
  const secureStorage = createStorage();
  const { store, persistence } = configureStore({ keyValueStore, secureStorage });
  unwritten.push(persistence.flush);
  // Servers, editions and app ID have to be in the store before the first login, because the
  // requests are built from them.
  store.dispatch(setConfig({ epaper: { interface: 'zarn' }, globalPurchase: accountServer(servername) }));
  store.dispatch(setPaperConfig([PAPER]));
  store.dispatch(setAppID('1b9d6bcd-bbfd-4b2d-9b5d-ab8dfbbd4bed'));
  return { store, persistence, keyValueStore, secureStorage, login: () => store.getState().loginReducer };
}

/**
 * The list of free editions is empty on purpose: only the grants in the store decide.
 */
const opens = (store: AppStore, edition: number, pubday: string) =>
  checkAccessForEdition(store.getState().loginReducer.purchaselist, PAPER.Editions[edition], pubday, []);

// The four answers are birkenfurt today and last year, then wellhafen today and last year. So
// jonte reads one edition on both days, and frauke both editions but only last year's.
it.each([
  ['wiebke', 'gezeiten', [true, true, true, true]],
  ['jonte', 'leuchtturm', [true, true, false, false]],
  ['frauke', 'sandbank', [false, true, false, true]],
])('opens to %s what the account has', async (username, password, expected) => {
  const { store, login } = createReader();
  await store.dispatch(checkUser(username, password));
  expect(login()).toMatchObject({
    isloggedin: true,
    username,
    isLoading: false,
    checkPurchaseLoading: false,
    error: false,
  });
  expect(login().userData).toMatchObject({ username, puid: expect.stringMatching(/^[\da-f]{12}$/) });
  const access = [0, 1].flatMap((edition) => [TODAY, YESTERYEAR].map((day) => opens(store, edition, day)));
  expect(access).toEqual(expected);
  expect(await store.dispatch(fetchUsedDevices())).toMatchObject([{ application: 'app' }]);
});

it('names the reason when the password is wrong', async () => {
  const { store, login } = createReader();
  await store.dispatch(checkUser('wiebke', 'ebbe'));
  // The mistyped credentials do not stay in the state; only the error and its code do.
  expect(login()).toMatchObject({
    isloggedin: false,
    username: '',
    password: '',
    error: true,
    errorCode: '812',
    isLoading: false,
  });
});

it('lists an edition once that is free and granted', async () => {
  const { store, login } = createReader();
  const [first, ...others] = PAPER.Editions;
  // The first edition is renamed to the name its grant uses, so that the free entry and the
  // granted one meet under the same key.
  store.dispatch(setPaperConfig([{ ...PAPER, Editions: [{ ...first, name: 'birkenfurt', free: true }, ...others] }]));
  await store.dispatch(checkUser('frauke', 'sandbank'));
  const { purchaselist } = login();
  // What remains is the free entry, without any days that could limit it.
  expect(purchaselist.filter(({ edition }) => edition === 'birkenfurt')).toEqual([{ edition: 'birkenfurt' }]);
  expect(purchaselist).toContainEqual(expect.objectContaining({ edition: 'wellhafen' }));
});

it('ends a login whose keys the device has lost', async () => {
  const { store, login } = createReader();
  await store.dispatch(checkUser('wiebke', 'gezeiten'));
  // Username and isloggedin stay while everything that could prove them is gone, as when only the
  // secure storage is lost.
  for (const lose of [setPassword(''), setToken(''), setUserData()]) store.dispatch(lose);
  await store.dispatch(connectAsSubscriber());
  expect(login()).toMatchObject({ isloggedin: false, username: '', purchaselist: [] });
});

it('renews an expired token unseen', async () => {
  const { store, login } = createReader();
  await store.dispatch(checkUser('wiebke', 'gezeiten'));
  const { token, purchaselist } = login();
  // The token in the store is now refused, so the connection has to be renewed with the stored
  // password.
  await desk('expire', { tokens: true });
  await store.dispatch(connectAsSubscriber());
  expect(login()).toMatchObject({ isloggedin: true, error: false, isLoading: false });
  expect(login().token).not.toBe(token);
  // Compares by identity: equal grants must keep the same array.
  expect(login().purchaselist).toBe(purchaselist);
  await desk('expire', { tokens: true });
  // A request other than the check of the grants has to renew the expired token as well.
  expect(await store.dispatch(fetchUsedDevices())).toHaveLength(1);
});

it('gives up on a server that refuses the tokens it has just given', async () => {
  const server = await startTestServer();
  const { store, login } = createReader(server.root);
  server.answers['/login'] = { body: JSON.stringify({ access_token: 'T' }) };
  server.answers['/berechtigungen'] = { body: JSON.stringify({ error_code: '903' }) };
  server.answers['/ticket'] = { body: JSON.stringify({ ticket: 'K' }) };
  await store.dispatch(checkUser('wiebke', 'gezeiten'));
  const login2 = ['POST /login', 'POST /berechtigungen'];
  // The refused token leads to exactly one more login with a new check. After the second refusal
  // only a ticket is fetched, so there is no endless loop.
  expect(server.takeRequests()).toEqual([...login2, ...login2, 'GET /ticket']);
  const expected = { isloggedin: false, username: '', password: '', token: '', error: true, errorCode: '903' };
  expect(login()).toMatchObject({ ...expected, isLoading: false, checkPurchaseLoading: false, plakorticket: 'K' });
  await server.stop();
});

it.each([
  ['has no JSON', { body: '<h1>Wartung</h1>' }],
  ['fails', { status: 404, body: '' }],
  ['has no grants', { body: '{}' }],
])('keeps what was readable when the answer %s', async (_name, answer) => {
  const server = await startTestServer();
  const { store, login } = createReader(server.root);
  // A good answer comes first, so that there are grants which the bad answer could destroy.
  server.answers['/berechtigungen'] = { body: JSON.stringify({ purchases: [{ edition: 'birkenfurt' }] }) };
  await store.dispatch(checkPurchase('T'));
  expect(login().isloggedin).toBe(true);
  server.answers['/berechtigungen'] = answer;
  await store.dispatch(checkPurchase('T'));
  expect(login()).toMatchObject({ isloggedin: false, error: true, isLoading: false, checkPurchaseLoading: false });
  // The login has ended with an error, yet the edition still opens from the grants received
  // earlier.
  expect(opens(store, 0, TODAY)).toBe(true);
  await server.stop();
});

const grants = { body: JSON.stringify({ purchases: [{ edition: 'birkenfurt' }], user: {} }) };
const refusal = (code: string) => ({ body: JSON.stringify({ error_code: code }) });

// Codes 840 and 900 end the login but keep the grants, whereas 812 and 820 take them away too.
it.each([
  ['840', true],
  ['900', true],
  ['812', false],
  ['820', false],
])('after an answer %s the stored grants stay: %s', async (code, isKept) => {
  const server = await startTestServer();
  const { store, login } = createReader(server.root);
  server.answers['/login'] = { body: JSON.stringify({ access_token: 'T' }) };
  server.answers['/berechtigungen'] = grants;
  await store.dispatch(checkUser('wiebke', 'gezeiten'));
  expect(opens(store, 0, TODAY)).toBe(true);
  server.answers['/login'] = refusal(code);
  // The stored token is refused as well, which forces the way through the login and its error
  // code.
  server.answers['/berechtigungen'] = refusal('903');
  await store.dispatch(connectAsSubscriber());
  // The second attempt starts from the state that the failed first one left, and must not change
  // the outcome.
  await store.dispatch(connectAsSubscriber());
  expect(login()).toMatchObject({ isloggedin: false, errorCode: code, isLoading: false, checkPurchaseLoading: false });
  expect(opens(store, 0, TODAY)).toBe(isKept);
  await server.stop();
});

it('leaves the shared access as it was when somebody mistypes a password', async () => {
  const { store, login } = createReader();
  await desk('anonymous', { granted: true });
  await store.dispatch(getNoAuth());
  await store.dispatch(connectAsSubscriber());
  const before = login();
  expect(await store.dispatch(checkUser('wiebke', 'ebbe'))).toMatchObject({ code: '812' });
  // Everything but the error has to equal the state before. The message is taken from the result
  // itself, so its wording does not matter here.
  expect(login()).toEqual({ ...before, error: true, errorCode: '812', errorMsg: login().errorMsg });
  expect(opens(store, 0, TODAY)).toBe(true);
});

it.each(['the login', 'the question'])(
  'never takes the shared account for the reader (%s ends first)',
  async (first) => {
    const server = await startTestServer();
    const { store, login } = createReader(server.root);
    const shared = (noauth: boolean) => ({ body: JSON.stringify({ success: true, noauth, abono: 'gast' }) });
    // The test server finds answers by path and query, so this must match the app ID and access id
    // that createReader sets.
    const [question] = ['/gastzugang?appid=1b9d6bcd-bbfd-4b2d-9b5d-ab8dfbbd4bed&application=app'];
    server.answers[question] = shared(true);
    server.answers['/login'] = { body: JSON.stringify({ access_token: 'T' }) };
    server.answers['/berechtigungen'] = grants;
    await store.dispatch(getNoAuth());

    // The delay of 200 ms decides the order: if the login is to end first, the question is the
    // slow one, and the other way round.
    const slow = first === 'the login' ? question : '/login';
    server.answers[slow] = { ...server.answers[slow], delay: 200 };
    // The shared access is now withdrawn. Spreading the earlier answer first keeps its delay.
    server.answers[question] = { ...server.answers[question], ...shared(false) };
    await Promise.all([store.dispatch(connectAsSubscriber()), store.dispatch(getNoAuth())]);
    // Both orders must end alike: nobody is logged in, and the name of the shared account has not
    // become the reader's.
    expect(login()).toMatchObject({
      username: '',
      password: '',
      isloggedin: false,
      purchaselist: [],
      isLoading: false,
    });
    await server.stop();
  },
);

it('ends the check of the grants also when a sign-on takes its place and fails', async () => {
  const server = await startTestServer();
  const { store, login } = createReader(server.root);
  // The delay keeps this check under way until the sign-on has already failed.
  server.answers['/berechtigungen'] = { ...grants, delay: 300 };
  server.answers['/code'] = refusal('820');
  const check = store.dispatch(checkPurchase('T'));
  expect(login().checkPurchaseLoading).toBe(true);
  store.dispatch(setCode('C'));
  await store.dispatch(loginByCode());
  await check;
  // The replaced check must still clear its own flag, or the app would go on waiting; the error is
  // that of the sign-on.
  expect(login()).toMatchObject({ isLoading: false, checkPurchaseLoading: false, errorCode: '820' });
  await server.stop();
});

it('reads through the shared account while the publisher grants it, and keeps the bookmarks when it ends', async () => {
  const { store, login } = createReader();
  await desk('anonymous', { granted: true });
  await store.dispatch(getNoAuth());
  await store.dispatch(connectAsSubscriber());
  store.dispatch(addBookmark({ uuid: 'x' }));
  expect(login()).toMatchObject({ isloggedin: true, username: '', password: '' });
  // Logged in but no subscriber: the shared account opens editions without counting as an account
  // of the reader.
  expect([getIsSubscriber(login()), opens(store, 1, TODAY)]).toEqual([false, true]);

  await desk('anonymous', { granted: false });
  await store.dispatch(getNoAuth());
  // Asking again is enough to end the session, as the new answer withdraws what it rested on.
  expect(login()).toMatchObject({ isloggedin: false, token: '', purchaselist: [], noAuthData: { noauth: false } });
  expect(store.getState().bookmarks.bookmarkList).toHaveLength(1);
});

it('leaves nothing of the reader behind after a logout', async () => {
  const { store, persistence, secureStorage, login } = createReader();
  // The stored state has to be read in before the login, so that the two do not mix.
  await persistence.restored;
  await store.dispatch(checkUser('wiebke', 'gezeiten'));
  await store.dispatch(connectAsSubscriber());
  const { token, plakorticket } = login();
  store.dispatch(addBookmark({ uuid: 'x' }));
  await documents.write(`${documents.root}bookmarks/x`, '{}');
  await persistence.flush();
  const names = ['password', 'token', 'userData'].map((field) => `loginReducer.${field}`);
  // Shows that the keys really were stored; otherwise their absence after the logout would prove
  // nothing.
  expect([...secureStorage.values.keys()]).toEqual(expect.arrayContaining(names));

  // Left running on purpose: its answer may arrive after the logout and must not bring the grants
  // back.
  const late = store.dispatch(checkPurchase(token));
  await store.dispatch(doLogout());
  await late;
  await persistence.flush();
  expect(login()).toMatchObject({ isloggedin: false, username: '', purchaselist: [], isLoading: false });
  // The old ticket belonged to the reader, so the logout has to fetch a different one and not
  // merely keep or empty it.
  expect(login().plakorticket).not.toBe(plakorticket);
  expect(login().plakorticket).not.toBe('');
  expect(store.getState().bookmarks.bookmarkList).toEqual([]);
  expect((await documents.info(`${documents.root}bookmarks/x`)).exists).toBe(false);
  // The new ticket is the only secret left; password, token and user data have been removed from
  // the storage itself.
  expect([...secureStorage.values.keys()]).toEqual(['loginReducer.plakorticket']);
});

describe('the sign-on page', () => {
  /** What the reader does there; gives the link back into the app. */
  async function signOn(address: string): Promise<URLSearchParams> {
    const asked = new URL(address).searchParams;
    const body = new URLSearchParams({ username: 'jonte', password: 'leuchtturm' });
    // The challenge and the state travel from the address into the form, as the page would send
    // them; without them the code could not be tied to this app's request.
    for (const name of ['code_challenge', 'state']) body.set(name, asked.get(name) ?? '');
    // The redirect is not followed, because the link back into the app is read from its location
    // header.
    const answer = await fetch(address, { method: 'POST', body, redirect: 'manual' });
    return new URL(answer.headers.get('location') ?? '').searchParams;
  }
  // A function, because origin is still unset when the tests are being declared.
  const template = () => `${origin}/konto/anmelden?code_challenge=<code_challenge>&state=<state>`;

  it('logs in with a code that works once', async () => {
    const { store, login } = createReader();
    // The '&', the quotes and the "$&" would be damaged by a missing escape in the address or by a
    // replacement that reads patterns.
    const goto = { name: 'PDFViewScreen', params: { title: 'A & B "$&"' } };
    const back = await signOn(await store.dispatch(createSignOnUrl(template(), { goto })));
    const [code = '', state = ''] = [back.get('code') ?? '', back.get('state') ?? ''];

    // The same link arrives twice at once, and only one of the calls may accept it. Sorting makes
    // it irrelevant which one.
    const [first, second] = await Promise.all([1, 2].map(() => store.dispatch(receiveSignOn(code, state))));
    expect([first, second].sort()).toEqual([false, true]);
    expect(JSON.parse(login().nextScreen ?? '')).toMatchObject({ close: { name: 'WebViewScreen' }, goto });
    // The code works once at the server, so the second call must not send it again or turn the
    // success into an error.
    await Promise.all([store.dispatch(loginByCode()), store.dispatch(loginByCode())]);
    expect(login()).toMatchObject({ isloggedin: true, error: false, isLoading: false, code: undefined });
    expect([opens(store, 0, TODAY), opens(store, 1, TODAY)]).toEqual([true, false]);

    // The state was used up by the first time, so the same link is refused later too.
    expect(await store.dispatch(receiveSignOn(code, state))).toBe(false);
    expect(login().code).toBeUndefined();
  });

  it('is dropped when this app has not asked for it', async () => {
    const { store, login } = createReader();
    // Nothing has been asked for yet, so there is no state to compare with.
    expect(await store.dispatch(receiveSignOn('C', '{}'))).toBe(false);
    await store.dispatch(createSignOnUrl(template()));
    // Now a sign-on is open, but its random value differs from the one in the link.
    expect(await store.dispatch(receiveSignOn('C', JSON.stringify({ random: 'guessed' })))).toBe(false);
    expect(login()).toMatchObject({ code: '', isloggedin: false });
    expect(login().nextScreen).toBeUndefined();
  });
});

it('writes no credential into log or plain storage', async () => {
  const { store, persistence, keyValueStore, login } = createReader();
  await persistence.restored;
  await store.dispatch(checkUser('wiebke', 'gezeiten'));
  await persistence.flush();
  const { appID } = store.getState().settingsReducer;
  const { token, userData } = login();
  const record = (await keyValueStore.get('persist:loginReducer')) ?? '';
  // The grants show that the record was written at all, which gives the searches below their
  // meaning.
  expect(record).toContain('birkenfurt');
  const log = await getLastLogfileAsString();
  // Likewise for the log: the login is recorded, with placeholders for name and password.
  expect(log).toContain('login: **user**, ***');
  for (const secret of ['gezeiten', 'leuchtturm', token, String(userData?.puid)]) {
    // A very short value could turn up in a text by chance.
    expect(secret.length).toBeGreaterThan(5);
    expect(record).not.toContain(secret);
    expect(log).not.toContain(secret);
  }
  expect(log).not.toContain(`${appID}${appID}`);
  expect(log).not.toContain('wiebke');
});
