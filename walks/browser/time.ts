import type { BrowserContext, Request } from 'playwright-core';

/** So much of the app's time passes at once. */
const LEAP = 1000;
/** What the app asks of its database and its files takes real time, but no request shows it. */
const BREATH = 15;
/** Longer than a well server takes for an answer. */
const BUSY = 1500;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** How much faster the time passes that the app waits for an answer. */
export const HURRY = 50;

/** The time of a device. It goes on by itself, and leaps where the app would only wait. */
export async function createTime(context: BrowserContext, start: Date) {
  await context.clock.install({ time: start });
  const begin = Date.now();
  let leapt = 0;
  const open = new Map<Request, number>();
  let slow: RegExp | undefined;
  context.on('request', (request) => {
    if (!slow?.test(new URL(request.url()).pathname)) open.set(request, Date.now());
  });
  context.on('requestfinished', (request) => open.delete(request));
  context.on('requestfailed', (request) => open.delete(request));

  async function rest(): Promise<void> {
    do await wait(BREATH);
    while ([...open.values()].some((since) => Date.now() - since < BUSY));
  }

  return {
    /** While such requests are on their way, time goes by. It waits for all others. */
    setSlow(path: string | undefined): void {
      slow = path === undefined ? undefined : new RegExp(path);
    },
    now: () => start.getTime() + leapt + Date.now() - begin,
    async pass(time: number): Promise<void> {
      for (let left = time; left > 0; left -= LEAP) {
        await rest();
        const leap = Math.min(left, LEAP);
        await context.clock.runFor(leap);
        leapt += leap;
      }
    },
    /** The device sleeps until then. */
    async sleepUntil(moment: number): Promise<void> {
      const leap = moment - this.now();
      if (leap <= 0) return;
      await context.clock.fastForward(leap);
      leapt += leap;
    },
  };
}

export type Time = Awaited<ReturnType<typeof createTime>>;
