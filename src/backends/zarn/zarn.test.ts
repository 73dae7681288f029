/*
 * Checks the readers and address builders of this backend on small XML texts and test stores.
 * Helpers at the top of each group wrap a fragment in the document it belongs to, so that a case
 * shows only what matters to it. Most expectations compare whole results, so an added or lost
 * field fails too.
 */
import { parseXml } from '@/foundation/parseXml';
import { setHashedUsername, setPlakorTicket } from '@/store/slices/loginReducer';
import { openTestStore } from '../openTestStore.testing';
import { articleXmlOptions, getArticleObjectFromXml } from './article';
import { readEditionList } from './editionList';
import { buildZarnEditionsUrl, buildZarnEditionsUrlWithTitle } from './editionsUrl';
import { getPagesFromPageXml, type PageListElement } from './pages';
import { getSubfolder } from './readInterstitials';
import { buildZarnSearchQuery } from './search';
import { readZarnSupplements } from './supplements';

/**
 * Escaped characters are put in on purpose: the results must hold `Süd & Ost` and a plain `&` in
 * the page address. The text of `longEditon` is expected under `longEdition`.
 */
const edition = (id: string, uuid: string) =>
  `<edition id="${id}" uuid="${uuid}" longEditon="S&#252;d &amp; Ost"><preview uuid="p${uuid}"/><pages href="/p?a=1&amp;b=2"/></edition>`;
const editionList = (...titles: string[]) =>
  parseXml(`<newsstandeditions><tenant>${titles.join('')}</tenant></newsstandeditions>`);
const day = (date: string, ...editions: string[]) =>
  `<publicationDay date="${date}T00:00:00+01:00">${editions.join('')}</publicationDay>`;

describe('list of issue days', () => {
  it('reads single children like lists and joins the days of several papers', () => {
    // 2 May occurs under two titles and must become one day with both editions, in the order of
    // the titles. The edition with nothing but an id is dropped, a day without editions stays with
    // an empty list, and a title without days adds nothing.
    const document = editionList(
      `<title id="007">${day('2024-05-02', edition('01', '1'))}</title>`,
      `<title id="b">${day('2024-05-02', edition('x', '2'), '<edition id="broken"/>')}${day('2024-05-01', '')}</title>`,
      '<title id="c"/>',
    );
    const common = { longEdition: 'Süd & Ost', pages: '/p?a=1&b=2' };
    expect(readEditionList(document)).toEqual([
      {
        pubday: '2024-05-02',
        edition: [
          { id: '01', uuid: '1', previewUuid: 'p1', paper: '007', ...common },
          { id: 'x', uuid: '2', previewUuid: 'p2', paper: 'b', ...common },
        ],
      },
      { pubday: '2024-05-01', edition: [] },
    ]);
    // A list without any title is empty, not an error.
    expect(readEditionList(parseXml('<newsstandeditions/>'))).toEqual([]);
  });
});

describe('address of the list', () => {
  // Puts the real clock back, so that a faked day does not reach later tests.
  afterEach(() => jest.useRealTimers());
  const open = (epaper: object, analytics = {}) =>
    openTestStore({ servername: 'https://a.example', epaper, analytics });

  // The columns are today, the wanted day, `from`, `count` and the expected window. Given numbers
  // are added up: 7 and 30 end at 37, and -1 and 0 end at -1. Without them the window depends on
  // the day: 15 May reaches back 14 days, but 5 May 35.
  it.each<[string, string | undefined, number | undefined, number | undefined, string]>([
    ['2024-05-15', undefined, undefined, undefined, 'from=0&to=14'],
    ['2024-05-05', undefined, undefined, undefined, 'from=0&to=35'],
    ['2024-06-30', '2024-05-20', undefined, undefined, 'from=0&to=19'],
    ['2024-06-30', '2024-05-03', undefined, undefined, 'from=0&to=41'],
    ['2024-06-30', 'latest', undefined, undefined, 'from=0&to=10'],
    ['2024-06-30', undefined, 7, 30, 'from=7&to=37'],
    ['2024-06-30', undefined, -1, 0, 'from=-1&to=-1'],
  ])('on %s for %s, %s, %s', async (today, pubday, from, count, window) => {
    const store = await open({ editions: '/list', area: { from: 0, to: 0 } });
    // A time without a zone is read as local time, and noon keeps it well inside the wanted day.
    jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
    expect(buildZarnEditionsUrl(store.getState(), pubday, from, count)).toBe(`https://a.example/list?${window}`);
  });

  it('carries ticket, identifiers and paper', async () => {
    const store = await open({ editions: 'https://b.example/<title>?x=1' }, { appendUrlParam: true });
    store.dispatch(setPlakorTicket('guest'));
    store.dispatch(setHashedUsername('hash'));
    // The title `$&` must arrive unchanged, which a plain text replacement would not manage. The
    // address already has a `?`, so the further keys follow with `&`. The ticket `guest` is sent
    // as `guest=true`.
    expect(buildZarnEditionsUrlWithTitle(store.getState(), '$&', undefined, 1, 2)).toBe(
      'https://b.example/$&?x=1&from=1&to=3&guest=true&uuid2=hash',
    );
    // Any other ticket goes out as `alf_ticket`, in the same place before `uuid2`.
    store.dispatch(setPlakorTicket('T'));
    expect(buildZarnEditionsUrl(store.getState(), undefined, 1, 2)).toContain('&to=3&alf_ticket=T&uuid2=hash');
    // Without a configured address the result is empty, with no keys attached.
    expect(buildZarnEditionsUrl((await open({ editions: '' })).getState())).toBe('');
  });
});

