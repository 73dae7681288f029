/*
 * Runs the fetching of articles and bookmarks against a local test server and the real document
 * folder, then checks what was answered and what lies on the device. A test puts its answers under
 * the path it expects to be asked for, so a wrongly built address shows up as a failed fetch. The
 * helpers below build the store, an article's XML and the matching path. The tests of titles,
 * picture names and lists need no server.
 */
import { startTestServer } from '@/files/testServer.testing';
import { documents } from '@/platform/documents';
import { setPlakorTicket } from '@/store/slices/loginReducer';
import { openTestStore } from '../openTestStore.testing';
import { buildArticleTitle, getArticleTitle } from './articleTitles';
import { selectArticleUrl } from './articleUrl';
import { fetchArticleBookmarkData } from './fetchArticleBookmarkData';
import { fetchArticleData } from './fetchArticleData';
import { getArticleList } from './getArticleList';
import { imageUrlWithExtension } from './imageUrlWithExtension';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
// Files of an earlier test would be taken for stored articles and spare the fetch, so the folder
// is emptied, and the noted requests with it.
beforeEach(async () => {
  server.takeRequests();
  await documents.remove(documents.root);
});

/**
 * The given settings come last, so a test can replace the interface, the server or the template.
 */
function open(epaper: object = {}) {
  const article = '/a/<uuid>?s=Folvex2Html&channel=<channel>&x=1';
  return openTestStore({ epaper: { interface: 'zarn', servername: server.root, article, ...epaper } });
}

/**
 * The least XML that gives an article here; an empty publication leaves it without a day of its
 * own.
 */
const article = (title: string, publication = '', media = '') => ({
  body: `<channel name="Online"><meta><publication>${publication}</publication></meta>
    <element name="title">${title}</element>${media}</channel>`,
});
/**
 * The template as filled in with the default stylesheet. It has no ticket, because only the test
 * of the addresses sets one.
 */
const pathOf = (id: string) => `/a/${encodeURIComponent(id)}?s=online.xsl&channel=Online&x=1`;
const read = async (path: string) => JSON.parse(await documents.readText(documents.root + path));

// The ampersand in the channel "O&P" has to arrive as %26, else it would begin a new parameter. In
// the last case the configured "C" isn't used, as the channel is the first parameter.
test.each<[string, object, { uuid: string; href?: string }, string]>([
  ['the template', {}, { uuid: 'a:b' }, '/a/a%3Ab?s=online.xsl&channel=O%26P&x=1&alf_ticket=T'],
  [
    'a configured channel',
    { articleChannel: 'C', articleStylesheet: 's' },
    { uuid: '1' },
    '/a/1?s=s&channel=C&x=1&alf_ticket=T',
  ],
  [
    'a channel that comes first',
    { article: '/a?channel=<channel>', articleChannel: 'C' },
    { uuid: '1' },
    '/a?channel=O%26P&alf_ticket=T',
  ],
])('the address comes from %s', async (_case, epaper, reference, expected) => {
  const store = await open(epaper);
  store.dispatch(setPlakorTicket('T'));
  expect(selectArticleUrl(store.getState(), reference, 'O&P')).toBe(server.root + expected);
  // An article's own address wins over the template and gets no ticket.
  expect(selectArticleUrl(store.getState(), { ...reference, href: 'http://own' }, 'O')).toBe('http://own');
});

