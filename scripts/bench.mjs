// Compares the app with the bare browser or bare storage on this machine: `npm run bench`, or `npm run bench -- downloads`.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from './lib/chromium.mjs';
import { installPackages, root } from './lib/install.mjs';
import { say, stop } from './lib/say.mjs';

// Has to come before run.mjs is loaded. That import is dynamic because static ones are loaded
// before any line here runs.
installPackages();
const CHROMIUM = chromium();
const { bin, run } = await import('./lib/run.mjs');
const folder = join(root, 'benchmarks');
/**
 * A folder counts as a benchmark only if it has a run.mts; a new one needs no entry elsewhere.
 */
const all = readdirSync(folder).filter((name) => existsSync(join(folder, name, 'run.mts')));
const chosen = process.argv.slice(2);
/**
 * Names are checked before the first run, so a typing error in the last one shows at once.
 */
const unknown = chosen.find((name) => !all.includes(name));
if (unknown) stop(`There is no benchmark "${unknown}": choose from ${all.join(', ')}.`);

let failed = false;
for (const name of chosen.length > 0 ? chosen : all) {
  say(name);
  const settings = join(folder, name, 'tsconfig.json');
  const options = existsSync(settings) ? ['--tsconfig', settings] : [];
  const { code } = await run(bin('tsx'), [...options, join(folder, name, 'run.mts')], {
    env: { CHROMIUM },
    show: true,
  });
  // A failure is remembered but doesn't end the loop; the remaining benchmarks still run, and the
  // exit code tells at the end.
  failed ||= code !== 0;
}
process.exit(failed ? 1 : 0);
