/*
 * Runs the functions for stored editions against real files in the test documents folder. Each
 * test starts from the same set of complete, incomplete and unrelated folders, and spies make
 * single file operations fail where an error is the point.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { getEditionExistsFile, getEditionPreviewFolder, getPubdayEditionFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { setPaperConfig } from '@/store/slices/paperConfig';
import { deleteAllEditions } from './deleteAllEditions';
import { findIssue } from './findIssue';
import { measureStoredEditions } from './measureStoredEditions';
import { readLocalEditions, writeSize } from './readLocalEditions';

/**
 * Deliberately not in alphabetical order, so the tests can tell the configured order from a sorted
 * one. The name with a space and an umlaut also goes through the paths.
 */
const editions = [
  { name: 'Süd Stadt', title: 'Südstadt' },
  { name: 'nord', title: 'Nord' },
];
/**
 * The default only satisfies the type, as the array has a first element.
 */
const [south = { name: '' }] = editions;
const base = `${documents.root}pubdays/`;

/** An edition on the device, 1,000 bytes and its marker large. */
async function store(pubday: string, edition: string, hasCover = true): Promise<void> {
  const folder = getPubdayEditionFolder(pubday, edition);
  await documents.write(`${folder}page/1.pdf`, 'x'.repeat(1000));
  // findIssue reads this record: it takes the uuid only if the edition in the record matches the
  // one it looks for.
  await documents.write(`${folder}edition/${pubday}-u.json`, JSON.stringify({ edition, pubday, uuid: `${pubday}-u` }));
  if (hasCover) await documents.write(`${getEditionPreviewFolder(pubday, edition)}cover.jpg`, '');
  // This marker makes an edition count as complete. The one for 2026-05-03 below is written
  // without it and must not be listed.
  await documents.write(getEditionExistsFile(pubday, edition), 'exists');
}

beforeEach(async () => {
  // Files outlive a test, so the folder is cleared before it is filled again.
  await documents.remove(base);
  await store('2026-05-01', 'nord', false);
  await store('2026-05-02', 'nord');
  await store('2026-05-02', 'Süd Stadt');
  // Complete on the device but not among the configured editions, so it must not turn up in a
  // list.
  await store('2026-05-02', 'vergangen');
  // Half an edition, and a folder that is no day.
  await documents.write(`${getPubdayEditionFolder('2026-05-03', 'nord')}page/1.pdf`, 'x');
  await documents.makeFolder(`${base}.cache`);
});
afterEach(() => jest.restoreAllMocks());

it('lists complete editions, newest day first and in the configured order', async () => {
  const list = await readLocalEditions(editions);
  expect(list.map((entry) => [entry.index, entry.publicationDay, entry.editionTitle])).toEqual([
    [0, '2026-05-02', 'Südstadt'],
    [1, '2026-05-02', 'Nord'],
    [2, '2026-05-01', 'Nord'],
  ]);
  // The last entry was stored without a cover, so its preview doesn't point to one.
  expect(list.map(({ preview }) => preview.endsWith('/editionPreviews/cover.jpg'))).toEqual([true, true, false]);
  expect(list[0]?.size).toBeGreaterThan(1000);
});

it('leaves out what can’t be read', async () => {
  // Bound before the spy is set, so that the mock can pass other folders on to the real method
  // without calling itself.
  const folderSize = documents.folderSize.bind(documents);
  jest.spyOn(documents, 'folderSize').mockImplementation(async (address) => {
    if (address.includes('2026-05-01')) throw new Error('refused');
    return folderSize(address);
  });
  expect(await readLocalEditions(editions)).toHaveLength(2);
  // Folders are measured from the newest day on. The two of 2026-05-02, each with a page of 1,000
  // bytes and its record, are counted before 2026-05-01 fails, and their sum is kept.
  expect(await measureStoredEditions(editions)).toBeGreaterThan(2000);
  jest.spyOn(documents, 'list').mockRejectedValue(new Error('refused'));
  expect(await readLocalEditions(editions)).toEqual([]);
});

it.each([
  [49_999, '0 MB'],
  [50_000, '0.1 MB'],
  [12_345_678, '12.3 MB'],
  [12_000_000, '12 MB'],
])('writes %i bytes as %s', (bytes, text) => expect(writeSize(bytes)).toBe(text));

it('finds the issue of a stored edition that the issue list lacks, without a network', async () => {
  const { dispatch, getState } = await openTestStore({ epaper: { interface: 'zarn' } });
  const issue = await dispatch(findIssue(south, '2026-05-02', false));
  expect(issue).toMatchObject({ name: 'Süd Stadt', publicationDay: '2026-05-02', uuid: '2026-05-02-u' });
  // Identity, not just equality: the issue was added to the list in the store and is returned from
  // there.
  expect(getEditionInfo(getState().paperData.editions.publicationList, 'Süd Stadt', '2026-05-02')).toBe(issue);
  // Only the other edition is stored for that day, so neither the list nor the device has an
  // answer.
  expect(await dispatch(findIssue(south, '2026-05-01', false))).toBeUndefined();
});

it('says that all editions are gone only when they are', async () => {
  const { dispatch } = await openTestStore({});
  dispatch(setPaperConfig([{ name: 'p', Editions: editions }]));
  // With removal refused the folders stay, so the answer must be false. Once the real method is
  // back, the same call succeeds.
  const remove = jest.spyOn(documents, 'remove').mockRejectedValue(new Error('refused'));
  expect(await dispatch(deleteAllEditions())).toBe(false);
  remove.mockRestore();
  expect(await dispatch(deleteAllEditions())).toBe(true);
  expect(await documents.list(base)).toEqual([]);
  expect(await measureStoredEditions(editions)).toBe(0);
});
