import { useEffect, useState } from 'react';
import { audioPlayer } from '@/platform/audio';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { createPlayerControl } from './createPlayerControl';
import { PodcastPlayerUI } from './PodcastPlayerUI';

/** Sets the audio player up and lets it follow what readers choose. */
export function PodcastPlayer() {
  const store = useAppStore();
  const [control] = useState(() => createPlayerControl(store, audioPlayer));
  const [isReady, setIsReady] = useState(false);
  const isPlaying = useAppSelector((state) => state.podcasts.isPlaying);
  const currentEpisode = useAppSelector((state) => state.podcasts.currentEpisode);

  useEffect(() => {
    void control.setUp().then(setIsReady);
  }, [control]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is one for the player
  useEffect(() => {
    if (isReady) void control.follow();
  }, [control, isReady, isPlaying, currentEpisode]);

  return <PodcastPlayerUI />;
}
