import { dayjs } from '@/foundation/dayjs';
import { applog } from '@/foundation/log/applog';
import { openSqlDatabase } from '@/platform/sql';
import type { SqlDatabase } from '@/platform/sql/types';
import { inBatches } from './inBatches';
import { withoutTicket } from './withoutTicket';

/** What is known of a fetched address. */
export type DownloadRow = {
  /** -1 until the database has given one. */
  id: number;
  url: string;
  /** The server's change stamp; empty when it sent none. */
  lastModified: string;
  /** A document as JSON text, or the address of the file that was saved. */
  content: string;
  /** Local day and time of the last fetch or check, "YYYYMMDD" and "hhmmss" of the 12-hour clock. */
  date: string;
  time: string;
  /** The same in seconds since 1970. */
  dtm1970: number;
};

type Stamp = Pick<DownloadRow, 'date' | 'time' | 'dtm1970'>;

const log = applog.extend('db');

/** Nobody waits for renewals, and there are many of them at a start. */
const RENEWAL_DELAY = 100;

const schema = `
  DROP TABLE IF EXISTS loggings;
  DROP TABLE IF EXISTS access;
  CREATE TABLE IF NOT EXISTS downloads (
    id INTEGER PRIMARY KEY NOT NULL, url TEXT NOT NULL, lastModified TEXT NOT NULL, date TEXT NOT NULL,
    time TEXT NOT NULL, dtm1970 INTEGER NOT NULL, content BLOB NOT NULL
  );
  CREATE UNIQUE INDEX IF NOT EXISTS url ON downloads(url);
  CREATE INDEX IF NOT EXISTS date ON downloads(date);
  CREATE INDEX IF NOT EXISTS lastModified ON downloads(lastModified);
  CREATE TABLE IF NOT EXISTS modified (
    id INTEGER PRIMARY KEY NOT NULL, pubday TEXT NOT NULL, uuid TEXT NOT NULL, lastModified TEXT NOT NULL
  );
  CREATE INDEX IF NOT EXISTS pubday ON modified(pubday);
  CREATE INDEX IF NOT EXISTS uuid ON modified(uuid);
  CREATE UNIQUE INDEX IF NOT EXISTS pubdayUuid ON modified(pubday, uuid);`;

async function openWithTables(): Promise<SqlDatabase> {
  const database = await openSqlDatabase('Tidegram.db');
  log.info('Database connection opened successfully');
  try {
    log.info('Start init db...');
    await database.transaction(() => database.execute(schema));
    log.info('database initialized.');
    return database;
  } catch (error) {
    log.error('Database initialization failed: ', error);
    await database.close().catch(() => {});
    throw error;
  }
}

let opening: Promise<SqlDatabase> | undefined;

/** One connection for the life of the app. The tables are there before the first operation; a failure is tried again. */
function connect(): Promise<SqlDatabase> {
  opening ??= openWithTables().catch((error) => {
    opening = undefined;
    log.error('Failed to open database: ', error);
    throw error;
  });
  return opening;
}

async function perform<Result>(name: string, work: (database: SqlDatabase) => Promise<Result>): Promise<Result> {
  const database = await connect().catch((error) => {
    log.error(`${name} failed: `, error);
    throw error;
  });
  try {
    return await work(database);
  } catch (error) {
    log.error(`${name}: `, error);
    throw error;
  }
}

function stampOfNow(): Stamp {
  const now = dayjs();
  return { date: now.format('YYYYMMDD'), time: now.format('hhmmss'), dtm1970: Math.round(now.valueOf() / 1000) };
}

export const createDownloadRow = (url: string, lastModified: string, content: string): DownloadRow => ({
  id: -1,
  url,
  lastModified,
  content,
  ...stampOfNow(),
});

const findRows = inBatches((urls: string[]) =>
  perform('fileInfo', async (database) => {
    const rows = await database.all<DownloadRow>(
      'SELECT * from downloads WHERE url IN (SELECT value FROM json_each(?))',
      [JSON.stringify(urls)],
    );
    return new Map(rows.map((row) => [row.url, row]));
  }),
);

const renewRows = inBatches(
  (urls: string[]) =>
    perform('renewDownload', async (database) => {
      const { date, time, dtm1970 } = stampOfNow();
      await database.run(
        'UPDATE downloads SET date=?, time=?, dtm1970=? WHERE url IN (SELECT value FROM json_each(?))',
        [date, time, dtm1970, JSON.stringify(urls)],
      );
    }),
  RENEWAL_DELAY,
);

type StoredRow = Omit<DownloadRow, 'id'>;

/** On their way to the disk, which can take seconds while many files arrive. */
const unwritten = new Map<string, StoredRow>();

const writeRows = inBatches((rows: StoredRow[]) =>
  perform('modifyFileInDatabase', async (database) => {
    // Without "WHERE true" the database takes ON for a part of the selection.
    await database.run(
      `INSERT INTO downloads (url, lastModified, content, date, time, dtm1970)
         SELECT value ->> 'url', value ->> 'lastModified', value ->> 'content', value ->> 'date', value ->> 'time',
           value ->> 'dtm1970' FROM json_each(?) WHERE true
         ON CONFLICT(url) DO UPDATE SET lastModified=excluded.lastModified, content=excluded.content,
           date=excluded.date, time=excluded.time, dtm1970=excluded.dtm1970`,
      [JSON.stringify(rows)],
    );
  }),
);

