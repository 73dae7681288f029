/*
 * Keeps the app's data in three places that last differently. Databases are opened by their path,
 * secrets belong to the phone and outlive the app, and the key-value store starts empty with each
 * createStorage. A statement is prepared, then run, which fetches all its rows at once, and then
 * stepped through or read as a whole from memory.
 */
import { openSqlDatabase } from '@/platform/sql/testing';
import type { SqlDatabase, SqlValue } from '@/platform/sql/types';
import type { Device, NativeSide } from './device';

type Row = Record<string, SqlValue>;

/** The databases of `SQLiteModule.kt` on the same SQLite, compiled for the browser. They live as long as the process. */
class NativeDatabase {
  private readonly opening: Promise<SqlDatabase>;
  constructor(path: string) {
    // The path becomes a plain name: a/SQLite/x.db turns into a_SQLite_x.db. A constructor can't
    // wait, so it keeps the promise and the methods await it.
    this.opening = openSqlDatabase(path.replaceAll('/', '_'));
  }
  async initAsync() {
    await this.opening;
  }
  async all(source: string, parameters?: SqlValue[]) {
    return (await this.opening).all<Row>(source, parameters);
  }
  async execAsync(source: string) {
    // It knows no log beside the file.
    if (!source.includes('journal_mode')) await (await this.opening).execute(source);
  }
  /**
   * Nothing is compiled yet, so a mistake in the SQL shows only in runAsync.
   */
  async prepareAsync(statement: NativeStatement, source: string) {
    statement.source = source;
  }
  async closeAsync() {
    await (await this.opening).close();
  }
}

class NativeStatement {
  source = '';
  private rows: Row[] = [];
  private next = 0;
  /** Parameters come under their numbers. */
  async runAsync(database: NativeDatabase, parameters: Record<string, SqlValue>) {
    // Object.values gives whole-number keys in ascending order, however they were added: { 1: 'b',
    // 0: 'a' } becomes ['a', 'b'].
    this.rows = await database.all(this.source, Object.values(parameters));
    // The first row goes out with the result as firstRowValues, so stepping goes on with the
    // second. resetAsync goes back to the first.
    this.next = 1;
    // Both functions tell of the latest change on this connection, so nothing may write between
    // the two queries.
    const [result] = await database.all('SELECT last_insert_rowid() AS lastInsertRowId, changes() AS changes');
    return { ...result, firstRowValues: Object.values(this.rows[0] ?? {}) };
  }
  async getColumnNamesAsync() {
    // The names come from the first row, so a result without rows has none.
    return Object.keys(this.rows[0] ?? {});
  }
  async stepAsync() {
    const row = this.rows[this.next++];
    // null tells the library that there are no more rows.
    return row ? Object.values(row) : null;
  }
  async getAllAsync() {
    return this.rows.slice(this.next).map((row) => Object.values(row));
  }
  async resetAsync() {
    this.next = 0;
  }
  async finalizeAsync() {}
}

type Tell = (errors: null, pairs?: [key: string, value: string | null][]) => void;

/** Where the analytics library keeps what it hasn't sent yet. It begins anew with the app. */
function createAsyncStorage() {
  const kept = new Map<string, string>();
  return {
    multiGet: (keys: string[], tell: Tell) =>
      tell(
        null,
        [...keys].map((key) => [key, kept.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Tell) {
      for (const [key, value] of pairs) kept.set(key, value);
      tell(null);
    },
  };
}

export function createStorage(device: Device): NativeSide {
  // The phone's own map, not a copy made here: what one run of the app stores, the next one finds.
  const { secrets, folder } = device.phone;
  return {
    reactNative: {
      PlatformLocalStorage: null,
      RNC_AsyncSQLiteDBStorage: null,
      RNCAsyncStorage: createAsyncStorage(),
    },
    expo: {
      ExpoSQLite: {
        defaultDatabaseDirectory: `${folder}SQLite`,
        bundledExtensions: {},
        ensureDatabasePathExistsAsync: async () => {},
        NativeDatabase,
        NativeStatement,
      },
      ExpoSecureStore: {
        getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
        // The value comes before the key here.
        setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
      },
    },
  };
}
