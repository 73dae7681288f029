/*
 * Exercises saving, deleting, syncing and tidying of bookmarks with real stores and real HTTP
 * requests to a small server in the same process. That server keeps one versioned list and takes a
 * write only when it carries the next version, which is what forces devices to merge. Tests steer
 * it through the shared paper object, by changing its list or by putting hooks in the place of its
 * answers, and then compare the store, the server's list and the files. As paper and the documents
 * are shared by all stores, both are reset before each test.
 */
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { endSession } from '@/account/endSession';
import { resetBookmarks } from '@/account/resetBookmarks';
import { openTestStore } from '@/backends/openTestStore.testing';
import { dayjs } from '@/foundation/dayjs';
import type { NetworkStatus } from '@/foundation/records/network';
import { documents } from '@/platform/documents';
import { setMainName } from '@/store/sharedActions';
import { setIsLoggedIn, setNoAuthData, setPassword, setToken, setUsername } from '@/store/slices/loginReducer';
import type { AppStore } from '@/store/types';
import { bookmarkArticle } from '../reader/useArticleBookmark';
import { deleteBookmark, setBookmark, toggleBookmark } from './changeBookmarks';
import { findStoredBookmarks } from './files/bookmarkFiles';
import { onCopyArrival } from './files/fetchMissingCopies';
import { fetchBookmarks, writeBookmarks } from './sync/fetchBookmarks';
import { tidyBookmarks } from './tidyBookmarks';

/**
 * A reply without a status is sent as 200, so an error code in the body can arrive with a
 * successful HTTP status.
 */
type Reply = { status?: number; body: string };

/** An account server with one list, and an article server. `reply` and `article` make them misbehave. */
const paper = {
  version: 0,
  content: '[]',
  requests: [] as string[],
  tokens: new Set<unknown>(),
  reply: undefined as ((request: string) => Reply | undefined | Promise<Reply | undefined>) | undefined,
  article: (_uuid: string): Reply => ({ body: '{}' }),
};

/**
 * Article requests are answered first and never recorded, so paper.requests can be counted without
 * them. A reply hook comes next and replaces the normal answer, including its effect on the stored
 * list; when it gives undefined, the request is handled as usual.
 */
async function answer(request: IncomingMessage): Promise<Reply> {
  const { method, url = '', headers } = request;
  // Drops a query made of digits only, so that recorded paths can be compared as they are.
  const path = url.replace(/\?\d+$/, '');
  let text = '';
  for await (const part of request) text += part;
  if (path.startsWith('/artikel/')) return paper.article(path.slice(9));
  paper.requests.push(`${method} ${path}`);
  if (path.includes('/merkliste')) paper.tokens.add(headers.authorization);
  const reply = await paper.reply?.(`${method} ${path}`);
  if (reply) return reply;
  if (path === '/login') return { body: '{"access_token":"neu"}' };
  if (path === '/rechte') return { body: '{"purchases":[]}' };
  if (method === 'GET') return { body: JSON.stringify({ version: paper.version, content: paper.content }) };
  const version = Number(path.split('/').pop());
  // The version is the last part of the path and must be exactly one above the stored one: at
  // version 1 only /merkliste/2 is taken. A device that missed a write is refused this way, with
  // the code in the body and not in the status.
  if (version !== paper.version + 1) return { body: '{"error_code":405}' };
  Object.assign(paper, { version, content: text });
  return { body: '' };
}

const server = createServer((request, response) => {
  void answer(request).then(({ status = 200, body }) => response.writeHead(status).end(body));
});
let root: string;
beforeAll(async () => {
  // Port 0 lets the system pick a free one, which is why the root address is only known from here
  // on.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  root = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  for (const kind of ['info', 'warn', 'error', 'debug', 'log'] as const) {
    jest.spyOn(console, kind).mockImplementation(() => {});
  }
});
afterAll(() => {
  // Some tests leave requests unanswered; their open connections would keep the server from
  // closing.
  server.closeAllConnections();
  server.close();
});

const story = (uuid: string, ...pictures: string[]): Reply => {
  const pictureList = pictures.map((url) => ({ url, id: url }));
  return { body: JSON.stringify({ layer: { article: { id: uuid, title: uuid, pictureList } } }) };
};
// The array and the set must be new ones each time, or requests and tokens of earlier tests would
// be counted again.
beforeEach(async () => {
  Object.assign(paper, {
    version: 0,
    content: '[]',
    requests: [],
    tokens: new Set(),
    reply: undefined,
    article: story,
  });
  await documents.remove(documents.root);
});

