/*
 * Runs the backends against a sample publisher that answers real requests, and checks what ends up
 * in the store and on the device. The same two tests go through all three kinds of server, so that
 * their answers must come out in one form; two more cover the ads of `zarn` and the inlays of
 * `hugo`. Each test opens its own store with `openPaper`, loads the issue days, and only then
 * looks up an issue and its pages, because the helpers read from the store. The publisher is
 * shared by all tests, the device's files are cleared before each.
 */
import { fetchTicket } from '@/account/fetchTicket';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { selectEpaperUrl } from '@/config/accessors/epaperUrl';
import { selectInterface } from '@/config/accessors/interfaceType';
import { db } from '@/files/downloadDatabase';
import { dayjs } from '@/foundation/dayjs';
import { getEditionExistsFile, getPdfPathWithId, getPubdayEditionFolder } from '@/foundation/paths';
import type { RemoteConfig } from '@/foundation/records/document';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { setMainName } from '@/store/sharedActions';
import { setReadingEditionData } from '@/store/slices/readingData';
import type { AppStore } from '@/store/types';
import { fetchArticleData } from './articles/fetchArticleData';
import { fetchPageList } from './fetchPageList';
import { hugo } from './hugo/backend';
import { loadEditionData } from './loadEditionData';
import { loadIssueDays } from './loadIssueDays';
import { loadPaperConfig } from './loadPaperConfig';
import { loadPublicationListByPubday } from './loadPublicationListByPubday';
import { openTestStore } from './openTestStore.testing';
import { startSamplePublisher } from './samplePublisher.testing';
import { makeServerToken } from './serverToken';
import { readInterstitials } from './zarn/readInterstitials';

/**
 * A Thursday. The expected ids and the ranges of days below are reckoned from it, so they change
 * along with it.
 */
const TODAY = '2026-05-14';
const TWO_YEARS_AGO = '2024-05-14';
const online = { isInternetReachable: true };

// A list that was loaded in the same second isn't loaded again.
let minute = 0;
let publisher: Awaited<ReturnType<typeof startSamplePublisher>>;

beforeAll(async () => {
  publisher = await startSamplePublisher(TODAY);
});
// When the start fails there is no publisher, and this must not add an error of its own.
afterAll(() => publisher?.stop());

beforeEach(async () => {
  // Files and stamps outlive a store, so a new store alone would still find what the test before
  // has left.
  await documents.remove(`${documents.root}pubdays`);
  await db.deleteModified();
  // Only the date stands still: requests need real timers.
  jest.useFakeTimers({
    now: new Date(`${TODAY}T09:00:00`).getTime() + 60_000 * minute++,
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'clearImmediate',
      'nextTick',
      'queueMicrotask',
      'performance',
      'hrtime',
    ],
  });
});
// In a full run the eight tests start at 09:00, 09:01 and so on to 09:07, as `minute` grows by one
// before each.
afterEach(() => jest.useRealTimers());

/**
 * Takes a new store as far as the app is before it loads any issue days: configuration, ticket,
 * token, then the papers.
 */
async function openPaper(origin: string): Promise<AppStore> {
  const config: RemoteConfig = await (await fetch(`${origin}/config/config.json`)).json();
  const store = await openTestStore(config);
  await store.dispatch(fetchTicket());
  await store.dispatch(makeServerToken());
  await store.dispatch(loadPaperConfig());
  // The first edition becomes the main one. It can be picked only now, since `loadPaperConfig` is
  // what fills the list.
  store.dispatch(setMainName(store.getState().paperConfig.editions[0]));
  return store;
}

/**
 * Throws instead of giving undefined, so that a test stops at the real cause and not at some later
 * step.
 */
const mainEditionOf = (store: AppStore): EditionDefinition => {
  const { mainEdition } = store.getState().settingsReducer;
  if (!mainEdition) throw new Error('the paper has no edition');
  return mainEdition;
};

/**
 * Looks in the store only and loads nothing: a list that covers the day must have been loaded
 * before.
 */
