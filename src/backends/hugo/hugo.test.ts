import { generateKeyPairSync } from 'node:crypto';
import forge from 'node-forge';
import { startTestServer } from '@/files/testServer.testing';
import { applog } from '@/foundation/log/applog';
import { openTestStore } from '../openTestStore.testing';
import { buildJWT, getPayLoad } from './buildJWT';
import type { HugoBox, HugoEditionsDocument } from './documents';
import { buildHugoEditionsUrl } from './editionsUrl';
import { fetchHugoEditionDefs } from './fetchHugoEditionDefs';
import { readHugoIssues } from './issues';
import { loadHugoEditions } from './loadHugoEditions';
import { defaultPageKeys, getPagesFromPageJson } from './pages';
import { buildHugoSearchQuery } from './search';

const log = applog.extend('test');

describe('token', () => {
  const { HUGO_USER, HUGO_PASSWORD } = process.env;
  beforeEach(() => {
    delete process.env.HUGO_USER;
    delete process.env.HUGO_PASSWORD;
  });
  afterAll(() => Object.assign(process.env, HUGO_USER && { HUGO_USER }, HUGO_PASSWORD && { HUGO_PASSWORD }));

  it('describes device and account in a fixed order, without what is unset', () => {
    const text = JSON.stringify(getPayLoad('paper'));
    expect(text).toBe(
      '{"deviceInfo":{"name":"Test device","id":"Model T","screenInfo":{"width":412,"height":915,"dpi":210},' +
        '"osInfo":{"name":"App","version":"14"},' +
        '"appInfo":{"type":"smartphone","newspaperName":"paper","version":"2025.12.22","mode":"mode"}},' +
        '"auth":{"type":"USER_PASSWORD","demoMode":"false"}}',
    );
  });

  it('can be read with the private key alone, differs every time and is empty after a failure', async () => {
    const { publicKey, privateKey } = generateKeyPairSync('rsa', {
      modulusLength: 2048,
      publicKeyEncoding: { type: 'spki', format: 'pem' },
      privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
    });
    const token = await buildJWT(publicKey, 'Süd');
    const [header = '', wrapped = '', iv = '', body = '', tag = ''] = token.split('.');
    const raw = (part: string) => Buffer.from(part, 'base64url').toString('binary');
    const sha256 = () => forge.md.sha256.create();
    const options = { md: sha256(), mgf1: { md: sha256() } };
    const key = forge.pki.privateKeyFromPem(privateKey).decrypt(raw(wrapped), 'RSA-OAEP', options);
    const cipher = forge.cipher.createDecipher('AES-GCM', key);
    cipher.start({ iv: raw(iv), additionalData: header, tagLength: 128, tag: forge.util.createBuffer(raw(tag)) });
    cipher.update(forge.util.createBuffer(raw(body)));
    expect(cipher.finish()).toBe(true);
    expect(JSON.parse(forge.util.decodeUtf8(cipher.output.getBytes()))).toEqual(
      JSON.parse(JSON.stringify(getPayLoad('Süd'))),
    );
    expect((await buildJWT(publicKey, 'Süd')).split('.')[1]).not.toBe(wrapped);
    expect(await buildJWT('no key', 'Süd')).toBe('');
  });
});

describe('address of the list', () => {
  afterEach(() => jest.useRealTimers());

  it.each<[string, string | undefined, string | undefined, number | undefined, string, string]>([
    ['2024-05-15', undefined, undefined, undefined, '2024-05-01', '2024-05-15'],
    ['2024-05-05', undefined, undefined, undefined, '2024-04-01', '2024-05-05'],
    ['2024-05-15', undefined, undefined, 2, '2024-03-01', '2024-05-15'],
    ['2024-05-15', '2024-01-05', undefined, 2, '2023-12-01', '2024-01-05'],
    ['2024-05-15', '2024-01-31', '2024-01-01', undefined, '2024-01-01', '2024-01-31'],
  ])('on %s to %s from %s with %s months', async (today, end, start, months, expectedStart, expectedEnd) => {
    const store = await openTestStore({ epaper: { servername: 'https://h.example/' } });
    jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
    expect(buildHugoEditionsUrl(store.getState(), '101', end, start, months)).toBe(
      `https://h.example/editions/101/${expectedStart}/cover?endDate=${expectedEnd}`,
    );
  });
});

const pageDocUrls = [
  { key: 'COVER', url: 'cover' },
  { key: 'LOWRES', url: 'lowres' },
];
const list: HugoEditionsDocument = {
  editions: [
    { editionDefId: 101, editionId: 1, publicationDate: '2024-05-02', pages: [{ pageDocId: 11 }] },
    { editionDefId: 101, editionId: 2, publicationDate: '2024-05-03', pages: [{ pageDocId: 99 }] },
    {
      editionDefId: 101,
      editionId: 3,
      publicationDate: '2024-05-04',
      pages: { pageDocId: '13' },
      inlayEditionDefs: [{ editionDefId: 7 }],
    },
  ],
  pageDocs: [
    { id: 11, pageDocUrls },
    { id: 13, pageDocUrls: [{ key: 'COVER', url: 'cover' }] },
  ],
};

