import { openSqlDatabase } from '../../sql/testing';
import type { SqlParameters } from '../../sql/types';

/** The same SQLite, compiled for the browser. It knows no log beside the file, so that statement is left out. */
export async function openDatabaseAsync(name: string) {
  const database = await openSqlDatabase(name);
  return {
    execAsync: async (statements: string) =>
      statements.includes('journal_mode') ? undefined : database.execute(statements),
    runAsync: (statement: string, parameters: SqlParameters) => database.run(statement, parameters),
    getFirstAsync: (query: string, parameters: SqlParameters) => database.first(query, parameters),
    getAllAsync: (query: string, parameters: SqlParameters) => database.all(query, parameters),
    closeAsync: () => database.close(),
  };
}
