/*
 * Bundles parts of the app with esbuild and keeps the results in memory, as a map from a path to
 * the bytes to be served there. `bundleParts` does this for any entry points; `bundlePlatform`
 * uses it for a test page with its two workers, and adds a service worker whose placeholders it
 * fills in.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type BuildOptions, build } from 'esbuild';

const root = join(import.meta.dirname, '../..');
/**
 * Tried in this order, so a web version wins: `@/platform/listeners` is looked for as
 * src/platform/listeners.web.ts before listeners.ts, and as a folder with an index after that.
 */
const endings = ['.web.ts', '.ts', '/index.web.ts', '/index.web.tsx', '/index.ts'];

/** Parts of the app for the browser without the app around them, by the path under which a page asks for them. */
export async function bundleParts(
  entryPoints: Record<string, string>,
  options: BuildOptions = {},
): Promise<Map<string, Uint8Array>> {
  // The given options are spread first, so the settings below override them. With "/" as `outdir`
  // and nothing written to disk, the entry `page` comes back under the path /page.js.
  const { outputFiles = [] } = await build({
    ...options,
    entryPoints: Object.fromEntries(Object.entries(entryPoints).map(([name, path]) => [name, join(root, path)])),
    outdir: '/',
    bundle: true,
    write: false,
    jsx: 'automatic',
    publicPath: '/',
    mainFields: ['browser', 'module', 'main'],
    resolveExtensions: ['.web.ts', '.web.tsx', '.web.js', '.ts', '.tsx', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    loader: { '.wasm': 'file' },
    define: {
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      'process.env': '{}',
      __DEV__: 'false',
      global: 'globalThis',
    },
    plugins: [
      {
        name: 'alias',
        setup({ onResolve }) {
          onResolve({ filter: /^@\// }, ({ path }) => {
            const place = join(root, 'src', path.slice(2));
            return { path: endings.map((ending) => place + ending).find(existsSync) };
          });
        },
      },
    ],
  });
  return new Map(outputFiles.map(({ path, contents }) => [path, contents]));
}

export async function bundlePlatform(): Promise<Map<string, Uint8Array>> {
  const files = await bundleParts({
    page: 'e2e/platform/page.ts',
    fileWorker: 'src/platform/fileWorkers/fileWorker.ts',
    // The database's own worker.
    worker: 'node_modules/expo-sqlite/web/worker.ts',
  });
  // Workers are asked for without an ending.
  for (const name of ['/fileWorker', '/worker']) files.set(name, files.get(`${name}.js`) ?? new Uint8Array());
  // Becomes `"/page.js", "/fileWorker"`, which is put in place of a comment in the service
  // worker's source, as the items of a list.
  const kept = ['/page.js', '/fileWorker'].map((path) => JSON.stringify(path)).join(', ');
  const serviceWorker = await readFile(join(root, 'public/sw.js'), 'utf8');
  const filled = serviceWorker.replace('__VERSION__', 'one').replace('/*__FILES__*/', kept);
  files.set('/sw.js', new TextEncoder().encode(filled));
  return files;
}
