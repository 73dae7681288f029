/*
 * Builds real zip archives in the documents folder, unpacks them and looks at what was written.
 * One test follows articles, pictures and titles through a mixed archive with a broken file in it;
 * the other uses names that would lead out of the target folders.
 */
import { strToU8, zipSync } from 'fflate';
import { getPubdayEditionFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { unpackHugoZip } from './unpackHugoZip';

const folder = getPubdayEditionFolder('2024-05-02', 'Süd');
const readJson = async (file: string) => JSON.parse(await documents.readText(file));

describe("the archive of a page's articles", () => {
  const archive = `${documents.root}page.zip`;
  const [articles, images] = [`${folder}article/`, `${folder}image/`];
  const unpack = async (files: Record<string, string>) => {
    // Cleared first, so that the listings below show the files of this archive alone.
    await documents.remove(folder);
    const zip = Object.entries(files).map(([name, content]) => [name, strToU8(content)]);
    await documents.write(archive, new Uint8Array(zipSync(Object.fromEntries(zip))));
    return unpackHugoZip(archive, articles, images);
  };

  it('becomes article files, pictures and titles', async () => {
    // One asset of each sort: a picture with a file in the archive, an unknown kind, and a sound
    // that has just a project id.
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
    // "3.json" can't be parsed and gives neither an article nor a title. Both pictures count,
    // although no article names the second. An empty title becomes undefined, and the short title
    // then takes two words of the body.
    expect(unpacked).toEqual({
      countArticles: 2,
      countImages: 2,
      titles: [
        { title: 'B & C', shortTitle: 'B & C', uuid: '1' },
        { title: undefined, shortTitle: 'one two …', uuid: '2' },
      ],
    });
    expect(await documents.list(articles)).toEqual(['1.json', '2.json']);
    // Picture 7 gets its ending from the article, while 8 keeps its bare id.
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
    // The first asset leads out through its id and the second through its ending; the third is
    // harmless and shows that the rest still goes on.
    const assets = [asset('../../../static/logo', 'png'), asset('7', '/../../../x'), asset('8', 'png')];
    const article = JSON.stringify({ articleId: 1, assets });
    await unpack({ '1.json': article, '../2.json': article, 'assets/7': 'x', 'assets/8': 'y', 'assets/../9': 'z' });
    // "../2.json" is read like any article, but its name is refused when the file is to be
    // written.
    expect(await documents.list(articles)).toEqual(['1.json']);
    expect((await readJson(`${articles}1.json`)).mediadata).toEqual([
      {},
      {},
      expect.objectContaining({ type: 'localimage' }),
    ]);
    // The ending of picture 7 was refused, so no article names it and it is stored under its id.
    // "../9" is refused as an id as well.
    expect(await documents.list(images)).toEqual(['7', '8.png']);
  });
});
