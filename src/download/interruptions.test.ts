/*
 * Breaks downloads off in several ways and checks that the device ends up with the same edition as
 * an undisturbed download. The first test of each server measures what can be read offline and
 * keeps the result in a map shared by the whole module. Later tests compare with that entry, so
 * they depend on the first test having run before them.
 */
import { type ServerKind, serverKinds } from '@/config/formats/remoteConfig/interfaceType';
import { getEditionFailuresFile, getPdfPathWithId } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { changeAppState } from '@/platform/appState/testing';
import { documents } from '@/platform/documents';
import * as downloads from '@/platform/downloads';
import { changeNetwork } from '@/platform/network/testing';
import { setMobileDownloadEdition } from '@/store/slices/settingsReducer';
import { findDownload } from './pages/runEditionDownload';
import { until } from './sampleReader.testing';
import { filesOf, isComplete, offline, online, type Reader, returnToApp, setUpReaders } from './setUpReaders.testing';

jest.setTimeout(60_000);

const { desk, openApp, requests, stopAll } = setUpReaders();
const hasBeenAsked = async (path: RegExp) => (await requests()).some((request) => path.test(request));

/** All articles of a server, be they in archives or not. */
const ARTICLES = '/(artikel|article)/|article\\.zip|seite\\.zip';

const hasFailures = (issue: IssuedEdition) =>
  documents.exists(getEditionFailuresFile(issue.publicationDay, issue.name));
/**
 * The marker alone is not enough, since an edition with failed files has it too. Only when the
 * failures file is gone as well has everything come.
 */
const whenComplete = (issue: IssuedEdition) =>
  until('a complete edition', async () => (await isComplete(issue)) && !(await hasFailures(issue)));

/** What a reader gets of an edition, after a restart without a network. */
async function readOffline(kind: ServerKind, issue: IssuedEdition) {
  // All apps are stopped first, so that none goes on fetching while the stored files are counted.
  await stopAll();
  const app = await openApp(kind);
  changeNetwork(offline);
  app.choose(issue);
  await until('the stored edition', () => app.stateOf(issue)?.loadingFromFilesystem === false);
  const pages = app.pagesOf(issue);
  return {
    pages: pages.filter(({ pdfLoaded, previewLoaded }) => pdfLoaded && previewLoaded).length,
    titled: pages.filter(({ titles }) => titles?.length).length,
    articles: (await filesOf(issue, 'article')).length,
  };
}

/** The same of an edition that nothing has interrupted. */
const expected = new Map<ServerKind, Awaited<ReturnType<typeof readOffline>>>();

describe.each(serverKinds)('an edition of the %s server', (kind) => {
  // A function, because this block is run to collect the tests, before any of them has filled the
  // map. A value read here would stay undefined.
  const whole = () => expected.get(kind);

  it('is complete, and notes no failure, when nothing goes wrong', async () => {
    const app = await openApp(kind);
    const issue = await app.findIssue(1);
    app.choose(issue);
    await until('the marker', () => isComplete(issue));
    expect(await hasFailures(issue)).toBe(false);
    expected.set(kind, await readOffline(kind, issue));
    // These lower limits keep an empty edition from becoming the measure for the later tests.
    expect(whole()?.pages).toBeGreaterThan(10);
    expect(whole()?.titled).toBeGreaterThan(10);
    expect(whole()?.articles).toBeGreaterThan(20);
  });

  it.each([
    ['the network goes', () => changeNetwork(offline), () => changeNetwork(online)],
    ['the app is left for a moment', () => changeAppState('background'), () => changeAppState('active')],
  ])('gets all of its articles though %s meanwhile', async (_way, interrupt, goOn) => {
    const app = await openApp(kind);
    const issue = await app.findIssue(1);
    // The connections break as well when the network goes.
    await desk('faults', { path: ARTICLES, delay: 300, cutAfter: 10 });
    app.choose(issue);
    // The interruption must fall into the loading of the articles, so it waits until the server
    // has seen a request for one.
    await until('the first articles', () => hasBeenAsked(new RegExp(ARTICLES)));
    interrupt();
    await new Promise((resolve) => setTimeout(resolve, 500));
    // The server has to work again before the app goes on, or the resumed download would run into
    // the same fault.
    await desk('reset', {});
    goOn();
    await whenComplete(issue);
    expect(await readOffline(kind, issue)).toEqual(whole());
  });

  it.each([
    ['articles fail', { path: ARTICLES, status: 404 }],
    ["a page's request breaks off", { path: '\\.pdf', cutAfter: 10, times: 1 }],
  ])('gets what is missing by itself when %s', async (_what, fault) => {
    const app = await openApp(kind);
    const issue = await app.findIssue(1);
    await desk('faults', fault);
    app.choose(issue);
    await app.whenLoaded(issue);
    await until('the end', () => !findDownload(issue.uuid));
    // Shows that the fault has struck and was noted. Without the note there would be nothing to
    // make up for.
    expect(await hasFailures(issue)).toBe(true);
    await desk('reset', {});
    // There is no return to the app and no new choice before this, so the app has to try again of
    // its own accord.
    await whenComplete(issue);
    expect(await readOffline(kind, issue)).toEqual(whole());
  });
});

