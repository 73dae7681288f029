/*
 * Runs the download database through its public operations: rows by address, change stamps by day
 * and item, and the clean-up of old rows. Nothing empties the tables between tests, so each test
 * uses addresses or days of its own, and the counts of deleted rows rely on what was stored
 * before.
 */
import { createDownloadRow, db } from './downloadDatabase';
import { reorgDownloadsTable } from './reorgDownloadsTable';

afterEach(() => jest.useRealTimers());

/**
 * Sets the clock that row stamps are taken from. Work waiting on the timers left real would hang
 * if they were faked, since nothing here advances them.
 */
const at = (time: string) =>
  jest.useFakeTimers({ now: new Date(time), doNotFake: ['setImmediate', 'nextTick', 'setTimeout'] });

it('keeps one row for an address, with the stamps of the latest fetch', async () => {
  at('2024-03-01T17:05:09.600');
  const url = 'https://a.example/x?a=1';
  expect(await db.fileInfo(url)).toBeUndefined();
  await db.modifyFileInDatabase(createDownloadRow(url, 'one', '"1"'));
  const first = await db.fileInfo(url);
  // 17:05:09.600 is "050509" on the 12-hour clock, while `dtm1970` rounds up to the tenth second.
  expect(first).toMatchObject({ date: '20240301', time: '050509', dtm1970: Math.round(Date.now() / 1000) });
  await db.modifyFileInDatabase(createDownloadRow(url, 'two', '"2"'));
  // The same id shows that the row was updated in place, not deleted and inserted anew.
  expect(await db.fileInfo(url)).toMatchObject({ id: first?.id, lastModified: 'two', content: '"2"' });
});

it('finds an address with a ticket again and never stores the ticket', async () => {
  const url = 'https://a.example/list?from=0&alf_ticket=TICKET_1&uuid1=x';
  await db.modifyFileInDatabase(createDownloadRow(url, 's', '-'));
  expect(await db.fileInfo(url)).toMatchObject({ url, content: '-' });
  expect(await db.fileInfo(url.replace('TICKET_1', 'TICKET_2'))).toBeUndefined();
  const stored = (await db.listDownloadUrls()).find((row) => row.url.startsWith('https://a.example/list'));
  expect(stored?.url).toMatch(/from=0&alf_ticket=[0-9a-f]{64}&uuid1=x$/);
  // Removal matches the address as stored, so it needs the listed one with the digest.
  expect(await db.removeFromDownloads(stored?.url ?? '')).toBe(1);
});

it('keeps one stamp for an item of a day', async () => {
  await db.setModified('2024-01-01', 'a', 'one');
  await db.setModified('2024-01-01', 'a', 'two');
  await db.setModifiedList('2024-01-01', [
    { uuid: 'b', modified: '2024-01-01T10:00' },
    { uuid: "c'", modified: '3' },
  ]);
  await db.setModifiedList('2024-01-02', [{ uuid: 'a', modified: 'x' }]);
  await db.setModifiedList('2024-01-02');
  expect(await db.lastModified('2024-01-01', 'a')).toBe('two');
  expect(await db.lastModified('2024-01-01', "c'")).toBe('3');
  expect(await db.lastModified('2024-01-03', 'a')).toBeUndefined();
  expect(await db.deleteModifiedByPubdays([])).toBe(0);
  // Three rows: a, b and c' of the first day. The odd string is bound as a value and matches no
  // day, so one row is left.
  expect(await db.deleteModifiedByPubdays(["' OR 1=1 --", '2024-01-01'])).toBe(3);
  expect(await db.deleteModified()).toBe(1);
});

it('stores none of a list with a broken entry', async () => {
  const broken: { uuid: string; modified: string }[] = JSON.parse('[{"uuid":"a","modified":"1"},{"uuid":"b"}]');
  // The missing `modified` becomes NULL, which the column refuses, and the single statement is
  // undone as a whole.
  await expect(db.setModifiedList('2024-01-04', broken)).rejects.toThrow();
  expect(await db.lastModified('2024-01-04', 'a')).toBeUndefined();
});

it('forgets what nobody has asked for in 60 days, whatever the server’s stamp, and documents of versions out of use', async () => {
  const config = 'https://config.example.org/Tidegram/Store/';
  const urls = [
    'https://b.example/old',
    'https://b.example/checked',
    `${config}2025_12/a.json`,
    `${config}2025_11/a.json`,
    `${config}2025_10/a.json`,
  ];
  at('2025-01-01T12:00');
  for (const url of urls) {
    await db.modifyFileInDatabase(createDownloadRow(url, 'Mon, 01 Jan 2018 00:00:00 GMT', '{}'));
  }
  at('2025-03-10T12:00');
  await db.renewDownload('https://b.example/checked');
  await reorgDownloadsTable(`${config}2025_11/config.json`);
  const left = await Promise.all(urls.map(async (url) => (await db.fileInfo(url)) !== undefined));
  // All rows were 68 days old, but the second was renewed. Rows of version 2025_11, named in the
  // call, and of 2025_12 stay despite their age.
  expect(left).toEqual([false, true, true, true, false]);
});
