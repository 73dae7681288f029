/*
 * Tests the publisher from outside, over HTTP. One server process is started for the whole file
 * with a fixed day and an empty cache, and its three backends are reached on ports read from its
 * output. The tests follow the links in the answers much as an app would, from lists to pages,
 * articles and zips. They steer the server through its desk, and a reset after each test undoes
 * what they changed there.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { constants, createCipheriv, createHash, createPublicKey, publicEncrypt, randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { XMLParser } from 'fast-xml-parser';
import { unzipSync } from 'fflate';

/**
 * Attributes get no prefix, so they read like child elements. The content of element tags stays
 * unparsed, which keeps the HTML of an article as one string.
 */
const parser = new XMLParser({ ignoreAttributes: false, attributeNamePrefix: '', stopNodes: ['*.element'] });
/**
 * The XML parser returns a lone child as an object and several as an array; this makes both a
 * list, and a missing child an empty one.
 */
const listOf = <T>(value: T | T[] | undefined): T[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value];

type Kind = 'zarn' | 'hugo' | 'fcms';
/**
 * Empty until the server has printed its addresses, so these may be read inside tests but not
 * while the tests are being declared.
 */
const ports: Record<Kind, string> = { zarn: '', hugo: '', fcms: '' };
let server: ChildProcess;
let cacheDir: string;

// As a program of its own, because the PDF writer's fonts don't load inside the test runner.
beforeAll(async () => {
  // A new directory for each run, so that no file drawn by an earlier run can answer a request.
  cacheDir = await mkdtemp(join(tmpdir(), 'publisher-'));
  // Port 0 lets the system choose free ports. The dates expected in the tests below all hang on
  // this day, a Wednesday.
  const options = ['--port', '0', '--today', '2026-12-30', '--cache', cacheDir];
  server = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'main.ts'), ...options], {
    env: { ...process.env, HUGO_USER: 'app', HUGO_PASSWORD: 'secret' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  for await (const part of server.stdout ?? []) {
    // Takes the port from the end of a line that starts with a backend's name. One chunk of output
    // may hold several such lines, hence the global, multi-line match.
    for (const [, kind, port] of `${part}`.matchAll(/^(zarn|hugo|fcms) .*:(\d+)$/gm)) ports[kind as Kind] = port ?? '';
    // The wait ends with this backend's port, so the other two have to be printed before it or in
    // the same chunk.
    if (ports.fcms) break;
  }
});
afterAll(async () => {
  // Listens before the kill, so the exit can't be missed. The directory goes after the process has
  // ended, when nothing can write to it any more.
  const ended = once(server, 'exit');
  server.kill();
  await ended;
  await rm(cacheDir, { recursive: true });
});
// The tests share one server, so faults, grants or withdrawn issues left behind by one would upset
// the next.
afterEach(() => desk('reset'));

const ask = (path: string, init?: RequestInit, kind: Kind = 'zarn') =>
  fetch(`http://127.0.0.1:${ports[kind]}${path}`, init);
const askXml = async (path: string) => parser.parse(await (await ask(path)).text());
/** Documents carry the paper's own host name, which only browsers resolve everywhere. */
const follow = (address: string, kind: Kind, init?: RequestInit) => {
  // Checks the host name, then sends the request to the loopback address instead, so the test
  // needs no name lookup. The port in the address is not looked at; the caller says which backend
  // is meant.
  const { hostname, pathname, search } = new URL(address);
  expect(hostname).toBe('tidegram.localhost');
  return ask(pathname + search, init, kind);
};
/**
 * The content type matters: the desk answers 415 to a body that isn't declared as JSON.
 */
const jsonBody = (value: unknown, headers: Record<string, string> = {}): RequestInit => ({
  method: 'POST',
  headers: { 'Content-Type': 'application/json', ...headers },
  body: JSON.stringify(value),
});
/**
 * Reaches the desk on the first backend's port. Every answer is parsed as JSON, so an order that
 * returns anything else makes the test fail here.
 */
const desk = async (path: string, value: unknown = {}) => (await ask(`/_desk/${path}`, jsonBody(value))).json();

