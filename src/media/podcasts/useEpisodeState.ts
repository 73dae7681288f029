/*
 * Gathers what the store and the network tell about one episode into plain flags and a position.
 * The store keeps playing and buffering once for the whole player, so both count here only if the
 * episode is the current one.
 */
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { asSet } from './asSet';

/** What the player and the device have of an episode. */
export function useEpisodeState({ guid }: PodcastEpisode) {
  // A state that is not yet known counts as unreachable; until then only a downloaded episode is
  // available.
  const isReachable = useNetInfo()?.isInternetReachable === true;
  const isCurrent = useAppSelector(({ podcasts }) => podcasts.currentEpisode?.guid === guid);
  // The hook stands before `&&` so that it runs in every render; behind `isCurrent` the number of
  // hooks would change with the episode.
  const isPlaying = useAppSelector(({ podcasts }) => podcasts.isPlaying) && isCurrent;
  const isBuffering = useAppSelector(({ podcasts }) => podcasts.isBuffering) && isCurrent;
  const isDownloaded = useAppSelector(({ podcasts }) => asSet(podcasts.loadedEpisodes).has(guid));
  const isDownloading = useAppSelector(({ podcasts }) => asSet(podcasts.currentlyLoading).has(guid));
  const isPlayed = useAppSelector(({ podcasts }) => asSet(podcasts.playedEpisodes).has(guid));
  const position = useAppSelector(({ podcasts }) => podcasts.startedEpisodes?.[guid] ?? 0);
  return {
    isReachable,
    isPlaying,
    isBuffering,
    isDownloaded,
    isDownloading,
    isPlayed,
    isAvailable: isReachable || isDownloaded,
    position,
  };
}

export type EpisodeState = ReturnType<typeof useEpisodeState>;
