/*
 * Binds two magazines into an issue, lets an app load them, and then checks that each file which
 * their pages and articles point to is on the device. The paths are built by the functions that
 * readers' code uses, from the page list and the store, so a path with the wrong day or edition
 * shows up as a missing file.
 */
import { until } from '@/download/sampleReader.testing';
import { isComplete, setUpReaders } from '@/download/setUpReaders.testing';
import { buildArticleUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { documents } from '@/platform/documents';
import { groupSections } from '../contents/groupSections';
import { getPageFile, getPagePreviewFile } from './pageFiles';
import { createReadingPages } from './readingPages';

// Has to exceed the 50 seconds that the wait for the magazines may take.
jest.setTimeout(60_000);

const { desk, openApp } = setUpReaders();

it('finds the pages and the articles of magazines on the device, whenever these came out', async () => {
  const days = ['2027-01-09', '2027-01-02'];
  for (const day of days) await desk('bind', { day });
  const app = await openApp('hugo');
  const issue = await app.findIssue(0);
  app.choose(issue);
  const magazines = () => app.stateOf(issue)?.inlayData ?? [];
  const areComplete = async () => {
    const marks = magazines().map(({ edition, pubday, uuid }) =>
      isComplete({ id: edition, name: edition, publicationDay: pubday, uuid }),
    );
    // The count matters: `every` is true for an empty list, so the wait would end before any
    // magazine is known.
    return marks.length === days.length && (await Promise.all(marks)).every(Boolean);
  };
  await until('both magazines', areComplete, 50_000);

  const pages = createReadingPages()(app.store.getState(), issue) ?? [];
  const bound = pages.filter(({ isInlay }) => isInlay);
  expect(new Set(bound.map(({ pubday }) => pubday))).toEqual(new Set(days));
  const { pagelist } = app.store.getState().contentData;
  const articles = groupSections(bound, pagelist, issue, () => true).flatMap(({ article }) => article);
  // Keeps the file check from passing with few or no articles.
  expect(articles.length).toBeGreaterThan(bound.length);
  const files = [
    ...bound.flatMap((page) => [getPageFile(issue, page), getPagePreviewFile(issue, page)]),
    ...(await Promise.all(
      articles.map(({ pubday, edition, uuid }) => buildArticleUriByPubdayAndUuid(pubday, edition, uuid)),
    )),
  ];
  const isThere = await Promise.all(files.map((file) => documents.exists(file)));
  // Comparing the missing files themselves makes a failure name them.
  expect(files.filter((_, index) => !isThere[index])).toEqual([]);
});
