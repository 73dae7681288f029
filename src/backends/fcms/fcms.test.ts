/*
 * Tests the fCMS backend from two sides. Functions that ask the server run against a local HTTP
 * server, started once for all tests; its answers are set by path in server.answers, and the
 * requests it got are read back from it. Readers and address builders get plain objects and are
 * checked by what they return. The tests that set answers use different paths, so an answer meant
 * for one does not serve another.
 */
import { startTestServer } from '@/files/testServer.testing';
import { applog } from '@/foundation/log/applog';
import type { PaperConfig } from '@/foundation/records/edition';
import { openTestStore } from '../openTestStore.testing';
import { getArticleObjectFromJson } from './article';
import type { FcmsIssue, FcmsPage } from './documents';
import { fcmsGetAgentSectionList } from './fcmsGetAgentSectionList';
import { fetchfCMSEditionDefs } from './fetchfCMSEditionDefs';
import { readfCMSIssues } from './issues';
import { buildfCMSEditionsUrl, loadfCMSEditions } from './loadfCMSEditions';
import { getfCMSPagesFromPageJson } from './pages';
import { fcmsActivatePushToken, fcmsChangePushToken } from './pushTokens';
import { buildFcmsSearchQuery } from './search';
import { prepareFcmsIssueItems, prepareFcmsPaperItems } from './supplements';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());
// Takes away what earlier tests have requested, so that a test reading the requests finds its own
// first.
beforeEach(() => server.takeRequests());

describe('issue days', () => {
  // Works for the days 1 to 9, as the digit follows a fixed 0. The same digit ends the address and
  // so becomes the uuid.
  const issue = (day: number): FcmsIssue => ({
    edition: { id: 101 },
    publicationDay: `2024-05-0${day}`,
    mainUrl: `https://f.example/issues/${day}/`,
  });

  it('leave out an issue that cannot be read and keep the others', () => {
    // Without a mainUrl, reading the issue throws before anything is added to the days.
    const broken = { edition: { id: 101 }, publicationDay: '2024-05-02' } as FcmsIssue;
    const prospectList = [{ id: 9, name: 'Garten', publicationDay: '2024-05-01', mainUrl: 'g' }];
    const issueList = [issue(1), broken, { ...issue(3), prospectList }];
    const { days, supplements } = readfCMSIssues({ issueList }, applog.extend('test'));
    // The trailing slash is cut before the last segment is taken, so '/issues/1/' gives the uuid
    // '1'. Day 2 is missing, and day 3 after it is still read.
    expect(days.map(({ edition }) => edition[0])).toEqual([
      { id: '101', uuid: '1', pagesUrl: 'https://f.example/issues/1/' },
      { id: '101', uuid: '3', pagesUrl: 'https://f.example/issues/3/' },
    ]);
    // pubday is the day of the issue that carries the supplement, suppubday the supplement's own.
    expect(supplements).toMatchObject([{ edition: '101', pubday: '2024-05-03', suppubday: '2024-05-01', uuid: '9' }]);
  });

  it('are asked for one edition, or for all', async () => {
    const load = (...names: string[]) =>
      loadfCMSEditions(
        names.map((name) => ({ name })),
        0,
        0,
        1000,
        `${server.root}/f`,
        'app',
      );
    // No answer is set for this path. The load resolves all the same, with empty lists and
    // isComplete false.
    expect(await load('101')).toMatchObject({ publDates: [], isComplete: false });
    // With two definitions the filter is left out, so the server is asked for the issues of all
    // editions and not for these two.
    await load('101', '102');
    const [one, all] = server.takeRequests();
    // The days depend on the clock, so only their shape of ten digits and hyphens is checked.
    expect(one).toMatch(/^GET \/f\/tagesausgaben\/\?fs-date-type=frei&fs-edition-ids=101&fs-date-start=[\d-]{10}&/);
    expect(all).toMatch(/\?fs-date-type=frei&fs-date-start=/);
  });

  it('are asked for by month', async () => {
    const store = await openTestStore({ epaper: { servername: 'https://f.example' } });
    // The end comes before the start in the arguments, while the address names the start first.
    const url = buildfCMSEditionsUrl(store.getState(), '101', '2024-05-31', '2024-05-01');
    const query = 'fs-date-type=frei&fs-edition-ids=101&fs-date-start=2024-05-01&fs-date-end=2024-05-31';
    expect(url).toBe(`https://f.example/tagesausgaben/?${query}`);
  });
});

