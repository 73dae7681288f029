/*
 * Checks how values survive being stored, what run() reports, and how transactions fail and wait.
 * Both tests use the same database name, so the table is dropped and made anew before each.
 */
import { openSqlDatabase } from '@/platform/sql';

const openWithDays = async () => {
  const database = await openSqlDatabase('days.db');
  await database.execute(`
    DROP TABLE IF EXISTS days;
    CREATE TABLE days (id INTEGER PRIMARY KEY, day TEXT UNIQUE, weight REAL, size INTEGER);
  `);
  return database;
};

test('keeps texts, numbers and nulls, and tells what a statement changed', async () => {
  const database = await openWithDays();
  const insert = 'REPLACE INTO days (day, weight, size) VALUES (?, ?, ?)';
  // 5,000,000,000 doesn't fit into 32 bits, so this also shows that large whole numbers aren't cut
  // off.
  expect(await database.run(insert, ['Größe "1"', 0.5, 5_000_000_000])).toEqual({ lastInsertRowId: 1, changes: 1 });
  expect(await database.run(insert, ['b', null, -1])).toEqual({ lastInsertRowId: 2, changes: 1 });
  expect(await database.all('SELECT day, weight, size FROM days ORDER BY id')).toEqual([
    { day: 'Größe "1"', weight: 0.5, size: 5_000_000_000 },
    { day: 'b', weight: null, size: -1 },
  ]);
  expect(await database.first('SELECT size FROM days WHERE day = ?', ['b'])).toEqual({ size: -1 });
  expect(await database.first('SELECT size FROM days WHERE day = ?', ['c'])).toBeNull();
  await expect(database.run('INSERT INTO days (day) VALUES (?)', ['b'])).rejects.toThrow(/UNIQUE/);
  await database.close();
  // The refused insert has added nothing, so the two earlier rows are what is found after opening
  // again.
  expect(await (await openSqlDatabase('days.db')).all('SELECT id FROM days')).toHaveLength(2);
});

test('a failed transaction changes nothing, and one that begins meanwhile waits for its end', async () => {
  const database = await openWithDays();
  const add = (day: string) => database.run('INSERT INTO days (day) VALUES (?)', [day]);
  const failure = new Error('no');
  const failing = database.transaction(async () => {
    await add('a');
    throw failure;
  });
  // Begun before the failing one is awaited, so both are under way together. If they shared one
  // transaction, the rollback of 'a' would take 'b' with it.
  const working = database.transaction(async () => void (await add('b')));
  await expect(failing).rejects.toBe(failure);
  await working;
  expect(await database.all('SELECT day FROM days')).toEqual([{ day: 'b' }]);
});
