/*
 * Runs the loading of feeds, covers and episode sounds against a local test server and looks at
 * the store and the files on the device afterwards. A test puts answers under paths of the server,
 * opens a store with a matching configuration and dispatches the thunks. Files outlive a single
 * store, so the tests draw fresh names from a shared counter. Changing an answer's stamp and body
 * between two loads plays the part of a publisher who has put out something new.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import { loadStaticFiles } from '@/config/loading/loadStaticFiles';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchStaticFile, fetchToFileUri } from '@/files/cachedFetch/fetchToFile';
import { startTestServer } from '@/files/testServer.testing';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { documents } from '@/platform/documents/testing';
import { pushListenedEpisode, setCurrentEpisode, storePodcast, storePodcastProgress } from '@/store/slices/podcasts';
import type { AppStore } from '@/store/types';
import { deleteAudioFile, findEpisodeFile, loadAudioFile, selectEpisodeFile } from './episodeFiles';
import { loadPodcasts } from './loadPodcasts';

let server: Awaited<ReturnType<typeof startTestServer>>;
// The console is silenced because several tests provoke failures that get logged.
beforeAll(async () => {
  server = await startTestServer();
  for (const name of ['info', 'warn', 'error', 'debug'] as const)
    jest.spyOn(console, name).mockImplementation(() => {});
});
afterAll(() => server.stop());

/**
 * Raised for every new path or file name, so that no test finds what another one has left on the
 * device.
 */
let count = 0;
/**
 * A higher second makes a later date: stamp(1) is one second after stamp(0), enough to tell a new
 * edition from the old one.
 */
const stamp = (second: number) => new Date(Date.UTC(2027, 0, 15, 6, 0, second)).toUTCString();

/** A feed whose first episode is the newest. */
function publish(path: string, guids: string[], second = 0, cover = ''): void {
  // The days count down from the 20th: the first guid gets 20 Jan, the second 19 Jan. The order
  // given is thus also the order from newest to oldest.
  const items = guids.map((guid, index) => {
    const day = `${20 - index} Jan 2027 06:00:00 GMT`;
    return `<item><guid>${guid}</guid><pubDate>${day}</pubDate></item>`;
  });
  const body = `<rss><channel><title>${path}</title><image><url>${cover}</url></image>${items.join('')}</channel></rss>`;
  server.answers[path] = { stamp: stamp(second), body };
}

/**
 * Reduces the feeds to pairs of name and guids, in the order in which the store holds them.
 */
const feeds = (store: AppStore) =>
  Object.entries(store.getState().podcasts.feeds).map(([name, { episodes }]) => [name, episodes?.map((e) => e.guid)]);

describe('the podcasts', () => {
  // The path serves as the name too, so a podcast is found in the store under its path.
  const open = (paths: string[]) =>
    openTestStore({ podcasts: paths.map((path) => ({ name: path, url: server.root + path })) });

  it('are applied at once, whatever becomes of a single one', async () => {
    const [good, broken, missing, late] = ['good', 'broken', 'missing', 'late'].map((name) => `/${name}${++count}`);
    // Narrows the types, as each name taken from the array may be undefined to the compiler.
    if (!good || !broken || !missing || !late) throw new Error();
    publish(good, ['g']);
    publish(late, ['l']);
    // A page that arrives well but is no feed: readFeed throws, and loadFeed turns that into a
    // logged error for this podcast alone.
    server.answers[broken] = { stamp: stamp(0), body: '<html><body>Wartung</body></html>' };
    const store = await open([missing, broken, late, good]);
    const seen: unknown[] = [];
    // Notes the number of feeds after every change of the store. A 1 among them would mean that
    // the podcasts came in one by one.
    store.subscribe(() => seen.push(feeds(store).length));
    await store.dispatch(loadPodcasts(true));
    expect(new Set(seen)).toEqual(new Set([0, 2]));
    // The order is that of the configuration, not of arrival, because the results are stored only
    // after all have been awaited.
    expect(feeds(store)).toEqual([
      [late, ['l']],
      [good, ['g']],
    ]);
    expect(store.getState().podcasts).toMatchObject({ loadingPodcasts: false, updatedPodcasts: {} });
  });

  it('tell of a new episode, but not at the first sight of a podcast', async () => {
    const path = `/${++count}`;
    publish(path, ['1']);
    const store = await open([path]);
    await store.dispatch(loadPodcasts(true));
    const { feeds: before } = store.getState().podcasts;
    await store.dispatch(loadPodcasts(true));
    // The second argument forces the load. Neither this nor the plain repeat may replace the feeds
    // object, which is why it is compared by identity.
    await store.dispatch(loadPodcasts(true, true));
    expect(store.getState().podcasts.feeds).toBe(before);
    expect(store.getState().podcasts.updatedPodcasts).toEqual({});
    // The newest guid changes from 1 to 2. Only that comparison of first guids makes an update,
    // and only if a feed was stored before.
    publish(path, ['2', '1'], 1);
    await store.dispatch(loadPodcasts(true));
    expect(feeds(store)).toEqual([[path, ['2', '1']]]);
    expect(store.getState().podcasts.updatedPodcasts).toMatchObject({ [path]: { hasUpdate: true } });
  });

  it('get a cover that failed at first', async () => {
    const path = `/${++count}`;
    publish(path, ['1'], 0, `${server.root}${path}.jpg`);
    const store = await open([path]);
    await store.dispatch(loadPodcasts(true));
    // The picture had no answer during the first load. The feed is current in the second one, so
    // loadCover fetches only because the file is still missing.
    server.answers[`${path}.jpg`] = { stamp: stamp(0), body: 'Bild' };
    await store.dispatch(loadPodcasts(true));
    expect(await documents.readText(buildLocalStaticFileUri(`${path}.jpg`) ?? '')).toBe('Bild');
  });

  it('come back when only the copy on the device is left, and go with the configuration', async () => {
    const path = `/${++count}`;
    publish(path, ['1']);
    // This store is dropped at once; what stays is the copy of the feed on the device.
    await (await open([path])).dispatch(loadPodcasts(true));
    // A new store knows no feed, so loadFeed has to force the fetch. Otherwise the copy would
    // count as current and the podcast would stay away.
    const store = await open([path]);
    // A feed that no entry of the configuration names, which dropUnknownFeeds has to remove.
    store.dispatch(storePodcast('gone', { title: 'Eingestellt' }));
    await store.dispatch(loadPodcasts(true));
    expect(feeds(store)).toEqual([[path, ['1']]]);
  });
});

