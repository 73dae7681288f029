import type { SqlDatabase } from './types';

/** Transactions of one connection wait for one another, since it can hold only one at a time. */
export function createTransactions(execute: SqlDatabase['execute']): SqlDatabase['transaction'] {
  let last: Promise<unknown> = Promise.resolve();

  const runOne = async (work: () => Promise<void>) => {
    await execute('BEGIN');
    try {
      await work();
      await execute('COMMIT');
    } catch (error) {
      // Some errors, a full disk among them, have rolled back already.
      await execute('ROLLBACK').catch(() => {});
      throw error;
    }
  };

  return (work) => {
    const mine = last.then(() => runOne(work));
    last = mine.catch(() => {});
    return mine;
  };
}
