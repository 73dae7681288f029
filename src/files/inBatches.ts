import { nextTurn, pause } from '@/platform/turns';

/**
 * Does the work of calls that come close together in one go: `work` gets the arguments of all of them, and each caller
 * its result. Many small questions take the database much longer than one big one.
 */
export function inBatches<Argument, Result>(
  work: (all: Argument[]) => Promise<Result>,
  delay = 0,
): (one: Argument) => Promise<Result> {
  let waiting: { all: Argument[]; result: Promise<Result> } | undefined;
  return (one) => {
    if (!waiting) {
      const all: Argument[] = [];
      const result = (delay ? pause(delay) : nextTurn()).then(() => {
        waiting = undefined;
        return work(all);
      });
      waiting = { all, result };
    }
    waiting.all.push(one);
    return waiting.result;
  };
}
