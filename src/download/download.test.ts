import { startSamplePublisher } from '@/backends/samplePublisher';
import { db } from '@/files/downloadDatabase';
import { dayjs } from '@/foundation/dayjs';
import {
  getEditionExistsFile,
  getEditionFailuresFile,
  getPdfPathWithId,
  getPubdayEditionFolder,
} from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { changeAppState } from '@/platform/appState/testing';
import { documents } from '@/platform/documents';
import { changeNetwork } from '@/platform/network/testing';
import { startReader, until } from './sampleReader';

jest.setTimeout(60_000);

const online = { type: 'wifi', isConnected: true, isInternetReachable: true } as const;
const offline = { type: 'none', isConnected: false, isInternetReachable: false } as const;

let publisher: Awaited<ReturnType<typeof startSamplePublisher>>;
let readers: Awaited<ReturnType<typeof startReader>>[] = [];

beforeAll(async () => {
  process.env.HUGO_USER = 'app';
  process.env.HUGO_PASSWORD = 'secret';
  publisher = await startSamplePublisher(dayjs().format('YYYY-MM-DD'));
});
afterAll(() => publisher?.stop());
beforeEach(async () => {
  changeNetwork(online);
  changeAppState('active');
  await documents.remove(`${documents.root}pubdays`);
  await db.deleteModified();
  await desk('reset', {});
});
afterEach(() => {
  for (const reader of readers) reader.stop();
  readers = [];
});

const originOf = (kind: 'zarn' | 'hugo' | 'fcms') => publisher.originOf(kind);

const desk = (path: string, value: object) =>
  fetch(`${originOf('zarn')}/_desk/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(value),
  });
const forgetRequests = () => fetch(`${originOf('zarn')}/_desk/requests`, { method: 'DELETE' });
async function requests(): Promise<string[]> {
  const entries: { path: string }[] = await (await fetch(`${originOf('zarn')}/_desk/requests`)).json();
  return entries.map(({ path }) => path.split('?')[0] ?? '');
}

async function openApp(kind: 'zarn' | 'hugo' | 'fcms', options?: Parameters<typeof startReader>[1]) {
  const reader = await startReader(originOf(kind), options);
  readers.push(reader);
  return reader;
}

const isComplete = (issue: IssuedEdition) => documents.exists(getEditionExistsFile(issue.publicationDay, issue.name));
const whenComplete = (issue: IssuedEdition) => until('the marker of a complete edition', () => isComplete(issue));
const filesOf = async ({ publicationDay, name }: IssuedEdition, folder: string) =>
  documents.list(`${getPubdayEditionFolder(publicationDay, name)}${folder}`);
const readPage = ({ publicationDay, name }: IssuedEdition, id: string | number) =>
  documents.readText(getPdfPathWithId(publicationDay, name, id));

async function returnToApp() {
  changeAppState('background');
  await new Promise((resolve) => setTimeout(resolve, 20));
  changeAppState('active');
}

describe.each(['zarn', 'hugo', 'fcms'] as const)('an edition of the %s server', (kind) => {
  it('comes page 1 first, is there without a network, and is fetched again only where it changed', async () => {
    const app = await openApp(kind);
    const issue = await app.findIssue(0);
    await forgetRequests();
    const progress = [0];
    const loadedPages: number[] = [];
    app.store.subscribe(() => {
      const { loadingProgress = 0 } = app.store.getState().progress.data[issue.uuid] ?? {};
      if (loadingProgress !== progress.at(-1)) progress.push(loadingProgress);
      const count = app.pagesOf(issue).filter(({ pdfLoaded }) => pdfLoaded).length;
      if (count !== loadedPages.at(-1)) loadedPages.push(count);
    });
    app.choose(issue);
    await app.whenLoaded(issue);
    await whenComplete(issue);

    const pages = app.pagesOf(issue);
    const firstPage = new RegExp(`${pages[0]?.id}/`);
    const transfers = (await requests()).filter((path) => /\/(seite|seiten|files)\/\d+\/seite\.pdf$/.test(path));
    expect(transfers[0]).toMatch(firstPage);
    expect(transfers).toHaveLength(pages.length);
    expect(loadedPages.slice(0, 3)).toEqual(kind === 'zarn' ? [0, 1, 3] : [0, 1, 2]);
    expect(progress.slice(1, 3)).toEqual([1, 1 + 100 / pages.length / (kind === 'zarn' ? 1 : 2)]);
    expect(progress.slice(-2)).toEqual([100, 0]);
    expect(pages.every(({ pdfLoaded, previewLoaded }) => pdfLoaded && previewLoaded)).toBe(true);
    const folders = ['pdf', 'medium', 'article', 'image', 'page'];
    const before = await Promise.all(folders.map((folder) => filesOf(issue, folder)));
    expect(before.slice(0, 2).map((names) => names.length)).toEqual([pages.length, pages.length]);
    const contentOf = (reader: typeof app) =>
      reader.pagesOf(issue).map(({ id, pdfLoaded, previewLoaded, titles = [] }) => ({
        id,
        isThere: pdfLoaded && previewLoaded,
        titles: titles.map(({ title }) => title),
      }));
    const content = contentOf(app);
    expect(content.filter(({ titles }) => titles[0]).length).toBeGreaterThan(pages.length / 2);
    app.stop();

    const offlineApp = await openApp(kind);
    await forgetRequests();
    changeNetwork(offline);
    offlineApp.choose(issue);
    await until('the stored edition', () => offlineApp.stateOf(issue)?.isLoaded);
    expect(contentOf(offlineApp)).toEqual(content);
    expect(await requests()).toEqual([]);
    offlineApp.stop();

    changeNetwork(online);
    await desk('pages', { edition: 'birkenfurt', day: issue.publicationDay, page: 2 });
    const laterApp = await openApp(kind);
    await forgetRequests();
    const [, second] = pages;
    const old = await readPage(issue, second?.id ?? '');
    laterApp.choose(issue);
    await until('the changed page', async () => (await readPage(issue, second?.id ?? '').catch(() => old)) !== old);
    await laterApp.whenLoaded(issue);
    await whenComplete(issue);
    const again = (await requests()).filter((path) => /\/(seite|seiten|files)\/\d+\//.test(path));
    expect(again.filter((path) => !path.includes(`/${second?.id}/`) && !/COVER|titel/.test(path))).toEqual([]);
    expect(again.length).toBeGreaterThan(1);
    expect(await Promise.all(folders.map((folder) => filesOf(issue, folder)))).toEqual(before);
  });
});
