import { openTestStore } from '@/backends/openTestStore.testing';
import { startTestServer } from '@/files/testServer.testing';
import { documents } from '@/platform/documents';
import { setArticleData } from '@/store/slices/contentData';
import { loadArticle } from './loadArticle';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
  const body = (title: string) =>
    `<channel name="Online"><meta><publication>2027-01-15T05:00</publication></meta><element name="title">${title}</element></channel>`;
  server.answers['/a/1'] = { body: body('Vom Server') };
});
afterAll(() => server.stop());
beforeEach(() => documents.remove(documents.root));

const open = () => openTestStore({ epaper: { interface: 'zarn', servername: server.root, article: '/a/<uuid>' } });
const article = { uuid: '1' };
const place = { article, pubday: '2027-01-15', edition: 'stadt', channel: 'Online', force: false };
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
  store.dispatch(setArticleData('2027-01-15', 'Online', '1', { pubday: '2027-01-15' }));
  expect((await store.dispatch(loadArticle({ ...place, online })))?.title).toBe(expected);
});

test('a file that nobody has marked is read, also without a network', async () => {
  const store = await open();
  await documents.write(file, '{"title":"Vom Gerät"}');
  expect((await store.dispatch(loadArticle({ ...place, online: false })))?.title).toBe('Vom Gerät');
});

test('an article without a day is found again under the day that it got', async () => {
  const store = await open();
  const options = { ...place, pubday: undefined };
  expect((await store.dispatch(loadArticle({ ...options, online: true })))?.title).toBe('Vom Server');
  expect((await store.dispatch(loadArticle({ ...options, online: false })))?.title).toBe('Vom Server');
});

test('what is asked for anew comes from the server, else from the device', async () => {
  const store = await open();
  await documents.write(file, '{"title":"Vom Gerät"}');
  expect((await store.dispatch(loadArticle({ ...place, online: true })))?.title).toBe('Vom Gerät');
  expect((await store.dispatch(loadArticle({ ...place, online: false, force: true })))?.title).toBe('Vom Gerät');
  expect((await store.dispatch(loadArticle({ ...place, online: true, force: true })))?.title).toBe('Vom Server');
});
