/*
 * Checks the paths built for editions, articles, pictures and static files, and that names from
 * outside can't lead out of their folder. Ordinary cases compare whole paths, so a changed naming
 * rule shows here before stored files can no longer be found.
 */
import { documents } from '@/platform/documents';
import {
  buildArticleUriByPubdayAndUuid,
  buildBookmarkUri,
  buildImageUriByFolderAndUrl,
  getInterstitialsFolder,
} from './folders/filePaths';
import {
  buildArticleMP3,
  buildLocalStaticFileId,
  buildLocalStaticFileUri,
  getEditionExistsFile,
  getEditionPreviewFile,
  getFilenameByUrl,
  getPdfPathWithId,
  getPubdayEditionFolder,
} from './paths';

const day = `${documents.root}pubdays/2025-12-22/`;

// The folder gets the rewritten edition name, but the marker file in it keeps "Süd Ausgabe" as
// given. A run of blanks becomes a single underscore. Static files keep the query in their names,
// while `getFilenameByUrl` drops it; an address ending in a slash names no file.
test.each([
  [getPubdayEditionFolder('2025-12-22', 'Süd Ausgabe'), `${day}Sued_Ausgabe/`],
  [getPubdayEditionFolder('2025-12-22', 'a  b\tc'), `${day}a_b_c/`],
  [getPubdayEditionFolder('2025-12-22', undefined), `${day}undefined/`],
  [getEditionExistsFile('2025-12-22', 'Süd Ausgabe'), `${day}Sued_Ausgabe/2025-12-22_Süd Ausgabe.exists`],
  [getEditionPreviewFile('2025-12-22', 'A', 7), `${day}A/editionPreviews/2025-12-22_A_7.jpg`],
  [getPdfPathWithId('2025-12-22', 'A', 7), `${day}A/pdf/7.pdf`],
  [getPdfPathWithId('2025-12-22', 'A', 7, 'jpg'), `${day}A/pdf/7.jpg`],
  [getPdfPathWithId('2025-12-22', 'A', 7, 'image/png'), `${day}A/pdf/7.image_png`],
  [buildArticleMP3('2025-12-22T05:00', 'A', 'x:y'), `${day}A/article/x_y.mp3`],
  [getFilenameByUrl('https://example.org/img/a.png?w=300'), 'a.png'],
  [getFilenameByUrl('a.png'), 'a.png'],
  [buildLocalStaticFileUri('https://example.org/logo.png?v=1'), `${documents.root}static/logo.png?v=1`],
  [buildLocalStaticFileId('/img/logo.png'), '/static/logo.png'],
  [buildLocalStaticFileUri('https://example.org/'), undefined],
])('path %#', (path, expected) => {
  expect(path).toBe(expected);
});

// The time behind the day is cut off, and colons in the uuid become underscores. The trailing
// slash of "4711/" must not be taken for a second folder.
test('the article folder is made with the path', async () => {
  const path = await buildArticleUriByPubdayAndUuid('2025-12-22T05:00', 'A', 'x:y:z');
  expect(path).toBe(`${day}A/article/x_y_z.json`);
  expect(await documents.exists(`${day}A/article`)).toBe(true);
  expect(await getInterstitialsFolder('2025-12-22', '4711/')).toBe(`${day}interstitials/4711/`);
});

// The builders are wrapped in functions, since a direct call would throw while the table is being
// set up.
test.each([
  ['a day', () => getPubdayEditionFolder('..', 'A')],
  ['an empty day', () => getPubdayEditionFolder('', 'A')],
  ['an edition', () => getPubdayEditionFolder('2025-12-22', '../..')],
  ['an empty edition', () => getPubdayEditionFolder('2025-12-22', '')],
  ['a page', () => getPdfPathWithId('2025-12-22', 'A', '../7')],
  ['an image', () => buildImageUriByFolderAndUrl(day, 'https://example.org/..')],
  ['a bookmark', () => buildBookmarkUri('../../secret')],
  ['an article', () => buildArticleUriByPubdayAndUuid('2025-12-22', 'A', '../x')],
  ['an interstitial', () => getInterstitialsFolder('2025-12-22', '../')],
])('%s cannot lead to another folder', async (_name, build) => {
  // The async function turns an immediate throw into a rejection, so one check fits builders with
  // and without a promise.
  await expect(async () => build()).rejects.toThrow("can't be a file name");
});
