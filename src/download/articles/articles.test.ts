import { strToU8, type Zippable, zipSync } from 'fflate';
import { openTestStore } from '@/backends/openTestStore.testing';
import { startTestServer } from '@/files/testServer.testing';
import { getPubdayEditionFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { setAppID } from '@/store/slices/settingsReducer';
import { buildArticleZipUrl, loadNewsstandArticleZipFile } from './loadNewsstandArticleZipFile';
import { unpackHugoZip } from './unpackHugoZip';

const edition = { pubday: '2024-05-02', edition: 'Süd', paper: 'p', tenant: 't' };
const folder = getPubdayEditionFolder(edition.pubday, edition.edition);
const readJson = async (file: string) => JSON.parse(await documents.readText(file));

describe("the archive of a page's articles", () => {
  const archive = `${documents.root}page.zip`;
  const [articles, images] = [`${folder}article/`, `${folder}image/`];
  const unpack = async (files: Record<string, string>) => {
    await documents.remove(folder);
    const zip = Object.entries(files).map(([name, content]) => [name, strToU8(content)]);
    await documents.write(archive, new Uint8Array(zipSync(Object.fromEntries(zip))));
    return unpackHugoZip(archive, articles, images);
  };

  it('becomes article files, pictures and titles', async () => {
    const assets = [
      { assetType: 'PIC', assetId: 7, type: 'png', assetCaption: 'c' },
      { assetType: 'MAP' },
      { assetType: 'AUDIO', assetAudioProjectId: 9 },
    ];
    const unpacked = await unpack({
      '1.json': JSON.stringify({ articleId: 1, title: '<b>B &amp; C</b>', body: 'b', assets }),
      '2.json': JSON.stringify({ articleId: 2, title: '', body: '<p>one two three</p>' }),
      '3.json': '{',
      'assets/7': 'picture',
      'assets/8': 'nobody names it',
      'other.txt': '',
    });
    expect(unpacked).toEqual({
      countArticles: 2,
      countImages: 2,
      titles: [
        { title: 'B & C', shortTitle: 'B & C', uuid: '1' },
        { title: undefined, shortTitle: 'one two …', uuid: '2' },
      ],
    });
    expect(await documents.list(articles)).toEqual(['1.json', '2.json']);
    expect(await documents.list(images)).toEqual(['7.png', '8']);
    expect(await readJson(`${articles}1.json`)).toMatchObject({
      channel: 'Online',
      uuid: '1',
      mediadata: [{ type: 'localimage', url: `${images}7.png`, caption: 'c' }, {}, { type: 'audio', projectid: 9 }],
      modified: '',
    });
  });

  it('cannot write anywhere else', async () => {
    const asset = (assetId: string, type: string) => ({ assetType: 'PIC', assetId, type });
    const assets = [asset('../../../static/logo', 'png'), asset('7', '/../../../x'), asset('8', 'png')];
    const article = JSON.stringify({ articleId: 1, assets });
    await unpack({ '1.json': article, '../2.json': article, 'assets/7': 'x', 'assets/8': 'y', 'assets/../9': 'z' });
    expect(await documents.list(articles)).toEqual(['1.json']);
    expect((await readJson(`${articles}1.json`)).mediadata).toEqual([
      {},
      {},
      expect.objectContaining({ type: 'localimage' }),
    ]);
    expect(await documents.list(images)).toEqual(['7', '8.png']);
  });
});

describe("the archive of an edition's articles", () => {
  let server: Awaited<ReturnType<typeof startTestServer>>;
  beforeAll(async () => {
    server = await startTestServer();
  });
  afterAll(() => server.stop());

  const openStore = async (newsstandzip?: string) => {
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
    expect(await urlOf('http://x/<type>')).toBe('http://x/article');
    expect(await urlOf()).toBeUndefined();
  });

  it('becomes article files and pictures', async () => {
    const store = await openStore('/<pubday>.zip');
    serve('/a/20240502.zip', {
      'article/5_Online.xml': strToU8(xml('five')),
      'article/6.xml': strToU8('<channel'),
      'article/readme': strToU8(''),
      'image/a': strToU8('picture'),
      'image/b.png': strToU8('picture'),
    });
    await store.dispatch(loadNewsstandArticleZipFile(edition));
    expect(await readJson(`${folder}article/5.json`)).toMatchObject({
      uuid: '5_Online',
      title: 'five',
      body: '<p>x</p>',
    });
    expect(await documents.list(`${folder}image/`)).toEqual(expect.arrayContaining(['a.jpg', 'b.png']));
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
