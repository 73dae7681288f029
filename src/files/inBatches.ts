import { nextTurn, pause } from '@/platform/turns';

/**
 * Does the work of calls that come close together in one go, and of those that come while it is busy: `work` gets the
 * arguments of all of them, and each caller its result. Many small questions take the database much longer than one big
 * one, and whoever comes next would wait behind them.
 */
export function inBatches<Argument, Result>(
  work: (all: Argument[]) => Promise<Result>,
  delay = 0,
): (one: Argument) => Promise<Result> {
  let waiting: { all: Argument[]; result: Promise<Result> } | undefined;
  let last: Promise<unknown> = Promise.resolve();
  return (one) => {
    if (!waiting) {
      const all: Argument[] = [];
      const result = Promise.all([delay ? pause(delay) : nextTurn(), last]).then(() => {
        waiting = undefined;
        return work(all);
      });
      last = result.catch(() => {});
      waiting = { all, result };
    }
    waiting.all.push(one);
    return waiting.result;
  };
}