const online = { isInternetReachable: true } as NetworkStatus;

/**
 * Every call makes a separate store with its own login, but all of them share the server and the
 * documents. The short timeout keeps tests with an unanswered request quick.
 */
async function openDevice(username = 'wiebke'): Promise<AppStore> {
  const store = await openTestStore({
    general: { timeout: 400 },
    epaper: { interface: 'fcms', servername: root, article: '/artikel/<uuid>' },
    globalPurchase: {
      servername: root,
      login: '/login',
      purchases: '/rechte',
      readBookmarks: '/merkliste',
      writeBookmarks: '/merkliste',
    },
  });
  store.dispatch(setMainName({ name: '101', channel: 'Online' }));
  store.dispatch(setNoAuthData({ noauth: false }));
  logIn(store, username);
  return store;
}
/**
 * Also used to change the user of a store that is already logged in.
 */
function logIn(store: AppStore, username: string): void {
  store.dispatch(setUsername(username));
  store.dispatch(setPassword('p'));
  store.dispatch(setToken('t'));
  store.dispatch(setIsLoggedIn(true));
}

const uuidsOf = (store: AppStore) => store.getState().bookmarks.bookmarkList.map(({ uuid }) => uuid);
const listed = () => JSON.parse(paper.content).map(({ uuid }: { uuid: string }) => uuid);
/**
 * Saves one after the other, and each new bookmark goes to the front: adding a, then b, gives b,
 * a.
 */
const add = (store: AppStore, ...uuids: string[]) =>
  uuids.reduce((before, uuid) => before.then(() => store.dispatch(setBookmark({ uuid }))), Promise.resolve());
const read = (store: AppStore) => store.dispatch(fetchBookmarks(online));
const write = (store: AppStore) => store.dispatch(writeBookmarks());
/**
 * With an empty name this asks for the bookmarks folder itself.
 */
const isStored = (file: string) => documents.exists(`${documents.root}bookmarks/${file}`);

it('writes each version after the last one', async () => {
  const store = await openDevice();
  await add(store, 'a');
  await write(store);
  await add(store, 'b');
  await write(store);
  expect(paper.requests.filter((request) => request.startsWith('POST'))).toEqual([
    'POST /merkliste/1',
    'POST /merkliste/2',
  ]);
  expect([...paper.tokens]).toEqual(['Bearer t']);
  expect(listed()).toEqual(['b', 'a']);
  expect(store.getState().bookmarks).toMatchObject({ version: 2, needToWrite: false });
});

// Both start from b, a at version 1. The phone then adds one and deletes a, making version 2,
// while the tablet adds one to the old list. The tablet's write must take in the phone's changes
// and keep its own: a stays deleted although the tablet still had it, and both additions survive.
it('brings two devices together without losing what either has done alone', async () => {
  const [phone, tablet] = [await openDevice(), await openDevice()];
  await add(phone, 'a', 'b');
  await write(phone);
  await read(tablet);
  expect(uuidsOf(tablet)).toEqual(['b', 'a']);

  await add(phone, 'phone');
  await phone.dispatch(deleteBookmark('a'));
  await add(tablet, 'tablet');
  await write(phone);
  await write(tablet);
  await read(phone);
  expect(uuidsOf(tablet)).toEqual(['tablet', 'phone', 'b']);
  expect(uuidsOf(phone)).toEqual(uuidsOf(tablet));
  expect(listed()).toEqual(uuidsOf(tablet));
});

it('writes again what changed during a write', async () => {
  const store = await openDevice();
  await add(store, 'a');
  paper.reply = async (request) => {
    if (request !== 'POST /merkliste/1') return undefined;
    // The bookmark is added while the request is still open. Since adding waits for its turn in
    // the queue of changes, a write that occupied that queue would block here until the timeout.
    await add(store, 'b');
    // Answering from the hook skips the server's own storing, so the hook plays that part. The
    // server then has only a, and b can reach it only by a second write.
    Object.assign(paper, { version: 1, content: '[{"uuid":"a"}]' });
    return { body: '{}' };
  };
  await write(store);
  expect(listed()).toEqual(['b', 'a']);
});