describe('files', () => {
  // The guest parameter stands in for a ticket; without either, pages are refused with 401.
  const page = '/epaper/seite/20261230101001/seite.pdf?guest=true';

  test('come whole, in parts, or not at all when nothing changed', async () => {
    const whole = await ask(page);
    const bytes = Buffer.from(await whole.arrayBuffer());
    expect(bytes.subarray(0, 4).toString()).toBe('%PDF');
    expect(whole.headers.get('content-length')).toBe(String(bytes.length));
    const etag = whole.headers.get('etag') ?? '';
    const modified = whole.headers.get('last-modified') ?? '';

    const part = await ask(page, { headers: { Range: 'bytes=5-14' } });
    expect([part.status, part.headers.get('content-range')]).toEqual([206, `bytes 5-14/${bytes.length}`]);
    // A range names its last byte, while subarray stops before its end: 5-14 are ten bytes, so the
    // slice runs to 15.
    expect(Buffer.from(await part.arrayBuffer())).toEqual(bytes.subarray(5, 15));

    // A range without a start counts from the end. The matching etag in If-Range lets the part be
    // sent.
    const end = await ask(page, { headers: { Range: 'bytes=-7', 'If-Range': etag } });
    expect(Buffer.from(await end.arrayBuffer())).toEqual(bytes.subarray(-7));
    // With a different etag the client's copy is out of date, so a part would not fit it and the
    // whole file comes with 200.
    expect((await ask(page, { headers: { Range: 'bytes=5-14', 'If-Range': '"other"' } })).status).toBe(200);
    // Bytes count from 0, so a start equal to the length lies just past the last one.
    expect((await ask(page, { headers: { Range: `bytes=${bytes.length}-` } })).status).toBe(416);
    expect((await ask(page, { headers: { 'If-None-Match': etag } })).status).toBe(304);
    expect((await ask(page, { headers: { 'If-Modified-Since': modified } })).status).toBe(304);

    // HEAD has to give the length of the file although no body follows.
    const head = await ask(page, { method: 'HEAD' });
    expect(head.headers.get('content-length')).toBe(String(bytes.length));
  });

  test('are packed for the way when they are long texts', async () => {
    const texts = await Promise.all(
      ['gzip', 'identity'].map(async (encoding) => {
        const answer = await ask('/config/config.json', { headers: { 'Accept-Encoding': encoding } });
        // An unpacked answer carries no encoding header at all, hence null and not "identity".
        expect(answer.headers.get('content-encoding')).toBe(encoding === 'gzip' ? 'gzip' : null);
        return answer.text();
      }),
    );
    // fetch unpacks gzip by itself, so both texts must be equal here.
    expect(texts[0]).toBe(texts[1]);
    // The PDF is sent as it is, which also keeps its content length equal to the file's size in
    // the test above.
    expect((await ask(page)).headers.get('content-encoding')).toBeNull();
  });

  test('can be fetched by a page of another origin with headers of its own', async () => {
    // The question a browser sends ahead of a cross-origin request with its own headers. The
    // server must name these same headers in its answer.
    const headers = { 'Access-Control-Request-Headers': 'authorization,x-marlex-client' };
    const question = await ask(page, { method: 'OPTIONS', headers });
    expect(question.status).toBe(204);
    expect(question.headers.get('access-control-allow-headers')).toBe('authorization,x-marlex-client');
    // Scripts of another origin can read this header only if the server lists it as exposed.
    expect((await ask(page)).headers.get('access-control-expose-headers')).toContain('Content-Disposition');
  });

  test('outside the built app stay out of reach', async () => {
    // The slashes in the first path are encoded because fetch would resolve a plain /../ before
    // sending. The last path is a broken escape, which must end as 404 and not as a server error.
    for (const path of ['/..%2f..%2fpackage.json', '/%2e%2e/package.json', '/%00', '/%']) {
      expect((await ask(path)).status).toBe(404);
    }
  });
});

