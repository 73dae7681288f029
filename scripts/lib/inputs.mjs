import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join, relative } from 'node:path';
import { root } from './install.mjs';

export const filesBelow = (folder) =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    return entry.isDirectory() ? filesBelow(path) : [path];
  });

const inputs = [
  'src',
  'public',
  'scripts/lib',
  'index.ts',
  'app.config.ts',
  'package.json',
  'package-lock.json',
  'tsconfig.json',
  'babel.config.js',
  'metro.config.js',
];

/** The build values that the app's configuration names, as they are set right now. */
const givenValues = () =>
  readFileSync(join(root, 'app.config.ts'), 'utf8')
    .match(/'[A-Z][A-Z_]+'/g)
    .map((name) => process.env[name.slice(1, -1)] ?? null);

/** Another text when a build with these values, and those of the environment, would give another app. */
export function stateOfInputs(env) {
  const hash = createHash('sha256').update(JSON.stringify([env, givenValues()]));
  for (const name of inputs) {
    const path = join(root, name);
    const files = statSync(path).isDirectory() ? filesBelow(path).sort() : [path];
    for (const file of files) hash.update(relative(root, file)).update(readFileSync(file));
  }
  return hash.digest('hex');
}