describe('the pages that lie on the device are shown', () => {
  const refuseMobileData = (app: Reader) => app.store.dispatch(setMobileDownloadEdition(false));
  const ways: [way: string, keepRestAway: (app: Reader) => unknown][] = [
    ['there is no network', () => changeNetwork(offline)],
    ['the server fails', () => desk('faults', { path: '^/(epaper|hugo|fcms)/', status: 500 })],
    ['mobile data are refused', (app) => [refuseMobileData(app), changeNetwork({ ...online, type: 'cellular' })]],
    ['there is no space', () => jest.spyOn(documents, 'freeSpace').mockResolvedValue(47 * 1024 * 1024)],
  ];
  describe.each(serverKinds)('(%s)', (kind) => {
    it.each(ways)('when %s', async (_way, keepRestAway) => {
      // The minimum of 100 lies above the 47 MiB that the last of the ways reports as free, so the
      // download is held back there.
      const config = { general: { checkMinSpace: 100, timeout: 1000 } };
      const first = await openApp(kind, { config });
      const issue = await first.findIssue(1);
      // Slows the PDFs down so that the first app is stopped in the middle of the edition; the
      // comparison with the full number of pages below confirms it.
      await desk('faults', { path: '\\.pdf', bytesPerSecond: 200_000 });
      first.choose(issue);
      await until('some pages', () => first.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length >= 3);
      await first.stop();
      await desk('reset', {});
      const stored = (await filesOf(issue, 'pdf')).length;
      expect(stored).toBeLessThan(expected.get(kind)?.pages ?? 0);

      const app = await openApp(kind, { config });
      // The result isn't needed, but the new app should know its issues before the network or the
      // server is taken from it.
      await app.findIssue(1);
      await keepRestAway(app);
      app.choose(issue);
      const shown = () => app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length;
      // The number must match exactly: each stored page is shown, and none that isn't there.
      await until('the stored pages', () => shown() === stored, 5000);
    });
  });
});

it.each(['zarn', 'hugo'] as const)('stops on a full device, and goes on when there is room (%s)', async (kind) => {
  const app = await openApp(kind, { config: { general: { checkMinSpace: 1 } } });
  const issue = await app.findIssue(1);
  const real = { download: downloads.download, freeSpace: documents.freeSpace };
  // The number of page PDFs that still fit. The mocks below count it down and derive the free
  // space from it.
  let room = 8;
  let tries = 0;
  // Even the full device reports 2.5 MiB, which is above the minimum of 1 set for this app. The
  // download therefore has to learn from the failing write that there is no room.
  jest.spyOn(documents, 'freeSpace').mockImplementation(async () => (room > 0 ? 900 : 2.5) * 1024 * 1024);
  jest.spyOn(downloads, 'download').mockImplementation(async (url, to, options) => {
    if (!to.includes('/pdf/')) return real.download(url, to, options);
    tries++;
    // With room for 8, the ninth PDF brings the counter to -1 and is the first to fail.
    if (--room < 0) throw new Error('ENOSPC: no space left on device, write');
    return real.download(url, to, options);
  });
  app.choose(issue);
  await until('the word on space', () => app.stateOf(issue)?.spaceLeft !== undefined);
  // Leaves time for needless further tries, which the count below would reveal.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(app.stateOf(issue)).toMatchObject({ spaceLeft: 0, contentIsLoading: false, hasToLoad: false });
  expect(app.stateOf(issue)?.isLoaded).toBeFalsy();
  expect(app.stateOf(issue)?.infilesystem).toBeFalsy();
  expect(app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded)).toHaveLength(8);
  // Eight tries succeed, so at most six more may fail. The app must not run through all the
  // remaining pages on a full device.
  expect(tries).toBeLessThan(8 + 7);

  // From now on the free space is reported as 900 MiB again. Nothing else tells the app, so it has
  // to find out by itself and go on.
  room = 1000;
  await whenComplete(issue);
  expect(app.stateOf(issue)?.spaceLeft).toBeUndefined();
  expect(await readOffline(kind, issue)).toEqual(expected.get(kind));
});

it('takes a web page in place of a page for a failure', async () => {
  const app = await openApp('fcms');
  const issue = await app.findIssue(1);
  // The web page comes in place of the PDF without any fault being set, so only the content can
  // show that it isn't a page.
  await desk('documents', { path: `/fcms/seiten/${issue.uuid}002/seite.pdf`, replace: '<!doctype html><p>Wartung' });
  app.choose(issue);
  await app.whenLoaded(issue);
  const readPage = () => documents.readText(getPdfPathWithId(issue.publicationDay, issue.name, `${issue.uuid}002`));
  expect(await readPage()).toBe('not found');
  await desk('reset', {});
  await returnToApp();
  await whenComplete(issue);
  expect(await readPage()).toMatch(/^%PDF/);
});
