/*
 * Builds a separate JavaScript engine from a Node context, removes what Hermes doesn't know and
 * runs the bundled `inside` module in it. The caller gets that module's functions together with
 * `load`, which runs the app's script in the same context.
 */
import { join } from 'node:path';
import { createContext, runInContext, type Script } from 'node:vm';
import { buildSync } from 'esbuild';
import type * as Inside from './inside';

export type { NativeWorld } from './inside';

/** What Node's engine has, and Hermes on the phone hasn't. */
const unknownToHermes = [
  ...['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'FinalizationRegistry', 'Iterator', 'console'],
  ...['Array.fromAsync', 'Object.groupBy', 'Map.groupBy', 'Promise.withResolvers', 'Promise.try'],
  ...['union', 'intersection', 'difference', 'symmetricDifference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom'].map(
    (name) => `Set.prototype.${name}`,
  ),
  ...['isWellFormed', 'toWellFormed'].map((name) => `String.prototype.${name}`),
];

/**
 * Bundled once and kept as text; each engine runs it anew and so has its own state.
 */
let inside: string | undefined;
function bundleInside(): string {
  const built = buildSync({
    entryPoints: [join(import.meta.dirname, 'inside.ts')],
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'inside',
    target: 'es2022',
  });
  // The wrapping function keeps `inside` out of the globals that the app sees.
  return `(() => { ${built.outputFiles[0]?.text} return inside; })()`;
}

/** A JavaScript engine as the app finds it on a phone: without browser, Node, or anything that Hermes lacks. */
export function createEngine() {
  const context = createContext(Object.create(null));
  const run = (code: string): unknown => runInContext(code, context);
  for (const name of unknownToHermes) run(`delete globalThis.${name}`);
  inside ??= bundleInside();
  const own = run(inside) as typeof Inside;
  return {
    ...own,
    load(script: Script) {
      script.runInContext(context);
      // Has to follow the script, which brings the `ErrorUtils` that gets wrapped here.
      own.watchErrors();
    },
  };
}
