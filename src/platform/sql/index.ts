/*
 * Opens a database and switches it to write-ahead logging before handing it out.
 */
import { openExpoDatabase } from './openExpoDatabase';
import type { OpenSqlDatabase } from './types';

export const openSqlDatabase: OpenSqlDatabase = async (name) => {
  const database = await openExpoDatabase(name);
  await database.execute('PRAGMA journal_mode=WAL');
  return database;
};
