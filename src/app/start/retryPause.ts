const SHORTEST = 2000;
const LONGEST = 60_000;

/** Milliseconds until the next try of what a first start can't do without. */
export const retryPause = (failures: number): number => Math.min(SHORTEST * 2 ** (failures - 1), LONGEST);
