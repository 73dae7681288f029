/*
 * Drives downloads from the choice of an edition to its marker of completeness, and checks the
 * state in the store, the files on the device and the requests at the server against each other.
 * Faults and changed documents are set on the server through desk, while the network state that
 * the app sees is changed separately. Where requests are counted from a certain step,
 * forgetRequests has to come right before it, or those of the app's start count as well. Stopping
 * an app and opening another stands for a restart that finds the files of the first.
 */
import { serverKinds } from '@/config/formats/remoteConfig/interfaceType';
import { dayjs } from '@/foundation/dayjs';
import {
  getEditionExistsFile,
  getEditionFailuresFile,
  getPdfPathWithId,
  getPubdayEditionFolder,
} from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { changeAppState } from '@/platform/appState/testing';
import { documents } from '@/platform/documents';
import { changeNetwork } from '@/platform/network/testing';
import { batch } from '@/store/batch';
import { publicationDayChanged } from '@/store/sharedActions';
import { setPlakorTicket } from '@/store/slices/loginReducer';
import { setAllowDownload, setShowAllowDownload } from '@/store/slices/session';
import { setMobileDownloadEdition } from '@/store/slices/settingsReducer';
import { findDownload } from './pages/runEditionDownload';
import { reloadPubday } from './ReloadPubday';
import { until } from './sampleReader.testing';
import { filesOf, isComplete, offline, online, type Reader, returnToApp, setUpReaders } from './setUpReaders.testing';

jest.setTimeout(60_000);

const { desk, forgetRequests, openApp, ...newspaper } = setUpReaders();
/**
 * The query is cut off, so that paths can be compared whole, whatever parameters a request
 * carries.
 */
const requests = async () => (await newspaper.requests()).map((path) => path.split('?')[0] ?? '');

const whenComplete = (issue: IssuedEdition) => until('the marker of a complete edition', () => isComplete(issue));
const readPage = ({ publicationDay, name }: IssuedEdition, id: string | number) =>
  documents.readText(getPdfPathWithId(publicationDay, name, id));

/**
 * Searches the first six issues for a Saturday, the day whose issue these tests use for
 * supplements; day() counts from Sunday as 0 and so gives 6. It throws when there is none, so that
 * unsuitable test data don't look like a failed download.
 */
async function findIssueWithSupplement(app: Awaited<ReturnType<typeof openApp>>) {
  const issues = await Promise.all([0, 1, 2, 3, 4, 5].map((index) => app.findIssue(index)));
  const saturday = issues.find(({ publicationDay }) => dayjs(publicationDay).day() === 6);
  if (!saturday) throw new Error('no issue of a Saturday');
  return saturday;
}

