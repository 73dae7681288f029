import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { strToU8, type Zippable, zipSync } from 'fflate';
import { chromium } from 'playwright-core';
import { bundleParts, bundlePlatform } from '../../e2e/platform/bundle';
import { startFaultServer } from '../../src/platform/contract/faultServer';
import { median, report } from '../measure';
import type { Steps } from './page';

// The archive of an issue into its places, against its download and unpacking alone: npm run bench -- newsstand
const ROUNDS = 7;
const PAGES = 32;
const ARTICLES = 150;
const PICTURES = 60;
const ALLOWED = 1.5;

const bytes = (size: number): [Uint8Array, { level: 0 }] => [new Uint8Array(size).fill(120), { level: 0 }];
const ids = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
const pages = ids(PAGES).map(
  (id) => `<Page id="${id}" page="${id}" url="/${id}.pdf" previewSmall="/${id}.jpg" modified="x"/>`,
);
const article = (id: number) =>
  `<channel name="Online"><element name="title">Title ${id}</element><element name="body"><p>${'text '.repeat(800)}</p></element></channel>`;
const content: Zippable = {
  'edition.xml': strToU8('<edition id="a" uuid="u"><preview uuid="c"/></edition>'),
  'pages.xml': strToU8(
    `<newsstandedition publicationDay="2027-01-15" modified="x"><Pages>${pages.join('')}</Pages></newsstandedition>`,
  ),
  'edition.jpg': bytes(200_000),
};
for (const id of ids(PAGES)) {
  content[`pdf/${id}.pdf`] = bytes(700_000);
  content[`medium/${id}_medium.jpg`] = bytes(60_000);
}
for (const id of ids(ARTICLES)) content[`article/${id}.xml`] = strToU8(article(id));
for (const id of ids(PICTURES)) content[`image/${id}.jpg`] = bytes(60_000);
const archive = Buffer.from(zipSync(content));

const files = new Map([...(await bundlePlatform()), ...(await bundleParts({ page: 'benchmarks/newsstand/page.ts' }))]);
const server = await startFaultServer(({ url = '/' }, response) => {
  if (url.startsWith('/edition/')) return response.setHeader('Cache-Control', 'no-store').end(archive);
  const file = files.get(url);
  response.setHeader('Content-Type', file ? 'text/javascript' : 'text/html');
  response.end(file ?? '<script>globalThis.__name = (wrapped) => wrapped</script><script src="/page.js"></script>');
});
// A profile on the disk: a private window would keep its files in memory.
const profile = mkdtempSync(join(tmpdir(), 'tidegram-benchmark-'));
const browser = await chromium.launchPersistentContext(profile, {
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});
const page = await browser.newPage();
page.on('pageerror', (error) => console.error(error));
await page.goto(server.address);

declare const steps: Steps;

await page.evaluate(() => steps.ready());
await page.evaluate(() => steps.newsstand());
const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  // One right after the other: a busy machine then slows both.
  const bare = await page.evaluate(() => steps.bare());
  const newsstand = await page.evaluate(() => steps.newsstand());
  if (process.env.VERBOSE) console.log(bare.toFixed(), newsstand.toFixed());
  ratios.push(newsstand / bare);
}
await browser.close();
server.stop();
rmSync(profile, { recursive: true, force: true });
report('an announced issue against download and unpacking', median(ratios), ALLOWED);
