/*
 * Runs HitSearch with a test store and a replaced fetch, and so checks paging, failures and late
 * answers for three kinds of server. The function in answer decides for each address what comes
 * back, and asked records the addresses in the order they were requested. Since answer is called
 * at request time, a test has to set it before it searches and can change it between two searches.
 */
import type { Backend } from '@/backends/backend';
import { findBackend } from '@/backends/backends';
import { openTestStore } from '@/backends/openTestStore.testing';
import type { SearchScope } from '@/backends/search/searchServer';
import { getArticleFile } from '@/foundation/folders/filePaths';
import { documents } from '@/platform/documents';
import { withRange } from '@/publications/filters/periods';
import { publicationDayChanged, setMainName } from '@/store/sharedActions';
import type { AppStore } from '@/store/types';
import { HitSearch } from './HitSearch';

const DAY = '2024-05-10';
const cell: SearchScope = { of: 'cell', period: undefined, editions: ['7'], isOneIssue: false };

type Answer = { status?: number; statusText?: string; body?: string | object; fails?: boolean; after?: Promise<void> };

let asked: URL[] = [];
let answer: (url: URL) => Answer;
beforeEach(() => {
  asked = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const url = new URL(String(input));
    // Recorded before the wait, so a test can see that a request is out while its answer is still
    // held back.
    asked.push(url);
    const { status = 200, statusText, body = '', fails, after } = answer(url);
    await after;
    if (fails) throw new Error('no network');
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status, statusText });
  });
});

// Undoes the fake clock even when the test that set it fails halfway.
afterEach(() => void jest.useRealTimers());

async function open(kind: 'zarn' | 'hugo' | 'fcms'): Promise<{ search: HitSearch; store: AppStore }> {
  // The address builders differ: the Hugo one appends its path to a closing slash, the fCMS one
  // brings the slash itself.
  const servername = kind === 'fcms' ? 'https://e.example' : 'https://e.example/';
  // A block of three keeps the traces short: a start item of 3 or 6 means the last block was full,
  // 4 means it wasn't.
  const store = await openTestStore({
    epaper: { interface: kind, servername },
    search: { query: { url: 'https://e.example/suche', blocksize: 3 } },
  } as never);
  store.dispatch(setMainName({ name: '7' }));
  store.dispatch(publicationDayChanged(DAY));
  return { search: new HitSearch(store), store };
}

/**
 * The count is written apart from the nodes, so an answer can claim another number than it holds.
 * Without ids they run on from the first number: nodes(4, 1) holds just a4.
 */
const nodes = (from: number, count: number, ids = Array.from({ length: count }, (_, index) => `a${from + index}`)) => {
  const node = (id: string) =>
    `<node xmdId="${id}"><channel name="Online"><Title>Titel ${id}</Title><publication>${DAY}T06:00:00</publication></channel></node>`;
  return `<nodes><count>${count}</count>${ids.map(node).join('')}</nodes>`;
};
const ids = ({ search }: { search: HitSearch }) => search.getProgress().state?.articleList?.map(({ uuid }) => uuid);

test('asks for block after block, until one isn’t full', async () => {
  const { search, store } = await open('zarn');
  // The node without an id counts as a result but gives no article. The start item still moves
  // from 0 to 3, so the second request starts at 4. Its single hit makes it 4, which is no
  // multiple of 3, and the last call asks nothing.
  answer = (url) => ({ body: url.searchParams.get('start') === '1' ? nodes(1, 3, ['a1', '', 'a3']) : nodes(4, 1) });
  await search.begin('Hafen', { of: 'screen' });
  expect(search.getProgress().state?.result).toHaveLength(3);
  await search.next();
  await search.next();
  expect(ids({ search })).toEqual(['a1', 'a3', 'a4']);
  expect(asked.map((url) => url.searchParams.get('start'))).toEqual(['1', '4']);
  // Two blocks were loaded for the word, yet the history holds it once.
  expect(store.getState().settingsReducer.searchWordList).toEqual(['Hafen']);
});