describe('page list', () => {
  // Each box has an address of its own, `own`, which shows when no medium replaces it.
  const box = (attributes: string, content = '') =>
    `<Box type="GR" x="1" y="2" url="own" ${attributes}>${content}</Box>`;
  const link = (url: string, type = 'link') => `<Media type="${type}" url="${url}"/>`;
  // Parses the pages inside a complete edition, with the fixed day and `modified` that the results
  // repeat.
  const read = (pages: string, usePdf = false, pageimage?: { android?: string }) => {
    const document = parseXml(
      `<newsstandedition modified="m" publicationDay="2024-05-02T00:00"><Pages>${pages}</Pages></newsstandedition>`,
    ) as { newsstandedition: PageListElement };
    return getPagesFromPageXml(document.newsstandedition, usePdf, pageimage, false);
  };
  // Gives the boxes of a single page that is 2000 wide and 3000 high.
  const boxesOf = (...boxes: string[]) =>
    read(`<Page id="1" page="3"><Boxes width="2000" height="3000">${boxes.join('')}</Boxes></Page>`).pages[0]?.boxlist;

  it('keeps big boxes, the smallest first', () => {
    // A width of 1000 is too small even with a height of 5000, while 1001 by 1001.9 is kept. The
    // big box comes first in the document and last in the result, which proves the sorting.
    const boxes = boxesOf(
      box('name="big" width="5000" height="5000"'),
      box('name="narrow" width="1000" height="5000"'),
      box('name="small" width="1001" height="1001.9"'),
    );
    expect(boxes?.map(({ name }) => name)).toEqual(['small', 'big']);
  });

  // Among several media the last link counts, and without a link among them the box has no
  // address. With a single medium that is no link, or with none at all, the box keeps its own.
  it.each([
    ['two links', link('a') + link('b'), 'b'],
    ['no link among several', link('a', 'film') + link('b', 'film'), undefined],
    ['one that is no link', link('a', 'film'), 'own'],
    ['none', '', 'own'],
  ])('takes the link of a box with %s', (_case, media, url) => {
    expect(boxesOf(box('width="2000" height="2000"', media))?.[0]?.mediaUrl).toBe(url);
  });

  it('describes a page', () => {
    // The section is escaped twice: the XML parser leaves `K&uuml;che`, and the reader has to turn
    // that into `Küche`. `SMALL` occurs twice in the preview address, and only the first, the
    // folder, may change.
    const attributes = 'section="K&amp;uuml;che" url="x.pdf" previewSmall="/SMALL/SMALL.jpg" previewMedium="M"';
    // The second page, of type `PR`, must not appear in the result.
    const pages = `<Page id="007" page="3" pageType="L" ${attributes}/><Page id="2" pageType="PR"/>`;
    expect(read(pages, false, { android: 'HIGHRES' })).toEqual({
      modified: 'm',
      pubday: '2024-05-02',
      pages: [
        {
          id: '007',
          page: '3',
          pageType: 'L',
          section: 'Küche',
          url: '/HIGHRES/SMALL.jpg',
          typeUrl: 'jpg',
          pdf: 'x.pdf',
          preview: '/SMALL/SMALL.jpg',
          typePreview: 'jpg',
          isInlay: false,
          sizeRelation: 1,
          boxlist: [],
        },
      ],
    });
    // With PDF wanted, the page address is the PDF itself instead of the image.
    expect(read(pages, true).pages[0]).toMatchObject({ url: 'x.pdf', typeUrl: 'pdf' });
    expect(read('').pages).toEqual([]);
  });
});

