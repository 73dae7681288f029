/*
 * Loads covers from a local test server and checks the edition's stamp, the file on the device and
 * the requests the server saw. Store and cover file are new for each test, while the server is
 * shared, so its record of requests is emptied beforehand.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { startTestServer } from '@/files/testServer.testing';
import { getEditionPreviewFile } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import type { AppStore } from '@/store/types';
import { loadCover } from './loadCover';

const JPEG = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 1, 2, 3]);
const DAY = '2024-05-02';

let server: Awaited<ReturnType<typeof startTestServer>>;
let store: AppStore;
/**
 * Goes into the previewUuid and so into the file name. The counts of repeated fetches in loadCover
 * outlive a test, and a new file starts without one.
 */
let count = 0;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
beforeEach(async () => {
  store = await openTestStore({ epaper: { interface: 'zarn', servername: server.root } });
  server.takeRequests();
  count++;
});

/** Gives the edition's stamp: 1 without a cover, the time with one. */
async function load(previewUrl: string, { online = true, force }: { online?: boolean; force?: true } = {}) {
  const request = { previewUrl, publDate: DAY, edition: 'a', editionUuid: 'u', previewUuid: `p${count}`, force };
  await store.dispatch(loadCover(request, online));
  return store.getState().editionlist.data.u?.newpreviewLoaded;
}
const hasFile = () => documents.exists(getEditionPreviewFile(DAY, 'a', `p${count}`));

it.each([
  ['a missing address', '', undefined],
  ['an error', '/gone', undefined],
  ['a page with status 200', '/page', { body: '<html>login</html>' }],
  ['an empty answer', '/empty', { body: '' }],
])('an edition does without its cover after %s', async (_name, url, answer) => {
  if (answer) server.answers[url] = answer;
  expect(await load(url)).toBe(1);
  expect(await hasFile()).toBe(false);
});

it('a cover is fetched once, and offline taken as it is', async () => {
  server.answers['/cover'] = { body: JPEG, stamp: 'one' };
  // Both calls start before either has finished, so they must share a single GET and both end with
  // a stamp that tells of a cover.
  const [first, second] = await Promise.all([load('/cover'), load('/cover')]);
  expect(Math.min(first ?? 0, second ?? 0)).toBeGreaterThan(1);
  expect(server.takeRequests()).toEqual(['GET /cover']);
  await load('/cover');
  // With the file in place, a HEAD request is enough to learn that the stamp "one" is unchanged.
  expect(server.takeRequests()).toEqual(['HEAD /cover']);
  await load('/cover', { online: false });
  expect(server.takeRequests()).toEqual([]);
  expect(await hasFile()).toBe(true);
});

it('a picture that stays unreadable is fetched two more times at most', async () => {
  server.answers['/odd'] = { body: JPEG, stamp: 'one' };
  await load('/odd');
  // The plain load above is the first GET. Of the five forced ones, the first two fetch again and
  // the other three are refused, which makes three in all.
  for (let i = 0; i < 5; i++) await load('/odd', { force: true });
  expect(server.takeRequests().filter((request) => request === 'GET /odd')).toHaveLength(3);
});