describe('issue days', () => {
  it('leave out an issue without its page document and keep the others', () => {
    const { days, supplements } = readHugoIssues(list, log);
    expect(days).toEqual([
      { pubday: '2024-05-02', edition: [{ id: '101', uuid: '1', previewUuid: '11', previewMedium: 'lowres' }] },
      { pubday: '2024-05-04', edition: [{ id: '101', uuid: '3', previewUuid: '13', previewMedium: 'cover' }] },
    ]);
    expect(supplements).toEqual([{ edition: '101', pubday: '2024-05-04', supplement: [{ editionDefId: 7 }] }]);
  });

  it('come from every edition that answers', async () => {
    const server = await startTestServer();
    jest.useFakeTimers({ now: new Date('2024-05-05T12:00:00'), advanceTimers: true });
    const path = (edition: string) => `/editions/${edition}/2024-05-01/cover?endDate=2024-05-05`;
    server.answers[path('102')] = { body: JSON.stringify(list) };
    server.answers[path('103')] = { body: '{"error":"busy"}' };
    const definitions = ['101', '102', '103'].map((name) => ({ name }));
    const result = await loadHugoEditions(definitions, -4, 0, 0, `${server.root}/`, 'T');
    expect(result).toMatchObject({ publDates: ['2024-05-04', '2024-05-02'], isComplete: false });
    expect(server.received[`GET ${path('102')}`]?.authorization).toBe('Bearer T');
    jest.useRealTimers();
    await server.stop();
  });
});

it('hands on the real editions in their order', async () => {
  const server = await startTestServer();
  const editionDefs = [
    { id: 3, sort: 3, name: 'Drei', comment: 'c', trial: true },
    { id: 1, sort: 1, name: 'Eins', editioName: 'e', comment: 'c' },
    { id: 2, sort: 2, name: 'Zwei', virtualEdition: true },
  ];
  server.answers['/editionDefs/paper'] = { body: JSON.stringify({ editionDefs }) };
  const papers: unknown[] = [];
  for (const name of ['paper', 'unknown']) {
    await fetchHugoEditionDefs(`${server.root}/`, name, 't', (paper) => papers.push(paper), 1000, 'T');
  }
  expect(papers).toEqual([
    expect.objectContaining({
      name: 'paper',
      free: 'false',
      Editions: [
        expect.objectContaining({ name: '1', authname: 'e', title: 'Eins' }),
        expect.objectContaining({ name: '3', shortname: 'c', free: true }),
      ],
    }),
  ]);
  await server.stop();
});

describe('page list', () => {
  const boxOf = (box: HugoBox) =>
    getPagesFromPageJson(
      { editionDefId: 1, editionId: 1, pages: { pageDocId: 5, boxes: box } },
      undefined,
      true,
      defaultPageKeys,
    ).pages[0]?.boxlist?.[0];

  it.each<[string, HugoBox, object]>([
    ['a number as id', { type: 'ART', articleId: 4711, x: 0.5 }, { type: 'AR', uuid: '4711', x: 500 }],
    ['a text as id', { articleId: 'abc', boxId: 2 }, { uuid: '"abc"', name: '2', boxId: '2' }],
    [
      'a link',
      { type: 'CUST', meta: { assetType: 'http', assetExternalId: 'u', assetTitle: 't' } },
      { type: 'CUST', mediaUrl: 'u', mediaTitle: 't' },
    ],
    [
      'links',
      { type: 'G', Media: [{ type: 'link', url: 'a' }, { type: 'link', url: 'b' }, { url: 'c' }] },
      { type: 'G', mediaUrl: 'b' },
    ],
  ])('reads a box with %s', (_case, box, expected) => {
    expect(boxOf(box)).toEqual(expected);
  });

  it('takes the files of a page from its document', () => {
    const urls = ['HIGHRES', 'PREVIEW_2048', 'THUMBNAIL', 'PAGEZIP'].map((key) => ({ key, url: key, type: 'x' }));
    const page = { pageDocId: 5, pageNumber: 2, originalPageWidth: 2, originalPageHeight: 3, updateTS: 1714600000 };
    const edition = { editionDefId: 1, editionId: 1, updateTS: 7, pages: [page, { pageDocId: 6, pageNumber: 1 }] };
    const { pages, modified } = getPagesFromPageJson(edition, [{ id: 5, pageDocUrls: urls }], false, defaultPageKeys);
    expect(modified).toBe('7');
    expect(pages[0]).toMatchObject({
      id: 5,
      pageType: 'R',
      url: 'PREVIEW_2048',
      typeUrl: 'x',
      pdf: 'HIGHRES',
      preview: 'THUMBNAIL',
      zip: 'PAGEZIP',
      width: 2000,
      sizeRelation: 1.5,
      modified: '1714600000',
    });
    expect(pages[1]).toEqual({
      id: 6,
      pageType: 'L',
      panoSnr: 'L',
      typeUrl: 'jpg',
      typePreview: 'jpg',
      isInlay: false,
      sizeRelation: 1,
      boxlist: [],
    });
  });
});

test('a search is for days from the issue on show, or for one issue', () => {
  const base = 'https://h.example/';
  const build = (editions: string[], begin: number, isIssue: boolean) =>
    buildHugoSearchQuery(base, editions, '2024-03-01', begin, 0, 'a&b', 1, 30, isIssue);
  expect(build(['1', '2', '3'], -1, false)).toBe(
    `${base}searchResults?publicationDateStart=2024-02-29&publicationDateEnd=2024-03-01` +
      '&query=a%26b&offset=1&limit=30&editionDefId=1&editionDefId=2&editionDefId=3',
  );
  expect(build([], 0, false)).toMatch(/&editionDefId=$/);
  expect(build(['7'], -5, true)).toBe(
    `${base}searchResults/publication/2024-03-01?query=a%26b&offset=1&limit=30&editionDefId=7`,
  );
});
