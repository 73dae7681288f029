// Everything that must hold before a change lands. `npm test -- --only types,unit` runs a part of it.
import { parseArgs } from 'node:util';
import { chromium } from './lib/chromium.mjs';
import { installPackages } from './lib/install.mjs';
import { say, stop } from './lib/say.mjs';

const { values } = parseArgs({ options: { only: { type: 'string' } } });
installPackages();
const browser = chromium();
const { bin, run } = await import('./lib/run.mjs');
const { buildWeb } = await import('./lib/buildWeb.mjs');
const { checkAndroidProject } = await import('./lib/androidProject.mjs');
const { countJest, countNode } = await import('./lib/counts.mjs');

const testBuild = { ENABLE_TEST_IDS: 'true' };
const tests = { passed: 0, failed: 0 };
const count = (counted) => {
  tests.passed += counted.passed;
  tests.failed += counted.failed;
};

const checks = {
  format: () => run(bin('biome'), ['check', '.']),
  types: () => run(bin('tsc'), ['--noEmit', '-p', '.']),
  layers: () => run(bin('depcruise'), ['src', 'publisher', '--output-type', 'err']),
  unused: () => run(bin('knip'), []),
  unit: async () => {
    const result = await run(bin('jest'), ['--ci', '--maxWorkers=4']);
    count(countJest(result.output));
    return result;
  },
  web: () => buildWeb(testBuild),
  android: () => run(bin('expo'), ['export', '-p', 'android', '--output-dir', 'dist/android']),
  project: () => checkAndroidProject(),
};
const afterwards = {
  browser: async () => {
    const result = await run(bin('tsx'), ['--test', '--test-concurrency=4', 'e2e/**/*.test.ts'], {
      env: { CHROMIUM: browser },
      show: true,
    });
    count(countNode(result.output));
    return result;
  },
};

const chosen = values.only?.split(',');
const unknown = chosen?.filter((name) => !(name in checks) && !(name in afterwards)) ?? [];
if (unknown.length > 0) {
  stop(
    `There is no check "${unknown[0]}": choose from ${[...Object.keys(checks), ...Object.keys(afterwards)].join(', ')}.`,
  );
}

const failures = [];
async function perform([name, check]) {
  const begin = Date.now();
  const { code, output } = await check();
  console.log(`${code === 0 ? '✔' : '✖'} ${name} (${((Date.now() - begin) / 1000).toFixed(1)} s)`);
  if (code !== 0) failures.push({ name, output });
}
const wanted = (group) => Object.entries(group).filter(([name]) => !chosen || chosen.includes(name));

say('Checking types, layers, format, unit tests and both bundles …');
await Promise.all(wanted(checks).map(perform));
const webFailed = failures.some(({ name }) => name === 'web');
if (!webFailed && wanted(afterwards).length > 0) {
  say('Reading the sample newspaper in a real browser …');
  for (const check of wanted(afterwards)) await perform(check);
}

for (const { name, output } of failures) console.log(`\n──── ${name} ────\n${output.trimEnd()}`);
if (failures.length > 0) console.log(`\nFailed: ${failures.map(({ name }) => name).join(', ')}`);
console.log(`\n${tests.passed} passed, ${tests.failed} failed`);
process.exit(failures.length > 0 ? 1 : 0);
