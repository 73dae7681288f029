/*
 * Checks how an ad's box gets its link from an article file, stored as JSON or XML, or fetched
 * first. The download is mocked, while the files are really written and read.
 */
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { getMediaUrlFromArticle } from './mediaUrl';

jest.mock('@/platform/downloads', () => ({ download: jest.fn() }));

const edition = { publicationDay: '2025-12-22', name: 'A' };
const file = (uuid: string) => `${documents.root}pubdays/2025-12-22/A/article/${uuid}.json`;
const box = (uuid: string) => ({ uuid, type: 'GR', mediaUrl: 'before' });

// The first column serves as uuid and so as file name. JSON without a link keeps the earlier
// address, XML without one clears it, and a damaged text leaves the box alone.
test.each([
  ['json', '{"mediadata": [{"type": "image", "url": "i"}, {"type": "link", "url": "l"}]}', 'l'],
  ['json-without-link', '{"mediadata": [{"type": "image", "url": "i"}]}', 'before'],
  ['xml', '<channel><mediaobject url="x"/></channel>', 'x'],
  ['xml-without-link', '<channel/>', undefined],
  ['damaged', '<channel', 'before'],
])('the link of an ad with %s', async (uuid, text, expected) => {
  await documents.write(file(uuid), text);
  expect(await getMediaUrlFromArticle('', box(uuid), edition)).toEqual({ ...box(uuid), mediaUrl: expected });
  // A stored file must be used without asking the network.
  expect(download).not.toHaveBeenCalled();
});

test('a missing article is fetched; a refusal leaves the box as it is', async () => {
  // Like a real download, the mock leaves its result in the target file; for "bad" it writes none,
  // so the later read fails.
  jest.mocked(download).mockImplementation(async (url, to) => {
    if (url.endsWith('good')) await documents.write(to, '{"mediadata": [{"type": "link", "url": "l"}]}');
    return { status: url.endsWith('good') ? 200 : 404, headers: {}, size: 0, beginning: new Uint8Array() };
  });
  expect(await getMediaUrlFromArticle('https://example.org/<uuid>', box('good'), edition)).toMatchObject({
    mediaUrl: 'l',
  });
  expect(await getMediaUrlFromArticle('https://example.org/<uuid>', box('bad'), edition)).toEqual(box('bad'));
});
