/*
 * Builds an archive in memory, serves it to a page that runs the steps of page.ts, and compares
 * the app's processing with bare download and unpacking. Each round yields one ratio, and the
 * median of the seven decides. The steps run inside the browser; only their times come back here.
 */
import { strToU8, type Zippable, zipSync } from 'fflate';
import { median, report } from '../measure';
import { openPartsPage } from '../openPartsPage.mjs';
import type { Steps } from './page';

// The archive of an issue into its places, against its download and unpacking alone: npm run bench -- newsstand
const ROUNDS = 7;
const PAGES = 32;
const ARTICLES = 150;
const PICTURES = 60;
const ALLOWED = 1.5;

/**
 * Level 0 stores the bytes without compression. Otherwise such uniform content would shrink to
 * almost nothing and the download would no longer have the size of an issue, here about 28 MB.
 */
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

const { page, close } = await openPartsPage(() => archive, 'benchmarks/newsstand/page.ts');

/**
 * Exists for the type checker only: the callbacks below are sent to the page as text and find its
 * global there.
 */
declare const steps: Steps;

await page.evaluate(() => steps.ready());
// An unmeasured run, so that the first round does not bear the cost of first use.
await page.evaluate(() => steps.newsstand());
const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  // One right after the other: a busy machine then slows both.
  const bare = await page.evaluate(() => steps.bare());
  const newsstand = await page.evaluate(() => steps.newsstand());
  if (process.env.VERBOSE) console.log(bare.toFixed(), newsstand.toFixed());
  // 400 ms bare and 500 ms in the app give 1.25, which is within the limit.
  ratios.push(newsstand / bare);
}
await close();
report('an announced issue against download and unpacking', median(ratios), ALLOWED);
