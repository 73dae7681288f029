import type { PodcastFeed } from '@/foundation/records/podcast';
import { useAppSelector } from '@/store/hooks';
import { countEpisodes, type EpisodeCounts } from './countEpisodes';

/** How many episodes a podcast has, and how many of them the reader knows. */
export function usePodcastInfo(feed: PodcastFeed | undefined): EpisodeCounts {
  const playedEpisodes = useAppSelector((state) => state.podcasts.playedEpisodes);
  const startedEpisodes = useAppSelector((state) => state.podcasts.startedEpisodes);
  const loadedEpisodes = useAppSelector((state) => state.podcasts.loadedEpisodes);
  return countEpisodes(feed, { playedEpisodes, startedEpisodes, loadedEpisodes });
}
