import { median, report } from '../measure';
import { openPartsPage } from '../openPartsPage.mjs';

// An edition's files into the documents folder, against bare parallel fetches into the same storage:
// npm run bench -- downloads
const ROUNDS = 7;
const FILES = 500;
/**
 * The app takes five of the browser's six connections, makes each file aside and moves it into its place. A quiet machine
 * shows 1.4 to 1.6.
 */
const ALLOWED_RATIO = 1.8;

const content = Buffer.alloc(200_000, 'x');
const { page, close } = await openPartsPage(() => content);
await page.evaluate(() => platform.documents.ready());

const bare = () =>
  page.evaluate(async (count) => {
    const root = await navigator.storage.getDirectory();
    const folder = await root.getDirectoryHandle('bare', { create: true });
    const begin = performance.now();
    await Promise.all(
      Array.from({ length: count }, async (_, i) => {
        const answer = await fetch(`/edition/${i}`);
        const file = await folder.getFileHandle(`${i}.jpg`, { create: true });
        await answer.body?.pipeTo(await file.createWritable());
      }),
    );
    const time = performance.now() - begin;
    await root.removeEntry('bare', { recursive: true });
    return time;
  }, FILES);

const app = () =>
  page.evaluate(async (count) => {
    const folder = '/documents/pubdays/2027-01-15/Edition/';
    const begin = performance.now();
    await Promise.all(Array.from({ length: count }, (_, i) => platform.download(`/edition/${i}`, `${folder}${i}.jpg`)));
    const time = performance.now() - begin;
    await platform.documents.remove('/documents/pubdays');
    return time;
  }, FILES);

await app();
const times = { bare: [] as number[], app: [] as number[] };
for (let round = 0; round < ROUNDS; round++) {
  times.bare.push(await bare());
  times.app.push(await app());
}
await close();

// Round by round, since other work on the machine slows both.
const ratio = median(times.app.map((time, round) => time / (times.bare[round] ?? Number.NaN)));
console.log(`${FILES} downloads: ${median(times.app).toFixed(0)} ms, bare: ${median(times.bare).toFixed(0)} ms`);
report('downloads against bare fetches', ratio, ALLOWED_RATIO);
