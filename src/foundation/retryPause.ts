const SHORTEST = 2000;
const LONGEST = 60_000;

/** Milliseconds until the next try of what the reader waits for. */
export const retryPause = (failures: number): number => Math.min(SHORTEST * 2 ** (failures - 1), LONGEST);