describe('files that are named like the publisher’s own', () => {
  /** The logo is on the device, and a podcast by somebody else has a cover and an episode of the same name. */
  async function openWithLogo() {
    const name = `logo${++count}.png`;
    // Two addresses with the same last part, and so one place on the device.
    const [logo, cover] = [`${server.root}/${name}`, `${server.root}/show/${name}`];
    server.answers[`/${name}`] = { stamp: stamp(0), body: 'Logo' };
    server.answers[`/show/${name}`] = { stamp: stamp(0), body: 'Titelbild' };
    publish(`/${count}`, ['1'], 0, cover);
    const podcasts = [{ name: 'x', url: `${server.root}/${count}` }];
    const store = await openTestStore({ staticFiles: [logo], podcasts });
    // The logo has to be in place before any podcast is loaded, since the tests are about who may
    // overwrite it.
    await store.dispatch(loadStaticFiles());
    // Reads whatever lies under the logo's name, whoever has put it there.
    const shown = () => documents.readText(buildLocalStaticFileUri(logo) ?? '');
    return { store, cover, shown };
  }

  it('leave those in their places', async () => {
    const { store, cover, shown } = await openWithLogo();
    await store.dispatch(loadPodcasts(true));
    // The cover's address stands in as a sound. selectEpisodeFile gives no file for it, so loading
    // ends in the caught error and deleting finds nothing to remove.
    const episode = { guid: 'e', audioUrl: cover };
    await store.dispatch(loadAudioFile(episode, true));
    expect(store.getState().podcasts.loadedEpisodes).toEqual([]);
    await store.dispatch(deleteAudioFile(episode));
    expect(await shown()).toBe('Logo');
  });

  it('go where an earlier version has put them there', async () => {
    const { store, cover, shown } = await openWithLogo();
    // Fetches directly, past the check in loadCover, and so overwrites the logo as the earlier
    // version did.
    await fetchStaticFile(cover, { ...selectRequestSettings(store.getState()), online: true });
    expect(await shown()).toBe('Titelbild');
    // The download record of the cover is what tells putBack to fetch the logo again.
    await store.dispatch(loadPodcasts(true));
    expect(await shown()).toBe('Logo');
  });
});

