import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { chromium } from 'playwright-core';
import { bundleParts } from '../../e2e/platform/bundle';
import { median, report } from '../measure';

// 300 stored editions in the reader's list, against what their sizes alone take: npm run bench -- storedEditions
const ROUNDS = 7;
const ALLOWED_RATIO = 1.5;

const files = await bundleParts({ page: 'benchmarks/storedEditions/page.ts' });
const server = createServer(({ url = '/' }, response) => {
  const file = files.get(url);
  response.setHeader('Content-Type', file ? 'text/javascript' : 'text/html');
  response.end(file ?? '<script src="/page.js"></script>');
});
await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
const { port } = server.address() as AddressInfo;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
await page.goto(`http://localhost:${port}/`);
const run = (step: string) => page.evaluate<number>(`steps.${step}()`);

await run('fill');
await run('list');
const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  // One right after the other: a busy machine then slows both.
  const bare = await run('bare');
  ratios.push((await run('list')) / bare);
}
await browser.close();
server.close();
report('list of stored editions against their sizes', median(ratios), ALLOWED_RATIO);
