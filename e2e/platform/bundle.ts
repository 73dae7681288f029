import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'esbuild';

const root = join(import.meta.dirname, '../..');
const endings = ['.web.ts', '.ts', '/index.web.ts', '/index.ts'];

/** The platform's files for the browser without the app around them, by the path under which the page asks for them. */
export async function bundlePlatform(): Promise<Map<string, Uint8Array>> {
  const { outputFiles } = await build({
    entryPoints: {
      page: join(root, 'e2e/platform/page.ts'),
      fileWorker: join(root, 'src/platform/fileWorkers/fileWorker.ts'),
      // The database's own worker.
      worker: join(root, 'node_modules/expo-sqlite/web/worker.ts'),
    },
    outdir: '/',
    bundle: true,
    write: false,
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
  const files = new Map(outputFiles.map(({ path, contents }) => [path, contents]));
  // Workers are asked for without an ending.
  for (const name of ['/fileWorker', '/worker']) files.set(name, files.get(`${name}.js`) ?? new Uint8Array());
  const kept = ['/page.js', '/fileWorker'].map((path) => JSON.stringify(path)).join(', ');
  const serviceWorker = await readFile(join(root, 'public/sw.js'), 'utf8');
  const filled = serviceWorker.replace('__VERSION__', 'one').replace('/*__FILES__*/', kept);
  files.set('/sw.js', new TextEncoder().encode(filled));
  return files;
}
