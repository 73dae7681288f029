// A reader who walks through the app at random, as docs/architecture.md tells:
//   npm run walk                                     what "npm test" does
//   npm run walk -- --minutes 30 --server hugo       new walks for half an hour, on one kind of server
//   npm run walk -- --browser --minutes 30           through the screens of the built app
//   npm run walk -- --server hugo --way "…"          a walk that went wrong once more
import { parseArgs } from 'node:util';
import { installPackages } from './lib/install.mjs';

const text = { type: 'string' };
const { values } = parseArgs({
  options: { server: text, seed: text, walks: text, minutes: text, way: text, browser: { type: 'boolean' } },
});
installPackages();
const { walk } = await import('./lib/walk.mjs');
const { code } = await walk(values);
process.exit(code);
