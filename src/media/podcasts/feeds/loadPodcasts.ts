import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { type CachedFetchOptions, fetchXmlFile } from '@/files/cachedFetch/fetchDocument';
import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import type { PodcastFeed } from '@/foundation/records/podcast';
import { batch } from '@/store/batch';
import {
  clearPodcasts,
  clearPodcastUpdated,
  markPodcastUpdated,
  setLoadingPodcasts,
  storePodcast,
} from '@/store/slices/podcasts';
import type { AppThunk } from '@/store/types';
import { loadCover } from './loadCover';
import { readFeed } from './readFeed';

const log = applog.extend('podcasts');

type Entry = { name?: string; url?: string };
type LoadedFeed = { name: string; feed: PodcastFeed; hasUpdate: boolean };

const firstGuid = (feed: PodcastFeed | undefined) => feed?.episodes?.[0]?.guid;

/** The feed behind an entry of the configuration; nothing when it is current or can't be had. */
const loadFeed =
  ({ name, url }: Entry, options: CachedFetchOptions): AppThunk<Promise<LoadedFeed | undefined>> =>
  async (dispatch, getState) => {
    if (!name || !url) {
      log.warn('Broken podcast config.');
      return undefined;
    }
    try {
      const stored = () => getState().podcasts.feeds?.[name];
      // A copy may be on the device whose feed never came into the store: the app ended in between.
      const force = options.force || (options.online === true && !stored());
      const result = await fetchXmlFile(url, { ...options, force });
      if (result.status === 'failed') log.warn(`podcast ${name}: ${result.message}`);
      if (result.status === 'failed') return undefined;
      const isCurrent = result.status === 'up2date';
      const feed = isCurrent ? stored() : readFeed(result.content);
      if (feed?.imageUrl) await dispatch(loadCover(feed.imageUrl, !isCurrent, options));
      if (!feed || isCurrent) return undefined;
      const before = stored();
      return { name, feed, hasUpdate: before !== undefined && firstGuid(before) !== firstGuid(feed) };
    } catch (error) {
      log.error(`podcast ${name}: `, error);
      return undefined;
    }
  };

/** Feeds that the publisher has taken out of the configuration go. */
const dropUnknownFeeds =
  (entries: Entry[]): AppThunk =>
  (dispatch, getState) => {
    const feeds = Object.entries(getState().podcasts.feeds ?? {});
    const names = new Set(entries.map(({ name }) => name));
    const known = feeds.filter(([name]) => names.has(name));
    if (known.length === feeds.length) return;
    dispatch(clearPodcasts());
    for (const [name, feed] of known) dispatch(storePodcast(name, feed));
    for (const [name] of feeds) if (!names.has(name)) dispatch(clearPodcastUpdated(name));
  };

/** Reads all podcasts of the configuration. The screens see all that has changed at once. */
export const loadPodcasts =
  (isOnline: boolean, isForced = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const entries = selectConfig(getState(), 'podcasts');
    if (!Array.isArray(entries)) {
      log.info('No podcasts were configured.');
      return;
    }
    // What the device has of them is read when the first screen stands; without it all would be fetched again.
    await firstScreenIsDrawn();
    dispatch(setLoadingPodcasts(true));
    try {
      const options = { ...selectRequestSettings(getState()), online: isOnline, force: isForced };
      const loaded = await Promise.all(entries.map((entry) => dispatch(loadFeed(entry, options))));
      const now = Date.now();
      batch(() => {
        dispatch(dropUnknownFeeds(entries));
        for (const podcast of loaded) {
          if (!podcast) continue;
          dispatch(storePodcast(podcast.name, podcast.feed));
          if (podcast.hasUpdate) dispatch(markPodcastUpdated(podcast.name, { timestamp: now, hasUpdate: true }));
        }
        dispatch(setLoadingPodcasts(false));
      });
    } catch (error) {
      log.error('podcasts not loaded: ', error);
      dispatch(setLoadingPodcasts(false));
    }
  };
