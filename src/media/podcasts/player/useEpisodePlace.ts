/*
 * Reports the position in one episode and moves it, drawing on two sources: the audio player while
 * it holds the episode, else the place kept in the store. Player events trigger a fresh reading,
 * and `heard` decides both where the position comes from and where `seekTo` writes.
 */
import { useEffect, useState } from 'react';
import { applog } from '@/foundation/log/applog';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { audioPlayer } from '@/platform/audio';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { storePodcastProgress } from '@/store/slices/podcasts';

const log = applog.extend('PodcastPlayer');

type Place = { position: number; duration: number };

/** Where the player is in the episode; after a restart, where it will go on. All in seconds. */
export function useEpisodePlace({ guid, duration = 0 }: PodcastEpisode) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.podcasts.startedEpisodes?.[guid] ?? 0);
  const [heard, setHeard] = useState<Place>();

  useEffect(() => {
    const read = async () => {
      // With another episode loaded, or none, `heard` is cleared and the stored place counts
      // again.
      const isLoaded = (await audioPlayer.getTrack(0))?.id === guid;
      setHeard(isLoaded ? await audioPlayer.getProgress() : undefined);
    };
    const follow = () => void read().catch((error: unknown) => log.warn('position unknown: ', error));
    // Without this first reading the stored place would stand until the player's next event.
    follow();
    const removers = [audioPlayer.onEvent('progress', follow), audioPlayer.onEvent('playbackState', follow)];
    return () => {
      for (const remove of removers) remove();
    };
  }, [guid]);

  const position = heard?.position ?? stored;
  const seekTo = (place: number) => {
    if (heard) audioPlayer.seekTo(place).catch((error: unknown) => log.warn('seek failed: ', error));
    else dispatch(storePodcastProgress(guid, Math.max(place, 0)));
  };
  return {
    position,
    duration: duration || heard?.duration || 0,
    seekTo,
    // Counts from the position last rendered: with 10 seconds stored, `seekBy(-30)` asks for -20
    // and the store gets 0.
    seekBy: (by: number) => seekTo(position + by),
  };
}
