import { abortError } from '../abort';

export type Turn = {
  signal?: AbortSignal;
  /** Whatever comes later without this goes first all the same. */
  mayWait?: boolean;
};

/**
 * Lets only so many pieces of work run at once; the others wait for their turn, or leave when they are aborted. The places
 * in `morePlaces` are for what may wait.
 */
export function createQueue(places: number, morePlaces = 0) {
  let free = places + morePlaces;
  let freeForHurried = places;
  const hurried = new Set<() => void>();
  const patient = new Set<() => void>();

  const enter = ({ signal, mayWait }: Turn) =>
    new Promise<void>((resolve, reject) => {
      const waiting = mayWait ? patient : hurried;
      const giveUp = () => {
        waiting.delete(start);
        reject(abortError());
      };
      const start = () => {
        waiting.delete(start);
        signal?.removeEventListener('abort', giveUp);
        free--;
        if (!mayWait) freeForHurried--;
        resolve();
      };
      if (signal?.aborted) reject(abortError());
      else if (free > 0 && (mayWait || freeForHurried > 0)) start();
      else {
        waiting.add(start);
        signal?.addEventListener('abort', giveUp);
      }
    });

  /** `work` may leave its place before it ends. */
  return async <Result>(work: (leave: () => void) => Promise<Result>, turn: Turn = {}): Promise<Result> => {
    await enter(turn);
    let isInside = true;
    const leave = () => {
      if (!isInside) return;
      isInside = false;
      free++;
      if (!turn.mayWait) freeForHurried++;
      const [next] = freeForHurried > 0 && hurried.size > 0 ? hurried : patient;
      next?.();
    };
    try {
      return await work(leave);
    } finally {
      leave();
    }
  };
}
