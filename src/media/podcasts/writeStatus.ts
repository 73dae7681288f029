import { dayjs } from '@/foundation/dayjs';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import type { EpisodeState } from './useEpisodeState';

const inWords = (seconds: number) => dayjs.duration(Math.max(seconds, 0), 'seconds').humanize();

/** How long an episode is, or what is left of it. Nothing for one that doesn't tell its length. */
export function writeStatus(
  { duration }: Pick<PodcastEpisode, 'duration'>,
  { isPlayed, isDownloaded, position }: Pick<EpisodeState, 'isPlayed' | 'isDownloaded' | 'position'>,
): string {
  if (isPlayed) return 'Gespielt';
  if (duration === undefined) return '';
  return isDownloaded && position > 0 ? `noch ${inWords(duration - position)}` : inWords(duration);
}
