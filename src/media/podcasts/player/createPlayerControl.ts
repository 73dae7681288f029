import { applog } from '@/foundation/log/applog';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import type { AudioPlayer, AudioTrack } from '@/platform/audio/types';
import { documents } from '@/platform/documents';
import { setSwitchedEpisode } from '@/store/slices/podcasts';
import type { AppStore, RootState } from '@/store/types';
import { findEpisodeFile } from '../feeds/episodeFiles';
import { readFeedDate } from '../feeds/readFeedDate';

const log = applog.extend('PodcastPlayer');

const TRIES = 3;
const RETRY_DELAY = 500;

export type PlayerControl = {
  /** Whether the player can be used; it may be there from before. */
  setUp(): Promise<boolean>;
  /** Makes the player do what the store says. */
  follow(): Promise<void>;
};

/** The stored file where there is one, else the stream. */
async function chooseUrl(state: RootState, episode: PodcastEpisode): Promise<string> {
  const isLoaded = state.podcasts.loadedEpisodes?.includes(episode.guid);
  const file = isLoaded ? await findEpisodeFile(state, episode) : undefined;
  return file ? documents.toUrl(file) : (episode.audioUrl ?? '');
}

async function toTrack(state: RootState, episode: PodcastEpisode): Promise<AudioTrack> {
  const { guid, title, description, copyright, imageUrl, duration, pubDate } = episode;
  const time = readFeedDate(pubDate);
  return {
    id: guid,
    url: await chooseUrl(state, episode),
    title,
    description,
    artist: copyright,
    artwork: imageUrl,
    duration,
    date: time === undefined ? undefined : new Date(time),
  };
}

/** Turns what readers choose into commands for the audio player. */
export function createPlayerControl({ getState, dispatch }: AppStore, player: AudioPlayer): PlayerControl {
  let round = 0;

  /** False when it failed or a newer change has taken over. */
  async function load(episode: PodcastEpisode): Promise<boolean> {
    const own = ++round;
    const isCurrent = () => own === round;
    try {
      const track = await toTrack(getState(), episode);
      if (!isCurrent()) return false;
      await player.reset();
      await player.add(track);
      log.info(`active track: ${await player.getActiveTrackIndex()}`);
      // Who has pressed pause meanwhile wants to hear nothing.
      if (isCurrent() && getState().podcasts.isPlaying) await player.play();
    } catch (error) {
      log.warn('episode not loaded: ', error);
      return false;
    }
    if (!isCurrent()) return false;
    const position = getState().podcasts.startedEpisodes?.[episode.guid] ?? 0;
    if (position > 0) {
      await player.seekTo(position).catch((error: unknown) => log.warn('position not restored: ', error));
    }
    return isCurrent();
  }

  async function follow(): Promise<void> {
    const { currentEpisode, switchedEpisode, isPlaying } = getState().podcasts;
    if (!currentEpisode) {
      round += 1;
      return player.reset();
    }
    // After a restart the episode is still chosen, but the player knows nothing of it.
    const isMissing = isPlaying && (await player.getActiveTrackIndex()) === undefined;
    if (switchedEpisode || isMissing) {
      if (await load(currentEpisode)) dispatch(setSwitchedEpisode(false));
      return;
    }
    return isPlaying ? player.play() : player.pause();
  }

  async function setUp(): Promise<boolean> {
    const isRunning = await player.getPlaybackState().catch(() => undefined);
    if (isRunning) return true;
    for (let attempt = 1; attempt <= TRIES; attempt++) {
      try {
        await player.setUp();
        await player.updateOptions({ forwardJumpInterval: 30, backwardJumpInterval: 30 });
        return true;
      } catch (error) {
        log.warn(`player not set up, try ${attempt}: `, error);
        if (attempt === TRIES) log.error('player not set up: ', error);
        else await new Promise((resolve) => setTimeout(resolve, attempt * RETRY_DELAY));
      }
    }
    return false;
  }

  return {
    setUp,
    follow: () => follow().catch((error: unknown) => log.warn('player command failed: ', error)),
  };
}
