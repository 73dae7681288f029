import { abortError } from '../abort';

/** Lets only so many pieces of work run at once; the others wait for their turn, or leave when they are aborted. */
export function createQueue(places: number) {
  let free = places;
  const waiting = new Set<() => void>();

  const enter = (signal: AbortSignal | undefined) =>
    new Promise<void>((resolve, reject) => {
      const giveUp = () => {
        waiting.delete(start);
        reject(abortError());
      };
      const start = () => {
        waiting.delete(start);
        signal?.removeEventListener('abort', giveUp);
        free--;
        resolve();
      };
      if (signal?.aborted) reject(abortError());
      else if (free) start();
      else {
        waiting.add(start);
        signal?.addEventListener('abort', giveUp);
      }
    });

  /** `work` may leave its place before it ends. */
  return async <Result>(work: (leave: () => void) => Promise<Result>, signal?: AbortSignal): Promise<Result> => {
    await enter(signal);
    let isInside = true;
    const leave = () => {
      if (!isInside) return;
      isInside = false;
      free++;
      const [next] = waiting;
      next?.();
    };
    try {
      return await work(leave);
    } finally {
      leave();
    }
  };
}
