import type { OpenSqlDatabase, SqlDatabase } from './types';

/** Another tab of the app that has just been left may hold the files a moment longer. */
async function openPatiently(name: string): Promise<SqlDatabase> {
  // The database's code comes while the app is already reading its records.
  const { openExpoDatabase } = await import('./openExpoDatabase');
  for (let attempts = 20; ; attempts--) {
    try {
      return await openExpoDatabase(name);
    } catch (error) {
      if (!attempts) throw error;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
}

export const openSqlDatabase: OpenSqlDatabase = async (name) => {
  const database = await openPatiently(name);
  // The browser's files are slow: without these two a search takes 40 times as long.
  await database.execute('PRAGMA cache_size=-32000; PRAGMA journal_mode=MEMORY');
  return database;
};
