/*
 * Checks which requests carry the reader's ticket. Two local servers stand for the newspaper,
 * whose address is in the configuration, and for an agency that is foreign to it. Each test loads
 * something through a store with a logged-in reader and then compares the addresses that the
 * servers were asked for, or those that the selectors build.
 */
import { fetchArticleImages } from '@/backends/articles/fetchArticleImages';
import { selectBackend } from '@/backends/backends';
import { openTestStore } from '@/backends/openTestStore.testing';
import { selectPageListUrl } from '@/config/accessors/epaperUrl';
import { downloadZarnEditionFiles } from '@/download/pages/downloadZarnEditionFiles';
import { startTestServer } from '@/files/testServer.testing';
import { documents } from '@/platform/documents';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setMainName } from '@/store/sharedActions';
import { setHashedUsername, setPlakorTicket } from '@/store/slices/loginReducer';
import type { AppStore } from '@/store/types';
import { loadTeaserImage, loadTeaserVideo } from './teaserFiles';

const DAY = '2026-05-14';
/**
 * The query that the newspaper expects; its values are those that openReader puts into the store.
 */
const SECRETS = 'alf_ticket=T&uuid2=reader';

type Server = Awaited<ReturnType<typeof startTestServer>>;
let newspaper: Server;
let agency: Server;
beforeAll(async () => {
  [newspaper, agency] = await Promise.all([startTestServer(), startTestServer()]);
});
afterAll(() => Promise.all([newspaper.stop(), agency.stop()]));

async function openReader(): Promise<AppStore> {
  // The imageParameter goes to pictures on either server, while videos do without it. That is why
  // the cases below expect "b=1" for pictures and an empty text for the video.
  const epaper = { interface: 'zarn', servername: newspaper.root, supplements: '/beilagen', imageParameter: '&b=1' };
  const store = await openTestStore({ epaper, analytics: { appendUrlParam: true } });
  store.dispatch(setPlakorTicket('T'));
  store.dispatch(setHashedUsername('reader'));
  return store;
}

const nobody = () => {};

it.each<[string, string, (store: AppStore, url: string) => Promise<void>]>([
  ['a teaser’s picture', 'b=1', (store, url) => store.dispatch(loadTeaserImage(url, DAY, nobody))],
  ['a teaser’s video', '', (store, url) => store.dispatch(loadTeaserVideo(url, DAY, nobody))],
  [
    'an article’s picture',
    'b=1',
    (store, url) => {
      // Only the fields needed for one picture are given; its address changes with the server
      // under test.
      const article = { mediadata: [{ type: 'image', url }], pubday: DAY };
      return store.dispatch(fetchArticleImages(`${documents.root}image/`, 'a', article, true, true));
    },
  ],
])('the ticket of %s goes to the newspaper alone', async (_name, parameter, load) => {
  const store = await openReader();
  await load(store, `${newspaper.root}/own`);
  await load(store, `${agency.root}/strange`);
  // A picture gives "/own?alf_ticket=T&uuid2=reader&b=1". For the video, filter(Boolean) drops the
  // empty parameter, so that no "&" is left at the end.
  expect(newspaper.takeRequests()).toEqual([`GET /own?${[SECRETS, parameter].filter(Boolean).join('&')}`]);
  // Pictures are asked for as "/strange?b=1"; with an empty parameter the whole ending falls away
  // and "/strange" remains.
  expect(agency.takeRequests()).toEqual([`GET /strange${parameter && `?${parameter}`}`]);
});

it('a supplement of somebody else is read without the ticket', async () => {
  const store = await openReader();
  store.dispatch(setMainName({ name: 'nord' }));
  store.dispatch(setPublicationDay(DAY));
  // With an empty root the addresses are relative, such as "/c.jpg", and are expected to be
  // completed with the newspaper's server.
  const supplement = (root: string) =>
    `<supplement id="1" type="S"><preview previewMedium="${root}/c.jpg"/><pages href="${root}/p"/></supplement>`;
  const body = `<supplements>${supplement(agency.root)}${supplement('')}</supplements>`;
  // The answer is filed under the address with its query, so the list itself has to be requested
  // with the ticket.
  newspaper.answers[`/beilagen?${SECRETS}`] = { body };
  const load = selectBackend(store.getState())?.supplements?.load;
  // If there is no loader or no result, items is empty and the comparison below fails instead of
  // the destructuring.
  const { items = [] } = (load && (await store.dispatch(load()))) ?? {};
  expect(items.map(({ previewMedium }) => previewMedium)).toEqual([
    `${agency.root}/c.jpg`,
    `${newspaper.root}/c.jpg?${SECRETS}`,
  ]);
  // The reader may get a new ticket before the supplement is opened.
  store.dispatch(setPlakorTicket('N'));
  // The page address is built from the store as it is now: the preview was loaded with ticket T,
  // but the pages are opened with N.
  expect(items.map((item) => selectPageListUrl(store.getState(), item))).toEqual([
    `${agency.root}/p`,
    `${newspaper.root}/p?alf_ticket=N&uuid2=reader`,
  ]);
});

it.each([
  ['the newspaper’s own', undefined, '?alf_ticket=T'],
  ['a supplement of somebody else', 'S', ''],
])('pages on a foreign server get the ticket if they are %s', async (_name, type, ending) => {
  const { dispatch } = await openReader();
  // The type alone decides here, since both cases use the same foreign server. It is also part of
  // the name, which keeps the two editions apart.
  const edition = { name: `edition${type}`, type, pages: `${agency.root}/p` };
  const pages = [{ id: '1', page: 1, url: `${agency.root}/1.pdf`, preview: `${agency.root}/1.jpg` }];
  const network = { isInternetReachable: true };
  await dispatch(downloadZarnEditionFiles(network, 'u', DAY, edition, pages, false, undefined, false, 'test'));
  // The requests may arrive in either order, so they are sorted before the comparison.
  expect(agency.takeRequests().sort()).toEqual([`GET /1.jpg${ending}`, `GET /1.pdf${ending}`]);
});
