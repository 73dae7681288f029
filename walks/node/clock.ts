type Timer = { id: number; at: number; every?: number; work: () => void };

/**
 * The time of a walk. It stands still while the app works, and jumps to the next timer when nothing is on its way, so that
 * a pause of a minute costs nothing and a walk takes the same course each time.
 */
export function createClock(start: number) {
  let now = start;
  let lastId = 0;
  const timers = new Map<number, Timer>();

  const add = (work: (...values: unknown[]) => void, pause: number, every: boolean, values: unknown[]) => {
    const wait = Math.max(1, Number(pause) || 0);
    const id = ++lastId;
    timers.set(id, { id, at: now + wait, every: every ? wait : undefined, work: () => work(...values) });
    return id;
  };
  const remove = (id: number | undefined) => void timers.delete(Number(id));

  const findNext = (end: number): Timer | undefined => {
    let next: Timer | undefined;
    for (const timer of timers.values()) {
      if (timer.at <= end && (!next || timer.at < next.at)) next = timer;
    }
    return next;
  };

  class WalkDate extends Date {
    constructor(...given: unknown[]) {
      // @ts-expect-error: all that a date can be made of
      super(...(given.length === 0 ? [now] : given));
    }

    static override now = () => now;
  }

  return {
    now: () => now,
    /** What an app finds in place of its surroundings' own. */
    globals: {
      setTimeout: (work: () => void, pause = 0, ...values: unknown[]) => add(work, pause, false, values),
      setInterval: (work: () => void, pause = 0, ...values: unknown[]) => add(work, pause, true, values),
      clearTimeout: remove,
      clearInterval: remove,
      Date: WalkDate,
      performance: { now: () => now - start },
    },
    /** Runs the next timer that is due by then; false when there is none. */
    runNext(end: number): boolean {
      const timer = findNext(end);
      if (!timer) return false;
      now = Math.max(now, timer.at);
      if (timer.every) timer.at = now + timer.every;
      else timers.delete(timer.id);
      timer.work();
      return true;
    },
    /** Nothing runs meanwhile, as on a phone that sleeps. What should have run is due afterwards. */
    sleepUntil(moment: number): void {
      now = Math.max(now, moment);
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
