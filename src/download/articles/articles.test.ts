/*
 * Downloads an edition's article archive from a local test server and looks at what ends up in the
 * documents folder. The tests share one server but open a store each, because the address template
 * is part of the store's configuration. What the server sends is set by path before the download
 * is dispatched.
 */
import { strToU8, type Zippable, zipSync } from 'fflate';
import { openTestStore } from '@/backends/openTestStore.testing';
import { startTestServer } from '@/files/testServer.testing';
import { getPubdayEditionFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { setAppID } from '@/store/slices/settingsReducer';
import { buildArticleZipUrl, loadNewsstandArticleZipFile } from './loadNewsstandArticleZipFile';

const edition = { pubday: '2024-05-02', edition: 'Süd', paper: 'p', tenant: 't' };
const folder = getPubdayEditionFolder(edition.pubday, edition.edition);
const readJson = async (file: string) => JSON.parse(await documents.readText(file));

describe("the archive of an edition's articles", () => {
  let server: Awaited<ReturnType<typeof startTestServer>>;
  beforeAll(async () => {
    server = await startTestServer();
  });
  afterAll(() => server.stop());

  const openStore = async (newsstandzip?: string) => {
    // The server name ends in "/a", so a template such as "/<pubday>.zip" is requested as
    // "/a/20240502.zip", the path the answers below are set under.
    const store = await openTestStore({ globalPurchase: { newsstandzip, servername: `${server.root}/a` } });
    store.dispatch(setAppID('app'));
    return store;
  };
  const xml = (title: string) =>
    `<channel name="Online"><element name="title">${title}</element><element name="body"><p>x</p></element></channel>`;
  const serve = (path: string, files: Zippable) => {
    server.answers[path] = { body: Buffer.from(zipSync(files)) };
  };

  it('has its address from the configuration', async () => {
    const urlOf = async (template?: string) => buildArticleZipUrl((await openStore(template)).getState(), edition);
    expect(await urlOf('/<paper>/<edition>/<pubday>/<type>?<edition>&<tenant>')).toBe(
      `${server.root}/a/p/Süd/20240502/article?Süd&t`,
    );
    // A template with a scheme of its own is not put behind the configured server name.
    expect(await urlOf('http://x/<type>')).toBe('http://x/article');
    expect(await urlOf()).toBeUndefined();
  });

  it('becomes article files and pictures', async () => {
    const store = await openStore('/<pubday>.zip');
    // The broken "6.xml" and the "readme" without an ending must not make the whole import reject.
    serve('/a/20240502.zip', {
      'article/5_Online.xml': strToU8(xml('five')),
      'article/6.xml': strToU8('<channel'),
      'article/readme': strToU8(''),
      'image/a': strToU8('picture'),
      'image/b.png': strToU8('picture'),
    });
    await store.dispatch(loadNewsstandArticleZipFile(edition));
    // The channel is dropped from the file name, "5.json", but stays in the uuid, "5_Online".
    expect(await readJson(`${folder}article/5.json`)).toMatchObject({
      uuid: '5_Online',
      title: 'five',
      body: '<p>x</p>',
    });
    expect(await documents.list(`${folder}image/`)).toEqual(expect.arrayContaining(['a.jpg', 'b.png']));
    // Nothing may stay behind in the temporary folder once the import is over.
    expect(await documents.list(`${documents.root}tmp/`)).toEqual([]);
  });

  it.each([
    ['no archive', { body: 'no archive' }],
    ['an error', { status: 500 }],
  ])('counts as failed when the server sends %s', async (_name, answer) => {
    server.answers['/a/broken.zip'] = answer;
    const store = await openStore('/broken.zip');
    await expect(store.dispatch(loadNewsstandArticleZipFile(edition))).rejects.toThrow();
  });
});