describe('article', () => {
  // Parses with the article's own options, since the markup inside elements has to survive as
  // text.
  const read = (content: string, base = {}) =>
    getArticleObjectFromXml(parseXml(`<channel name="Online">${content}</channel>`, articleXmlOptions), 'id', base);

  it('keeps the markup of its elements', () => {
    // Line breaks become spaces; the title is also trimmed, while `Quelle` keeps its space at the
    // end. Entities and tags stay as written. `0042` remains a text, but the page number becomes a
    // number. An element called `channel` wins over the name of the channel, and the attribute
    // `other` is not taken over.
    const article = read(`
      <meta><publication>2024-05-02T05:00</publication><absolutePage>4</absolutePage><modified>m</modified></meta>
      <element name="title"> Zwei\nZeilen &amp; <b>mehr</b> </element><element name="number">0042</element>
      <element name="teaser"/><element name="channel">overwritten</element>
      <mediaobject type="image" url="/a" other="x"><element name="Quelle">dpa\n</element></mediaobject>`);
    expect(article).toEqual({
      channel: 'overwritten',
      uuid: 'id',
      pubday: '2024-05-02',
      pageNo: 4,
      title: 'Zwei Zeilen &amp; <b>mehr</b>',
      number: '0042',
      teaser: '',
      mediadata: [{ type: 'image', url: '/a', Quelle: 'dpa ' }],
      modified: 'm',
    });
  });

  it('takes from its reference what it lacks', () => {
    // The day given by the reference wins over the one in the document, and `href` is carried
    // along.
    const article = read('<meta><publication>2024-05-02</publication></meta>', { pubday: 'given', href: 'h' });
    expect(article).toEqual({ channel: 'Online', uuid: 'id', pubday: 'given', href: 'h', modified: '' });
    // A document without a channel throws instead of giving an empty article.
    expect(() => getArticleObjectFromXml(parseXml('<html/>'), 'id')).toThrow('no channel');
  });
});

// The folder is the part right before the file name, which for a file at the root is the host.
// Addresses without a host give undefined, even `/a/x.jpg`.
test.each([
  ['https://a.example/ads/12/x.jpg', '12/'],
  ['https://a.example/x.jpg', 'a.example/'],
  ['/x.jpg', undefined],
  ['/a/x.jpg', undefined],
  ['x.jpg', undefined],
])('folder of %s', (url, folder) => {
  expect(getSubfolder(url)).toBe(folder);
});

test('the document of supplements: ids stay texts, and without a cover there is no supplement', () => {
  const supplement = (id: string, inside: string) =>
    `<supplement id="${id}" longEdition="2024" edition="mag" publicationDay="2027-01-09T00:00:00">${inside}</supplement>`;
  // The resolver puts a host in front of an address and passes undefined through.
  const read = (inside: string) =>
    readZarnSupplements(
      parseXml(`<supplements>${inside}</supplements>`),
      (address) => address && `https://x${address}`,
    );
  const cover = '<preview uuid="p1" previewMedium="/p1.jpg"/><pages href="/seiten.xml"/>';
  // `012` keeps its zero and becomes `0120`, and the title `2024` is not turned into a number. The
  // supplement `13` has no cover and is missing from the result.
  expect(read(supplement('012', cover) + supplement('13', ''))).toEqual([
    expect.objectContaining({
      id: '0120',
      uuid: '012',
      title: '2024',
      publicationDay: '2027-01-09',
      previewMedium: 'https://x/p1.jpg',
      pages: '/seiten.xml',
    }),
  ]);
  expect(read('')).toEqual([]);
});

test('a search names its keys in their order, with only the word encoded', () => {
  // The whole address is compared, so a changed order of keys fails. The edition `nord` does not
  // show up, because no section is configured.
  expect(buildZarnSearchQuery('https://e.example/suche', {}, 'nord', 'Köln Süd', 0, 30)).toBe(
    'https://e.example/suche?channel=Online&sort=publication&start=1&count=30&stylesheet=channelObjectsTidegram' +
      '&ignorePublication=false&ignoreValid=false&locale=de_DE&onlyWithImage=true&query=K%C3%B6ln%20S%C3%BCd',
  );
  // The section holds the placeholder twice to show that only the first is filled. Its `/` and `%`
  // stay unencoded.
  const query = { status: 'ok', section: '%EDITION%/%EDITION%', onlyWithImage: false };
  const url = buildZarnSearchQuery('https://e.example/suche?alf_ticket=t', query, 'nord', 'test', 30, 30);
  expect(url).toContain('alf_ticket=t&channel=Online&sort=publication&start=31&');
  expect(url).toMatch(/&onlyWithImage=false&status=ok&section=nord\/%EDITION%&query=test$/);
});
