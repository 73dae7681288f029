import { strToU8, type Zippable, zipSync } from 'fflate';
import { median, report } from '../measure';
import { openPartsPage } from '../openPartsPage.mjs';
import type { BenchmarkPage, Steps } from './page';

// An edition of 32 pages onto the device, against bare parallel fetches into the same storage, and its return from there:
// npm run bench -- editionDownload
const ROUNDS = 15;
const PAGES = 32;
/**
 * The same files as without the app, each made aside and moved into its place: a quiet machine shows 1.3. Hugo's archives
 * save most of the fetches.
 */
const ALLOWED_DOWNLOAD = { fcms: 1.5, hugo: 1 };
const ALLOWED_RESTORE = 0.1;

/** The app looks at the beginning of a page's file, and keeps nothing but PDFs and pictures. */
const startingWith = (beginning: string, size: number) =>
  Buffer.alloc(size, 'x').fill(beginning, 0, beginning.length, 'latin1');
const picture = startingWith('\xff\xd8\xff', 60_000);
const article = (id: number, assets: object[]) => JSON.stringify({ articleId: id, body: 'text '.repeat(800), assets });
/** Six articles, two with a picture. */
function pageZip(): Buffer {
  const files: Zippable = {};
  for (let id = 0; id < 6; id++) {
    const assets = id < 2 ? [{ assetType: 'PIC', assetId: id, type: 'jpg' }] : [];
    files[`${id}.json`] = strToU8(article(id, assets));
    if (id < 2) files[`assets/${id}`] = [picture, { level: 0 }];
  }
  return Buffer.from(zipSync(files));
}
const contents: Record<string, Buffer> = {
  pdf: startingWith('%PDF-1.7', 700_000),
  jpg: picture,
  json: Buffer.from(article(1, [])),
  zip: pageZip(),
};

const { page, close } = await openPartsPage(
  (url) => contents[url.split('.').at(-1) ?? ''],
  'benchmarks/editionDownload/page.ts',
);

declare const steps: Steps;

await page.evaluate(() => steps.ready());
for (const kind of ['fcms', 'hugo'] as const) {
  const pages: BenchmarkPage[] = Array.from({ length: PAGES }, (_, index) => ({
    id: String(index),
    url: `/edition/${index}.pdf`,
    preview: `/edition/${index}.jpg`,
    ...(kind === 'hugo' && { zip: `/edition/${index}.zip` }),
  }));
  // Hugo packs the articles of a page into an archive. Without the app, each of its files is a fetch of its own.
  const archive = kind === 'hugo' ? [...Array(6).fill('json'), ...Array(2).fill('jpg')] : [];
  const urls = pages.flatMap(({ id, url, preview }) => [
    url,
    preview,
    ...archive.map((ending, index) => `/edition/${id}-${index}.${ending}`),
  ]);
  const ratios = { download: [] as number[], restore: [] as number[] };
  await page.evaluate((list) => steps.download(list), pages);
  for (let round = 0; round < ROUNDS; round++) {
    // One right after the other: a busy machine then slows both.
    const bare = await page.evaluate((list) => steps.bare(list), urls);
    const download = await page.evaluate((list) => steps.download(list), pages);
    const restore = await page.evaluate(() => steps.restore());
    if (process.env.VERBOSE) console.log(kind, bare.toFixed(), download.toFixed(), restore.toFixed());
    ratios.download.push(download / bare);
    ratios.restore.push(restore / download);
  }
  report(`${kind}: download against bare fetches`, median(ratios.download), ALLOWED_DOWNLOAD[kind]);
  report(`${kind}: restore against download`, median(ratios.restore), ALLOWED_RESTORE);
}
await close();
