/*
 * Checks against a real local server when stored documents and files are used, compared by their
 * stamp or fetched anew. Each case puts a row into the download database, sets one answer on the
 * server, fetches, and then compares the status, the content and the exact list of requests.
 * Documents keep their content in the row itself, while for files the row holds the path and the
 * content lies on the device. Old and new content differ throughout, so that the result shows
 * where it came from.
 */
import { getStaticFolder } from '@/foundation/paths';
import type { FetchStatus } from '@/foundation/records/fetchResult';
import { documents } from '@/platform/documents/testing';
import { createDownloadRow, db } from '../downloadDatabase';
import { type Answer, startTestServer } from '../testServer.testing';
import { fetchJsonFile, fetchTextFile, fetchXmlFile } from './fetchDocument';
import { fetchFile } from './fetchFile';
import { fetchFontFile, fetchStaticFile, fetchToFileUri } from './fetchToFile';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

/**
 * `online` is missing here on purpose of the cases: each test that depends on the network adds it.
 */
const settings = { timeout: 2000, appName: 'Test' };
const NEW = 'Tue, 02 Jan 2024 00:00:00 GMT';
const OLD = 'Mon, 01 Jan 2024 00:00:00 GMT';
let count = 0;
/**
 * Every call takes a new path, so no row or file of an earlier test is found under it. Taking the
 * requests empties the server's record, and the test then sees only its own.
 */
const serve = (answer: Answer) => {
  const path = `/${++count}.json`;
  server.answers[path] = answer;
  server.takeRequests();
  return { path, url: server.root + path };
};

type Case = {
  name: string;
  /**
   * Without it there is no row at all; an empty string means a row whose stamp is unknown.
   */
  stored?: string;
  force?: boolean;
  /**
   * `null` while the network isn't known yet, which is expected to work like being offline.
   */
  online?: boolean | null;
  answer?: Answer;
  status: FetchStatus;
  /**
   * The methods in the order in which the server must get them, and no others.
   */
  asked: string[];
};

