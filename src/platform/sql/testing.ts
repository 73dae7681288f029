/*
 * Runs SQLite inside Node for tests. The WebAssembly module is loaded once for all databases, and
 * each opening asks it for a connection. Statements go through all(), which binds, steps and
 * collects rows; run(), first() and execute() differ in what they make of its result.
 */
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { createQueue } from '../downloads/createQueue';
import { createTransactions } from './transactions';
import type { OpenSqlDatabase, SqlDatabase, SqlParameters, SqlValue } from './types';

// The WebAssembly build that expo-sqlite runs in the browser. Its databases live in memory, and outlive a close().
type Sqlite = {
  open_v2(name: string): Promise<number>;
  close(database: number): Promise<number>;
  statements(database: number, sql: string): AsyncIterable<number>;
  bind_collection(statement: number, values: SqlParameters): number;
  step(statement: number): Promise<number>;
  column_names(statement: number): string[];
  row(statement: number): SqlValue[];
  changes(database: number): number;
  last_insert_rowid(database: number): number | bigint;
};
const ROW = 100;

const folder = join(dirname(require.resolve('expo-sqlite/package.json')), 'web/wa-sqlite');
const loading: Promise<Sqlite> = (async () => {
  const createModule = require(join(folder, 'wa-sqlite.js'));
  const { Factory } = require(join(folder, 'sqlite-api.js'));
  return Factory(await createModule({ wasmBinary: readFileSync(join(folder, 'wa-sqlite.wasm')) }));
})();

/** Two at once would get the same connection. */
const inTurn = createQueue(1);

export const openSqlDatabase: OpenSqlDatabase = async (name) => {
  const sqlite = await loading;
  const connection = await inTurn(() => sqlite.open_v2(name));

  const all = async <Row>(sql: string, parameters: SqlParameters = []): Promise<Row[]> => {
    const rows: Row[] = [];
    for await (const statement of sqlite.statements(connection, sql)) {
      // Each statement in the text gets the same parameters, counted from the start of the list.
      sqlite.bind_collection(statement, parameters);
      const names = sqlite.column_names(statement);
      // A step that answers anything but ROW ends this statement's rows; one that changes data
      // without returning any adds none.
      while ((await sqlite.step(statement)) === ROW) {
        const values = sqlite.row(statement);
        // Names and values are paired by position: ['id', 'day'] with [1, 'a'] gives { id: 1, day:
        // 'a' }. Of two columns with the same name the later one stays.
        rows.push(Object.fromEntries(names.map((column, i) => [column, values[i]])) as Row);
      }
    }
    return rows;
  };
  const execute = async (sql: string) => void (await all(sql));

  const database: SqlDatabase = {
    execute,
    async run(sql, parameters) {
      await all(sql, parameters);
      // Both values belong to the connection, so they are read after the statement has run. The
      // row id may be a bigint, hence the Number().
      return { lastInsertRowId: Number(sqlite.last_insert_rowid(connection)), changes: sqlite.changes(connection) };
    },
    // Reads all rows before it takes the first, and gives null when there are none.
    first: async <Row>(sql: string, parameters?: SqlParameters) => (await all<Row>(sql, parameters))[0] ?? null,
    all,
    transaction: createTransactions(execute),
    close: async () => void (await sqlite.close(connection)),
  };
  return database;
};