function issueOf(store: AppStore, pubday: string): IssuedEdition {
  const { publicationList } = store.getState().paperData.editions;
  const issue = getEditionInfo(publicationList, mainEditionOf(store).name, pubday);
  if (!issue) throw new Error(`no issue of ${pubday}`);
  return issue;
}

/** Waits until the edition's page list has been loaded. */
async function loadPages(store: AppStore, issue: IssuedEdition): Promise<EditionRecord | undefined> {
  const pagesUrl = selectEpaperUrl(store.getState(), issue.pages);
  // `fetchPageList` wants a controller for breaking off; here nothing is ever broken off.
  const abortRef = { current: new AbortController() };
  const kind = selectInterface(store.getState());
  const { publicationDay } = issue;
  await fetchPageList(
    issue,
    publicationDay,
    true,
    abortRef,
    true,
    setReadingEditionData,
    pagesUrl,
    store.dispatch,
    kind,
  );
  // The pages come by way of the store, where `setReadingEditionData` puts them under the issue's
  // `uuid`. Undefined means that nothing is held there.
  return store.getState().readingData.data[issue.uuid];
}

/**
 * The names of all fields that occur in at least one of the records, each once. A field that only
 * one page of many has is therefore listed too, and so is one whose value is undefined.
 */
const fieldsOf = (...records: (object | undefined)[]) =>
  [...new Set(records.flatMap((record) => Object.keys(record ?? {})))].sort();
/**
 * Splits at single blanks, so a blank too many would give an empty name that no record has.
 */
const sorted = (names: string) => names.split(' ').sort();

// The fields that a backend has for itself.
const servers = [
  { kind: 'zarn', issue: 'longEdition pages paper', page: 'dummy', box: 'imageid' },
  { kind: 'hugo', issue: '', page: 'panoSnr zip', box: 'mediaTitle' },
  { kind: 'fcms', issue: 'pagesUrl paper', page: 'panoSnr', box: 'href' },
] as const;