describe('a document', () => {
  const fresh = { stamp: NEW, body: '{"v":2}' };
  // A stored stamp is first compared by `HEAD`, and `GET` follows only if it differs or the server
  // names none. Without a stored stamp there is nothing to compare, so `GET` comes at once. With
  // `force` the stored content doesn't count: offline, that fails although a row exists. A refused
  // `HEAD` leaves the stored content in use.
  it.each<Case>([
    { name: 'not stored', online: true, status: 'loaded', asked: ['GET'] },
    { name: 'not stored, offline', online: false, status: 'failed', asked: [] },
    { name: 'stored, forced', stored: NEW, force: true, online: true, status: 'loaded', asked: ['GET'] },
    { name: 'stored, forced, offline', stored: NEW, force: true, online: false, status: 'failed', asked: [] },
    { name: 'stored, offline', stored: NEW, online: false, status: 'offline', asked: [] },
    { name: 'stored, network not known yet', stored: NEW, online: null, status: 'offline', asked: [] },
    { name: 'stored without a stamp', stored: '', online: true, status: 'loaded', asked: ['GET'] },
    { name: 'with another stamp', stored: OLD, online: true, status: 'loaded', asked: ['HEAD', 'GET'] },
    {
      name: 'whose server names no stamp any more',
      stored: NEW,
      online: true,
      answer: { ...fresh, headStamp: null },
      status: 'loaded',
      asked: ['HEAD', 'GET'],
    },
    { name: 'with the stored stamp', stored: NEW, online: true, status: 'up2date', asked: ['HEAD'] },
    {
      name: 'whose server refuses',
      stored: OLD,
      online: true,
      answer: { status: 403 },
      status: 'up2date',
      asked: ['HEAD'],
    },
  ])('$name: $status', async ({ stored, force, online, answer = fresh, status, asked }) => {
    const { path, url } = serve(answer);
    // The row holds version 1 and the server version 2. With the stamp `OLD`, for example, `HEAD`
    // names `NEW`, `GET` follows, and the result is `{ v: 2 }`; with `NEW`, it stays at `{ v: 1
    // }`.
    if (stored !== undefined) await db.modifyFileInDatabase(createDownloadRow(url, stored, '{"v":1}'));
    const result = await fetchJsonFile(url, { ...settings, online, force, expects: 'object' });
    expect(result.status).toBe(status);
    if (status === 'failed') expect(result).toMatchObject({ message: 'offline and no cached data' });
    else expect(result.content).toEqual({ v: status === 'loaded' ? 2 : 1 });
    expect(server.takeRequests()).toEqual(asked.map((method) => `${method} ${path}`));
    if (status === 'loaded') {
      // The row has to take over the new stamp together with the new content, or the next
      // comparison would be made with the wrong one.
      expect(await db.fileInfo(url)).toMatchObject({ url, lastModified: NEW, content: '{"v":2}' });
    }
  });

  // The last two are valid JSON and fail only because an object is expected.
  it.each([
    ['cut off', '{"v":'],
    ['a page instead of JSON', '<html>Sorry</html>'],
    ['a list instead of an object', '[{"v":3}]'],
    ['null instead of an object', 'null'],
  ])('that is %s fails and replaces nothing', async (_name, body) => {
    const { url } = serve({ stamp: NEW, body });
    // The stamps differ, so the bad body really is fetched and not passed over in favour of the
    // row.
    await db.modifyFileInDatabase(createDownloadRow(url, OLD, '{"v":1}'));
    const result = await fetchJsonFile(url, { ...settings, online: true, expects: 'object' });
    expect(result).toMatchObject({ status: 'failed', url, message: expect.stringMatching(/./) });
    expect(result.content).toBeUndefined();
    // Asked again offline, the row must still give version 1: an answer that can't be used may not
    // cost the reader the old content.
    expect(await fetchJsonFile(url, { ...settings, online: false, expects: 'object' })).toMatchObject({
      status: 'offline',
      content: { v: 1 },
    });
  });

  it('may hold comments, last commas and addresses', async () => {
    // The address holds both `//` and `,]` within a string, where they must stay, while the same
    // signs outside strings are a comment and a last comma to be dropped.
    const { path, url } = serve({ body: '{ /* a */ "u": "http://x/,]", // b\n "l": [1, 2,], }' });
    const result = await fetchJsonFile(url, { ...settings, online: true, expects: 'any' });
    // An answer without a stamp is stored with an empty one, which leads to a plain `GET` the next
    // time, as in the table above.
    expect(result).toMatchObject({ status: 'loaded', lastModified: '', content: { u: 'http://x/,]', l: [1, 2] } });
    expect(server.received[`GET ${path}`]).toMatchObject({
      'user-agent': 'Test',
      'x-marlex-client': 'Marlex/2025.12.22(android)',
      'cache-control': 'no-cache, no-store, must-revalidate',
      pragma: 'no-cache',
      expires: '0',
    });
  });

  it('is read as text or XML', async () => {
    const { path, url } = serve({ body: '<a><b n="01">007</b><c>1</c><c>2</c></a>' });
    const result = await fetchXmlFile(url, { ...settings, online: true });
    // Values stay text, so `007` and `01` keep their zeros. A repeated element becomes a list, a
    // single one doesn't, and text beside attributes moves to `#text`.
    expect(result.content).toEqual({ a: { b: { attribute: { n: '01' }, '#text': '007' }, c: ['1', '2'] } });
    expect(server.received[`GET ${path}`]).toMatchObject({ accept: 'application/xml' });
    const text = serve({ body: 'plain' });
    await fetchTextFile(text.url, { ...settings, online: true });
    // Offline, the text can only come from what the fetch before has stored.
    expect(await fetchTextFile(text.url, { ...settings, online: false })).toMatchObject({ content: 'plain' });
  });

  it('asks for a new ticket when the server refuses the old one', async () => {
    const { url } = serve({ status: 401 });
    const onInvalidTicket = jest.fn();
    const result = await fetchFile(url, { ...settings, type: 'json', onInvalidTicket });
    expect(result.status).toBe('failed');
    // Told once, and the fetch itself still ends as failed.
    expect(onInvalidTicket).toHaveBeenCalledTimes(1);
  });
});