it.each<[string, Reply | 'nothing']>([
  ['an error', { status: 500, body: '{"version":9,"content":""}' }],
  ['a refusal', { status: 405, body: '{"error_code":405}' }],
  ['no JSON', { body: '<html>' }],
  ['no list', { body: '{"version":9,"content":"{}","error":"x"}' }],
  ['a trouble of its own', { body: '{"error_code":"900"}' }],
  ['nothing', 'nothing'],
])('keeps list and changes when the account server answers %s', async (_case, reply) => {
  const store = await openDevice();
  await add(store, 'a');
  await write(store);
  await add(store, 'b');
  const before = store.getState().bookmarks;
  // A promise that never settles stands for a server that stays silent, so that the request ends
  // by its timeout.
  paper.reply = () => (reply === 'nothing' ? new Promise<Reply>(() => {}) : reply);
  await read(store);
  await write(store);
  // One bookmark is already written and one is pending. Neither the list, the version nor the
  // pending change may be touched by a bad answer, and the loading flag must be cleared again.
  expect(store.getState().bookmarks).toMatchObject({ ...before, isBookmarkLoading: false });
  paper.reply = undefined;
  // A read is enough to deliver the pending bookmark once the server answers properly.
  await read(store);
  expect(listed()).toEqual(['b', 'a']);
});

it('starts the list anew on a server that has lost it', async () => {
  const store = await openDevice();
  await add(store, 'a');
  await write(store);
  // The device knows version 1 and now meets version 0. It must not take that for a list emptied
  // elsewhere, but write its own as version 1.
  paper.version = 0;
  await read(store);
  expect([paper.version, listed()]).toEqual([1, ['a']]);
});

