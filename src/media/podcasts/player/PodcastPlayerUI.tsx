/*
 * Picks the player's view from the store: none without an episode, the small cover by default, and
 * a phone or tablet layout when large.
 */
import { useAppSelector } from '@/store/hooks';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { PodcastPlayerUiLargePhone } from './PodcastPlayerUiLargePhone';
import { PodcastPlayerUiLargeTablet } from './PodcastPlayerUiLargeTablet';
import { PodcastPlayerUiSmall } from './PodcastPlayerUiSmall';

/** Floats over every screen while an episode is chosen. */
export function PodcastPlayerUI() {
  const episode = useAppSelector((state) => state.podcasts.currentEpisode);
  const isLarge = useAppSelector((state) => state.podcasts.largePlayer);
  // Asked before the early returns, since hooks must run in the same order on every render.
  const isPhone = useDeviceType() === 'phone';
  if (!episode) return null;
  if (!isLarge) return <PodcastPlayerUiSmall episode={episode} />;
  return isPhone ? <PodcastPlayerUiLargePhone episode={episode} /> : <PodcastPlayerUiLargeTablet episode={episode} />;
}
