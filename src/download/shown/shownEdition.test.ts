/*
 * Plays through how the issue on show gets loaded when the reader opens another one, when that
 * other one fails, and when only mobile data is at hand. `openToday` starts an app with today's
 * issue on show, and `open` stands for the reader, who holds an issue open until the returned
 * function is called. Progress is read from the store, completeness from the mark on the device.
 */
import { type ServerKind, serverKinds } from '@/config/formats/remoteConfig/interfaceType';
import { getPdfPathWithId } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { changeNetwork } from '@/platform/network/testing';
import { publicationDayChanged } from '@/store/sharedActions';
import { removeLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { setShowAllowDownload } from '@/store/slices/session';
import { holdOpen } from '../openEditions';
import { until } from '../sampleReader.testing';
import { isComplete, online, type Reader, returnToApp, setUpReaders } from '../setUpReaders.testing';

// Room for several waits in a row, each of which gives up by itself after 20 seconds and says what
// never came.
jest.setTimeout(60_000);

/**
 * Registers its hooks for the whole file, so it has to be called here and not within a test.
 */
const { desk, openApp } = setUpReaders();
const mobile = { ...online, type: 'cellular' } as const;
const whenComplete = (issue: IssuedEdition) => until(`${issue.publicationDay} as a whole`, () => isComplete(issue));

/** An app whose issue of today has begun to load, and an older issue. */
async function openToday(kind: ServerKind) {
  const app = await openApp(kind, { config: { general: { checkMinSpace: 1 } } });
  const [today, other] = [await app.findIssue(0), await app.findIssue(1)];
  app.store.dispatch(publicationDayChanged(today.publicationDay));
  return { app, today, other };
}

/** The reader opens an issue, and answers with how it is closed. */
function open(app: Reader, issue: IssuedEdition): () => void {
  // Held open before it is asked for, so that it already counts as being read when the request
  // arrives.
  const close = holdOpen(issue);
  app.choose(issue);
  return close;
}

/**
 * Three pages show that loading is under way, while the issue is still expected to be incomplete.
 */
const hasSomePages = (app: Reader, issue: IssuedEdition) =>
  until('some pages', () => app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length >= 3);

describe.each(serverKinds)("today's issue (%s)", (kind) => {
  it('becomes whole after the one that the reader opened meanwhile, and stays up to date', async () => {
    const { app, today, other } = await openToday(kind);
    await hasSomePages(app, today);
    const close = open(app, other);
    await hasSomePages(app, other);
    close();
    await whenComplete(other);
    // The order is what counts here: today's issue must still be incomplete when the other one has
    // become whole.
    expect(await isComplete(today)).toBe(false);
    await whenComplete(today);

    open(app, other)();
    const file = getPdfPathWithId(today.publicationDay, today.name, app.pagesOf(today)[1]?.id ?? '');
    // Read before the desk changes the page, to have something to compare with. Index 1 in the
    // line above is the desk's page 2.
    const old = await documents.readText(file);
    await desk('pages', { edition: 'birkenfurt', day: today.publicationDay, page: 2 });
    await returnToApp();
    // While the file is being replaced it may be missing. That counts as the old text, so the wait
    // goes on.
    await until('the corrected page', async () => (await documents.readText(file).catch(() => old)) !== old);
  });
});

// Each row opens the other issue in a way that can't succeed, and hands back the function that
// closes it.
it.each<[string, (app: Reader, other: IssuedEdition) => Promise<() => void>]>([
  [
    "can't be had",
    async (app, other) => {
      await desk('faults', { path: `/editions/.*/${other.publicationDay}`, status: 500 });
      return open(app, other);
    },
  ],
  [
    'is removed',
    async (app, other) => {
      const close = open(app, other);
      await hasSomePages(app, other);
      app.store.dispatch(removeLoadEditionRequest(other.publicationDay, other.name));
      return close;
    },
  ],
  [
    'finds no room',
    async (app, other) => {
      jest.spyOn(documents, 'freeSpace').mockResolvedValue(0);
      const close = open(app, other);
      await until('the word on space', () => app.stateOf(other)?.spaceLeft !== undefined);
      // Space is back only once the lack of it has been noted for the other issue; today's issue
      // needs it to become whole.
      jest.restoreAllMocks();
      return close;
    },
  ],
])('becomes whole though the other one %s', async (_case, openInVain) => {
  const { app, today, other } = await openToday('hugo');
  await hasSomePages(app, today);
  const close = await openInVain(app, other);
  expect(await isComplete(today)).toBe(false);
  close();
  await whenComplete(today);
  expect(await isComplete(other)).toBe(false);
});

it('asks about mobile data once, until the reader opens it or there is Wi-Fi', async () => {
  // Each test begins with Wi-Fi, so the network has to change before the app starts, or loading
  // would begin without a question.
  changeNetwork(mobile);
  const { app, today, other } = await openToday('fcms');
  const { dispatch, getState } = app.store;
  const isAsking = () => getState().session.showAllowDownload;
  const refuse = async () => {
    await until('the question', isAsking);
    dispatch(setShowAllowDownload(false));
  };
  const isQuiet = async () => {
    // A question could come late, so a second passes before the check.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    expect(isAsking()).toBe(false);
  };
  await refuse();
  await returnToApp();
  await isQuiet();
  // A "no" holds for one issue: opening the other one asks again, and closing it doesn't bring
  // back the question for today's.
  const close = open(app, other);
  await refuse();
  close();
  await isQuiet();
  // Opening today's issue itself asks anew, in spite of the earlier "no". Afterwards only Wi-Fi
  // gets it loaded.
  open(app, today)();
  await refuse();
  await isQuiet();
  changeNetwork(online);
  await whenComplete(today);
});
