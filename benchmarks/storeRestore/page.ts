/*
 * Puts four steps on the global object, so that a caller outside the page can run them by name.
 * The first fills the browser's storage through a real store, and the others work on what it left,
 * so it has to run before them. Each of these gives back milliseconds: for reading the raw
 * records, for restoring a store from them, and for merging thirty days into a restored store.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStorage } from '@/platform/secureStorage';
import { batch } from '@/store/batch';
import { configureStore } from '@/store/configureStore';
import { ownRecords, ROOT_RECORD, recordKey } from '@/store/persistence/storedFields';
import { setArticleAlreadyRead } from '@/store/slices/articleReadList';
import { addBookmark } from '@/store/slices/bookmarks';
import { addCalendarData } from '@/store/slices/paperData';

const BOOKMARKS = 2000;
const READ_MARKS = 10_000;
const ISSUE_DAYS = 3650;
const LOCAL_EDITIONS = ['Nord', 'Süd', 'West', 'Ost'];

const keys = [...ownRecords.map(({ slice }) => slice), ROOT_RECORD].map(recordKey);
const uuid = () => crypto.randomUUID();

/**
 * Date.UTC carries over the start of the month: one day ago asks for day 0 of January 2026, which
 * becomes 2025-12-31.
 */
function issueDay(daysAgo: number) {
  const pubday = new Date(Date.UTC(2026, 0, 1 - daysAgo)).toISOString().slice(0, 10);
  const edition = LOCAL_EDITIONS.map((id) => {
    const issue = uuid();
    return {
      id,
      uuid: issue,
      name: id,
      longEdition: `Küstenbote ${id}`,
      publicationDay: pubday,
      previewUuid: uuid(),
      previewMedium: `/covers/${issue}/${pubday}.jpg`,
      pages: `/service/pages?edition=${id}&pubday=${pubday}`,
      paper: 'KB',
    };
  });
  return { pubday, edition };
}

function bookmark() {
  const article = uuid();
  return {
    uuid: article,
    channel: 'kb',
    pubday: '2026-01-02',
    edition: 'Nord',
    title: 'Neue Brücke über die Förde wird im Frühjahr eröffnet',
    fileUri: `/documents/bookmarks/${article}.json`,
    mediadata: [{ url: `/documents/bookmarks/${article}/1.jpg`, subtitle: 'Die Brücke am Abend' }],
  };
}

async function startStore() {
  const { store, persistence } = configureStore({ keyValueStore, secureStorage });
  // Without this wait, the steps would count and merge before the stored state is back.
  await persistence.restored;
  return { store, persistence };
}

async function timed(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

const steps = {
  async fill() {
    const { store, persistence } = await startStore();
    batch(() => {
      store.dispatch(
        addCalendarData({ publicationList: Array.from({ length: ISSUE_DAYS }, (_, day) => issueDay(day)) }),
      );
      for (let index = 0; index < BOOKMARKS; index++) store.dispatch(addBookmark(bookmark()));
      for (let index = 0; index < READ_MARKS; index++) store.dispatch(setArticleAlreadyRead(uuid()));
    });
    // The page may be closed as soon as the step ends, so everything must be written by then.
    await persistence.flush();
  },

  bare: () => timed(() => Promise.all(keys.map((key) => keyValueStore.get(key)))),

  async restore() {
    let app: Awaited<ReturnType<typeof startStore>> | undefined;
    const time = await timed(async () => {
      app = await startStore();
    });
    const state = app?.store.getState();
    const counts = [
      state?.bookmarks.bookmarkList.length,
      state?.paperData.editions.publicationList?.length,
      Object.keys(state?.articleReadList.data ?? {}).length,
    ];
    // The three lengths are compared as one text, "2000,3650,10000". A restore that loses entries
    // throws instead of passing for a fast one.
    if (counts.join() !== [BOOKMARKS, ISSUE_DAYS, READ_MARKS].join()) throw new Error(`restored only ${counts}`);
    return time;
  },

  async mergeMonth() {
    // Starting the store stays outside the measured time. The thirty days are among those that the
    // fill step stored, but their issues get new uuids.
    const { store } = await startStore();
    const publicationList = Array.from({ length: 30 }, (_, day) => issueDay(day));
    return timed(() => store.dispatch(addCalendarData({ publicationList })));
  },
};

Object.assign(globalThis, { steps });
