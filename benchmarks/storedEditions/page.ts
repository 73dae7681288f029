/*
 * Writes 300 editions into the browser's document storage and times two ways of going through
 * them: asking for the size of each folder, and building the reader's list. The steps hang on the
 * global object, and the fill step has to come first, since the list is checked against its number
 * of issues.
 */
import { getEditionExistsFile, getEditionPreviewFolder, getPubdayEditionFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { readLocalEditions } from '@/settings/editions/readLocalEditions';

const DAYS = 100;
const FILES = 8;
const editions = ['Nord', 'Süd', 'West'].map((name) => ({ name, title: name }));

/**
 * 100 days of three editions, flattened to 300 entries from 2026-01-01 to 2026-04-10.
 */
const issues = Array.from({ length: DAYS }, (_, day) =>
  editions.map(({ name }) => ({
    name,
    day: new Date(Date.UTC(2026, 0, 1 + day)).toISOString().slice(0, 10),
  })),
).flat();

async function timed(work: () => Promise<unknown>): Promise<number> {
  const begin = performance.now();
  await work();
  return performance.now() - begin;
}

const steps = {
  async fill() {
    const page = 'x'.repeat(10_000);
    const fillOne = async ({ day, name }: (typeof issues)[number]) => {
      const folder = getPubdayEditionFolder(day, name);
      const files = Array.from({ length: FILES }, (_, index) => `${folder}page/${index}.json`);
      // Ten files for each edition: eight pages, the cover and the file that getEditionExistsFile
      // names.
      const all = [...files, `${getEditionPreviewFolder(day, name)}cover.jpg`, getEditionExistsFile(day, name)];
      await Promise.all(all.map((file) => documents.write(file, page)));
    };
    await Promise.all(issues.map(fillOne));
  },

  bare: () =>
    timed(() => Promise.all(issues.map(({ day, name }) => documents.folderSize(getPubdayEditionFolder(day, name))))),

  async list() {
    let found = 0;
    const time = await timed(async () => {
      found = (await readLocalEditions(editions)).length;
    });
    if (found !== issues.length) throw new Error(`listed only ${found}`);
    return time;
  },
};

Object.assign(globalThis, { steps });