describe.each(serverKinds)('an edition of the %s server', (kind) => {
  it('comes page 1 first, is there without a network, and is fetched again only where it changed', async () => {
    const app = await openApp(kind);
    const issue = await app.findIssue(2);
    await forgetRequests();
    const progress = [0];
    const loadedPages: number[] = [];
    // The store calls this for changes of other state too, so a value is noted only when it
    // differs from the last one. The 0 put into progress beforehand makes slice(1, 3) below the
    // first two real steps.
    app.store.subscribe(() => {
      const { loadingProgress = 0 } = app.store.getState().progress.data[issue.uuid] ?? {};
      if (loadingProgress !== progress.at(-1)) progress.push(loadingProgress);
      const count = app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length;
      if (count !== loadedPages.at(-1)) loadedPages.push(count);
    });
    app.choose(issue);
    await app.whenLoaded(issue);
    await whenComplete(issue);

    const pages = app.pagesOf(issue);
    const firstPage = new RegExp(`${pages[0]?.id}/`);
    const transfers = (await requests()).filter((path) => /\/(seite|seiten|files)\/\d+\/seite\.pdf$/.test(path));
    expect(transfers[0]).toMatch(firstPage);
    expect(transfers).toHaveLength(pages.length);
    // With zarn, the two pages after page 1 appear in one step, with the other servers one by one.
    expect(loadedPages.slice(0, 3)).toEqual(kind === 'zarn' ? [0, 1, 3] : [0, 1, 2]);
    // Progress jumps to 1 at the start and then grows by a page's share, which is halved for the
    // servers other than zarn. With 20 pages a share is 5, so the second step is 6 for zarn and
    // 3.5 for the others.
    expect(progress.slice(1, 3)).toEqual([1, 1 + 100 / pages.length / (kind === 'zarn' ? 1 : 2)]);
    // After 100 the progress goes back to 0, so 0 means both not begun and finished.
    expect(progress.slice(-2)).toEqual([100, 0]);
    expect(pages.every(({ pdfLoaded, previewLoaded }) => pdfLoaded && previewLoaded)).toBe(true);
    const folders = ['pdf', 'medium', 'article', 'image', 'page'];
    const before = await Promise.all(folders.map((folder) => filesOf(issue, folder)));
    // Only the first two folders, pdf and medium, must hold one file for each page. The others are
    // merely compared with their later state.
    expect(before.slice(0, 2).map((names) => names.length)).toEqual([pages.length, pages.length]);
    const contentOf = (reader: typeof app) =>
      reader.pagesOf(issue).map(({ id, pdfLoaded, previewLoaded, titles = [] }) => ({
        id,
        isThere: pdfLoaded && previewLoaded,
        titles: titles.map(({ title }) => title),
      }));
    const content = contentOf(app);
    // Makes sure that there are titles at all. Without this, the comparison after the restart
    // would also hold for an edition that never had any.
    expect(content.filter(({ titles }) => titles[0]).length).toBeGreaterThan(pages.length / 2);
    await app.stop();

    // The network goes before the app is opened, so its start has to manage without one as well.
    changeNetwork(offline);
    const offlineApp = await openApp(kind);
    await forgetRequests();
    offlineApp.choose(issue);
    await until('the stored edition', () => offlineApp.stateOf(issue)?.isLoaded);
    expect(contentOf(offlineApp)).toEqual(content);
    expect(await requests()).toEqual([]);
    await offlineApp.stop();

    changeNetwork(online);
    await desk('pages', { edition: 'birkenfurt', day: issue.publicationDay, page: 2 });
    const laterApp = await openApp(kind);
    await forgetRequests();
    const [, second] = pages;
    const old = await readPage(issue, second?.id ?? '');
    laterApp.choose(issue);
    // While the file can't be read, it counts as unchanged. Thus the gap between removing the old
    // page and storing the new one doesn't end the wait.
    await until('the changed page', async () => (await readPage(issue, second?.id ?? '').catch(() => old)) !== old);
    await laterApp.whenLoaded(issue);
    await whenComplete(issue);
    const again = (await requests()).filter((path) => /\/(seite|seiten|files)\/\d+\//.test(path));
    // Besides covers, only files of the changed page may be asked for again. The next check wants
    // at least two such requests, so an empty list can't pass.
    expect(again.filter((path) => !path.includes(`/${second?.id}/`) && !/COVER|titel/.test(path))).toEqual([]);
    expect(again.length).toBeGreaterThan(1);
    // The file names must be the same as before the correction, so nothing is lost and no leftover
    // lies beside the new files.
    expect(await Promise.all(folders.map((folder) => filesOf(issue, folder)))).toEqual(before);
  });
});

/**
 * The seite files match only beneath a numeric folder, the two previews in any folder.
 */
const isPage = (path: string) => /\/(seite|seiten|files)\/\d+\/seite\.(pdf|zip)$|\/(SMALL|MEDIUM)\.jpg$/.test(path);

it('puts placeholders for files that fail, and the files in their place as soon as they can be had', async () => {
  const app = await openApp('hugo');
  const issue = await app.findIssue(0);
  // A page's id is the uuid of its issue followed by the number in three digits, so page 4 ends in
  // 004.
  const pageId = (number: number) => `${issue.uuid}${String(number).padStart(3, '0')}`;
  const fileOf = (number: number, name: string) => `/hugo/files/${pageId(number)}/${name}`;
  // Pages 1 to 4 lose their PDF in four ways: by two different statuses, by a replaced document
  // and by a transfer that is cut off. Pages 5 and 6 keep their PDF and lack only a preview or an
  // archive, so they must not become placeholders.
  await desk('faults', { path: fileOf(1, 'seite.pdf'), status: 404 });
  await desk('faults', { path: fileOf(2, 'seite.pdf'), status: 500 });
  await desk('documents', { path: fileOf(3, 'seite.pdf'), replace: '' });
  await desk('faults', { path: fileOf(4, 'seite.pdf'), cutAfter: 1000 });
  await desk('faults', { path: fileOf(5, 'SMALL.jpg'), status: 404 });
  await desk('faults', { path: fileOf(6, 'seite.zip'), status: 500 });
  app.choose(issue);
  await app.whenLoaded(issue);
  await whenComplete(issue);
  // A placeholder is a short text stored under the path of the PDF, so that the path exists
  // although the page does not.
  const isPlaceholder = async (number: number) => (await readPage(issue, pageId(number))) === 'not found';
  expect(await Promise.all([1, 2, 3, 4, 5, 6].map(isPlaceholder))).toEqual([true, true, true, true, false, false]);
  // Pages with a placeholder count as loaded too. That lets the edition be complete and readable,
  // while the failures file keeps in mind what is still to be fetched.
  expect(app.pagesOf(issue).every(({ pdfLoaded, previewLoaded }) => pdfLoaded && previewLoaded)).toBe(true);

  // A page is taken down only to be drawn anew.
  const takenDown = new Set<string>();
  // Notes each page whose pdfLoaded turns false from here on. This has to be registered after the
  // first loading, during which pages are naturally not loaded yet.
  app.store.subscribe(() => {
    for (const { id, pdfLoaded } of app.pagesOf(issue)) if (!pdfLoaded) takenDown.add(String(id));
  });
  await forgetRequests();
  await returnToApp();
  // The faults still stand at this first return, so the new try is in vain. No page may be taken
  // down for it, as there is nothing better to show.
  await until('another try', async () => (await requests()).includes(fileOf(4, 'seite.pdf')));
  await app.whenLoaded(issue);
  expect([...takenDown]).toEqual([]);

  await desk('reset', {});
  await returnToApp();
  const note = getEditionFailuresFile(issue.publicationDay, issue.name);
  // The failures file vanishes once nothing is missing, which makes it the sign that the second
  // return has done its work.
  await until('the missing files', async () => !(await documents.exists(note)));
  await app.whenLoaded(issue);
  // Each failed file must be asked for once and no intact one at all. For pages 5 and 6 that means
  // the preview or the archive alone, not their PDF.
  expect((await requests()).filter(isPage).sort()).toEqual([
    ...[1, 2, 3, 4].map((number) => fileOf(number, 'seite.pdf')),
    fileOf(5, 'SMALL.jpg'),
    fileOf(6, 'seite.zip'),
  ]);
  expect(await Promise.all([1, 2, 3, 4].map(isPlaceholder))).toEqual([false, false, false, false]);
  // Only the four pages that had a placeholder are drawn anew. Pages 5 and 6 get their missing
  // file without disappearing.
  expect([...takenDown].sort()).toEqual([1, 2, 3, 4].map(pageId));
});

it('does not wait for a cover that never comes', async () => {
  await desk('faults', { path: '/epaper/titel/', stall: true });
  const app = await openApp('zarn');
  const issue = await app.findIssue(1);
  app.choose(issue);
  // The cover's request stays open without an answer, so waiting for it would hold up page 1
  // beyond this limit.
  await until('page 1', () => app.pagesOf(issue)[0]?.pdfLoaded, 10_000);
  await whenComplete(issue);
});

it('stops when the network is gone and goes on by itself when it is back', async () => {
  const app = await openApp('fcms');
  const issue = await app.findIssue(0);
  app.choose(issue);
  const countPages = () => app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length;
  await until('page 10', () => countPages() >= 10);
  // The network state is only what the app is told; connections go on working, as the tests
  // themselves still reach the server. The server therefore has to fail as well, and first, so
  // that no page slips through after the change.
  await desk('faults', { path: '.', status: 503 });
  changeNetwork(offline);
  await until('the end of the download', () => app.stateOf(issue)?.contentIsLoading === false);
  const files = await filesOf(issue, 'pdf');
  expect(files.length).toBeLessThan(app.pagesOf(issue).length);
  // As many files as shown pages: what was lost with the network must not leave placeholders
  // behind.
  expect(countPages()).toBe(files.length);
  expect(await isComplete(issue)).toBe(false);

  // The faults have to go before the network comes back, because that change alone sets the
  // download going again.
  await desk('reset', {});
  changeNetwork(online);
  await app.whenLoaded(issue);
  await whenComplete(issue);
  const views = (await requests()).filter((path) => path.endsWith('seite.pdf'));
  // Only the remainder is expected. With 24 pages and 10 files on the device that makes 14, which
  // holds only if the reset has also emptied the list of requests.
  expect(views).toHaveLength(app.pagesOf(issue).length - files.length);
});

it.each(['zarn', 'hugo'] as const)(
  'leaves an edition of the %s server for another, and goes on with it later',
  async (kind) => {
    const app = await openApp(kind);
    const [a, b] = [await app.findIssue(0), await app.findIssue(1)];
    await forgetRequests();
    app.choose(a);
    await until('some pages', () => app.pagesOf(a).filter(({ pdfLoaded }) => pdfLoaded).length >= 3);
    app.choose(b);
    await app.whenLoaded(b);
    expect(await isComplete(a)).toBe(false);
    const begun = (await requests()).filter((path) => path.includes(a.uuid) && isPage(path));
    // Leaving must cut the download short, so the page files asked for stay below two for each
    // page.
    expect(begun.length).toBeLessThan(app.pagesOf(a).length * 2);

    app.choose(a);
    await app.whenLoaded(a);
    await whenComplete(a);
    const all = (await requests()).filter((path) => path.includes(a.uuid) && isPage(path));
    // A Set drops duplicates, so equal sizes prove that no page file was requested twice over both
    // visits. Transfers that were under way when the edition was left are included.
    expect(all).toHaveLength(new Set(all).size);
    expect(app.pagesOf(a).every(({ pdfLoaded }) => pdfLoaded)).toBe(true);
  },
);

it('fetches the pages again when they are to be images, but offline shows what there is', async () => {
  const first = await openApp('fcms');
  const issue = await first.findIssue(0);
  first.choose(issue);
  await whenComplete(issue);
  await first.whenLoaded(issue);
  const pdfs = await filesOf(issue, 'pdf');
  await first.stop();

  const second = await openApp('fcms', { usePdf: false });
  // Without a network, the PDFs can't be replaced by images. They must stay on the device and be
  // shown as PDFs, though the setting now says otherwise.
  changeNetwork(offline);
  second.choose(issue);
  await until('the stored edition', () => second.stateOf(issue)?.isLoaded);
  expect(await filesOf(issue, 'pdf')).toEqual(pdfs);
  expect(second.pagesOf(issue)[0]).toMatchObject({ typeUrl: 'pdf', pdfLoaded: true });
  await second.stop();

  changeNetwork(online);
  const third = await openApp('fcms', { usePdf: false });
  third.choose(issue);
  await until('pages as images', () => third.pagesOf(issue)[0]?.typeUrl !== 'pdf');
  await third.whenLoaded(issue);
  // The images take the place of the PDFs. As the whole list is compared, a PDF left beside its
  // image would fail here.
  expect(await filesOf(issue, 'pdf')).toEqual(pdfs.map((name) => name.replace('.pdf', '.jpg')));
});

it('goes on over Wi-Fi where no mobile data was to be used', async () => {
  changeNetwork({ ...online, type: 'cellular' });
  const app = await openApp('fcms');
  const issue = await app.findIssue(1);
  app.choose(issue);
  await until('the question', () => app.store.getState().session.showAllowDownload);
  // Closing the question without setting allowDownload is a refusal.
  app.store.dispatch(setShowAllowDownload(false));
  // The refused attempt must have ended before Wi-Fi comes, so that what follows is a new start
  // and not the rest of the old one.
  await until('the end of the loading', () => app.stateOf(issue)?.hasToLoad === false);
  changeNetwork(online);
  await app.whenLoaded(issue);
});

it.each<[string, (app: Reader) => unknown]>([
  ['mobile data may be used from now on', ({ store }) => store.dispatch(setMobileDownloadEdition(true))],
  ['the phone has found a Wi-Fi meanwhile', () => changeNetwork(online)],
])('is loaded once after the question when %s', async (_case, change) => {
  changeNetwork({ ...online, type: 'cellular' });
  const app = await openApp('fcms');
  const issue = await app.findIssue(1);
  const progress: (number | undefined)[] = [];
  app.store.subscribe(() => {
    const { loadingProgress } = app.store.getState().progress.data[issue.uuid] ?? {};
    if (loadingProgress !== progress.at(-1)) progress.push(loadingProgress);
  });
  app.choose(issue);
  await until('the question', () => app.store.getState().session.showAllowDownload);
  // Both the change and the closing of the question can be a reason to start loading. They come
  // together here, to show that this doesn't lead to two downloads.
  batch(() => {
    change(app);
    app.store.dispatch(setShowAllowDownload(false));
  });
  await whenComplete(issue);
  await until('the end', () => !findDownload(issue.uuid));
  // A second run would bring the progress to 100 once more. The wait before this makes sure that
  // no run is still going on.
  expect(progress.filter((percent) => percent === 100)).toHaveLength(1);
});

it('asks one time before it uses mobile data', async () => {
  const first = await openApp('hugo');
  const issue = await findIssueWithSupplement(first);
  first.choose(issue);
  await whenComplete(issue);
  await first.stop();
  // The supplement stays. Its download ends at once, which mustn't take back the permission.
  await documents.remove(getPubdayEditionFolder(issue.publicationDay, issue.name));

  changeNetwork({ ...online, type: 'cellular' });
  const app = await openApp('hugo');
  await forgetRequests();
  const { dispatch, getState } = app.store;
  const isAsking = () => getState().session.showAllowDownload;
  app.choose(issue);
  await until('the question', isAsking);
  // Refuses. Coming back to the app must not bring the question up again; only choosing the
  // edition anew does.
  dispatch(setShowAllowDownload(false));
  await returnToApp();
  // That nothing happens can't be awaited, so the test gives an unwanted question or request half
  // a second to appear.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(isAsking()).toBe(false);
  expect((await requests()).filter(isPage)).toEqual([]);

  app.choose(issue);
  await until('the question', isAsking);
  batch(() => {
    dispatch(setAllowDownload(true));
    dispatch(setShowAllowDownload(false));
  });
  await app.whenLoaded(issue);
  // The permission is good for one download. It must be gone afterwards, or the next edition would
  // use mobile data unasked.
  expect(getState().session.allowDownload).toBe(false);
});

it('leaves an edition on the server when the device is full', async () => {
  // The space demanded is set so high that what is free falls short of it. Only the cover may be
  // fetched then.
  const app = await openApp('hugo', { config: { general: { checkMinSpace: 1e9 } } });
  const issue = await app.findIssue(0);
  await forgetRequests();
  app.choose(issue);
  await until('the cover', () => app.stateOf(issue)?.newpreviewLoaded);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect((await requests()).filter((path) => !path.includes('COVER'))).toEqual([]);
});

it.each(['zarn', 'hugo'] as const)('goes on with an edition of the %s server that filled the device', async (kind) => {
  const app = await openApp(kind);
  const issue = await app.findIssue(0);
  const { publicationDay, name, uuid } = issue;
  const page = `${uuid}002`;
  // This path exists for hugo only, so with zarn the fault does nothing. That is why the last
  // check of the test is limited to hugo.
  await desk('faults', { path: `/hugo/files/${page}/seite.pdf`, status: 500 });
  // The real function is kept before the spy takes its place, as the replacement would otherwise
  // call itself.
  const write = documents.write;
  // Only the two notes about the edition can't be written, its pages can. The app thus has the
  // pages, but nothing that says how complete they are.
  const notes = [getEditionExistsFile(publicationDay, name), getEditionFailuresFile(publicationDay, name)];
  jest
    .spyOn(documents, 'write')
    .mockImplementation((file, content) =>
      notes.includes(file) ? Promise.reject(new Error('no space left')) : write(file, content),
    );
  app.choose(issue);
  await until('the end of the download', () => app.stateOf(issue)?.contentIsLoading === false && !findDownload(uuid));
  // Without the marker on the device, the state must not claim that the edition is stored, or a
  // later visit would not go on with it.
  expect(app.stateOf(issue)?.infilesystem).toBeFalsy();
  jest.restoreAllMocks();

  await desk('reset', {});
  await returnToApp();
  await whenComplete(issue);
  expect(app.pagesOf(issue).every(({ pdfLoaded }) => pdfLoaded)).toBe(true);
  if (kind === 'hugo') expect(await readPage(issue, page)).not.toBe('not found');
});

it('loads an issue day afresh when the reader wants it, but never without a network', async () => {
  const app = await openApp('hugo');
  const issue = await app.findIssue(1);
  const { dispatch } = app.store;
  // reloadPubday is given no day, so the store has to know the current one before it is called.
  dispatch(publicationDayChanged(issue.publicationDay));
  app.choose(issue);
  await whenComplete(issue);
  // With false the stored edition must survive untouched. With true it is removed, and choosing it
  // again fetches every page.
  await dispatch(reloadPubday(false));
  expect(await isComplete(issue)).toBe(true);

  await forgetRequests();
  await dispatch(reloadPubday(true));
  expect(await isComplete(issue)).toBe(false);
  app.choose(issue);
  await whenComplete(issue);
  const views = (await requests()).filter((path) => path.endsWith('seite.pdf'));
  expect(views).toHaveLength(app.pagesOf(issue).length);
});

it('fetches a changed cover again, and nothing else', async () => {
  const first = await openApp('hugo');
  const issue = await first.findIssue(0);
  first.choose(issue);
  await whenComplete(issue);
  await first.stop();

  const cover = new URL(issue.previewMedium ?? '').pathname;
  await desk('documents', { path: cover, replace: '' });
  await desk('reset', {});
  const second = await openApp('hugo');
  await forgetRequests();
  second.choose(issue);
  await second.whenLoaded(issue);
  // Asked for its age, then fetched.
  expect((await requests()).filter((path) => path.includes('/files/'))).toEqual([cover, cover]);
});

describe('the supplement of a Hugo edition', () => {
  // Gives the pdfLoaded values of the first inlay's pages, in their order. The list is empty as
  // long as the store knows no inlay.
  const pagesIn = (app: Reader, issue: IssuedEdition) => {
    const { pagelist } = app.store.getState().contentData;
    const [inlay] = app.stateOf(issue)?.inlayData ?? [];
    return inlay?.pages.map(({ id }) => pagelist[id]?.pdfLoaded) ?? [];
  };
  const whenThere = (app: Reader, issue: IssuedEdition) =>
    until('the supplement', () => pagesIn(app, issue).length > 0 && pagesIn(app, issue).every(Boolean));

  it('comes along, and is shown without a network or a server', async () => {
    const app = await openApp('hugo');
    const saturday = await findIssueWithSupplement(app);
    app.choose(saturday);
    await app.whenLoaded(saturday);
    await whenThere(app, saturday);
    await app.stop();

    const offlineApp = await openApp('hugo');
    changeNetwork(offline);
    await forgetRequests();
    offlineApp.choose(saturday);
    await whenThere(offlineApp, saturday);
    expect(await requests()).toEqual([]);
    await offlineApp.stop();

    changeNetwork(online);
    const lonelyApp = await openApp('hugo');
    // Here the app believes it has a network while the server answers with errors. The fault is
    // set after the start, so it concerns the choice of the edition only.
    await desk('faults', { path: '^/hugo/', status: 500 });
    lonelyApp.choose(saturday);
    await whenThere(lonelyApp, saturday);
  });

  it.each([
    ['its edition', false],
    ['it alone', true],
  ])('comes as a whole though %s was cut off', async (_case, isAlone) => {
    const app = await openApp('hugo');
    const saturday = await findIssueWithSupplement(app);
    // The negative lookahead leaves the edition's own PDFs out of the delay. It can then be
    // complete while the supplement is still loading, so the interruption hits the supplement
    // alone.
    const others = isAlone ? `(?!${saturday.uuid})` : '';
    await desk('faults', { path: `/files/${others}.*\\.pdf`, delay: 1500 });
    app.choose(saturday);
    if (isAlone) await whenComplete(saturday);
    await until('some pages', () => pagesIn(app, saturday).some(Boolean));
    changeNetwork(offline);
    await desk('faults', { path: '.', cutAfter: 10 });
    await until('the end', () => !findDownload(app.stateOf(saturday)?.inlayData?.[0]?.uuid ?? ''));
    // Proves that the supplement really was cut off. Had it been finished already, the wait at the
    // end would show nothing.
    expect(pagesIn(app, saturday).every(Boolean)).toBe(false);
    await desk('reset', {});
    changeNetwork(online);
    await whenThere(app, saturday);
  });

  it('has a corrected page drawn anew', async () => {
    const app = await openApp('hugo');
    const saturday = await findIssueWithSupplement(app);
    app.choose(saturday);
    await app.whenLoaded(saturday);
    await whenThere(app, saturday);
    // The first download has to be over, or the return below could join it rather than look for
    // corrections.
    await until('the end', () => !findDownload(app.stateOf(saturday)?.inlayData?.[0]?.uuid ?? ''));
    await desk('pages', { edition: 'atempause', day: saturday.publicationDay, page: 2 });
    // Resolves as soon as page 2, at index 1, is not loaded. It listens to the store from before
    // the return, since the page may be gone too briefly for a repeated look to notice.
    const isGone = new Promise<void>((resolve) => {
      app.store.subscribe(() => pagesIn(app, saturday)[1] || resolve());
    });
    // A phone needs a moment to find its network again.
    changeNetwork({ ...online, isInternetReachable: null });
    await returnToApp();
    await new Promise((resolve) => setTimeout(resolve, 300));
    changeNetwork(online);
    // The old page still counts as loaded, so without this step the next wait would be met at
    // once.
    await isGone;
    await whenThere(app, saturday);
  });
});

it('gets a bound-in ad that could not be had at first, or that the clean-up has taken', async () => {
  const app = await openApp('zarn');
  const saturday = await findIssueWithSupplement(app);
  await desk('faults', { path: 'motive', status: 500 });
  app.choose(saturday);
  await app.whenLoaded(saturday);
  await desk('reset', {});
  // Looks the ad up in the state on each try, since its entry may come only later, and then asks
  // for the file itself rather than for a flag in the store.
  const comes = () =>
    until('the ad', async () => {
      const ad = app.stateOf(saturday)?.inlayData?.[0];
      const page = ad?.pages[0];
      return ad && page && documents.exists(getPdfPathWithId(ad.pubday, ad.edition, page.id));
    });
  await returnToApp();
  await comes();
  // Lets the download end before the folder is removed, so that it can't write the ad back. The
  // edition's own folder stays, so the app has to notice by itself that the ad is missing.
  await app.whenLoaded(saturday);
  await documents.remove(
    getPubdayEditionFolder(saturday.publicationDay, app.stateOf(saturday)?.inlayData?.[0]?.edition),
  );
  await returnToApp();
  await comes();
});

it('gets a corrected page though the ticket has ended since the last visit', async () => {
  const app = await openApp('zarn');
  const saturday = await findIssueWithSupplement(app);
  app.choose(saturday);
  await whenComplete(saturday);
  await app.whenLoaded(saturday);
  const id = app.pagesOf(saturday)[1]?.id ?? '';
  const old = await readPage(saturday, id);
  await desk('pages', { edition: 'birkenfurt', day: saturday.publicationDay, page: 2 });
  changeAppState('background');
  // The ticket is replaced while the app is in the background, so the check for corrections on
  // return starts with one that no longer holds.
  app.store.dispatch(setPlakorTicket('ended'));
  await returnToApp();
  await until('the changed page', async () => (await readPage(saturday, id).catch(() => old)) !== old);
});

it('goes on after the app was closed in the middle of a download', async () => {
  const app = await openApp('fcms');
  const issue = await app.findIssue(0);
  app.choose(issue);
  await until('some pages', () => app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length >= 5);
  await app.stop();
  // Transfers that were under way may still store their pages after the app has stopped. Counting
  // the files earlier could give too few, and the expected remainder at the end would be too high.
  await until('the end of the transfers', () => !findDownload(issue.uuid));
  const files = await filesOf(issue, 'pdf');

  const nextApp = await openApp('fcms');
  await forgetRequests();
  nextApp.choose(issue);
  await nextApp.whenLoaded(issue);
  await whenComplete(issue);
  const views = (await requests()).filter((path) => path.endsWith('seite.pdf'));
  expect(views).toHaveLength(nextApp.pagesOf(issue).length - files.length);
});

it('gets articles one by one when their archive is broken', async () => {
  const app = await openApp('zarn');
  const issue = await app.findIssue(0);
  const { publicationDay, name } = issue;
  const archive = `/konto/zip/morgenglocke/${name}/${publicationDay.replaceAll('-', '')}/article.zip`;
  await desk('documents', { path: archive, replace: 'no archive' });
  app.choose(issue);
  await whenComplete(issue);
  // More than 20 articles on the device can't come from the broken archive, so they were fetched
  // singly. The check of a title shows that their content is used too.
  expect((await filesOf(issue, 'article')).length).toBeGreaterThan(20);
  expect(app.pagesOf(issue)[0]?.titles?.[0]?.title).toMatch(/\w/);
});

it('asks for a list of issues once when the server has none', async () => {
  await desk('documents', { path: '/fcms/tagesausgaben/', replace: { issueList: [] } });
  await openApp('fcms');
  const listRequests = async () => (await requests()).filter((path) => path.includes('tagesausgaben'));
  await until('the request', async () => (await listRequests()).length);
  // Gives a repeated request time to appear. An empty list must count as an answer, not as a
  // reason to ask again.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(await listRequests()).toHaveLength(1);
});
