import { nextTurn } from '@/platform/turns';

export { nextTurn };

const LONG_TEXT = 200_000;

/** The same between two steps of work on one text, where that takes long enough to be felt. */
export async function nextTurnIfLong(text: string): Promise<void> {
  if (text.length > LONG_TEXT) await nextTurn();
}

/** Long work that can pause at every `yield`. */
export type Steps<Result> = Generator<undefined, Result>;

const TURN_MS = 16;

/** Does long work without holding up the interface. It pauses where it finds that its turn is over. */
export async function inTurns<Result>(start: (isTurnOver: () => boolean) => Steps<Result>): Promise<Result> {
  let end = Date.now() + TURN_MS;
  const steps = start(() => Date.now() > end);
  for (;;) {
    const step = steps.next();
    if (step.done) return step.value;
    await nextTurn();
    end = Date.now() + TURN_MS;
  }
}
