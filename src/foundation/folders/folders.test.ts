import { utimesSync } from 'node:fs';
import { documents } from '@/platform/documents';
import { deleteAllPubdays, deletePubday, deletePubdayEdition } from './deletions';
import { sufficientDiskSpace } from './diskSpace';
import { reorgAdsFolder } from './reorgAdsFolder';
import { reorgPublicationFolders } from './reorgPublicationFolders';

const pubdays = `${documents.root}pubdays/`;
const MEGABYTE = 1024 * 1024;

/** Writes a file that is the given number of days old. */
async function writeOld(path: string, days: number): Promise<void> {
  await documents.write(path, 'content');
  const time = Date.now() / 1000 - days * 24 * 60 * 60;
  utimesSync(path, time, time);
}

beforeEach(() => documents.remove(pubdays));
afterEach(() => jest.restoreAllMocks());

test('the clean-up judges by the last reading, then the download, then the folder', async () => {
  await writeOld(`${pubdays}2025-12-01/A/2025-12-01_A.read`, 4);
  await writeOld(`${pubdays}2025-12-01/A/2025-12-01_A.exists`, 1);
  await writeOld(`${pubdays}2025-12-01/B/2025-12-01_B.read`, 1);
  await writeOld(`${pubdays}2025-12-01/B/2025-12-01_B.exists`, 4);
  await writeOld(`${pubdays}2025-12-02/C/2025-12-02_C.exists`, 4);
  await writeOld(`${pubdays}2025-12-02/interstitials/1/motif.jpg`, 4);
  await writeOld(`${pubdays}old name/D/page.pdf`, 4);
  await writeOld(`${pubdays}old name/E/page.pdf`, 2);
  await documents.makeFolder(`${pubdays}2025-12-03/F/edition`);
  const deleteModified = jest.fn(async () => {});

  expect(await reorgPublicationFolders(3, deleteModified)).toBe(2);
  expect(await documents.list(`${pubdays}2025-12-01`)).toEqual(['B']);
  expect(await documents.list(`${pubdays}2025-12-02`)).toEqual([]);
  expect(await documents.list(`${pubdays}old name`)).toEqual(['E']);
  expect(await documents.list(`${pubdays}2025-12-03`)).toEqual(['F']);
  expect(deleteModified.mock.calls).toEqual([[['2025-12-02']]]);
});

test('what is bound into an issue stays as long as that', async () => {
  const bind = (name: string) => [{ name, uuid: name, publicationDay: '2025-12-01' }];
  const issues = [
    { path: '2025-12-06/A/2025-12-06_A', age: 1, inlays: bind('TV Magazin') },
    { path: '2025-12-05/A/2025-12-05_A', age: 4, inlays: bind('Reise') },
    { path: '2025-12-01/TV_Magazin/2025-12-01_TV_Magazin', age: 5, inlays: undefined },
    { path: '2025-12-01/Reise/2025-12-01_Reise', age: 5, inlays: undefined },
  ];
  for (const { path, age, inlays } of issues) {
    await writeOld(`${pubdays}${path}.exists`, age);
    await documents.write(
      `${pubdays}${path.slice(0, path.lastIndexOf('/'))}/edition/1.json`,
      JSON.stringify({ inlays }),
    );
  }
  expect(await reorgPublicationFolders(3, async () => {})).toBe(2);
  expect(await documents.list(`${pubdays}2025-12-01`)).toEqual(['TV_Magazin']);
});

test('a failure is reported after the walk has ended', async () => {
  await writeOld(`${pubdays}2025-12-01/A/2025-12-01_A.read`, 4);
  await writeOld(`${pubdays}2025-12-02/B/2025-12-02_B.read`, 4);
  const deleteModified = async ([pubday]: string[]) => {
    if (pubday === '2025-12-02') throw new Error('database is locked');
  };
  await expect(reorgPublicationFolders(3, deleteModified)).rejects.toThrow('database is locked');
  expect(await documents.exists(`${pubdays}2025-12-01/A`)).toBe(false);
});

test('deletions stay within what they name', async () => {
  for (const name of ['2025-12-01/A', '2025-12-01/B', '2025-12-02/A']) {
    await documents.write(`${pubdays}${name}/page.pdf`, 'content');
  }
  for (const [pubday, edition] of [
    ['', 'A'],
    ['2025-12-01', ''],
    ['2025-12-01', '..'],
  ] as const) {
    await deletePubdayEdition(pubday, edition);
  }
  for (const pubday of ['', '.', '..', '2025-12']) await deletePubday(pubday);
  expect(await documents.list(`${pubdays}2025-12-01`)).toEqual(['A', 'B']);

  await deletePubdayEdition('2025-12-01', 'A');
  await deletePubday('2025-12-02');
  expect(await documents.list(`${pubdays}2025-12-01`)).toEqual(['B']);
  expect(await documents.list(pubdays)).toEqual(['2025-12-01']);

  await deleteAllPubdays();
  expect(await documents.exists(pubdays)).toBe(true);
  expect(await documents.list(pubdays)).toEqual([]);
});

test('removes old ad files only', async () => {
  await reorgAdsFolder(3);
  await writeOld(`${documents.root}ads/old.jpg`, 4);
  await writeOld(`${documents.root}ads/new.jpg`, 2);
  await reorgAdsFolder(3);
  expect(await documents.list(`${documents.root}ads`)).toEqual(['new.jpg']);
});

test('asks for more space than is needed', async () => {
  const freeSpace = jest.spyOn(documents, 'freeSpace').mockResolvedValue(100 * MEGABYTE);
  expect([await sufficientDiskSpace(), await sufficientDiskSpace(99), await sufficientDiskSpace(100)]).toEqual([
    true,
    true,
    false,
  ]);
  freeSpace.mockRejectedValue(new Error('unknown'));
  expect([await sufficientDiskSpace(), await sufficientDiskSpace(0)]).toEqual([true, false]);
});
