import { selectConfig } from '@/config/accessors/configValue';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import type { FontFile } from '@/config/formats/remoteConfig/files';
import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { fetchFontFile, fetchStaticFile } from '@/files/cachedFetch/fetchToFile';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { batch } from '@/store/batch';
import { resetProgressSimple, setProgressSimple } from '@/store/slices/progressSimple';
import { setStaticFilesLoaded } from '@/store/slices/session';
import type { AppThunk, RootState } from '@/store/types';
import { selectRequestSettings } from './requestSettings';
import { doLoadFonts } from './staticFonts';

const log = applog.extend('staticFiles');

type Fetch = () => Promise<FetchResult>;
type Block = {
  name: string;
  /** Begins the log line of a failure. */
  problem: string;
  fetches: Fetch[];
};

/** Its files are not part of the progress. */
const TABS = 'tab';

/** The configured list, or nothing where a publisher wrote another kind of value. */
const listOf = <Item>(value: Item[] | undefined): Item[] => (Array.isArray(value) ? value : []);

const urlsOf = (list: { url?: string }[] | undefined) => listOf(list).map(({ url }) => url);

function planBlocks(state: RootState, fonts: Record<string, string>): Block[] {
  const settings = { ...selectRequestSettings(state), online: true };

  const at =
    (fetch: (url: string) => Promise<FetchResult>) =>
    (reference: string | undefined): Fetch =>
    async () => {
      const url = selectGlobalUrl(state, reference);
      return url ? fetch(url) : { status: 'failed', url, message: 'no address' };
    };
  const file = at((url) => fetchStaticFile(url, settings));
  const document = at((url) => fetchJsonFile(url, { ...settings, expects: 'object' }));
  const font = ({ name, url: reference }: FontFile) =>
    at(async (url) => {
      const result = await fetchFontFile(url, settings.appName);
      const path = buildLocalStaticFileUri(url);
      if (result.status !== 'failed' && name && path) fonts[name] = path;
      return { url, ...result };
    })(reference);
  const each = (references: (string | undefined)[], fetch: (reference: string | undefined) => Fetch) =>
    [...new Set(references)].filter(Boolean).map(fetch);

  const icons = listOf(selectConfig(state, 'icons')).map(({ filename }) => filename);
  const tabs = urlsOf(selectConfig(state, 'tabbar.tabs')).filter((url) => url && url.indexOf('.json') > 0);
  return [
    { name: 'static', problem: 'failed to load url', fetches: listOf(selectConfig(state, 'staticFiles')).map(file) },
    { name: 'icon', problem: 'failed to load url', fetches: each(icons, file) },
    { name: 'font', problem: 'failed to load font', fetches: listOf(selectConfig(state, 'fontFiles')).map(font) },
    { name: 'overlay', problem: 'layout overlay', fetches: each(urlsOf(selectConfig(state, 'overlays')), document) },
    { name: 'gridScreen', problem: 'layout grid', fetches: each(urlsOf(selectConfig(state, 'gridscreens')), document) },
    {
      name: 'include',
      problem: 'layout include',
      fetches: each(urlsOf(selectConfig(state, 'includeFiles')), document),
    },
    { name: TABS, problem: 'layout tab', fetches: tabs.map(document) },
  ];
}

async function run({ problem }: Block, fetch: Fetch): Promise<void> {
  const { status, url, message } = await fetch();
  if (status === 'failed') log.error(`${problem} ${url}: ${message}`);
}

const seconds = (startTime: number) => (Date.now() - startTime) / 1000;

/**
 * Brings the files and documents that the configuration names onto the device, all side by side. Whatever fails is
 * missing or stays as it was; the start-up only waits for the end.
 */
export const loadStaticFiles = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const startTime = Date.now();
  try {
    const fonts: Record<string, string> = {};
    const blocks = planBlocks(getState(), fonts);
    const counted = blocks.reduce((sum, { name, fetches }) => (name === TABS ? sum : sum + fetches.length), 0);
    const step = 100 / Math.max(1, counted);
    let progress = step;
    batch(() => {
      dispatch(resetProgressSimple());
      dispatch(setProgressSimple(progress));
    });
    const running = new Map<Block, Promise<void>[]>(blocks.map((block) => [block, []]));
    const rounds = Math.max(...blocks.map(({ fetches }) => fetches.length));
    // The blocks take turns, so that none of them has to wait for a long one.
    for (let round = 0; round < rounds; round++) {
      for (const block of blocks) {
        const fetch = block.fetches[round];
        if (!fetch) continue;
        running.get(block)?.push(run(block, fetch));
        if (block.name !== TABS) progress += step;
      }
      dispatch(setProgressSimple(progress));
    }
    await Promise.all(
      [...running].map(async ([{ name }, fetches]) => {
        await Promise.all(fetches);
        log.info(`finished loading ${name} files, time used: ${seconds(startTime)} secs.`);
        if (name === 'font' && Object.keys(fonts).length > 0) void doLoadFonts(fonts);
      }),
    );
    log.info(`Finish loading all static files. Total time: ${seconds(startTime)} secs.`);
  } catch (error) {
    log.error('Error loading static files: ', error);
  }
  dispatch(setStaticFilesLoaded(true));
};
