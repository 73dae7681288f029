import type { BrowserContext, Request } from 'playwright-core';

/** So much of the app's time passes at once. */
const LEAP = 1000;
/** What the app asks of its database and its files takes real time, but no request shows it. */
const BREATH = 15;
/** A request that takes longer is one that the app has to bear with. */
const BUSY = 1500;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The time of a device. It goes on by itself, and leaps where the app would only wait. */
export async function createTime(context: BrowserContext, start: Date) {
  await context.clock.install({ time: start });
  const begin = Date.now();
  let leapt = 0;
  const open = new Map<Request, number>();
  context.on('request', (request) => open.set(request, Date.now()));
  context.on('requestfinished', (request) => open.delete(request));
  context.on('requestfailed', (request) => open.delete(request));

  async function rest(): Promise<void> {
    do await wait(BREATH);
    while ([...open.values()].some((since) => Date.now() - since < BUSY));
  }

  return {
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
