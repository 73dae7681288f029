import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { stateOfInputs } from './inputs.mjs';
import { root } from './install.mjs';
import { bin, run } from './run.mjs';

const target = 'dist/android';

/**
 * Bundles the app as a Gradle build does, to dist/android: the script, and beside it the pages for its web views.
 * An unchanged one is kept. Resolves with the exit code and the output.
 */
export async function buildAndroid() {
  const mark = join(root, 'dist', 'android.built-from');
  const state = stateOfInputs({});
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return { code: 0, output: 'unchanged\n' };
  rmSync(mark, { force: true });
  rmSync(join(root, target), { recursive: true, force: true });
  mkdirSync(join(root, target), { recursive: true });
  const options = { platform: 'android', dev: 'false', 'entry-file': 'index.ts' };
  const places = {
    'bundle-output': `${target}/index.android.bundle`,
    'sourcemap-output': `${target}/index.android.bundle.map`,
    'assets-dest': `${target}/res`,
  };
  const args = Object.entries({ ...options, ...places }).flatMap(([name, value]) => [`--${name}`, value]);
  const result = await run(bin('expo'), ['export:embed', ...args]);
  if (result.code === 0) writeFileSync(mark, state);
  return result;
}
