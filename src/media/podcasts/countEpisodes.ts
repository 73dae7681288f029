/*
 * Sorts a feed's episodes into played, started and unplayed, and writes the result as a localized
 * sentence. The groups don't overlap, so together they make up the whole feed.
 */
import type { PodcastFeed } from '@/foundation/records/podcast';
import { locale } from '@/foundation/texts/locale';
import type { PodcastsState } from '@/store/slices/podcasts';
import { asSet } from './asSet';

export type EpisodeCounts = {
  episodeCount: number;
  startedCount: number;
  playedCount: number;
  unplayedCount: number;
};

type Listened = Pick<PodcastsState, 'playedEpisodes' | 'startedEpisodes' | 'loadedEpisodes'>;

/** A position counts only for an episode that is on the device. */
export function countEpisodes(feed: PodcastFeed | undefined, listened: Listened): EpisodeCounts {
  const played = asSet(listened.playedEpisodes);
  const loaded = asSet(listened.loadedEpisodes);
  const started = listened.startedEpisodes ?? {};
  const episodes = feed?.episodes ?? [];
  const playedCount = episodes.filter(({ guid }) => played.has(guid)).length;
  // Played wins over started; counting an episode in both would make the subtraction below too
  // low. Of 10 episodes with 3 played and 2 started, 5 remain unplayed.
  const startedCount = episodes.filter(
    ({ guid }) => !played.has(guid) && loaded.has(guid) && Object.hasOwn(started, guid),
  ).length;
  const episodeCount = episodes.length;
  return { episodeCount, startedCount, playedCount, unplayedCount: episodeCount - startedCount - playedCount };
}

export function writeCounts({ episodeCount, startedCount, unplayedCount }: EpisodeCounts): string {
  // With 5 unplayed and 2 started this gives 'unplayedStarted'. When both are 0 it is 'playedAll',
  // also for a feed without episodes.
  const key = unplayedCount ? (startedCount ? 'unplayedStarted' : 'unplayed') : startedCount ? 'started' : 'playedAll';
  return locale(`podcasts.${key}`)
    .replace('%episodeCount%', `${episodeCount}`)
    .replace('%unplayedCount%', `${unplayedCount}`)
    .replace('%startedCount%', `${startedCount}`);
}
