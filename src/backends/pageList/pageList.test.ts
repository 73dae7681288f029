/*
 * Tests the page-list step through the fCMS loader, with a real store, a local server, the
 * device's files and the download database. A list passes from the server into the edition's file,
 * its stamp into the database and its record into the reading data; the tests look at these places
 * and at the edition's loading marks. Stamps decide what happens on a repeated load: the issue's
 * stamp whether the list is taken anew, a page's own stamp whether its files go.
 */
import { db } from '@/files/downloadDatabase';
import { startTestServer } from '@/files/testServer.testing';
import { documents } from '@/platform/documents';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import { setReadingEditionData } from '@/store/slices/readingData';
import type { AppStore } from '@/store/types';
import { fetchfCMSPageList } from '../fcms/fetchfCMSPageList';
import { openTestStore } from '../openTestStore.testing';

const DAY = '2024-05-02';
const FOLDER = `${documents.root}pubdays/${DAY}/a/`;

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
// Stamps and files outlive a store. A stamp "1" left by an earlier test would make the next list
// with that stamp look unchanged.
beforeEach(async () => {
  await db.deleteModified();
  await documents.remove(documents.root);
});

const page = (id: number, stamp: string) => ({
  id,
  number: 1,
  pdfUrl: 'x',
  picture: { url: 'p', type: 'image/jpeg' },
  pageContentChanged: stamp,
  layerList: ['../../pdf/2', 7].map((article) => ({ id: 1, type: 'article', article: { id: article } })),
});
/**
 * Sets the issue's stamp apart from those of the pages, so a test can renew the list while a page
 * in it stays the same.
 */
const publish = (stamp: string, ...pageList: object[]) => {
  server.answers['/issue'] = { body: JSON.stringify({ issue: { pageContentChanged: stamp, pageList } }) };
};

function load(
  store: AppStore,
  { online = true, usePdf = true, signal }: { online?: boolean; usePdf?: boolean; signal?: AbortSignal } = {},
) {
  // The marks in the store are kept under the uuid "u", and previewUuid returns in the name of the
  // preview file, "2024-05-02_a_c.jpg".
  const edition = {
    id: 'a',
    name: 'a',
    uuid: 'u',
    publicationDay: DAY,
    pagesUrl: `${server.root}/issue`,
    previewUuid: 'c',
  };
  return store.dispatch(fetchfCMSPageList(DAY, edition, usePdf, signal, online, setReadingEditionData, 'p'));
}
const flagsOf = (store: AppStore) => store.getState().editionlist.data.u;

it('stores a list once and tells when nothing changed', async () => {
  const store = await openTestStore({});
  publish('1', page(1, 'a'));
  const record = { edition: 'a', pubday: DAY, uuid: 'u', paper: 'p', modified: '1', pages: [{ id: 1 }] };
  expect(await load(store)).toMatchObject(record);
  expect(flagsOf(store)).toMatchObject({ isLoading: false, loadContent: true });
  expect(await load(store)).toEqual({ modified: false });
  expect(await db.lastModified(DAY, 'u')).toBe('1');
  // The stamp is still "1", but the stored pages are for PDF. Another format has to bring the
  // whole list again, now with images.
  expect(await load(store, { usePdf: false })).toMatchObject({ pages: [{ typeUrl: 'jpg' }] });

  // A new store stands for a restart: nothing is in memory, so offline the record can come only
  // from the edition's file.
  const restarted = await openTestStore({});
  expect(await load(restarted, { online: false })).toMatchObject(record);
  expect(restarted.getState().readingData.data.u).toMatchObject(record);
  // Only the file goes, not the stamp in the database. Offline there is then nothing to show;
  // online the list must come in full and the file be written again, although the server's stamp
  // is the same.
  await documents.remove(`${FOLDER}edition`);
  expect(await load(restarted, { online: false })).toBeUndefined();
  expect(await load(restarted)).toMatchObject(record);
  expect(await documents.exists(`${FOLDER}edition/u.json`)).toBe(true);
});

it('deletes what belongs to changed pages, though an article has a bad name', async () => {
  const store = await openTestStore({});
  // The first four belong to page 1, whose stamp goes from "a" to "b"; the last belongs to page 2,
  // which keeps "a" and so its file. The article id "../../pdf/2" comes before 7 in the layers: it
  // must neither reach page 2's PDF nor keep article 7 from being deleted.
  const files = ['pdf/1.pdf', 'page/1.json', 'article/7.json', 'editionPreviews/2024-05-02_a_c.jpg', 'pdf/2.pdf'];
  publish('1', page(1, 'a'), page(2, 'a'));
  await load(store);
  for (const file of files) await documents.write(FOLDER + file, 'x');
  publish('2', page(1, 'b'), page(2, 'a'));
  expect(await load(store)).toMatchObject({ modified: '2' });
  const present = await Promise.all(files.map((file) => documents.exists(FOLDER + file)));
  expect(present).toEqual([false, false, false, false, true]);
  expect(flagsOf(store)).toMatchObject({ isLoaded: false, infilesystem: false, checkPreview: true, isLoading: false });
});

it('stops at once when it is aborted, and can start again', async () => {
  const store = await openTestStore({});
  publish('1', page(1, 'a'));
  const controller = new AbortController();
  const loading = load(store, { signal: controller.signal });
  // The first load marks the edition as loading before it waits for anything, so a second one
  // gives up at once and leaves the marks alone.
  expect(await load(store)).toBeUndefined();
  controller.abort();
  // The abort listener runs within abort(), so its marks can be read before the load has ended.
  // The load's own cleanup then takes back isLoading and abortLoading.
  expect(flagsOf(store)).toMatchObject({ loadContent: false, hasToLoad: false, abortLoading: true });
  expect(await loading).toBeUndefined();
  expect(flagsOf(store)).toMatchObject({ isLoading: false, abortLoading: false });
  expect(await documents.exists(`${FOLDER}edition/u.json`)).toBe(false);
  expect(await db.lastModified(DAY, 'u')).toBeUndefined();
  // No stamp was stored by the aborted load, so the same list counts as new.
  expect(await load(store)).toMatchObject({ modified: '1' });
});

it('leaves the next request alone when it was aborted before it began', async () => {
  const store = await openTestStore({});
  // Stands for a newer request that has already marked the edition. A load whose signal is aborted
  // from the start must return before it touches any mark, or it would cancel that one.
  store.dispatch(setEditionHasToLoad(DAY, 'a', 'u', true));
  const before = flagsOf(store);
  expect(await load(store, { signal: AbortSignal.abort() })).toBeUndefined();
  expect(flagsOf(store)).toEqual(before);
});

it('leaves everything as it is when there is no list to be had', async () => {
  const store = await openTestStore({});
  // A missing list, JSON without an issue and a body that isn't JSON all end the same way:
  // undefined, no reading data, and loading marked as over so that a later try isn't blocked.
  for (const answer of [{ status: 404 }, { body: '{}' }, { body: '<html>' }]) {
    server.answers['/issue'] = answer;
    expect(await load(store)).toBeUndefined();
  }
  expect(flagsOf(store)).toEqual(expect.objectContaining({ isLoading: false }));
  expect(flagsOf(store)?.loadContent).toBeUndefined();
  expect(store.getState().readingData.data).toEqual({});
});
