/*
 * Wraps an expo-sqlite database as a SqlDatabase. Transactions are built on the same execute as
 * the other statements, so they run on this one connection. Statements without parameters get an
 * empty list.
 */
import { openDatabaseAsync } from 'expo-sqlite';
import { createTransactions } from './transactions';
import type { SqlDatabase } from './types';

export async function openExpoDatabase(name: string): Promise<SqlDatabase> {
  const database = await openDatabaseAsync(name);
  const execute = (statements: string) => database.execAsync(statements);
  return {
    execute,
    run: (statement, parameters = []) => database.runAsync(statement, parameters),
    first: (query, parameters = []) => database.getFirstAsync(query, parameters),
    all: (query, parameters = []) => database.getAllAsync(query, parameters),
    transaction: createTransactions(execute),
    close: () => database.closeAsync(),
  };
}
