/*
 * Checks where `loadArticle` takes an article from: its file on the device or a local test server.
 * Titles tell the sources apart, "Vom Gerät" being the stored text and "Vom Server" the fetched
 * one. The server is shared by the tests, while the stored files are removed before each of them.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { startTestServer } from '@/files/testServer.testing';
import { documents } from '@/platform/documents';
import { setArticleData } from '@/store/slices/contentData';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { loadArticle } from './loadArticle';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
  const body = (title: string) =>
    `<channel name="Online"><meta><publication>2027-01-15T05:00</publication></meta><element name="title">${title}</element></channel>`;
  // The path that the configured `/a/<uuid>` gives for article 1.
  server.answers['/a/1'] = { body: body('Vom Server') };
});
afterAll(() => server.stop());
beforeEach(() => documents.remove(documents.root));

const open = () => openTestStore({ epaper: { interface: 'zarn', servername: server.root, article: '/a/<uuid>' } });
const article = { uuid: '1', pubday: '2027-01-15', edition: 'stadt' };
/**
 * `online` is left out, so that each test has to choose it.
 */
const place = { article, channel: 'Online', force: false };
/**
 * Has to agree with the day, edition and uuid of `article`, as `loadArticle` builds the path from
 * these.
 */
const file = `${documents.root}pubdays/2027-01-15/stadt/article/1.json`;

test.each<[string, string | undefined, boolean, string | undefined]>([
  ['a stored article', '{"title":"Vom Gerät"}', true, 'Vom Gerät'],
  ['a stored article without a network', '{"title":"Vom Gerät"}', false, 'Vom Gerät'],
  ['a damaged file', '{"title":', true, 'Vom Server'],
  ['a damaged file without a network', '{"title":', false, undefined],
  ['a file that was removed', undefined, true, 'Vom Server'],
])('%s', async (_case, content, online, expected) => {
  const store = await open();
  if (content) await documents.write(file, content);
  // Done in each case, even with a damaged or absent file, so the result depends on whether the
  // file can be read and, if not, on the network.
  store.dispatch(setArticleData('2027-01-15', 'Online', '1', { pubday: '2027-01-15' }));
  expect((await store.dispatch(loadArticle({ ...place, online })))?.articleData.title).toBe(expected);
});

// Without an entry in the store the first reading is skipped. The file is only read after
// `storeArticle` has run, and only if the article then counts as loaded.
test('a file that nobody has marked is read, also without a network', async () => {
  const store = await open();
  await documents.write(file, '{"title":"Vom Gerät"}');
  expect((await store.dispatch(loadArticle({ ...place, online: false })))?.articleData.title).toBe('Vom Gerät');
});

/**
 * `dyn` is the folder of articles without an edition. Here the newest file belongs to an edition,
 * in `read` to none.
 */
const printed = { '2027-01-13/dyn': 'Älter', '2027-01-14/Südstadt': 'Gedruckt' };
const read = { '2027-01-13/dyn': 'Älter', '2027-01-14/dyn': 'Gelesen' };
// An edition's file wins even online, but one from `dyn` comes after the server when there is a
// network. While that is unknown, the `dyn` file isn't offered at all, so nothing is found.
test.each<[string, Record<string, string>, boolean | undefined, object | undefined]>([
  ['a printed article', printed, false, { title: 'Gedruckt', pubday: '2027-01-14', edition: 'Südstadt' }],
  ['a printed article, online', printed, true, { title: 'Gedruckt', pubday: '2027-01-14', edition: 'Südstadt' }],
  ['an online article without a network', read, false, { title: 'Gelesen', pubday: '2027-01-14' }],
  ['an online article, which may have changed', read, true, { title: 'Vom Server', pubday: '2027-01-15' }],
  ['an online article before the network is known', read, undefined, undefined],
  ['an article that isn’t on the device', {}, false, undefined],
])('a link leads to %s', async (_case, stored, online, expected) => {
  const store = await open();
  // Lets the folder `Suedstadt` be turned back into the name `Südstadt`.
  store.dispatch(setPaperConfig([{ name: 'p', Editions: [{ name: 'Südstadt' }] }]));
  for (const [folder, title] of Object.entries(stored)) {
    const path = `${documents.root}pubdays/${folder.replace('ü', 'ue')}/article/1.json`;
    await documents.write(path, JSON.stringify({ title }));
  }
  // Only the uuid is given: with a `pubday` the search through the stored issues would be skipped.
  const found = await store.dispatch(loadArticle({ ...place, article: { uuid: '1' }, online }));
  const { pubday, edition } = found?.article ?? {};
  // `toEqual` ignores properties that are undefined, so cases without an edition needn't list one.
  expect(found && { title: found.articleData.title, pubday, edition }).toEqual(expected);
});

// The order matters: the last call reads its result from the same file, which by then holds the
// server's text, so the calls that expect the device's text must come before it.
test('what is asked for anew comes from the server, else from the device', async () => {
  const store = await open();
  await documents.write(file, '{"title":"Vom Gerät"}');
  expect((await store.dispatch(loadArticle({ ...place, online: true })))?.articleData.title).toBe('Vom Gerät');
  expect((await store.dispatch(loadArticle({ ...place, online: false, force: true })))?.articleData.title).toBe(
    'Vom Gerät',
  );
  expect((await store.dispatch(loadArticle({ ...place, online: true, force: true })))?.articleData.title).toBe(
    'Vom Server',
  );
});
