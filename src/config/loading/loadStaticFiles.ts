/*
 * Collects the named files in blocks, starts a load for each and waits until all have settled
 * before it marks the static files as loaded. Each answer passes through noteAnswer, and
 * noteMissingFiles uses these notes at the end, so it has to run after the loads. Fonts are
 * gathered by name along the way and registered together once their block is through.
 */
import { type CachedFetchOptions, fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { fetchFontFile, fetchStaticFile } from '@/files/cachedFetch/fetchToFile';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { batch } from '@/store/batch';
import { resetProgressSimple, setProgressSimple } from '@/store/slices/progressSimple';
import { setStaticFilesLoaded } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { noteAnswer, noteMissingFiles } from './missingFiles';
import { type FileBlock, type NamedFile, selectNamedFiles } from './namedFiles';
import { selectRequestSettings } from './requestSettings';
import { doLoadFonts } from './staticFonts';

const log = applog.extend('staticFiles');

/** Begins the log line of a failure. */
const problems: Record<FileBlock['name'], string> = {
  static: 'failed to load url',
  icon: 'failed to load url',
  font: 'failed to load font',
  overlay: 'layout overlay',
  gridScreen: 'layout grid',
  include: 'layout include',
  tab: 'layout tab',
};

const fetchNamedFile = (kind: FileBlock['kind'], url: string, settings: CachedFetchOptions): Promise<FetchResult> => {
  switch (kind) {
    case 'file':
      return fetchStaticFile(url, settings);
    case 'font':
      return fetchFontFile(url, settings.appName);
    case 'document':
      return fetchJsonFile(url, { ...settings, expects: 'object' });
  }
};

const seconds = (startTime: number) => (Date.now() - startTime) / 1000;

/**
 * Brings the files and documents that the configuration names onto the device, all side by side. Whatever fails is
 * missing or stays as it was; the start-up only waits for the end.
 */
export const loadStaticFiles = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const startTime = Date.now();
  try {
    // What the reader looks at goes first.
    const settings = { ...selectRequestSettings(getState()), online: true, mayWait: true };
    const fonts: Record<string, string> = {};
    const blocks = selectNamedFiles(getState());
    // Tabs are loaded like the rest but don't move the progress.
    const isCounted = ({ name }: FileBlock) => name !== 'tab';
    const counted = blocks.filter(isCounted).reduce((sum, { files }) => sum + files.length, 0);
    // Four counted files give steps of 25. With none, the divisor is 1 and the step 100, so the
    // progress is full at once.
    const step = 100 / Math.max(1, counted);
    let progress = step;
    batch(() => {
      dispatch(resetProgressSimple());
      dispatch(setProgressSimple(progress));
    });
    const load = async ({ name: block, kind }: FileBlock, { url, name }: NamedFile) => {
      const result = await fetchNamedFile(kind, url, settings);
      const { status, message } = result;
      // Noted for failures and successes alike: a 404 marks the address as not to be had, any
      // other answer takes that mark away.
      noteAnswer(url, result);
      // Stays undefined for the other kinds, so an icon or document never gets among the fonts.
      const path = kind === 'font' ? buildLocalStaticFileUri(url) : undefined;
      if (status === 'failed') log.error(`${problems[block]} ${url}: ${message}`);
      else if (name && path) fonts[name] = path;
    };
    const running = new Map<FileBlock, Promise<void>[]>(blocks.map((block) => [block, []]));
    const rounds = Math.max(...blocks.map(({ files }) => files.length));
    // The blocks take turns, so that none of them has to wait for a long one.
    for (let round = 0; round < rounds; round++) {
      for (const block of blocks) {
        const file = block.files[round];
        if (!file) continue;
        // Not awaited here: the next file is started at once, and the promise is kept for its
        // block. The progress therefore counts files begun, not files finished.
        running.get(block)?.push(load(block, file));
        if (isCounted(block)) progress += step;
      }
      dispatch(setProgressSimple(progress));
    }
    await Promise.all(
      [...running].map(async ([{ name }, loads]) => {
        await Promise.all(loads);
        log.info(`finished loading ${name} files, time used: ${seconds(startTime)} secs.`);
        // The font table is complete only after the whole block. Registering is not awaited and
        // doesn't hold up the start.
        if (name === 'font' && Object.keys(fonts).length > 0) void doLoadFonts(fonts);
      }),
    );
    log.info(`Finish loading all static files. Total time: ${seconds(startTime)} secs.`);
  } catch (error) {
    log.error('Error loading static files: ', error);
  }
  // Outside the try, so that the start-up goes on after an exception too.
  dispatch(setStaticFilesLoaded(true));
  await noteMissingFiles(getState()).catch((error) => log.warn('missing files not noted: ', error));
};
