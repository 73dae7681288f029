import fc from 'fast-check';
import type { BackendKind } from '../publisher/http/types';
import type { OpenWalk, WalkedApp } from './app';
import { REST } from './commands';
import { type Model, newModel } from './model';
import { readWay, Step, stepsOf } from './steps';

const FIRST_START = 20_000;

/** What a walk needs, whatever its way. */
export type Place = { openWalk: OpenWalk; server: BackendKind; today: string };

/** A way that goes wrong. */
export type Fault = { way: string; reason: string; log: string };

/** From the first start of an app to the moment when all must be well. Gives what goes wrong. */
async function walk({ openWalk, server, today }: Place, go: (app: WalkedApp, model: Model) => Promise<void>) {
  const app = await openWalk(server);
  const model = newModel(server, today);
  try {
    await app.start();
    await app.pass(FIRST_START);
    await go(app, model);
    await new Step(REST).run(model, app);
    return undefined;
  } catch (error) {
    return { reason: error instanceof Error ? error.message : String(error), log: app.tell() };
  } finally {
    await app.end();
  }
}

/** One way, as a fault names it. */
export async function walkAlong(place: Place, way: string): Promise<Fault | undefined> {
  const failure = await walk(place, async (app, model) => {
    for (const step of readWay(way)) if (step.check(model)) await step.run(model, app);
  });
  return failure && { way, ...failure };
}

type Extent = { seed: number; walks: number; length: number };

/** As many walks as wanted, or up to the first that fails, which is shortened then. */
export async function walkAround(place: Place, { seed, walks, length }: Extent): Promise<Fault | undefined> {
  const anyWay = fc.commands(stepsOf(seed), { maxCommands: length, size: 'max', disableReplayLog: true });
  let fault: Fault | undefined;
  const property = fc.asyncProperty(anyWay, async (way) => {
    const failure = await walk(place, (app, model) => fc.asyncModelRun(() => ({ model, real: app }), way));
    // The last one that fails is the shortest.
    if (failure) fault = { way: String(way), ...failure };
    return !failure;
  });
  const { failed, errorInstance } = await fc.check(property, { seed, numRuns: walks });
  // Not a step went wrong, but the app couldn't even be opened.
  if (failed && !fault) throw errorInstance;
  return fault;
}