it('files articles without a day under their own, each for itself', async () => {
  const store = await open();
  server.answers[pathOf('1')] = article('Eins', '2024-05-02T05:00');
  server.answers[pathOf('2')] = article('Zwei', '2024-05-03T05:00');
  // A leftover of another article in the folder for temporary files; none of the fetches may take
  // it for its own or remove it.
  await documents.write(`${documents.root}tmp/tempArticle.json`, '{"uuid":"0","title":"somebody else\'s"}');
  const fetchOne = (uuid: string) => store.dispatch(fetchArticleData(undefined, 'x', { uuid }, 'Online', false, true));
  // The three run at the same time, so they would mix up their contents if they shared a temporary
  // file. The third has no answer on the server and must fail without harming the others.
  const results = await Promise.all(['1', '2', '3'].map(fetchOne));
  expect(results).toMatchObject([{ data: { title: 'Eins' } }, { data: { title: 'Zwei' } }, { status: 'failed' }]);
  expect(await read('pubdays/2024-05-02/dyn/article/1.json')).toMatchObject({ title: 'Eins' });
  expect(await read('pubdays/2024-05-03/dyn/article/2.json')).toMatchObject({ title: 'Zwei' });
  // The day that was found in the article is also noted in the store, under the article's id.
  expect(store.getState().contentData.articlelist).toMatchObject({ 1: { pubday: '2024-05-02' } });
  expect(await documents.list(`${documents.root}tmp`)).toEqual(['tempArticle.json']);
});

// The day is missing from the first argument but stands in the link, so article and picture have
// to end up under the same day.
it('has the pictures of an article without a day where it looks for them', async () => {
  const store = await open({ interface: 'hugo', servername: `${server.root}/` });
  const assets = [{ type: 'PIC', url: `${server.root}/pic`, meta: { assetExternalId: 5 } }];
  const answer = { count: 1, articles: [{ articleId: 7, title: 'T', assets }] };
  server.answers['/editions/101/2024-05-02/article/7'] = { body: JSON.stringify(answer) };
  server.answers['/pic'] = { body: 'picture' };
  const link = { uuid: '7', pubday: '2024-05-02' };
  await store.dispatch(fetchArticleData(undefined, '101', link, 'Online', false, true));
  const [picture] = (await read('pubdays/2024-05-02/dyn/article/7.json')).mediadata;
  // The address is read from the stored file, as a reader would, and must lead to a picture that
  // exists.
  expect(await documents.exists(picture.url)).toBe(true);
});

it('answers from the device, and anew when forced', async () => {
  const store = await open();
  // One picture without an extension, one that the server doesn't have, and one whose path ends in
  // no usable file name.
  const images = ['/i/one?w=1', '/i/missing.png', '/i/..'].map((url) => `<mediaobject type="image" url="${url}"/>`);
  server.answers[pathOf('a:b')] = article('Alt', '2024-05-02T05:00', images.join(''));
  server.answers['/i/one?w=1'] = { body: 'picture' };
  const load = (force: boolean, online: boolean) =>
    store.dispatch(fetchArticleData('2024-05-02T07:00', 'Süd', { uuid: 'a:b' }, 'Online', force, online));

  // Nothing is stored yet and the device is offline, so there is neither an article nor a failure.
  expect(await load(false, false)).toBeUndefined();
  expect(await load(false, true)).toMatchObject({ uuid: 'a:b', channel: 'Online', data: { title: 'Alt' } });
  // The first picture alone is kept, with .jpg added. The folder also shows that the time is cut
  // off the day and that "Süd" is written as "Sued".
  expect(await documents.list(`${documents.root}pubdays/2024-05-02/Sued/image`)).toEqual(['one.jpg']);
  // The server has a newer article from here on, which the stored one hides until a fetch is
  // forced.
  server.answers[pathOf('a:b')] = article('Neu');
  expect(await load(false, false)).toMatchObject({ data: { title: 'Alt' } });
  expect(await load(true, true)).toMatchObject({ data: { title: 'Neu' } });
  // Half a file can't be parsed, so it is fetched again although nobody forces it. The colon of
  // the id is an underscore in the file name.
  await documents.write(`${documents.root}pubdays/2024-05-02/Sued/article/a_b.json`, '{"half');
  expect(await load(false, true)).toMatchObject({ data: { title: 'Neu' } });
  // Forgets the requests made so far, so that the last check sees those of the loop alone.
  server.takeRequests();
  // An id that is absent, empty or has a slash can't name a file; it ends the fetch before the
  // server is asked.
  for (const uuid of [undefined, '', '../x']) {
    expect(await store.dispatch(fetchArticleData('2024-05-02', 'a', { uuid }, 'Online', false, true))).toBeUndefined();
  }
  expect(server.takeRequests()).toEqual([]);
});