describe.each(servers)('the $kind server', ({ kind, ...own }) => {
  // A function, because the tests are gathered before `beforeAll` has started the publisher.
  const origin = () => publisher.originOf(kind);

  it('gives issue days, pages and articles in the form of all servers', async () => {
    const store = await openPaper(origin());
    const edition = mainEditionOf(store);
    expect(edition).toMatchObject({ authname: 'birkenfurt', title: 'Birkenfurt', paper: 'morgenglocke', free: false });

    await store.dispatch(loadEditionData(true));
    const today = issueOf(store, TODAY);
    expect(today.uuid).toBe('20260514101');
    const issueFields = `id uuid name publicationDay previewUuid previewMedium ${own.issue}`;
    // For `hugo` nothing is added to the names, and `trim` takes off the blank that is left at the
    // end.
    expect(fieldsOf(today)).toEqual(sorted(issueFields.trim()));
    expect(store.getState().session.isEditionsLoading).toBe(false);

    // Days are counted back from today: 14 days before 14 May is 30 April, 43 days before is 1
    // April. That asks for the whole of April.
    expect(await store.dispatch(loadIssueDays([edition], 14, 43))).toBe(true);
    const { publDates } = store.getState().paperData.editions;
    const weekdays = Array.from({ length: 30 }, (_, index) => dayjs('2026-04-30').subtract(index, 'day'));
    // No issue is expected on Sundays. April 2026 has four, the 5th, 12th, 19th and 26th, which
    // leaves 26 days.
    const expected = weekdays.filter((day) => day.day() !== 0).map((day) => day.format('YYYY-MM-DD'));
    // The store also holds the days in May from the first load, hence the filter. The order counts
    // as well: newest first.
    expect(publDates?.filter((day) => day.startsWith('2026-04'))).toEqual(expected);

    await store.dispatch(loadPublicationListByPubday(online, edition, TWO_YEARS_AGO));
    expect(issueOf(store, TWO_YEARS_AGO).uuid).toBe('20240514101');

    const record = await loadPages(store, today);
    const pages = record?.pages ?? [];
    expect(pages.length).toBeGreaterThan(3);
    // A page's id is the issue's `uuid` with three digits for the page: 20260514101001, then
    // 20260514101002. Numbers of this size are still exact in JavaScript.
    expect(pages.map(({ id }) => Number(id))).toEqual(pages.map((_, index) => 20260514101001 + index));
    const pageFields =
      'id page pageType section url typeUrl pdf preview typePreview isInlay width height sizeRelation modified boxlist';
    expect(fieldsOf(...pages)).toEqual(sorted(`${pageFields} ${own.page}`));
    expect(pages[0]).toMatchObject({ typeUrl: 'pdf', typePreview: 'jpg', isInlay: false });
    const address = selectEpaperUrl(store.getState(), pages[0]?.url) ?? '';
    // Really fetches the page, as a well-formed address could still lead nowhere.
    expect((await fetch(address)).headers.get('content-type')).toBe('application/pdf');
    const boxes = pages.flatMap(({ boxlist = [] }) => boxlist);
    const boxFields = 'type afnra name uuid boxId x y width height mediaUrl';
    expect(fieldsOf(...boxes)).toEqual(sorted(`${boxFields} ${own.box}`));

    const box = pages[0]?.boxlist?.find(({ type }) => type === 'AR');
    // The channel must be given: without one `storeArticle` returns no result at all.
    const result = await store.dispatch(fetchArticleData(TODAY, edition.name, box ?? {}, 'Online', false, true));
    expect(result).toMatchObject({ uuid: box?.uuid, data: { pubday: TODAY, title: expect.stringMatching(/\w/) } });
    expect(store.getState().contentData.articlelist[box?.uuid ?? '']).toEqual({ articleLoaded: true, pubday: TODAY });
    const folder = `${documents.root}pubdays/${TODAY}/${edition.name}/`;
    const article = JSON.parse(await documents.readText(`${folder}article/${box?.uuid}.json`));
    expect(article.body).toContain('<p>');
    // A picture that fails is merely logged, so counting the files is what brings it to light.
    expect(await documents.list(`${folder}image`)).toHaveLength(article.mediadata.length);
  });

  it('has the files of a changed page deleted, and no others', async () => {
    const store = await openPaper(origin());
    await store.dispatch(loadEditionData(true));
    const issue = issueOf(store, '2026-05-13');
    const { name, publicationDay } = issue;
    const record = await loadPages(store, issue);
    const [first, second] = record?.pages ?? [];
    // The maker's stamps are stored with the page files.
    if (kind === 'zarn') {
      const stamps = (record?.pages ?? []).map(({ id, modified = '' }) => ({ uuid: String(id), modified }));
      // `beforeEach` has emptied the database, so these are the only stamps in it.
      await db.setModifiedList(publicationDay, stamps);
    }
    const files = [first, second].map((page) => getPdfPathWithId(publicationDay, name, page?.id));
    const adPictures = [first, second].map(
      (page) => `${getPubdayEditionFolder(publicationDay, name)}ads/${page?.id}.jpg`,
    );
    // Sets the order of the flags below: PDF of the first page, PDF of the second, ad picture of
    // the first, ad picture of the second, and last the edition's own file.
    files.push(...adPictures, getEditionExistsFile(publicationDay, name));
    // Only their presence is tested, so any content will do.
    for (const file of files) await documents.write(file, 'x');
    const present = () => Promise.all(files.map((file) => documents.exists(file)));

    // Loading an unchanged list again must give the same record and delete nothing.
    expect(await loadPages(store, issue)).toEqual(record);
    expect(await present()).toEqual([true, true, true, true, true]);

    await publisher.desk('pages', { edition: 'birkenfurt', day: publicationDay, page: 1 });
    const changed = await loadPages(store, issue);
    // The first page loses its PDF and its ad picture, the second keeps both. The edition's own
    // file goes too, though only one page has changed.
    expect(await present()).toEqual([false, true, false, true, false]);
    expect(changed?.pages[0]?.modified).not.toBe(first?.modified);
    expect(store.getState().editionlist.data[issue.uuid]).toMatchObject({ loadContent: true, checkPreview: true });
  });
});

