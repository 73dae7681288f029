import { createQueue, type Turn } from './createQueue';
import { inTurn } from './inTurn';

/** One at a time, so that most of the connections to a server stay free. */
const longInTurn = createQueue(1);

/** The way of every download. Long files hold up each other, and nothing else. */
export const takeTurn = <Result>(
  work: (leave: () => void) => Promise<Result>,
  { isLong, ...turn }: Turn & { isLong?: boolean },
): Promise<Result> => (isLong ? longInTurn : inTurn)(work, turn);