it('keeps a bookmarked article apart from its edition', async () => {
  const store = await open({ interface: 'hugo', servername: `${server.root}/` });
  const assets = [{ type: 'PIC', url: `${server.root}/pic`, meta: { assetExternalId: 5, assetCaption: 'c' } }];
  const answer = { count: 1, articles: [{ articleId: 7, title: 'T', department: 'D', assets }] };
  server.answers['/editions/101/2024-05-02/article/7'] = { body: JSON.stringify(answer) };
  server.answers['/pic'] = { body: 'picture' };
  const bookmark = { uuid: '7', pubday: '2024-05-02', edition: '101' };
  const result = await store.dispatch(fetchArticleBookmarkData(bookmark, 'Online', false, true));
  expect(result).toMatchObject({ data: { uuid: '7', kicker: 'D', pubday: '2024-05-02' } });
  // The picture is named after its external id and lies beside the bookmarks, not in the folder of
  // the edition.
  const picture = `${documents.root}bookmarks/image/5.jpg`;
  expect(await read('bookmarks/7')).toMatchObject({ title: 'T', mediadata: [{ type: 'localimage', url: picture }] });
  expect(await documents.exists(picture)).toBe(true);

  // The server answers properly but has no such article. That is no failure: the result names the
  // id, and no file is written.
  server.answers['/editions/101/2024-05-02/article/8'] = { body: '{"count":0,"articles":[]}' };
  const missing = { ...bookmark, uuid: '8' };
  expect(await store.dispatch(fetchArticleBookmarkData(missing, 'Online', false, true))).toMatchObject({ uuid: '8' });
  expect(await documents.exists(`${documents.root}bookmarks/8`)).toBe(false);
});

/**
 * The title may come from either of two names; the records below have no headline, so the second
 * one serves.
 */
const settings = [
  { name: 'title', map: ['headline', 'title'] },
  { name: 'kicker', map: 'kicker' },
  { name: 'teaser', map: 'teaser' },
  { name: 'story', map: 'body' },
];

// Two words of the story are kept, and the dots show that more follows. A story of just two words
// gets none, while a record without texts gives the dots alone.
test.each([
  [{ title: ' <b>Titel</b>', kicker: 'K' }, 'Titel'],
  [{ title: '', kicker: 'Rat &amp; Tat' }, 'Rat & Tat'],
  [{ body: '<p>Es war einmal</p>' }, 'Es war …'],
  [{ body: 'Es war' }, 'Es war'],
  [{}, '…'],
])('the title of %j', (record, title) => {
  expect(buildArticleTitle(record, settings)).toBe(title);
});

it('reads titles from the file of an article', async () => {
  const titleOf = (uuid: string) => getArticleTitle({ uuid }, '2024-05-02', 'a', settings);
  await documents.write(`${documents.root}pubdays/2024-05-02/a/article/1.json`, '{"title":"<i>T</i>","teaser":"t"}');
  // The title keeps its markup, the short title loses it.
  expect(await titleOf('1')).toEqual({ title: '<i>T</i>', kicker: undefined, teaser: 't', shortTitle: 'T' });
  expect(await titleOf('2')).toBeUndefined();
});

// A dot in a folder's name is no extension, so "a.b/c" still gets one.
test.each([
  ['a/b', 'a/b.jpg'],
  ['a/b.png', 'a/b.png'],
  ['a.b/c', 'a.b/c.jpg'],
  [undefined, undefined],
])('the picture %s is stored as %s', (path, stored) => {
  expect(imageUrlWithExtension(path)).toBe(stored);
});

it('makes a list of several articles only', () => {
  const node = { attribute: { xmdId: '1', name: 'Online' }, channel: { Title: 'T', publication: 'p' } };
  // A single node gives no list; the same node twice does, without being merged.
  expect(getArticleList([node])).toBeUndefined();
  expect(getArticleList([node, node])?.[1]).toMatchObject({ uuid: '1', title: 'T', channel: 'Online', pubday: 'p' });
});
