import { abortError } from '../abort';

/** Lets only so many pieces of work run at once; the others wait for their turn, or leave when they are aborted. */
export function createQueue(places: number) {
  let free = places;
  const waiting = new Set<() => void>();

  const enter = (signal: AbortSignal | undefined) =>
    new Promise<void>((resolve, reject) => {
      const leave = () => {
        waiting.delete(start);
        reject(abortError());
      };
      const start = () => {
        waiting.delete(start);
        signal?.removeEventListener('abort', leave);
        free--;
        resolve();
      };
      if (signal?.aborted) reject(abortError());
      else if (free) start();
      else {
        waiting.add(start);
        signal?.addEventListener('abort', leave);
      }
    });

  return async <Result>(work: () => Promise<Result>, signal?: AbortSignal): Promise<Result> => {
    await enter(signal);
    try {
      return await work();
    } finally {
      free++;
      const [next] = waiting;
      next?.();
    }
  };
}
