// Everything that must hold before a change lands. `npm test -- --only types,unit` runs a part of it, and
// `npm test -- --only browser reader` the browser tests with "reader" in their file names.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from './lib/chromium.mjs';
import { installPackages, root } from './lib/install.mjs';
import { say, stop } from './lib/say.mjs';

const { values, positionals } = parseArgs({ options: { only: { type: 'string' } }, allowPositionals: true });
installPackages();
const browser = chromium();
/**
 * These modules are loaded after installPackages, since static imports would be resolved before it
 * could run.
 */
const { bin, run } = await import('./lib/run.mjs');
const { buildWeb } = await import('./lib/buildWeb.mjs');
const { buildAndroid } = await import('./lib/buildAndroid.mjs');
const { checkAndroidProject } = await import('./lib/androidProject.mjs');
const { countJest, countNode, countWalks } = await import('./lib/counts.mjs');
const { walk } = await import('./lib/walk.mjs');

const testBuild = { ENABLE_TEST_IDS: 'true' };
const tests = { passed: 0, failed: 0 };
const count = (counted) => {
  tests.passed += counted.passed;
  tests.failed += counted.failed;
};

/** Node's test runner takes files, not folders. */
const browserTests = readdirSync(join(root, 'e2e'), { recursive: true })
  .filter(
    (name) =>
      name.endsWith('.test.ts') && (positionals.length === 0 || positionals.some((part) => name.includes(part))),
  )
  .map((name) => join('e2e', name));

/** Those that open the Android app lie in folders of their own. */
const opensAndroid = (file) => /^e2e.(packed|phone)\W/.test(file);

/**
 * These run at the same time, each giving { code, output }, where any code but 0 means failure.
 * None of them adds to the counts of passed and failed tests.
 */
const checks = {
  format: () => run(bin('biome'), ['check', '.']),
  types: () => run(bin('tsc'), ['--noEmit', '-p', '.']),
  layers: () => run(bin('depcruise'), ['src', 'publisher', '--output-type', 'err', '--cache', 'dist/layers']),
  unused: () => run(bin('knip'), ['--cache', '--cache-location', 'dist/unused']),
  web: () => buildWeb(testBuild),
  android: buildAndroid,
  project: () => checkAndroidProject(),
};
/** One after the other: they watch the clock, which a busy machine would spoil. */
const afterwards = {
  unit: async () => {
    const result = await run(bin('jest'), ['--ci', '--silent', '--testTimeout=30000']);
    count(countJest(result.output));
    return result;
  },
  walks: async () => {
    // The walks without a browser end before those in the browser begin. The higher exit code
    // stands for both, so 0 and 1 give 1.
    const results = [await walk({}), await walk({ browser: true })];
    for (const { output } of results) count(countWalks(output));
    return { code: Math.max(...results.map(({ code }) => code)), output: results.map(({ output }) => output).join('') };
  },
  browser: async () => {
    // Builds here too, because `--only browser` leaves out the checks above. The Android build
    // joins only when a selected file lies under e2e/packed or e2e/phone.
    const builds = [() => buildWeb(testBuild), ...(browserTests.some(opensAndroid) ? [buildAndroid] : [])];
    for (const build of builds) {
      const built = await build();
      // A failed build becomes the result of the whole check: its output is reported and no
      // browser test starts.
      if (built.code !== 0) return built;
    }
    // The time is for a whole file: without it, one that never ends would hold up everything.
    const options = ['--test', '--test-concurrency=3', '--test-timeout=900000'];
    const result = await run(bin('tsx'), [...options, ...browserTests], {
      env: { CHROMIUM: browser },
      show: true,
    });
    count(countNode(result.output));
    return result;
  },
};

const chosen = values.only?.split(',');
/**
 * `--only types,foo` gives ['foo'] here and stops the script before any check has begun. Without
 * `--only` the list is empty.
 */
const unknown = chosen?.filter((name) => !(name in checks) && !(name in afterwards)) ?? [];
if (unknown.length > 0) {
  stop(
    `There is no check "${unknown[0]}": choose from ${[...Object.keys(checks), ...Object.keys(afterwards)].join(', ')}.`,
  );
}

// Given no files, Node's test runner would look for tests on its own instead of running none.
if (browserTests.length === 0) stop(`No browser test has "${positionals.join('" or "')}" in its file name.`);

const failures = [];
/**
 * A failing check is noted rather than thrown, so the others still run and their output can be
 * printed together at the end.
 */
async function perform([name, check]) {
  const begin = Date.now();
  const { code, output } = await check();
  console.log(`${code === 0 ? '✔' : '✖'} ${name} (${((Date.now() - begin) / 1000).toFixed(1)} s)`);
  if (code !== 0) failures.push({ name, output });
}
const wanted = (group) => Object.entries(group).filter(([name]) => !chosen || chosen.includes(name));

say('Checking types, layers and format; building for Android and the browser …');
await Promise.all(wanted(checks).map(perform));
if (wanted(afterwards).length > 0) say('Testing the rules, then the app in a real browser …');
// Awaited one by one, unlike the group above, and started only after that whole group has ended.
for (const check of wanted(afterwards)) await perform(check);

for (const { name, output } of failures) console.log(`\n──── ${name} ────\n${output.trimEnd()}`);
if (failures.length > 0) console.log(`\nFailed: ${failures.map(({ name }) => name).join(', ')}`);
console.log(`\n${tests.passed} passed, ${tests.failed} failed`);
process.exit(failures.length > 0 ? 1 : 0);
