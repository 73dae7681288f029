import { existsSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { build } from 'esbuild';
import { chromium } from 'playwright-core';
import { median, report } from '../measure';

// How long a store with ten years of use takes to come back, against its bare storage: npm run bench -- storeRestore
const ROUNDS = 15;
/** The rest is spent on parsing: a record is a JSON text whose members are JSON texts. A quiet machine shows 2.3. */
const ALLOWED_RATIO = 2.7;
const ALLOWED_MERGE_MS = 5;

const src = join(import.meta.dirname, '../../src');
const { outputFiles } = await build({
  entryPoints: [join(import.meta.dirname, 'page.ts')],
  bundle: true,
  write: false,
  minify: true,
  define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}', __DEV__: 'false' },
  plugins: [
    {
      name: 'app',
      setup({ onResolve }) {
        onResolve({ filter: /^@\// }, ({ path }) => {
          const file = join(src, path.slice(2));
          // The storages are the browser's own; what else belongs to a device plays no part here.
          const variants = [`${file}.ts`, `${file}.tsx`, `${file}/testing.ts`];
          if (/keyValueStore$|secureStorage$/.test(path)) variants.unshift(`${file}/index.web.ts`);
          return { path: variants.find(existsSync) };
        });
      },
    },
  ],
});

const server = createServer(({ url }, response) => {
  const isScript = url === '/page.js';
  response.setHeader('Content-Type', `text/${isScript ? 'javascript' : 'html'}; charset=utf-8`);
  response.end(isScript ? outputFiles[0]?.text : '<script src="/page.js"></script>');
});
await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
const { port } = server.address() as AddressInfo;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const context = await browser.newContext();

/** Runs one step in a page of its own, as after a restart. */
async function run(step: string): Promise<number> {
  const page = await context.newPage();
  await page.goto(`http://localhost:${port}/`);
  const time = await page.evaluate<number>(`steps.${step}()`);
  await page.close();
  return time;
}

await run('fill');
const merges: number[] = [];
const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  // One right after the other: a busy machine then slows both.
  const bare = await run('bare');
  ratios.push((await run('restore')) / bare);
  merges.push(await run('mergeMonth'));
}
await browser.close();
server.close();

report('restored store against bare storage', median(ratios), ALLOWED_RATIO);
report('milliseconds to merge a month into ten years', median(merges), ALLOWED_MERGE_MS);
