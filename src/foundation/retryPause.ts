const SHORTEST = 2000;
const LONGEST = 60_000;

/** Milliseconds until the next try of what the reader waits for. */
export const retryPause = (failures: number): number => Math.min(SHORTEST * 2 ** (failures - 1), LONGEST);

/** Asks with these pauses until there is an answer. The result ends it. */
export function askUntilAnswered(ask: (isOver: () => boolean) => Promise<boolean>): () => void {
  let retry: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const tryIt = async (attempt: number) => {
    const isAnswered = await ask(() => isOver);
    if (!isAnswered && !isOver) retry = setTimeout(() => void tryIt(attempt + 1), retryPause(attempt));
  };
  void tryIt(1);
  return () => {
    isOver = true;
    clearTimeout(retry);
  };
}