test.each(['zarn', 'hugo', 'fcms'] as const)('a %s search without hits asks once', async (kind) => {
  const { search } = await open(kind);
  // One body serves both JSON servers, as each reads only its own list. After an empty block the
  // start item is still 0, which passes for a multiple of the block size, so isAtEnd alone keeps
  // further requests away.
  answer = () => ({ body: kind === 'zarn' ? nodes(1, 0) : { searchResultEntities: [], count: 0, layerList: [] } });
  for (const scope of [cell, { of: 'screen' } as const]) {
    asked = [];
    await search.begin('nichts', scope);
    await search.next();
    await search.next();
    expect(asked).toHaveLength(1);
    expect(search.getProgress()).toMatchObject({ isSearching: false, state: { result: [] } });
  }
});

test('the late answer of an old search changes nothing', async () => {
  const { search } = await open('zarn');
  let release = () => {};
  const late = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The old search gets a 404 that waits for release. Were it taken for the current search, its
  // error would show up beside the new hits.
  answer = (url) =>
    url.searchParams.get('query') === 'alt' ? { status: 404, after: late } : { body: nodes(1, 1, ['neu']) };
  const old = search.begin('alt', { of: 'screen' });
  // The server's code is loaded before the request goes out, so the test waits until the old
  // request is really on its way.
  while (asked.length === 0) await new Promise((resolve) => setTimeout(resolve));
  await search.begin('neu', { of: 'screen' });
  const shown = search.getProgress();
  release();
  await old;
  // Every change makes a new progress object, so the same object proves that nothing was set in
  // between.
  expect(search.getProgress()).toBe(shown);
  expect(ids({ search })).toEqual(['neu']);
});

// The last column is the text the reader gets. A 401 from the zarn server has none, because it
// leads to a new ticket instead of a message.
test.each([
  ['hugo', { status: 404, statusText: 'Not Found' }, 'Not Found'],
  ['zarn', { status: 404, statusText: 'Not Found' }, 'Not Found'],
  ['zarn', { status: 401, statusText: 'Unauthorized' }, undefined],
  ['zarn', { body: nodes(1, 3, ['a1']) }, undefined],
  ['fcms', { body: '{}' }, 'the answer holds no list of hits'],
] as const)('after a failed answer of the %s server %j the next search works', async (kind, failure, text) => {
  const { search } = await open(kind);
  answer = () => failure;
  await search.begin('Hafen', { of: 'screen' });
  expect(search.getProgress()).toMatchObject({ isSearching: false, error: text });
  // The failed search may have sent more than one request, so only those after this point are
  // counted.
  const count = asked.length;
  // The layer for the fCMS server has no type and gives a result without an article. HitSearch
  // then tries to go on by itself, but 1 is no multiple of 3, so it stays at one request.
  answer = () => ({
    body:
      kind === 'zarn' ? nodes(1, 1) : { searchResultEntities: [{ articleId: 1 }], layerList: [{ id: 1 }], count: 1 },
  });
  await search.begin('Hafen', { of: 'screen' });
  expect(asked).toHaveLength(count + 1);
  expect(search.getProgress()).toMatchObject({ error: undefined, state: { result: [expect.anything()] } });
});

test('says at once that it searches, and why it can’t when its code doesn’t come', async () => {
  const { search } = await open('hugo');
  answer = () => ({ body: { searchResultEntities: [{ articleId: 1 }], count: 1 } });
  // Rejects only once: the second search below gets the real code.
  jest.spyOn(findBackend('hugo') as Required<Backend>, 'loadSearch').mockRejectedValueOnce(new Error('no network'));
  const begun = search.begin('Hafen', { of: 'screen' });
  // Checked without awaiting first: begin has to report the search before its first wait.
  expect(search.getProgress().isSearching).toBe(true);
  await begun;
  expect(search.getProgress()).toMatchObject({ isSearching: false, error: 'no network' });
  await search.begin('Hafen', { of: 'screen' });
  expect(ids({ search })).toEqual(['1']);
});

test('adverts among the hits of the fCMS server don’t end the list', async () => {
  const { search } = await open('fcms');
  const article = (id: number) => ({ id, type: 'article', article: { id, title: `Titel ${id}`, publicationDay: DAY } });
  answer = ({ searchParams }) => {
    // Whatever isn't the search itself, such as a request for an article, finds nothing, so the
    // hits stay as the search sent them.
    if (!searchParams.has('fs-term')) return { status: 404 };
    // The first block holds three layers, one of them an advert. All three count, so the next
    // offset is 3 and not 2.
    const isFirst = searchParams.get('fs-bereich-offset') === '0';
    return { body: { layerList: isFirst ? [article(1), { id: 2, type: 'externalurl' }, article(3)] : [article(4)] } };
  };
  await search.begin('Hafen', cell);
  await search.next();
  expect(ids({ search })).toEqual(['1', '3', '4']);
});

