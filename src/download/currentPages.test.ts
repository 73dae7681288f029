/*
 * Runs whole downloads against a test server and then compares each stored page byte for byte with
 * what the server serves at that moment. One helper makes the comparison and gives back the
 * numbers of the pages that differ, so an empty list means that the device is up to date. The
 * tests put a correction, an expired ticket or a failing database in the way of the download and
 * expect that list to be empty in the end.
 */
import { selectEpaperUrl } from '@/config/accessors/epaperUrl';
import { serverKinds } from '@/config/formats/remoteConfig/interfaceType';
import { db } from '@/files/downloadDatabase';
import { reorgPublicationFolders } from '@/foundation/folders/reorgPublicationFolders';
import { getPdfPathWithId, getPubdayEditionFolder } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { until } from './sampleReader.testing';
import { isComplete, type Reader, returnToApp, setUpReaders } from './setUpReaders.testing';

jest.setTimeout(60_000);

const { desk, openApp } = setUpReaders();

/** The files are from today, which may lie before the newspaper’s day. */
const KEPT_DAYS = 3650;

/** Numbers of the pages that lie on the device otherwise than the newspaper has them now. */
async function wrongPages({ store, pagesOf }: Reader, issue: IssuedEdition): Promise<unknown[]> {
  // A file that can't be read counts as an empty string, so a missing page is reported as wrong
  // just like an outdated one. A bad status throws instead, as there would be nothing to compare
  // with.
  const isWrong = async ({ id, url }: ReturnType<typeof pagesOf>[number]) => {
    const answer = await fetch(selectEpaperUrl(store.getState(), url) ?? '');
    if (!answer.ok) throw new Error(`${url}: status ${answer.status}`);
    const file = getPdfPathWithId(issue.publicationDay, issue.name, id);
    const stored = await documents.readBase64(file).catch(() => '');
    return stored !== Buffer.from(await answer.arrayBuffer()).toString('base64');
  };
  const pages = pagesOf(issue);
  const answers = await Promise.all(pages.map(isWrong));
  // Promise.all keeps the order of the pages, so the answer at an index belongs to the page at
  // that index.
  return pages.filter((_page, index) => answers[index]).map(({ page }) => page);
}

it.each(serverKinds)('a corrected page comes though the clean-up has been there (%s)', async (kind) => {
  const app = await openApp(kind);
  const issue = await app.findIssue(0);
  app.choose(issue);
  await until('the edition', () => isComplete(issue));
  // Without a network, only the folder of another edition is made.
  await documents.makeFolder(`${getPubdayEditionFolder(issue.publicationDay, 'other')}edition`);
  await reorgPublicationFolders(KEPT_DAYS, db.deleteModifiedByPubdays);
  await desk('pages', { edition: 'birkenfurt', day: issue.publicationDay, page: 2 });
  // Exactly one page must differ before the reader returns. Otherwise the wait below could be met
  // at once, without any new download.
  expect(await wrongPages(app, issue)).toEqual([expect.anything()]);
  await returnToApp();
  await until('the corrected page', async () => (await wrongPages(app, issue)).length === 0);
});

it('the ticket ends in the middle of a download, and all pages come', async () => {
  const app = await openApp('zarn');
  const issue = await app.findIssue(0);
  // Slows the PDFs down so that pages are still outstanding when the third has loaded and the
  // ticket expires.
  await desk('faults', { path: '\\.pdf', delay: 100 });
  app.choose(issue);
  await until('some pages', () => app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length >= 3);
  await desk('expire', { tickets: true });
  await until('the edition', () => isComplete(issue));
  expect(await wrongPages(app, issue)).toEqual([]);
});

it.each(serverKinds)('an issue comes though the download database is damaged (%s)', async (kind) => {
  const operations = Object.keys(db) as (keyof typeof db)[];
  // The operations must reject before the app is opened, so that its start meets the damage too.
  for (const name of operations) jest.spyOn(db, name).mockRejectedValue(new Error('disk image is malformed'));
  const app = await openApp(kind);
  const issue = await app.findIssue(0);
  app.choose(issue);
  await until('the edition', () => isComplete(issue));
  expect(await wrongPages(app, issue)).toEqual([]);
});
