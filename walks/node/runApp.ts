import { setImmediate as turn } from 'node:timers/promises';
import type { bundle } from './bundle';
import { createClock } from './clock';
import { createFiles } from './filesAtOnce';
import { createLine, type World } from './line';

export type App = typeof import('./app');
export type LoadApp = Awaited<ReturnType<typeof bundle<App>>>;

type Surroundings = {
  loadApp: LoadApp;
  phone: typeof import('./phone');
  world: World;
  env: Record<string, string | undefined>;
  /** When the app starts. */
  now: number;
  log: (line: string) => void;
};

/** One run of the app, from its start until nobody lets time go by any more. Nothing of it works without that. */
export function runApp({ loadApp, phone, world, env, now, log }: Surroundings) {
  const clock = createClock(now);
  const note = (...values: unknown[]) => log(`${new Date(clock.now()).toISOString()} ${values.join(' ')}`);
  const line = createLine(clock, world, note);
  const immediates = new Set<NodeJS.Immediate>();
  const later = (work: () => void) => {
    const immediate = setImmediate(() => {
      immediates.delete(immediate);
      work();
    });
    immediates.add(immediate);
    return immediate;
  };
  const app = loadApp(
    {
      ...clock.globals,
      fetch: line.send,
      setImmediate: later,
      console: { log: note, info: note, debug: note, warn: note, error: note },
      process: Object.create(process, { env: { value: env } }),
    },
    {
      'node:fs/promises': createFiles(world, clock),
      '@/platform/keyValueStore': phone,
      '@/platform/secureStorage': phone,
      '@/platform/sql': phone,
    },
  );

  /** Until the app waits for nothing but the time. */
  async function settle(): Promise<void> {
    for (;;) {
      // Between two turns all is done that needs neither a timer nor the server.
      await turn();
      if (line.isBusy()) await line.rest();
      else if (immediates.size === 0) return;
    }
  }

  return {
    app,
    settle,
    cut: line.cut,
    sleepUntil: clock.sleepUntil,
    async workUntil(moment: number): Promise<void> {
      await settle();
      while (clock.runNext(moment)) await settle();
      clock.sleepUntil(moment);
    },
  };
}