it('hands on editions that differ from the held ones', async () => {
  const papers: PaperConfig[] = [];
  const ignore = () => {};
  const load = () => {
    // Stands in for the store, which gives each edition the name of its paper. Without this the
    // ident 'other' would be held as the paper, and the second load would count as a change.
    const held = (papers.at(-1)?.Editions ?? []).map((edition) => ({ ...edition, paper: 'paper', tenant: 't' }));
    const take = (paper: PaperConfig) => papers.push(paper);
    return fetchfCMSEditionDefs(`${server.root}/defs`, 'paper', 't', take, ignore, ignore, held, 1000, 'app');
  };
  // The first load differs from an empty list, the second equals what is held, and the third has a
  // new title. Three loads therefore hand on two papers.
  for (const name of ['A', 'A', 'B']) {
    const edition = { id: 101, name, comment: 'c', isMainEdition: true, publication: { ident: 'other' } };
    // The virtual edition is filtered out, which leaves one edition in each paper.
    const editionList = [edition, { id: 102, virtualEdition: true }];
    server.answers['/defs'] = { body: JSON.stringify({ editionList }) };
    // The result is true for the unchanged list too, so it does not tell whether a paper was
    // handed on.
    expect(await load()).toBe(true);
  }
  expect(papers.map(({ Editions }) => Editions.map(({ title }) => title))).toEqual([['A'], ['B']]);
  // name comes from the id and authname from the comment, as the edition has no editioName.
  expect(papers[0]).toMatchObject({ name: 'paper', Editions: [{ name: '101', authname: 'c', default: true }] });
  // The status of the answer must survive in the error, so that a caller can tell a refusal from
  // other failures.
  server.answers['/defs'] = { status: 403 };
  await expect(load()).rejects.toMatchObject({ status: 403 });
});

it('asks for the sections', async () => {
  const load = () => fcmsGetAgentSectionList(`${server.root}/f`, 1000, 'app');
  // Section 1 holds section 2, so both the nested and the flat case are read from one answer.
  server.answers['/f/newsressorts/'] = { body: '{"ressortList":[{"id":1,"ressortList":[{"id":2}]},{"id":3}]}' };
  expect(await load()).toBe(true);
  server.answers['/f/newsressorts/'] = { status: 403 };
  await expect(load()).rejects.toMatchObject({ status: 403 });
});

it('tells whether the server has taken a push token', async () => {
  const activate = () =>
    fcmsActivatePushToken(`${server.root}/`, 1000, { name: '101', shortname: 's' }, 'TOKEN', 'EPAPER_ISSUE', 'app');
  const path = '/_fWS/json/pushnotification_subscription/0/activate';
  // The status in the body decides the result: 1 gives true and 0 gives false.
  server.answers[path] = { body: '{"status":1}' };
  expect(await activate()).toBe(true);
  expect(server.received[`POST ${path}`]?.['content-type']).toBe('application/x-www-form-urlencoded');
  server.answers[path] = { body: '{"status":0}' };
  expect(await activate()).toBe(false);
  // No answer is set for the change of a token. The call resolves with the 404 answer and does not
  // reject.
  expect(await fcmsChangePushToken(server.root, 1000, 'new', 'old', 'app')).toMatchObject({ status: 404 });
});