describe('a file', () => {
  const fresh = { stamp: NEW, body: 'new' };
  // Files lie in the static folder under their path without the leading slash: `/7.json` becomes
  // `7.json` there.
  const target = (path: string) => getStaticFolder() + path.slice(1);

  // Two things differ from documents. A file that has gone from the device is fetched even though
  // its stamp still fits, and a server that no longer names a stamp leaves the stored file in use
  // instead of causing a `GET`.
  it.each<Case & { file?: boolean; content?: string }>([
    { name: 'not stored', online: true, status: 'downloaded', asked: ['GET'] },
    { name: 'not stored, offline', online: false, status: 'failed', asked: [] },
    {
      name: 'stored, but deleted',
      stored: NEW,
      file: false,
      online: true,
      status: 'downloaded',
      asked: ['HEAD', 'GET'],
    },
    { name: 'stored, but deleted, offline', stored: NEW, file: false, online: false, status: 'failed', asked: [] },
    { name: 'stored, offline', stored: NEW, online: false, status: 'offline', asked: [] },
    { name: 'stored without a stamp', stored: '', online: true, status: 'downloaded', asked: ['GET'] },
    { name: 'with another stamp', stored: OLD, online: true, status: 'downloaded', asked: ['HEAD', 'GET'] },
    { name: 'with the stored stamp', stored: NEW, online: true, status: 'up2date', asked: ['HEAD'] },
    {
      name: 'whose server names no stamp any more',
      stored: NEW,
      online: true,
      answer: { ...fresh, headStamp: null },
      status: 'up2date',
      asked: ['HEAD'],
    },
    {
      name: 'whose server refuses',
      stored: OLD,
      online: true,
      answer: { status: 403 },
      status: 'up2date',
      asked: ['HEAD'],
    },
  ])('$name: $status', async ({ stored, file = stored !== undefined, online, answer = fresh, status, asked }) => {
    // Unless a row says otherwise, there is a file whenever there is a row. `file: false` gives a
    // row whose file has been deleted.
    const { path, url } = serve(answer);
    const uri = target(path);
    if (file) await documents.write(uri, 'old');
    if (stored !== undefined) await db.modifyFileInDatabase(createDownloadRow(url, stored, uri));
    const result = await fetchStaticFile(url, { ...settings, online });
    expect(result).toMatchObject({ status, uri });
    expect(server.takeRequests()).toEqual(asked.map((method) => `${method} ${path}`));
    // After a failure there may be no file to read, so only the other outcomes are compared.
    if (status !== 'failed') expect(await documents.readText(uri)).toBe(status === 'downloaded' ? 'new' : 'old');
  });

  it.each([
    ['an error page', { status: 404, body: 'gone' }],
    ['an empty answer', { body: '' }],
  ])('stays when %s comes in its place', async (_name, answer) => {
    const { path, url } = serve(answer);
    await documents.write(target(path), 'old');
    expect(await fetchStaticFile(url, { ...settings, online: true })).toMatchObject({ status: 'failed' });
    expect(await documents.readText(target(path))).toBe('old');
    // No row may be left either, since it would pass the old file off as the one that belongs to
    // this address.
    expect(await db.fileInfo(url)).toBeUndefined();
  });

  it.each([
    ['once', (url: string, uri: string) => fetchToFileUri(url, uri)],
    ['by its stamp', (url: string) => fetchStaticFile(url, { ...settings, online: true })],
  ])('that several places want at the same time is downloaded once (%s)', async (_name, fetch) => {
    // The delay keeps the first download on its way while the other two ask. All three then share
    // its outcome, and the server sees a single `GET`.
    const { path, url } = serve({ ...fresh, delay: 100 });
    const results = await Promise.all([1, 2, 3].map(() => fetch(url, target(path))));
    expect(results.map(({ status }) => status)).toEqual(['downloaded', 'downloaded', 'downloaded']);
    expect(server.takeRequests()).toEqual([`GET ${path}`]);
  });

  it('doesn’t pass for another one of the same name that is on its way', async () => {
    // Both addresses end in `name.wav` and so share one target. The first answer takes 100 ms and
    // the second comes at once: side by side, the first would be written last and leave `new`.
    // Finding `second` shows that the later request neither joined the earlier one nor was
    // overtaken by it.
    const [first, second] = [serve({ ...fresh, delay: 100 }), serve({ ...fresh, body: 'second' })];
    server.answers['/other/name.wav'] = server.answers[second.path] ?? {};
    server.answers['/name.wav'] = server.answers[first.path] ?? {};
    const online = { ...settings, online: true };
    const urls = [`${server.root}/name.wav`, `${server.root}/other/name.wav`];
    await Promise.all(urls.map((url) => fetchStaticFile(url, online)));
    expect(await documents.readText(target('/name.wav'))).toBe('second');
  });

  it('that is fetched once is never asked for again, and an error page is no file', async () => {
    const { path, url } = serve(fresh);
    expect(await fetchFontFile(url, 'Test')).toMatchObject({ status: 'downloaded', uri: target(path) });
    // The second call finds the file and asks the server nothing, not even for a stamp.
    expect(await fetchFontFile(url, 'Test')).toEqual({ status: 'exists' });
    expect(server.takeRequests()).toEqual([`GET ${path}`]);
    const missing = serve({ status: 404, body: 'gone' });
    const uri = target(missing.path);
    expect(await fetchToFileUri(missing.url, uri)).toMatchObject({ status: 'failed', message: 'faild to fetch file' });
    // The body `gone` must not lie at the target, or the next call would take it for the file.
    expect(await documents.exists(uri)).toBe(false);
  });
});