describe("the maker's server", () => {
  test('leads from the issue list to pages and articles', async () => {
    const list = await askXml('/epaper/ausgaben?from=0&to=3&guest=true');
    const days = listOf(list.newsstandeditions.tenant.title.publicationDay);
    // The 27th is a Sunday.
    expect(days.map(({ date }) => date.slice(0, 10))).toEqual(['2026-12-30', '2026-12-29', '2026-12-28']);
    const [edition] = listOf(days[0].edition);
    expect(edition).toMatchObject({ id: 'birkenfurt', longEditon: 'Morgenglocke Birkenfurt' });
    // ask puts the host in front, so the list has to give a path here and not a full address.
    expect((await ask(edition.preview.previewMedium)).headers.get('content-type')).toBe('image/jpeg');

    const { newsstandedition } = await askXml(`${edition.pages.href}?guest=true`);
    expect(newsstandedition.publicationDay.slice(0, 10)).toBe('2026-12-30');
    const pages = listOf(newsstandedition.Pages.Page);
    expect(pages.length).toBeGreaterThanOrEqual(16);
    // A set drops duplicates, so equal sizes mean that no id occurs twice.
    expect(new Set(pages.map(({ id }) => id)).size).toBe(pages.length);
    for (const { Boxes, previewSmall } of pages) {
      expect(previewSmall).toContain('SMALL');
      for (const box of listOf(Boxes.Box)) {
        expect(Number(box.width)).toBeGreaterThan(1000);
        // Boxes must lie within the page's own measures. The parser returns attributes as text,
        // hence the conversion before adding: "10" + "20" would give "1020".
        expect(Number(box.x) + Number(box.width)).toBeLessThanOrEqual(Number(Boxes.width));
        expect(Number(box.y) + Number(box.height)).toBeLessThanOrEqual(Number(Boxes.height));
      }
    }

    const box = listOf(pages[0].Boxes.Box).find(({ type }) => type === 'AR');
    const { channel } = await askXml(`/epaper/artikel/${box.uuid}.xml?guest=true&channel=Online`);
    // Turns the list of named elements into a lookup by name. Their content sits under #text
    // because they carry attributes as well.
    const texts = Object.fromEntries(listOf(channel.element).map((element) => [element.name, element['#text']]));
    expect(texts.title).toBeTruthy();
    // The s flag lets the dot match line breaks, since a body may run over several lines.
    expect(texts.body).toMatch(/^<p>.+<\/p>$/s);
    expect(channel.meta.publication.slice(0, 10)).toBe('2026-12-30');
    for (const { url } of listOf(channel.mediaobject)) expect((await ask(url)).status).toBe(200);
  });

  test('wants a ticket for lists, articles and pages, and none for covers', async () => {
    const { ticket } = await (await ask('/konto/ticket')).json();
    const guarded = ['/epaper/ausgaben', '/epaper/seiten/20261230101.xml', '/epaper/seite/20261230101001/SMALL.jpg'];
    // Asks for the three guarded paths with the same query and returns their statuses in the order
    // of the list.
    const statuses = (query: string) =>
      Promise.all(guarded.map(async (path) => (await ask(`${path}?${query}`)).status));
    expect(await statuses('')).toEqual([401, 401, 401]);
    expect(await statuses(`alf_ticket=${ticket}`)).toEqual([200, 200, 200]);
    await desk('expire');
    // The same ticket as above, so the refusal comes from the expiry and not from a wrong ticket.
    expect(await statuses(`alf_ticket=${ticket}`)).toEqual([401, 401, 401]);
    // Sent without a ticket while tickets are expired, and still answered.
    expect((await ask('/epaper/titel/20261230101-0.jpg')).status).toBe(200);
  });

  test('packs all articles with the pictures that they name', async () => {
    const answer = await ask('/konto/zip/morgenglocke/birkenfurt/20261230/article.zip');
    expect(answer.headers.get('content-disposition')).toMatch(/filename="[\w-]+\.zip"/);
    // Pairs of file name and bytes, in spite of the name of the constant.
    const names = Object.entries(unzipSync(new Uint8Array(await answer.arrayBuffer())));
    const articles = names.filter(([name]) => /^article\/\d+\.xml$/.test(name));
    expect(articles.length).toBeGreaterThan(20);
    const pictures = new Set(names.map(([name]) => name));
    for (const [, bytes] of articles) {
      const { channel } = parser.parse(Buffer.from(bytes).toString());
      for (const { type, url } of listOf(channel.mediaobject)) {
        // The last part of the picture's address is its file name in the zip: an address ending in
        // /7.jpg needs an entry image/7.jpg.
        if (type === 'image') expect(pictures).toContain(`image/${url.split('/').at(-1)}`);
      }
    }
  });

  test('puts an advert between the pages, on Saturdays as a page of its own', async () => {
    const adverts = async (day: string) => (await ask(`/konto/anzeigen/birkenfurt/morgenglocke/${day}`)).json();
    const [wednesday] = await adverts('2026-12-30');
    expect(wednesday).toMatchObject({ page: 3, position: 'behind', showAsInlay: false });
    // This address carries a host, unlike the preview in the issue list, so it goes through
    // follow.
    expect((await follow(wednesday.motivList[0].url, 'zarn')).headers.get('content-type')).toBe('image/jpeg');
    const [saturday] = await adverts('2026-12-26');
    // The order counts too: the picture comes first, then the PDF.
    expect(saturday.motivList.map(({ type }: { type: string }) => type)).toEqual(['desktop_portrait', 'pdf']);
    // A Sunday has no issue, and the answer is an empty list rather than an error.
    expect(await adverts('2026-12-27')).toEqual([]);
  });
});