describe('the sound of an episode', () => {
  // The guid is the path on the server, so it also serves as the key for the answers.
  const episode = (path: string): PodcastEpisode => ({ guid: path, audioUrl: server.root + path });
  // Gives undefined when the file is missing, so a test can expect its absence.
  const content = async (store: AppStore, of: PodcastEpisode) =>
    documents.readText(selectEpisodeFile(store.getState(), of) ?? '').catch(() => undefined);
  const loaded = (store: AppStore) => store.getState().podcasts.loadedEpisodes;

  async function openWithTwo() {
    const name = `${++count}.mp3`;
    // Different folders but the same file name: both episodes share one file on the device.
    const [first, second] = [episode(`/a/${name}`), episode(`/b/${name}`)];
    server.answers[`/a/${name}`] = { stamp: stamp(0), body: 'erste' };
    server.answers[`/b/${name}`] = { stamp: stamp(0), body: 'zweite' };
    const store = await openTestStore({});
    store.dispatch(storePodcast('x', { episodes: [first, second] }));
    return { store, first, second };
  }

  it('never stands in for another one whose file has the same name', async () => {
    const { store, first, second } = await openWithTwo();
    await store.dispatch(loadAudioFile(second, true));
    await store.dispatch(loadAudioFile(first, true));
    // Stored while the first episode holds the file, to see whether the position outlasts its
    // loss.
    store.dispatch(storePodcastProgress(first.guid, 95));
    // Both stamps are known by now, so only the removal keeps the first one's sound from passing for the second's.
    await store.dispatch(loadAudioFile(second, true));
    expect(await content(store, second)).toBe('zweite');
    expect(loaded(store)).toEqual([second.guid]);
    expect(store.getState().podcasts.startedEpisodes).toEqual({ [first.guid]: 95 });

    // Offline the shared file can't be replaced, so the load gives up before removing anything and
    // the second episode keeps its sound.
    await store.dispatch(loadAudioFile(first, false));
    expect(await content(store, second)).toBe('zweite');
    expect(loaded(store)).toEqual([second.guid]);
  });

  it('is found and deleted though the stamp behind its name has changed', async () => {
    const { store, first } = await openWithTwo();
    // The same episode with another stamp behind its address, as a later feed might list it.
    const at = (time: number) => ({ ...first, audioUrl: `${first.audioUrl}?updated=${time}` });
    for (const time of [1, 2]) server.answers[`${first.guid}?updated=${time}`] = { stamp: stamp(0), body: 'erste' };
    await store.dispatch(loadAudioFile(at(1), true));
    // Nothing lies under the name with stamp 2. The search finds the one file whose name agrees up
    // to the question mark.
    const file = await findEpisodeFile(store.getState(), at(2));
    expect(await documents.readText(file ?? '')).toBe('erste');
    await store.dispatch(deleteAudioFile(at(2)));
    expect(await documents.exists(file ?? '')).toBe(false);
  });

  it('lets the newspaper’s pages go first', async () => {
    const store = await openTestStore({});
    const episodes = [1, 2, 3, 4, 5, 6].map((number) => episode(`/long/${++count}/${number}.mp3`));
    // The delay keeps the sounds under way long enough for the page to be asked for in between.
    for (const { guid } of episodes) server.answers[guid] = { delay: 200, body: 'lang' };
    server.answers['/page.pdf'] = { body: 'Seite' };
    // Empties the list of requests, so that only those of this test are counted.
    server.takeRequests();
    const all = Promise.all(episodes.map((one) => store.dispatch(loadAudioFile(one, true))));
    const asked: string[] = [];
    // Waits until the first sound has been asked for; the page then really comes after six waiting
    // downloads.
    while (asked.length === 0) {
      await new Promise((resolve) => setTimeout(resolve, 20));
      asked.push(...server.takeRequests());
    }
    await fetchToFileUri(`${server.root}/page.pdf`, `${documents.root}page${count}.pdf`);
    asked.push(...server.takeRequests());
    // At most three sounds may have been asked for before the page.
    expect(asked.indexOf('GET /page.pdf')).toBeLessThan(4);
    // Lets the remaining downloads finish, so that none runs on into the next test.
    await all;
    expect(loaded(store)).toHaveLength(episodes.length);
  });

  it('goes with its position, but stays played', async () => {
    const { store, first } = await openWithTwo();
    await store.dispatch(loadAudioFile(first, true));
    store.dispatch(pushListenedEpisode(first.guid));
    await store.dispatch(deleteAudioFile(first));
    // The file itself must be gone, not just its entry in the store.
    expect(await content(store, first)).toBeUndefined();
    expect(store.getState().podcasts).toMatchObject({
      loadedEpisodes: [],
      playedEpisodes: [first.guid],
      startedEpisodes: {},
    });
  });

  it('counts as there only when it has arrived', async () => {
    const { store } = await openWithTwo();
    const lost = episode('/lost.mp3');
    // This episode belongs to no feed; the store knows it only as the current one.
    store.dispatch(setCurrentEpisode(lost));
    await store.dispatch(loadAudioFile(lost, true));
    // Without an address the load fails before any request. In both cases the guid still has to
    // leave currentlyLoading, which happens after the catch.
    await store.dispatch(loadAudioFile({ guid: 'silent' }, true));
    expect(store.getState().podcasts).toMatchObject({ loadedEpisodes: [], currentlyLoading: [] });
  });
});