/** Every operation logs its failure and rejects with it, unless it says otherwise. */
export const db = {
  /** Opens the database ahead of its first use. */
  init: (): Promise<void> => perform('init', () => Promise.resolve()),

  fileInfo: async (url: string): Promise<DownloadRow | undefined> => {
    const key = await withoutTicket(url);
    const stored = unwritten.has(key) ? undefined : (await findRows(key)).get(key);
    // The answer may be older than a document that has come meanwhile.
    const row = unwritten.get(key) ?? stored;
    return row ? { id: -1, ...row, url } : undefined;
  },

  /** Which of these addresses have a row. Cheaper than `fileInfo`, which reads the contents too. */
  storedOf: async (urls: string[]): Promise<Set<string>> => {
    const keys = await Promise.all(urls.map(withoutTicket));
    return perform('storedOf', async (database) => {
      const rows = await database.all<{ url: string }>(
        'SELECT url from downloads WHERE url IN (SELECT value FROM json_each(?))',
        [JSON.stringify(keys)],
      );
      const stored = new Set(rows.map(({ url }) => url));
      const isStored = (key = '') => stored.has(key) || unwritten.has(key);
      return new Set(urls.filter((_url, index) => isStored(keys[index])));
    });
  },

  /** The addresses as they are stored, with digests in place of tickets. */
  listDownloadUrls: (): Promise<Pick<DownloadRow, 'url' | 'lastModified' | 'dtm1970'>[]> =>
    perform('listDownloadUrls', (database) => database.all('SELECT url, lastModified, dtm1970 from downloads')),

  /** Takes an address of `listDownloadUrls` and gives the number of rows removed. */
  removeFromDownloads: (url: string): Promise<number> =>
    perform('removeFromDownloads', async (database) => {
      const { changes } = await database.run('DELETE FROM downloads WHERE url=?', [url]);
      log.info(`removed url ${url}, rows affected: ${changes}`);
      return changes;
    }),

  /** Stores the row in place of an earlier one of the same address. */
  async modifyFileInDatabase({ url, lastModified, content, date, time, dtm1970 }: DownloadRow): Promise<void> {
    const row = { url: await withoutTicket(url), lastModified, content, date, time, dtm1970 };
    unwritten.set(row.url, row);
    try {
      await writeRows(row);
    } finally {
      if (unwritten.get(row.url) === row) unwritten.delete(row.url);
    }
  },

  /** Notes that the stored content was found current, which saves it from the clean-up. */
  renewDownload: async (url: string): Promise<void> => renewRows(await withoutTicket(url)),

  /** Compacts the file. Never rejects. */
  async cleanUpDatabase(): Promise<void> {
    try {
      await (await connect()).execute('VACUUM;');
      log.info('cleanUpDatabase successful!');
    } catch (error) {
      log.warn('cleanUpDatabase failed: ', error);
    }
  },

  /** The server's change stamp of an edition, a page or an interstitial. */
  lastModified: (pubday: string, uuid: string): Promise<string | undefined> =>
    perform('lastModified', async (database) => {
      const row = await database.first<{ lastModified: string }>(
        'SELECT lastModified from modified WHERE pubday=? AND uuid=?',
        [pubday, uuid],
      );
      return row?.lastModified;
    }),

  setModified: (pubday: string, uuid: string, stamp = new Date().toISOString()): Promise<void> =>
    perform('setModified', async (database) => {
      await database.run('REPLACE INTO modified (lastModified, pubday, uuid) VALUES (?,?,?)', [stamp, pubday, uuid]);
    }),

  /** All of the list or, after a failure, none of it. */
  setModifiedList: (pubday: string, list: { uuid: string; modified: string }[] = []): Promise<void> =>
    perform('setModifiedList', async (database) => {
      // A single statement, so that nobody else's writes fall into a transaction that is rolled back.
      await database.run(
        `REPLACE INTO modified (lastModified, pubday, uuid)
         SELECT json_extract(value, '$.modified'), ?, json_extract(value, '$.uuid') FROM json_each(?)`,
        [pubday, JSON.stringify(list)],
      );
    }),

  async deleteModifiedByPubdays(pubdays: string[] = []): Promise<number> {
    if (pubdays.length === 0) return 0;
    return perform('deleteModifiedByPubdays', async (database) => {
      const places = pubdays.map(() => '?').join(',');
      const { changes } = await database.run(`DELETE FROM modified WHERE pubday IN (${places})`, pubdays);
      log.info(`table modified deleted: ${changes}`);
      return changes;
    });
  },

  deleteModified: (): Promise<number> =>
    perform('deleteModified', async (database) => {
      const { changes } = await database.run('DELETE FROM modified');
      log.info(`table modified deleted: ${changes}`);
      return changes;
    }),
};