it("binds the maker's full-page ads into the issue", async () => {
  const store = await openPaper(publisher.originOf('zarn'));
  await store.dispatch(loadEditionData(true));
  const saturday = issueOf(store, '2026-05-09');
  const record = await loadPages(store, saturday);
  const [inlay] = store.getState().editionlist.data[saturday.uuid]?.inlayData ?? [];
  // On the first load the ads are new to the device, hence `changed`.
  expect(record?.inlays).toEqual([
    { name: inlay?.uuid, uuid: inlay?.uuid, publicationDay: '2026-05-09', changed: true },
  ]);
  const page = inlay?.pages[0];
  expect(page).toMatchObject({ page: 3, typeUrl: 'pdf', boxlist: [{ type: 'inlay', title: page?.section }] });
  // The ads' pages lie in a folder of their own, with the inlay's `uuid` where an edition's name
  // would stand.
  expect(await documents.exists(getPdfPathWithId('2026-05-09', inlay?.uuid, page?.id))).toBe(true);
  expect(store.getState().contentData.pagelist[page?.id ?? '']).toMatchObject({ pdfLoaded: true, previewLoaded: true });

  // Unchanged ads come from the device.
  expect((await loadPages(store, saturday))?.inlays).toEqual([{ ...record?.inlays?.[0], changed: undefined }]);

  // A list of ads that can't be had takes none away.
  const { inlayData } = store.getState().editionlist.data[saturday.uuid] ?? {};
  await publisher.desk('faults', { path: '/anzeigen/', status: 500 });
  expect((await loadPages(store, saturday))?.inlays).toHaveLength(1);
  // `toBe` asks for the very same object: the failed request must not even have replaced the entry
  // with an equal one.
  expect(store.getState().editionlist.data[saturday.uuid]?.inlayData).toBe(inlayData);
  // The interstitials are loaded next, and the fault must be gone by then.
  await publisher.desk('reset', {});

  const { uuid, id, paper } = issueOf(store, TODAY);
  await store.dispatch(readInterstitials({ pubday: TODAY, edition: id, paper, editionId: uuid }, 'phone'));
  const { interstitial, interstitialIsLoading } = store.getState().editionlist.data[uuid] ?? {};
  // The flag must be off again once the thunk has ended, or the ads would seem to be loading for
  // good.
  expect(interstitialIsLoading).toBe(false);
  expect(interstitial?.[0]?.motivList?.map(({ type }) => type)).toEqual([
    'smartphone_portrait',
    'smartphone_landscape',
  ]);
  // The list above is known to hold two entries here, so the loop does check something.
  for (const { fileUri = '' } of interstitial?.[0]?.motivList ?? []) expect(await documents.exists(fileUri)).toBe(true);
});

it('gets the supplement that a Hugo issue names', async () => {
  const store = await openPaper(publisher.originOf('hugo'));
  await store.dispatch(loadEditionData(true));
  const [inlay] = (await loadPages(store, issueOf(store, '2026-05-09')))?.inlays ?? [];
  if (!inlay) throw new Error('the issue has no inlay');
  const { loadInlay } = hugo;
  // `loadInlay` is optional in `Backend`, so the type asks for this check.
  if (!loadInlay) throw new Error('the server has no inlays');
  const load = (isOnline: boolean) => store.dispatch(loadInlay(inlay, isOnline));
  // Nothing has been loaded yet, so there is nothing to show while offline.
  expect(await load(false)).toBeUndefined();
  const record = await load(true);
  expect(record).toMatchObject({ paper: 'INLAY', uuid: inlay.uuid, edition: inlay.name, pubday: '2026-05-09' });
  expect(record?.pages.length).toBeGreaterThan(0);
  // Offline once more, but now the pages from the load before are there and must be the same.
  expect(await load(false)).toEqual(record);
});