describe('page list', () => {
  // The page is passed without a list around it, which also covers the case of a single page in
  // the answer.
  const read = (page: FcmsPage, usePdf = true) => getfCMSPagesFromPageJson({ pageList: page }, usePdf).pages[0];

  it('lays the boxes over the page, grown by their margin', () => {
    // The first layer has all its measures. The second has no position, so its start falls back to
    // 1, and the margin of 3 would take it below zero.
    const layerList = [
      {
        id: 1,
        type: 'article',
        article: { id: 5, mainUrl: 'a' },
        positionX: 2,
        positionY: 10,
        positionWidth: 40,
        positionHeight: 5,
      },
      { id: 2, type: 'picture', picture: { landingPage: 'l' }, positionWidth: 4, positionHeight: 5 },
    ];
    // The height of 200.7 is cut to 200 before scaling, which makes the relation of height to
    // width exactly 2. Page 1 is odd and so an 'L' page.
    const page = read({ id: 1, number: 1, pdfWidth: 100, pdfHeight: 200.7, layerList });
    expect(page).toMatchObject({ width: 100 * 3415, height: 200 * 3415, sizeRelation: 2, pageType: 'L' });
    // The smaller box comes first although its layer is second. Its width is (4 + 6) * 3415 =
    // 34150, and both heights are (5 + 6) * 3415 = 37565. The article starts at y = (10 - 3) *
    // 3415 and at x = 0, since 2 - 3 is raised to 0.
    expect(page?.boxlist).toEqual([
      { type: 'GR', afnra: 2, name: '2', boxId: '2', x: 0, y: 0, width: 34150, height: 37565, mediaUrl: 'l' },
      {
        type: 'AR',
        afnra: 1,
        name: '1',
        boxId: '1',
        uuid: '5',
        href: 'a',
        x: 0,
        y: 7 * 3415,
        width: 46 * 3415,
        height: 37565,
      },
    ]);
    // A panorama has its own scale and page type. The height is given nowhere, so it counts as 1
    // and becomes 6850.
    expect(read({ isPanorama: true, picture: { width: 10 } })).toMatchObject({
      pageType: 'PL',
      panoSnr: 'PL',
      width: 10 * 6850,
      height: 6850,
    });
  });

  it('shows the picture of a page without PDF', () => {
    const picture = { url: 'p', type: 'image/webp' };
    expect(read({ pdfUrl: '', picture })).toMatchObject({ url: 'p', pdf: 'p', typeUrl: 'webp' });
    // When PDFs are wanted and the page has one, it wins over the picture.
    expect(read({ pdfUrl: 'x', picture })).toMatchObject({ url: 'x', typeUrl: 'pdf' });
    // With PDFs switched off the type is that of the picture. 'image/png' has no entry in the
    // table of extensions and is passed on unchanged.
    expect(read({ pdfUrl: 'x', picture: { type: 'image/png' } }, false)).toMatchObject({ typeUrl: 'image/png' });
  });

  it('counts interstitials on their own', () => {
    const pageList = ['page', 'interstitial', 'other', 'interstitial'].map((type) => ({
      type,
      name: 'n',
      ressortName: 'r',
    }));
    const { pages } = getfCMSPagesFromPageJson({ pageList }, true);
    // Other pages between two interstitials neither raise the count nor reset it.
    expect(pages.map(({ inlayPos }) => inlayPos)).toEqual([undefined, 1, undefined, 2]);
    // The third page is neither 'page' nor 'interstitial', so its section is the ressortName.
    expect(pages.map(({ section }) => section)).toEqual(['n', 'n', 'r', 'n']);
  });
});

it('reads an article with its pictures', () => {
  // The id is a number here and is expected back as text.
  const read = (article: object) => getArticleObjectFromJson({ layer: { article: { id: 4711, ...article } } });
  expect(read({ teaser: '', leadtext: 'lead', pictureList: [], picture: { text: 't' } })).toMatchObject({
    uuid: '4711',
    teaser: 'lead',
    mediadata: [],
  });
  // A teaser that is filled wins, and a single picture is read like a list of one.
  expect(read({ teaser: 'short', picture: { url: 'u', id: 1, text: 't', photographer: 'p' } })).toMatchObject({
    teaser: 'short',
    mediadata: [{ type: 'image', url: 'u', uid: 1, Unterschrift: 't', Quelle: 'p' }],
  });
  // A document without an article throws, so the caller never gets a half-filled one.
  expect(() => getArticleObjectFromJson({ layer: {} })).toThrow('no article');
});

test('supplements: those of the day, and those that meet every condition', () => {
  const entry = { uuid: 'a', pubday: '2027-01-09', name: '' };
  // Entry 'b' belongs to the day before and has to drop out.
  const ofDay = prepareFcmsIssueItems([entry, { ...entry, uuid: 'b', pubday: '2027-01-08' }], '2027-01-09', 't');
  expect(ofDay.map(({ id, title }) => [id, title])).toEqual([['a', 'unknown']]);

  const list = [{ id: 1, permission: 'free' }, { id: 2, permission: '' }, { id: 3 }];
  const filter = [
    { attribute: 'permission', value: 'free' },
    { attribute: 'name', value: '' },
  ];
  expect(prepareFcmsPaperItems(list, filter).map(({ id }) => id)).toEqual(['1']);
});

test('a search is for an issue, or for days from today', () => {
  // The clock is stopped so that days counted from today can be written out.
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00') });
  const edition = { uuid: 'u1', name: '7' };
  // With false as the last argument the search stays in the issue, whose uuid is part of the path,
  // and no days are sent.
  expect(buildFcmsSearchQuery('https://f.example', edition, 'test', undefined, undefined, 0, false)).toBe(
    'https://f.example/epaper/u1/bereichsuche/?fs-term=test&fs-bereich-offset=0',
  );
  // With true the edition moves into the query by its name. -10 from 2024-05-10 gives 2024-04-30,
  // and the missing end stands for today.
  expect(buildFcmsSearchQuery('https://f.example', edition, 'test', -10, undefined, 60, true)).toBe(
    'https://f.example/bereichsuche/?fs-date-type=frei&fs-edition-ids=7&fs-term=test&fs-sort=newfirst' +
      '&fs-bereich-offset=60&fs-date-start=2024-04-30&fs-date-end=2024-05-10',
  );
  jest.useRealTimers();
});
