/*
 * Covers the way from a tapped box to its picture: listAds chooses the ads, cropBox computes the
 * cut, and findAdPicture finds or makes the picture. The first two are plain calculations on
 * boxes. For the third, downloading, measuring and drawing are mocked while files are written
 * through documents, so the tests can tell by address and content where a picture came from.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import type { PageBox } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { measureImage } from '@/platform/imageSize';
import { renderPageImage } from '@/platform/pageImage';
import { setUsePdf } from '@/store/slices/session';
import { combineBoxes } from '../pageViews/pageGeometry';
import { cropBox } from './cropBox';
import { findAdPicture } from './findAdPicture';
import { listAds } from './listAds';

// Jest hoists these calls above the imports, so findAdPicture already gets the mocks. They do
// nothing until beforeEach gives them their behaviour.
jest.mock('@/platform/downloads', () => ({ download: jest.fn() }));
jest.mock('@/platform/imageSize', () => ({ measureImage: jest.fn() }));
jest.mock('@/platform/pageImage', () => ({ renderPageImage: jest.fn() }));

const page = { width: 1000, height: 1500 };
const picture = { width: 2000, height: 3000 };

test('a box is cut out of its page as large as it fits', () => {
  const box = { x: '500', y: '750', width: 250, height: 375 };
  // The box fits by the smaller of 300 / 250 = 1.2 and 600 / 375 = 1.6. Times 1.2 it is 300 by
  // 450, the whole page is 1200 by 1800, and the box's corner at 500, 750 moves the picture by
  // -600 and -900.
  const crop = { size: { width: 300, height: 450 }, picture: { x: -600, y: -900, width: 1200, height: 1800 } };
  expect(cropBox(box, page, picture, { width: 300, height: 600 })).toEqual(crop);
  // The original size wins over the box's own numbers, so the crop is the same although the box
  // claims to be 1 by 1.
  const moved = { x: 0, y: 0, width: 1, height: 1, orgSize: box };
  expect(cropBox(moved, page, picture, { width: 300, height: 600 })).toEqual(crop);
  expect(cropBox(box, { width: 0, height: 1500 }, picture, page)).toBeUndefined();
});

// The numbers are the width of the left page, then the ad's x and width within the right page.
test.each([
  ['at its left edge', 1000, 0, 1000],
  ['that is wider than the left one', 1000, 0, 1001],
  ['that is narrower', 1000, 0, 800],
  ['in its middle', 1000, 300, 500],
  ['beyond its edge', 1000, -4, 300],
])('an ad of a right page %s is cut out of that page', (_name, leftWidth, x, width) => {
  // Wide enough for the ad but at least 800: the ad of 1001 makes a page of 1001, while x -4 with
  // width 300 ends at 296 and gives 800.
  const right = { width: Math.max(x + width, 800), height: 1500 };
  const boxlist = [{ type: 'GR', boxId: 'a', x, y: 0, width, height: 1500 }];
  // The left page holds a box of the same position and size, which must not turn up among the ads
  // of the right one.
  const boxes = combineBoxes(
    { id: 'l', width: leftWidth, height: 1500, boxlist: [{ ...boxlist[0], boxId: 'l' }] },
    { id: 'r', ...right, boxlist },
  );
  const tapped = boxes.find(({ boxId }) => boxId === 'a') ?? {};
  const { ads } = listAds(boxes, tapped, { pageStart: leftWidth, ...right });
  expect(ads.map(({ boxId }) => boxId)).toEqual(['a']);
  // Whatever the size of the screen.
  for (let size = 300; size < 320; size++) {
    // The shift must be the same share of the drawn page as x is of the right page: x 300 of 800
    // moves the picture left by 0.375 of its width. An ad beyond the edge, at -4, moves it right
    // by 0.005. The comparison is approximate because of floating point.
    const crop = cropBox(ads[0] ?? {}, right, picture, { width: size, height: size });
    expect(crop?.picture.x).toBeCloseTo(((crop?.picture.width ?? 0) * -x) / right.width);
  }
});

const ad = (boxId: string, x = 0, type = 'GR'): PageBox => ({ boxId, x, type, name: 'Anzeige' });

// Each row gives the page's boxes, the tapped one, the expected ids in order and the index to
// start at. A box without an id is written as an empty text, hence the space before b in the
// second row.
test.each<[string, PageBox[], PageBox, string, number]>([
  ['all of a page', [ad('a'), ad('b'), ad('c')], ad('b'), 'a b c', 1],
  [
    'those with a name in common',
    [{ ...ad('a'), boxId: undefined }, ad('b')],
    { ...ad('x'), boxId: undefined },
    ' b',
    0,
  ],
  ['only those of the tapped page', [ad('a'), ad('b', 1200), ad('c', 1000)], ad('c', 1000), 'b c', 1],
  ['no articles', [ad('a', 0, 'AR'), ad('b')], ad('b'), 'b', 0],
  ['a graphic of another kind by itself', [{ ...ad('a'), name: 'A' }, ad('w', 0, 'W')], ad('w', 0, 'W'), 'w', 0],
])('ads to step through: %s', (_name, boxes, tapped, expected, start) => {
  // A tapped box at 1000 or more belongs to the right page, which then starts at 1000. In the
  // third row this drops a at 0 and keeps b and c, with c at index 1.
  const list = listAds(boxes, tapped, { pageStart: Number(tapped.x) >= 1000 ? 1000 : 0, width: 1000 });
  expect([list.ads.map(({ boxId }) => boxId ?? '').join(' '), list.start]).toEqual([expected, start]);
});

describe('the picture of a page', () => {
  const edition = { name: 'Stadt', publicationDay: '2026-05-14' };
  const folder = `${documents.root}pubdays/2026-05-14/Stadt`;
  const size = { width: 200, height: 300 };
  const write = (address: string, text: string) => documents.write(address, text);

  // Opens a store for each search, so a second search can't be answered from the state of the
  // first, only from something kept elsewhere, such as the file.
  async function find(id: string, files: { pdfUrl?: string; localPreview?: string }, config = {}, usePdf = true) {
    const store = await openTestStore({ pdfView: config });
    store.dispatch(setUsePdf(usePdf));
    return store.dispatch(findAdPicture({ edition, id, ...files }));
  }

  // Resetting clears the counted calls and the rejections set by single tests. The mocks for
  // downloading and drawing also write a file, since the search goes on to use what lies at that
  // address.
  beforeEach(() => {
    jest.mocked(measureImage).mockReset().mockResolvedValue(size);
    jest
      .mocked(download)
      .mockReset()
      .mockImplementation(async (_url, to) => {
        await write(to, 'picture');
        return { status: 200, headers: {}, size: 7, beginning: new Uint8Array() };
      });
    jest
      .mocked(renderPageImage)
      .mockReset()
      .mockImplementation(async (file) => {
        await write(`${file}.0.jpg`, 'drawn');
        return { address: `${file}.0.jpg`, ...size };
      });
  });

  // The query is joined with & when the address already has a question mark, otherwise with a
  // question mark. LOWRES is used unless detailimage names a value for the platform; the one under
  // pageimage doesn't count, as the third row shows.
  test.each([
    ['a', 'https://paper.example/p.pdf?a=1', { detailimage: { android: 'HIGHRES' } }, '&tn=HIGHRES'],
    ['b', 'https://paper.example/p.pdf', {}, '?tn=LOWRES'],
    ['c', 'https://paper.example/p.pdf', { detailimage: {}, pageimage: { android: 'MEDIUM' } }, '?tn=LOWRES'],
  ])('of page %s comes from the server, once', async (id, pdfUrl, config, query) => {
    const found = await find(id, { pdfUrl }, config);
    expect(found).toEqual({ address: `${folder}/ads/${id}.jpg`, ...size });
    expect(await find(id, { pdfUrl }, config)).toEqual(found);
    // Two searches, but a single download: the second one used the picture kept under the page's
    // id.
    expect(jest.mocked(download).mock.calls.map(([url]) => url)).toEqual([pdfUrl + query]);
  });

  test('is drawn from a PDF on the device and kept', async () => {
    const found = await find('own', { pdfUrl: `${folder}/pdf/own.pdf` });
    expect(found).toEqual({ address: `${folder}/ads/own.jpg`, ...size });
    // The mock wrote this text beside the PDF, so finding it here shows that the drawn picture
    // itself was taken over into the ads folder.
    expect(await documents.readText(`${folder}/ads/own.jpg`)).toBe('drawn');
    expect(download).not.toHaveBeenCalled();
  });

  test('is the page itself where pages are pictures', async () => {
    const localPreview = `${folder}/pdf/page.jpg`;
    // With usePdf off the address stays that of the preview; no second picture is put into the ads
    // folder.
    expect(await find('image', { pdfUrl: 'https://paper.example/p.pdf', localPreview }, {}, false)).toEqual({
      address: localPreview,
      ...size,
    });
  });

  test('is drawn from the page when the server has none', async () => {
    const files = { pdfUrl: 'https://paper.example/p.pdf', localPreview: `${folder}/pdf/last.pdf` };
    jest.mocked(download).mockRejectedValue(new Error('no network'));
    expect(await find('last', files)).toMatchObject({ address: `${folder}/ads/last.jpg` });
    jest.mocked(renderPageImage).mockRejectedValue(new Error('damaged'));
    // Uses another id on purpose, as the picture kept for "last" would otherwise be found. When
    // neither the server nor the drawing delivers, the search resolves to undefined and doesn't
    // reject.
    expect(await find('none', files)).toBeUndefined();
  });
});