it('logs in once more when the token is refused, but not for ever', async () => {
  const store = await openDevice();
  await add(store, 'a');
  // Only requests for the list are refused; the login itself succeeds and hands out a new token,
  // which is then refused as well.
  paper.reply = (request) => (request.includes('merkliste') ? { body: '{"error_code":"903"}' } : undefined);
  for (let round = 0; round < 4; round++) {
    await read(store);
    // Leaves time for a login that may still be running after the read has ended, so that a
    // repeated one would be counted.
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  expect(paper.requests.filter((request) => request === 'POST /login')).toHaveLength(1);
  expect(store.getState().loginReducer).toMatchObject({ isloggedin: true, token: 'neu' });
  expect(uuidsOf(store)).toEqual(['a']);
  paper.reply = undefined;
  await read(store);
  expect(listed()).toEqual(['a']);
});

it('stops where the server refuses every version', async () => {
  const store = await openDevice();
  await add(store, 'a');
  paper.reply = (request) => (request.startsWith('POST') ? { body: '{"errorNo":405}' } : undefined);
  await write(store);
  // Counts the reads as well as the writes: a refused version may lead to another attempt, but not
  // to an endless round of them.
  expect(paper.requests.length).toBeLessThan(5);
  expect(store.getState().bookmarks).toMatchObject({ needToWrite: true, isBookmarkLoading: false });
});

it('joins the bookmarks of the shared account to the reader’s own list', async () => {
  Object.assign(paper, { version: 4, content: '[{"uuid":"own"}]' });
  const store = await openDevice('lesesaal');
  // The username equals the abono, which marks this login as the shared account.
  store.dispatch(setNoAuthData({ noauth: true, abono: 'lesesaal' }));
  // Empty answers let the shared account count its versions to 2 by itself, while the server's
  // list stays at version 4 for the login that follows.
  paper.reply = () => ({ body: '' });
  await add(store, 'a');
  await write(store);
  await add(store, 'b');
  await write(store);
  expect(paper.requests.at(-1)).toBe('POST /merkliste/2');
  paper.reply = undefined;
  logIn(store, 'wiebke');
  await read(store);
  // The versions of the two accounts have nothing to do with each other: the joined list goes out
  // as 5, one after the reader's own 4, with the local bookmarks in front.
  expect([paper.version, listed()]).toEqual([5, ['b', 'a', 'own']]);
});

it('writes nothing to an account whose list it could not read', async () => {
  const store = await openDevice();
  await add(store, 'a');
  paper.reply = (request) => (request.startsWith('GET') ? { status: 500, body: '' } : undefined);
  // Tried twice, because the first failure must not make the second attempt believe that the
  // account's list is known.
  await write(store);
  await write(store);
  expect(paper.requests.filter((request) => request.startsWith('POST'))).toEqual([]);
});

it('a late answer changes nothing after a logout', async () => {
  const store = await openDevice();
  Object.assign(paper, { version: 1, content: '[{"uuid":"a"},{"uuid":"b"}]' });
  // The two promises fix the order: the request has reached the server before the logout, and its
  // answer leaves only after the bookmarks have been reset.
  let logOut = () => {};
  const asked = new Promise<void>((resolve) => {
    logOut = resolve;
  });
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  paper.reply = async () => {
    logOut();
    await held;
    return { body: JSON.stringify(paper) };
  };
  const reading = read(store);
  await asked;
  store.dispatch(endSession());
  await store.dispatch(resetBookmarks());
  release();
  await reading;
  expect(store.getState().bookmarks).toMatchObject({ bookmarkList: [], version: 0, isBookmarkLoading: false });
  expect(await isStored('')).toBe(false);
});

it('takes a copy away again that arrives after a logout', async () => {
  const store = await openDevice();
  Object.assign(paper, { version: 1, content: '[{"uuid":"a"},{"uuid":"b"}]' });
  // The logout happens between the request for an article and its arrival. The reset isn't
  // awaited, so it runs while the copy is being stored.
  paper.article = (uuid) => {
    store.dispatch(endSession());
    void store.dispatch(resetBookmarks());
    return story(uuid);
  };
  await read(store);
  expect(uuidsOf(store)).toEqual([]);
  expect(await isStored('')).toBe(false);
});

it('drops only bookmarks whose article is gone', async () => {
  const store = await openDevice();
  // Covers articles that are there, gone or failing, followed by entries without a usable id and a
  // duplicate.
  const entries = ['da', 'fort', 'weg', 'gestört', 'gesperrt', 'unlesbar', '../x', '', 'da'].map((uuid) => ({ uuid }));
  Object.assign(paper, { version: 3, content: JSON.stringify([...entries, null, { title: 'x' }]) });
  // Only 404 and 410 mean that an article is gone; 500 and 403 may pass, so those bookmarks stay.
  // The key is encoded because the server compares the path as it was sent.
  const statuses: Record<string, number> = { fort: 404, weg: 410, [encodeURIComponent('gestört')]: 500, gesperrt: 403 };
  paper.article = (uuid) => {
    if (uuid === 'unlesbar') return { body: '<' };
    return statuses[uuid] ? { status: statuses[uuid], body: '' } : story(uuid);
  };
  await read(store);
  expect(uuidsOf(store)).toEqual(['da', 'gestört', 'gesperrt', 'unlesbar']);
  await write(store);
  expect(listed()).toEqual(uuidsOf(store));
  expect(await isStored('da')).toBe(true);

  paper.article = story;
  const arrived: string[] = [];
  // Now every article can be had, but only the three copies that failed before are reported: the
  // one for "da" is already stored and isn't fetched again.
  const stop = onCopyArrival((uuid) => arrived.push(uuid));
  await read(store);
  stop();
  expect(arrived).toEqual(['gestört', 'gesperrt', 'unlesbar']);
});

it('keeps what another app wrote into the list, and gets its articles', async () => {
  const store = await openDevice();
  // A uuid may come as a number and is kept as the text "7"; missing media must not stop the entry
  // either.
  Object.assign(paper, { version: 3, content: '[{"uuid":"a","mediadata":null},{"uuid":7,"title":"x"},{"uuid":"b"}]' });
  await read(store);
  // With the articles on the device, the next pass looks for their pictures.
  await documents.remove(`${documents.root}bookmarks/b`);
  await read(store);
  expect(uuidsOf(store)).toEqual(['a', '7', 'b']);
  expect([await isStored('7'), await isStored('b')]).toEqual([true, true]);
  await add(store, 'c');
  await write(store);
  expect(listed()).toEqual(['c', 'a', '7', 'b']);
});

it('copies article and pictures, and keeps pictures that another bookmark shows', async () => {
  const store = await openDevice();
  const folder = `${documents.root}pubdays/2027-01-15/101/`;
  const save = async (uuid: string, ...names: string[]) => {
    const mediadata = names.map((name) => ({ type: 'image', url: `http://x/${name}?w=1` }));
    const fileUri = `${folder}article/${uuid}.json`;
    await documents.write(fileUri, JSON.stringify({ uuid, mediadata }));
    for (const name of names) await documents.write(`${folder}image/${name}.jpg`, name);
    const images = names.map((name) => ({ url: `${folder}image/${name}.jpg` }));
    await store.dispatch(toggleBookmark({ uuid, fileUri, mediadata: images }));
  };
  await save('a:1', 'shared', 'own');
  await save('b', 'shared');
  // With the originals gone, whatever is found below must be a copy.
  await documents.remove(`${documents.root}pubdays`);
  expect(await documents.list(`${documents.root}bookmarks`)).toEqual(['a_1', 'b', 'image']);
  expect(await documents.list(`${documents.root}bookmarks/image`)).toEqual(['own.jpg', 'shared.jpg']);

  // The second toggle removes the bookmark and its file a_1, the colon having become an
  // underscore. The picture "own" goes too, while "shared" stays because b still shows it.
  await store.dispatch(toggleBookmark({ uuid: 'a:1' }));
  expect(uuidsOf(store)).toEqual(['b']);
  expect(await documents.list(`${documents.root}bookmarks`)).toEqual(['b', 'image']);
  expect(await documents.list(`${documents.root}bookmarks/image`)).toEqual(['shared.jpg']);
});

it('fetches pictures that were still on their way when the article was saved', async () => {
  const store = await openDevice();
  const mediadata = [{ type: 'image', url: `${root}/bilder/boot` }];
  const file = `${documents.root}pubdays/2027-01-15/101/article/a.json`;
  await documents.write(file, JSON.stringify({ uuid: 'a', mediadata }));
  const article = { uuid: 'a', pubday: '2027-01-15', edition: '101' };
  await store.dispatch(bookmarkArticle({ article, channel: 'Online' }));
  // The article is copied at once, but its picture isn't on the device yet; the next read has to
  // fetch it. The server answers that address with its list as text, so only the file's presence
  // is checked.
  expect([await isStored('a'), await isStored('image/boot.jpg')]).toEqual([true, false]);
  await read(store);
  expect(await isStored('image/boot.jpg')).toBe(true);
});

it('looks for no other media than pictures', async () => {
  const mediadata = [{ type: 'video', url: 'https://e.example/film.mp4' }, { type: 'audio' }];
  await documents.write(`${documents.root}bookmarks/a`, JSON.stringify({ uuid: 'a', mediadata }));
  const findStored = await findStoredBookmarks();
  // A missing video or audio file doesn't count, otherwise such a bookmark would look incomplete
  // on every pass.
  expect(await findStored({ uuid: 'a' })).toMatchObject({ hasArticle: true, hasAll: true });
});

it('finds the days of bookmarks that were saved without one, and drops copies of those that are gone', async () => {
  const store = await openDevice();
  // Each name stands for one case: a copy with a day, an article in the folder of its day, a copy
  // without a day, and nothing on the device at all.
  await add(store, 'kopie', 'gelesen', 'kopie ohne Tag', 'verloren');
  const put = (path: string, article: object) => documents.write(documents.root + path, JSON.stringify(article));
  const mediadata = [{ type: 'image', url: 'http://x/boot' }];
  await put('bookmarks/kopie', { pubday: '2027-01-13T05:00' });
  await put('bookmarks/kopie ohne Tag', {});
  // This copy has no bookmark, so it must go, together with the picture that no other article
  // shows.
  await put('bookmarks/gelöscht', { mediadata });
  await documents.write(`${documents.root}bookmarks/image/boot.jpg`, 'x');
  await put('pubdays/2027-01-14/101/article/gelesen.json', { title: 'Gelesen' });
  await store.dispatch(tidyBookmarks());
  const days = store.getState().bookmarks.bookmarkList.map(({ uuid, pubday, edition }) => [uuid, pubday, edition]);
  // A day in the copy is taken as it stands, one found through the folder brings its edition
  // along, and a copy without any gets today. Where nothing is found the day stays open.
  expect(days).toEqual([
    ['verloren', undefined, undefined],
    ['kopie ohne Tag', dayjs().format('YYYY-MM-DD'), undefined],
    ['gelesen', '2027-01-14', '101'],
    ['kopie', '2027-01-13T05:00', undefined],
  ]);
  expect(await documents.list(`${documents.root}bookmarks`)).toEqual(['gelesen', 'image', 'kopie', 'kopie ohne Tag']);
  expect(await documents.list(`${documents.root}bookmarks/image`)).toEqual([]);
});

it('the articles of bookmarks outlast a list that could not be read', async () => {
  const store = await openDevice();
  // The store has no bookmarks but a copy exists. An empty list may mean that loading failed, so
  // tidying must not treat the copy as left over.
  await documents.write(`${documents.root}bookmarks/a`, '{}');
  await store.dispatch(tidyBookmarks());
  expect(await documents.list(`${documents.root}bookmarks`)).toContain('a');
});

it('two quick presses leave everything as it was', async () => {
  const store = await openDevice();
  // Both are started before either is done. The second looks at the store only when its turn
  // comes, finds the bookmark set by the first and removes it; decided at the moment of pressing,
  // both would add.
  await Promise.all([store.dispatch(toggleBookmark({ uuid: 'a' })), store.dispatch(toggleBookmark({ uuid: 'a' }))]);
  expect(uuidsOf(store)).toEqual([]);
});
