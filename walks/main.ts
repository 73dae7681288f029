import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { backendKinds } from '../publisher/http/types';
import { pastFaults } from './pastFaults';
import { countSteps } from './steps';
import { type Place, walkAlong, walkAround } from './walk';

/** Of the options, `scripts/walk.mjs` tells which there are. */
const { values } = parseArgs({
  options: {
    server: { type: 'string' },
    seed: { type: 'string' },
    walks: { type: 'string' },
    minutes: { type: 'string' },
    way: { type: 'string' },
    browser: { type: 'boolean' },
  },
});

/** A Saturday: today's issue has a magazine bound in, and tomorrow there is none. */
const today = '2027-01-16';
/** Steps of a walk. In a browser each takes longer. */
const longest = values.browser ? 30 : 60;
/** Walks of a seed: many with the first one, which every check takes. */
const ROUND = 10;
const first = values.browser ? 4 : 40;

/** Of one seed, or of new ones until the time is over. */
async function findFault(place: Place) {
  if (values.way) return walkAlong(place, values.way);
  const end = Date.now() + Number(values.minutes ?? 0) * 60_000;
  const isLong = values.minutes !== undefined;
  for (const way of isLong ? [] : pastFaults) {
    const fault = await walkAlong(place, way);
    if (fault) return fault;
  }
  let seed = Number(values.seed ?? (isLong ? Date.now() % 1_000_000 : 1));
  for (;;) {
    const extent = { seed, walks: Number(values.walks ?? (isLong ? ROUND : first)), length: longest };
    const fault = await walkAround(place, extent);
    if (fault || Date.now() >= end) return fault;
    seed += 1;
  }
}

async function run(): Promise<number> {
  const server = backendKinds.find((kind) => kind === values.server);
  if (!server) throw new Error(`Which server? Choose from ${backendKinds.join(', ')}.`);
  const prepareWalks = values.browser
    ? (await import('./browser/openWalk')).prepareWalks
    : (await import('./node/openWalk')).prepareWalks;
  const { openWalk, stop } = await prepareWalks(today);
  const fault = await findFault({ openWalk, server, today });
  await stop();
  const driver = values.browser ? ' --browser' : '';
  console.log(`${fault ? '✖' : '✔'} ${server}: ${countSteps()} steps`);
  if (!fault) return 0;
  const logs = join(__dirname, '../dist/walks');
  const log = join(logs, `${server}${values.browser ? '-browser' : ''}.log`);
  mkdirSync(logs, { recursive: true });
  writeFileSync(log, fault.log);
  console.log(`
${fault.reason}

Once more: npm run walk --${driver} --server ${server} --way "${fault.way}"
What the app has logged: ${log}
`);
  return 1;
}

run().then(
  (code) => process.exit(code),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