describe('the Hugo server', () => {
  // Builds an encrypted token (JWE) by hand. A fresh AES key encrypts the payload, and the public
  // key from the server's configuration wraps that key, so only the server can open it.
  async function token(payload: object): Promise<string> {
    const { epaper } = await (await ask('/config/config.json', {}, 'hugo')).json();
    const header = Buffer.from(JSON.stringify({ alg: 'RSA-OAEP-256', enc: 'A128GCM' })).toString('base64url');
    // A128GCM takes a key of 16 bytes and an iv of 12.
    const [key, iv] = [randomBytes(16), randomBytes(12)];
    // The hash must be named, because Node would use SHA-1 for OAEP, while the header announces
    // SHA-256.
    const padding = { padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' };
    // The header is authenticated in its encoded form. It has to be the very string that is sent,
    // or the tag won't match.
    const cipher = createCipheriv('aes-128-gcm', key, iv).setAAD(Buffer.from(header));
    const content = Buffer.concat([cipher.update(JSON.stringify(payload)), cipher.final()]);
    const wrapped = publicEncrypt({ key: createPublicKey(epaper.publicKey), ...padding }, key);
    // The order is set by the compact form: header, wrapped key, iv, content, tag. The tag exists
    // only after final() has run above.
    const parts = [wrapped, iv, content, cipher.getAuthTag()].map((part) => part.toString('base64url'));
    return `Bearer ${[header, ...parts].join('.')}`;
  }
  // The newspaper and the password are open because the refusal test gets each of them wrong in
  // turn.
  const payload = (newspaperName: string, password: string) => ({
    deviceInfo: { appInfo: { newspaperName } },
    auth: { type: 'USER_PASSWORD', user: 'app', password },
  });

  // The headers are functions because this table is built before the server runs, and a token
  // needs the public key from it.
  test.each([
    ['no token', () => ''],
    ['a token that is no JWE', () => 'Bearer a.b.c'],
    ['a wrong password', () => token(payload('morgenglocke', 'wrong'))],
    ['another newspaper', () => token(payload('other', 'secret'))],
  ])('refuses %s', async (_case, header) => {
    // await takes both kinds of header, the plain strings and the promised tokens.
    const answer = await ask('/hugo/editionDefs/morgenglocke', { headers: { Authorization: await header() } }, 'hugo');
    expect(answer.status).toBe(401);
  });

  test('leads from the editions to pages, articles and zips', async () => {
    const headers = { Authorization: await token(payload('morgenglocke', 'secret')) };
    const get = async (path: string) => (await ask(`/hugo/${path}`, { headers }, 'hugo')).json();
    const { editionDefs } = await get('editionDefs/morgenglocke');
    const { id } = editionDefs.find((definition: { default: boolean }) => definition.default);
    const covers = await get(`editions/${id}/2026-12-24/cover?endDate=2026-12-30`);
    // Both ends count: 24 to 30 December are seven days, less the Sunday.
    expect(covers.editions).toHaveLength(6);
    const saturday = covers.editions.find(
      (issue: { publicationDate: string }) => issue.publicationDate === '2026-12-26',
    );
    // The supplement comes as an edition of its own on the Saturday; its editionId leads to its
    // pages below.
    expect(saturday.inlayEditionDefs).toMatchObject([{ name: 'Atempause', publicationDate: '2026-12-26' }]);
    const inlay = await get(`editions/${saturday.inlayEditionDefs[0].editionId}/2026-12-26`);
    expect(inlay.editions[0].pages.length).toBeGreaterThan(0);

    const issue = await get(`editions/${id}/2026-12-30`);
    const [page] = issue.editions[0].pages;
    // A page holds just the id of its document. The addresses of the files stand in a separate
    // list.
    const doc = issue.pageDocs.find((candidate: { id: number }) => candidate.id === page.pageDocId);
    const files: Record<string, string> = Object.fromEntries(
      doc.pageDocUrls.map(({ key, url }: { key: string; url: string }) => [key, url]),
    );
    for (const key of ['HIGHRES', 'PREVIEW_2048', 'THUMBNAIL']) {
      // A missing key gives an empty address, on which new URL throws, so the test fails instead
      // of skipping the file.
      expect((await follow(files[key] ?? '', 'hugo')).status).toBe(200);
    }
    // This backend calls an article box ART, where the maker's server says AR.
    const { articleId } = page.boxes.find(({ type }: { type: string }) => type === 'ART');
    const answer = await get(`editions/${id}/2026-12-30/article/${articleId}`);
    expect(answer).toMatchObject({ count: 1, articles: [{ articleId }] });

    const zip = unzipSync(new Uint8Array(await (await follow(files.PAGEZIP ?? '', 'hugo')).arrayBuffer()));
    // Without the entry the buffer is empty and JSON.parse throws, which fails the test.
    const packed = JSON.parse(Buffer.from(zip[`${articleId}.json`] ?? []).toString());
    // The app may read an article from the zip or from the server, so both must give the same
    // text.
    expect(packed.body).toBe(answer.articles[0].body);
    for (const { assetId } of packed.assets) expect(Object.keys(zip)).toContain(`assets/${assetId}`);
  });
});

describe('the fCMS server', () => {
  test('leads from the definitions to pages and articles', async () => {
    const { editionList } = await (await ask('/fcms', {}, 'fcms')).json();
    const { id } = editionList.find(({ isMainEdition }: { isMainEdition: boolean }) => isMainEdition);
    // The range ends a day after the server's today. That day must not appear in the answer.
    const query = `fs-date-type=frei&fs-edition-ids=${id}&fs-date-start=2026-12-26&fs-date-end=2026-12-31`;
    const { issueList } = await (await ask(`/fcms/tagesausgaben/?${query}`, {}, 'fcms')).json();
    // Newest first, without the Sunday. Index 3 is therefore the Saturday, whose supplement is
    // checked next.
    expect(issueList.map(({ publicationDay }: { publicationDay: string }) => publicationDay)).toEqual([
      '2026-12-30',
      '2026-12-29',
      '2026-12-28',
      '2026-12-26',
    ]);
    expect(issueList[3].prospectList).toMatchObject([{ name: 'Atempause' }]);
    expect((await follow(issueList[0].previewPicture.url, 'fcms')).status).toBe(200);
    const { issue } = await (await follow(issueList[0].mainUrl, 'fcms')).json();
    const [page] = issue.pageList;
    expect((await follow(page.pdfUrl, 'fcms')).headers.get('content-type')).toBe('application/pdf');
    const { article } = page.layerList.find(({ type }: { type: string }) => type === 'article');
    const found = await (await follow(article.mainUrl, 'fcms')).json();
    // The answer must be the article that the page's layer pointed to, and name the day of its
    // issue.
    expect(found.layer.article).toMatchObject({ id: article.id, publicationDay: '2026-12-30' });
  });

  test('gives whole blocks of hits until the archive ends', async () => {
    const search =
      '/fcms/bereichsuche/?fs-term=Hafen&fs-edition-ids=101&fs-date-start=2026-01-01&fs-date-end=2026-12-30';
    const sizes: number[] = [];
    // Offsets 0, 30, 60, 90 and 120 ask for five blocks, and each must come back full with 30
    // hits.
    for (let offset = 0; offset < 150; offset += 30) {
      const { layerList } = await (await ask(`${search}&fs-bereich-offset=${offset}`, undefined, 'fcms')).json();
      sizes.push(layerList.length);
    }
    expect(sizes).toEqual([30, 30, 30, 30, 30]);
  });

  test('registers a push token, changes it and lets it go', async () => {
    const push = async (path: string, request: object) => {
      // The request travels as JSON inside a form field. Fields given by the caller win over the
      // default system.
      const body = new URLSearchParams({ fWSin: JSON.stringify({ os: 'android', ...request }) });
      return (await (await ask(`/fcms/_fWS/json/${path}`, { method: 'POST', body }, 'fcms')).json()).status;
    };
    const issues = { type: 'EPAPER_ISSUE', objectId: '101' };
    // The objectId after the spread replaces 101 with 7, and the server turns it down with status
    // 0. The next line differs only in that id and gets 1.
    expect(await push('pushnotification_subscription/0/activate', { ...issues, token: 'a', objectId: '7' })).toBe(0);
    expect(await push('pushnotification_subscription/0/activate', { ...issues, token: 'a' })).toBe(1);
    expect(await push('pushnotification_devicetoken/0/changeToken', { oldToken: 'a', newToken: 'b' })).toBe(1);
    // One entry with the new token: the change replaced the old one and kept the subscription.
    expect(await (await ask('/_desk/push')).json()).toEqual([{ ...issues, token: 'b' }]);
    // After the change the old token is unknown, so letting it go gives 0. The new one gives 1.
    expect(await push('pushnotification_subscription/0/deactivate/', { ...issues, token: 'a' })).toBe(0);
    expect(await push('pushnotification_subscription/0/deactivate/', { ...issues, token: 'b' })).toBe(1);
  });
});

describe('the account server', () => {
  const device = { deviceName: 'Testtelefon', application: 'de.tidegram.demo', appid: 'app-1' };
  // Without a token no Authorization header is sent. The status isn't checked, because failures
  // are read from the error_code in the JSON.
  const post = async (path: string, value: object, token = '') =>
    (await ask(`/konto/${path}`, jsonBody(value, token ? { Authorization: `Bearer ${token}` } : {}))).json();
  const login = async (username: string, password: string) => post('login', { ...device, username, password });

  // The last column is the day on which the subscription ends. The third account's day lies a
  // month before the server's today, yet its editions are still listed.
  test.each([
    ['wiebke', 'gezeiten', ['birkenfurt', 'wellhafen', 'oberlauen', 'atempause'], undefined],
    ['jonte', 'leuchtturm', ['birkenfurt'], undefined],
    ['frauke', 'sandbank', ['birkenfurt', 'wellhafen', 'oberlauen', 'atempause'], '20261130'],
  ])('gives %s what the subscription holds', async (username, password, editions, toDay) => {
    const { access_token: token } = await login(username, password);
    const { purchases, user } = await post('berechtigungen', device, token);
    expect(purchases.map(({ edition }: { edition: string }) => edition)).toEqual(editions);
    // For an account without an end, undefined matches a field that is absent from the JSON.
    expect(purchases[0].toDay).toBe(toDay);
    expect(user.username).toBe(username);
    const devices = await ask('/konto/geraete', { headers: { Authorization: `Bearer ${token}` } });
    // Arrays are compared by length as well, so exactly one device may be listed: the one that
    // just logged in.
    expect(await devices.json()).toMatchObject({ devices: [{ devicename: 'Testtelefon' }] });
  });

  test('refuses a wrong password and an ended session', async () => {
    expect(await login('wiebke', 'falsch')).toMatchObject({ error_code: '812' });
    const { access_token: token } = await login('wiebke', 'gezeiten');
    // With tokens set, the sessions of logged-in users end, so the token that was just issued is
    // refused.
    await desk('expire', { tokens: true });
    expect(await post('berechtigungen', device, token)).toMatchObject({ error_code: '903' });
  });

  test('opens the shared account only while anonymous access is granted', async () => {
    // The same login must fail before the grant, which shows that the desk's order opens the
    // account.
    expect(await login('lesesaal', 'lesesaal')).toMatchObject({ error_code: '812' });
    await desk('anonymous', { granted: true });
    const { noauth, abono } = await (await ask('/konto/gastzugang?appid=1&application=2')).json();
    expect(noauth).toBe(true);
    // The name handed out for guests serves as both user name and password.
    expect(await login(abono, abono)).toHaveProperty('access_token');
  });

  test('hands a code to the device that asked for it, once', async () => {
    // The challenge is the hash of a secret that the device keeps. The code can later be redeemed
    // by whoever knows the text behind the hash.
    const challenge = createHash('sha256').update('app-1app-1').digest('base64url');
    const signOn = async (back: string) => {
      // The state is JSON on purpose: its quotes and braces must survive the way through the
      // address unchanged.
      const form = { username: 'jonte', password: 'leuchtturm', code_challenge: challenge, state: '{"a":1}', back };
      // The redirect isn't followed, because the test reads the code from its address, and fetch
      // couldn't open the app's own scheme.
      const init: RequestInit = { method: 'POST', body: new URLSearchParams(form), redirect: 'manual' };
      return new URL((await ask('/konto/anmelden', init)).headers.get('location') ?? '');
    };
    const back = await signOn('tidegram://org.example.tidegram/');
    expect([back.protocol, back.searchParams.get('state')]).toEqual(['tidegram:', '{"a":1}']);
    // A return address on a foreign host is not used; the redirect goes to the paper's own host.
    expect((await signOn('https://elsewhere.example/')).hostname).toBe('tidegram.localhost');

    const code = back.searchParams.get('code');
    expect(await post('code', { code, code_verifier: 'app-1app-1' })).toHaveProperty('access_token');
    // The first use spent the code, so the same request fails.
    expect(await post('code', { code, code_verifier: 'app-1app-1' })).toMatchObject({ error_code: '805' });
    // A fresh code, so the refusal below can only come from the verifier, which doesn't match the
    // challenge.
    const other = (await signOn('')).searchParams.get('code');
    expect(await post('code', { code: other, code_verifier: 'app-2app-2' })).toMatchObject({ error_code: '805' });
  });
});

describe('the desk', () => {
  // Just the newest day, which keeps the answer short for the tests with a slow or broken line.
  const list = '/epaper/ausgaben?from=0&to=0&guest=true';

  test('makes a request fail, once, late, or in the middle', async () => {
    // The path is a regular expression. With times at 1, the first request fails and the second
    // gets through.
    await desk('faults', { path: '^/epaper/ausgaben', status: 503, times: 1 });
    expect((await ask(list)).status).toBe(503);
    expect((await ask(list)).status).toBe(200);

    await desk('faults', { path: '^/epaper/ausgaben', cutAfter: 100 });
    // The headers still arrive when the answer is cut, so the error shows up once the body is
    // read.
    await expect(ask(list).then((answer) => answer.text())).rejects.toThrow();
    await desk('faults', { path: '^/epaper/ausgaben', stall: true });
    // A stalled request gives no answer, so the test has to end the wait itself.
    await expect(ask(list, { signal: AbortSignal.timeout(150) })).rejects.toThrow('timeout');
    // Clears the faults set above, so that the slow line below is tested alone.
    await ask('/_desk/faults', { method: 'DELETE' });

    await desk('faults', { path: '^/epaper/ausgaben', bytesPerSecond: 4000 });
    const started = Date.now();
    expect((await (await ask(list)).text()).length).toBeGreaterThan(800);
    // At 4000 bytes a second, more than 800 bytes take over 200 ms. The limit of 150 leaves some
    // room for timers.
    expect(Date.now() - started).toBeGreaterThan(150);
  });

  test('lists what was asked, without secrets', async () => {
    // The same word is put in the ticket and in the header, so one search finds a leak of either.
    // X-Test shows that ordinary headers are still listed.
    await ask('/epaper/ausgaben?alf_ticket=hidden', { headers: { Authorization: 'Bearer hidden', 'X-Test': 'seen' } });
    const requests = await (await ask('/_desk/requests?path=ausgaben')).json();
    // The status is 401 because the made-up ticket isn't valid; refused requests are listed too.
    // Header names come in lower case.
    expect(requests).toMatchObject([{ method: 'GET', status: 401, headers: { 'x-test': 'seen' } }]);
    expect(JSON.stringify(requests)).not.toContain('hidden');
  });

  test('corrects a page: its file, its stamp, its issue and the cover change', async () => {
    const page = '/epaper/seite/20261230101001/seite.pdf?guest=true';
    // Collects the stamps before and after the correction: those that must change in one list, and
    // the second page's apart from them, as that page must stay the same.
    const state = async () => {
      const { newsstandedition } = await askXml('/epaper/seiten/20261230101.xml?guest=true');
      const editions = (await askXml(list)).newsstandeditions.tenant.title.publicationDay.edition;
      const { headers } = await ask(page);
      const [first, second] = newsstandedition.Pages.Page;
      const changed = [headers.get('etag'), headers.get('last-modified'), newsstandedition.modified, first.modified];
      // The id of the cover picture counts as a stamp, because a corrected first page needs a new
      // cover.
      return { changed: [...changed, editions[0].preview.uuid], kept: second.modified };
    };
    const before = await state();
    await desk('pages', { edition: 'birkenfurt', day: '2026-12-30', page: 1 });
    const after = await state();
    after.changed.forEach((value, index) => {
      // Compared one by one, so a single stamp that stands still fails the test.
      expect(value).not.toBe(before.changed[index]);
    });
    expect(after.kept).toBe(before.kept);
  });

  test('changes a document together with its stamp', async () => {
    const path = '/config/config.json';
    const before = (await ask(path)).headers.get('last-modified');
    // The merge goes into nested objects: timeout changes while its neighbour removeAfterDays
    // keeps its 14. A null removes the whole entry.
    await desk('documents', { path, merge: { general: { timeout: 1 }, calendar: null } });
    const answer = await ask(path);
    // The stamp has to differ, or an app that asks by date would keep the old configuration.
    expect(answer.headers.get('last-modified')).not.toBe(before);
    const config = await answer.json();
    expect(config.general).toMatchObject({ timeout: 1, removeAfterDays: 14 });
    expect(config).not.toHaveProperty('calendar');
  });

  test('holds an issue back and publishes it, then the next one', async () => {
    const newest = async () => {
      const days = listOf(
        (await askXml('/epaper/ausgaben?from=0&to=3&guest=true')).newsstandeditions.tenant.title.publicationDay,
      );
      return days[0].date.slice(0, 10);
    };
    await desk('withdraw');
    expect(await newest()).toBe('2026-12-29');
    // After a withdrawal, publishing brings back the issue that was held, not the following one.
    expect(await desk('publish')).toMatchObject({ day: '2026-12-30' });
    expect(await newest()).toBe('2026-12-30');
    // Nothing is held back now, so this brings out the issue for the next day.
    await desk('publish');
    expect(await newest()).toBe('2026-12-31');
  });

  test('takes orders as JSON only, which foreign pages cannot send', async () => {
    // Without a stated type, fetch sends a string as text/plain. Browsers let foreign pages send
    // that without asking first, so the server must refuse it.
    const answer = await ask('/_desk/reset', { method: 'POST', body: '{}' });
    expect(answer.status).toBe(415);
    // Unlike the files, the desk does not allow other origins, so their scripts can't read its
    // answers.
    expect(answer.headers.has('access-control-allow-origin')).toBe(false);
  });
});
