/*
 * Checks the key-value stores, the SQL database, the digests and the identifiers through the
 * platform's own modules. Stored data can outlive a run, so the database checks begin with
 * `openDays`, which makes the table anew, and the store checks set each key before they read it.
 * All database checks share one file and close it when they are done.
 */
import { digests } from '@/platform/digests';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStorage } from '@/platform/secureStorage';
import { openSqlDatabase } from '@/platform/sql';
import { createUuid } from '@/platform/uuid';
import { fails, same } from './expectations';

async function openDays() {
  const database = await openSqlDatabase('contract.db');
  await database.execute(`
    DROP TABLE IF EXISTS days;
    CREATE TABLE days (id INTEGER PRIMARY KEY, day TEXT UNIQUE, weight REAL, size INTEGER);
  `);
  return database;
}

export const storageContract = {
  'keeps values and secrets': async () => {
    for (const store of [keyValueStore, secureStorage]) {
      // 3000 characters, but 6000 bytes in UTF-8. The empty string beside it must not come back as
      // null, which stands for a missing key.
      await store.set('contract.a', 'Ä'.repeat(3000));
      await store.set('contract.b', '');
      same([(await store.get('contract.a'))?.length, await store.get('contract.b')], [3000, '']);
      await store.remove('contract.a');
      // Removing a key that is already gone must not reject.
      await store.remove('contract.a');
      same(await store.get('contract.a'), null);
    }
    await keyValueStore.set('contract.c', 'c');
    // The values follow the order of the keys asked for; 'contract.a' was removed in the loop
    // above, 'contract.b' is still there.
    same(await keyValueStore.getMany(['contract.c', 'contract.a', 'contract.b']), ['c', null, '']);
  },

  'keeps rows in a database': async () => {
    const days = await openDays();
    const insert = 'REPLACE INTO days (day, weight, size) VALUES (?, ?, ?)';
    // 5,000,000,000 doesn't fit into 32 bits, so a store or bridge that cuts integers would show
    // here.
    same((await days.run(insert, ['Größe "1"', 0.5, 5_000_000_000])).lastInsertRowId, 1);
    same((await days.run(insert, ['b', null, -1])).changes, 1);
    same(await days.all('SELECT day, weight, size FROM days ORDER BY id'), [
      { day: 'Größe "1"', weight: 0.5, size: 5_000_000_000 },
      { day: 'b', weight: null, size: -1 },
    ]);
    same(await days.first('SELECT size FROM days WHERE day = ?', ['b']), { size: -1 });
    same(await days.first('SELECT size FROM days WHERE day = ?', ['c']), null);
    // 'b' is already there and the column is unique; the refused row must not turn up after
    // reopening.
    await fails(days.run('INSERT INTO days (day) VALUES (?)', ['b']), /Error/);
    await days.close();
    const again = await openSqlDatabase('contract.db');
    same(await again.all('SELECT id FROM days'), [{ id: 1 }, { id: 2 }]);
    await again.close();
  },

  'undoes a failed transaction; one that begins meanwhile waits': async () => {
    const days = await openDays();
    const add = (day: string) => days.run('INSERT INTO days (day) VALUES (?)', [day]);
    const failing = days.transaction(async () => {
      await add('a');
      throw new Error('no');
    });
    // Begins while the first transaction is still open. Were the two mixed, the rollback of 'a'
    // could take 'b' with it.
    const working = days.transaction(async () => void (await add('b')));
    await fails(failing, /^Error: no$/);
    await working;
    same(await days.all('SELECT day FROM days'), [{ day: 'b' }]);
    await days.close();
  },

  'makes digests and identifiers': async () => {
    // 'ä' is two bytes in UTF-8, so a digest over another encoding would differ.
    same(await digests.sha1('ä'), '961fa22f61a56e19f3f5f8867901ac8cf5e6d11f');
    same(await digests.sha256('abc'), 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
    // The same digest as above in another form: its first bytes ba 78 16 become 'ungW'.
    same(await digests.sha256Base64('abc'), 'ungWv48Bz+pBQUDeXa4iI7ADYaOWF3qctBD/YfIAFa0=');
    same(await digests.md5('ä'), '8419b71c87a225a2c70b50486fbee545');
    const [first = '', second] = [createUuid(), createUuid()];
    // The fixed 4 is the version of a random UUID, and [89ab] its variant.
    same(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/.test(first), true);
    same(first === second, false);
  },
};