test('a first block of nothing but adverts leads on to the hits behind it', async () => {
  const { search } = await open('fcms');
  const advert = { id: 2, type: 'externalurl' };
  const article = { id: 4, type: 'article', article: { id: 4, title: 'Titel' } };
  answer = ({ searchParams }) => {
    const isFirst = searchParams.get('fs-bereich-offset') === '0';
    return { body: { layerList: isFirst ? [advert, advert, advert] : [article] } };
  };
  // One call leads to two requests: three adverts fill the block but add no row, so HitSearch goes
  // on by itself from offset 3.
  await search.begin('Hafen', { of: 'screen' });
  expect(ids({ search })).toEqual(['4']);
  expect(asked).toHaveLength(2);
});

test.each([
  ['hugo', 'publicationDateStart', 'publicationDateEnd'],
  ['fcms', 'fs-date-start', 'fs-date-end'],
] as const)('a picked range is asked for with its own days, whatever issue is on show (%s)', async (kind, ...keys) => {
  // The clock has to run on by itself, or waits that rest on timers would never end. The range is
  // picked half an hour before midnight and used half an hour after it, so a distance in days kept
  // from the first evening would be off by one.
  jest.useFakeTimers({ now: new Date('2024-06-01T23:30:00'), advanceTimers: true });
  const period = withRange({ label: 'Zeitraum', calendar: true }, '2024-03-30', '2024-04-02');
  // The reader searches again after midnight.
  jest.setSystemTime(new Date('2024-06-02T00:30:00'));
  const { search } = await open(kind);
  answer = () => ({ body: { searchResultEntities: [], layerList: [] } });
  await search.begin('Hafen', { ...cell, period });
  expect(keys.map((key) => asked[0]?.searchParams.get(key))).toEqual(['2024-03-30', '2024-04-02']);
});

describe('a cell on the Hugo server', () => {
  const hit = (articleId: number, pageDocId = 1) => ({
    ...{ articleId, pageDocId, editionDefId: 7, publicationDate: DAY, title: `Titel ${articleId}` },
  });
  // Articles 1 to 3 lie on page 1 and article 4 on page 2, each page with a zip of its own.
  const pageDocs = [1, 2].map((id) => ({ id, pageDocUrls: [{ key: 'PAGEZIP', url: `https://e.example/${id}.zip` }] }));

  test('shows stored articles, drops repeated hits and stays usable when no page can be had', async () => {
    // Only article 1 is on the device. Its file has a picture but no title, so the title of the
    // hit has to remain.
    await documents.write(
      getArticleFile(DAY, '7', '1'),
      JSON.stringify({ uuid: '1', mediadata: [{ type: 'localimage', url: 'bild' }] }),
    );
    const { search } = await open('hugo');
    // The zip addresses get this JSON as well, which is no zip, so no page can be unpacked and the
    // list must still stop being busy.
    answer = ({ searchParams }) => ({
      body: {
        searchResultEntities: searchParams.get('offset') === '1' ? [hit(1), hit(2), hit(3)] : [hit(3), hit(4, 2)],
        ...{ pageDocs, total: 4 },
      },
    });
    await search.begin('Hafen', cell);
    expect(search.getProgress().state).toMatchObject({ busy: false, totalCount: 4, startItem: 3 });
    expect(search.getProgress().state?.articleList?.[0]).toMatchObject({ title: 'Titel 1', mediaUrl: 'bild' });
    await search.next();
    await search.next();
    expect(ids({ search })).toEqual(['1', '2', '3', '4']);
    const requests = asked.map((url) => url.searchParams.get('offset') ?? url.pathname);
    // Three articles lead to offset 4. There hit 3 is repeated and only 4 is new, which leads to
    // offset 5. That block brings nothing new and ends the list, and each page was asked for once.
    expect(requests).toEqual(['1', '/1.zip', '4', '/2.zip', '5']);
    // The server of the zips is told nothing of the reader's app.
    const zipRequest = jest.mocked(fetch).mock.calls.find(([url]) => url === 'https://e.example/1.zip');
    expect(zipRequest?.[1]).toMatchObject({ headers: undefined });
  });
});
