import fc from 'fast-check';
import type { BackendKind } from '../publisher/http/types';
import type { OpenWalk, View, WalkedApp } from './app';
import { type Model, newModel } from './model';
import { sentences } from './sentences';
import { anyStep, readWay, type Step } from './steps';

/** By then the longest of the app's own pauses are over, and what follows them has had its time. */
const PATIENCE = 180_000;
const GLANCE = 5000;
const FIRST_START = 20_000;

/** What puts the world in order, whatever has happened. */
const cure = readWay(
  'the network comes back (at once),the servers are well again (at once),' +
    'the app is started (at once),the reader comes back (at once)',
);

async function takeSteps(app: WalkedApp, model: Model, way: Iterable<Step>): Promise<void> {
  for (const step of way) if (step.check(model)) await step.run(model, app);
}

/** Waits until all sentences hold. */
async function checkSentences(app: WalkedApp, model: Model): Promise<void> {
  let broken: string[] = [];
  let view: View | undefined;
  for (let time = 0; time < PATIENCE; time += GLANCE) {
    await app.pass(GLANCE);
    const seen = await app.look();
    view = seen;
    broken = Object.keys(sentences).filter((name) => !sentences[name]?.(seen, model));
    if (broken.length === 0) return;
  }
  const facts = `On show: ${JSON.stringify(view)}\nExpected: ${JSON.stringify(model)}`;
  throw new Error(`It doesn't hold that ${broken.join(', nor that ')}.\n${facts}`);
}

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
    await takeSteps(app, model, cure);
    await checkSentences(app, model);
    return undefined;
  } catch (error) {
    return { reason: error instanceof Error ? error.message : String(error), log: app.tell() };
  } finally {
    await app.end();
  }
}

/** One way, as a fault names it. */
export async function walkAlong(place: Place, way: string): Promise<Fault | undefined> {
  const failure = await walk(place, (app, model) => takeSteps(app, model, readWay(way)));
  return failure && { way, ...failure };
}

type Extent = { seed: number; walks: number; length: number };

/** As many walks as wanted, or up to the first that fails, which is shortened then. */
export async function walkAround(place: Place, { seed, walks, length }: Extent): Promise<Fault | undefined> {
  const anyWay = fc.commands(anyStep, { maxCommands: length, size: 'max', disableReplayLog: true });
  let fault: Fault | undefined;
  const property = fc.asyncProperty(anyWay, async (way) => {
    const failure = await walk(place, (app, model) => fc.asyncModelRun(() => ({ model, real: app }), way));
    // The last one that fails is the shortest.
    if (failure) fault = { way: String(way), ...failure };
    return !failure;
  });
  await fc.check(property, { seed, numRuns: walks });
  return fault;
}
