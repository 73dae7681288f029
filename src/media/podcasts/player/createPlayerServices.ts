/*
 * Connects the audio player's events with the store. Calling the returned function registers the
 * listeners: remote events become player commands, while state, progress and queue events become
 * store actions. The stretch being heard is shared between them: playing opens it, progress stores
 * its position, and a pause, end or error closes and reports it. Calling the function again
 * replaces the listeners, and cleanup removes them.
 */
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import type { AudioEvents, AudioPlayer } from '@/platform/audio/types';
import { batch } from '@/store/batch';
import {
  pushListenedEpisode,
  setIsBuffering,
  setIsPlaying,
  shutdownPlayer,
  storePodcastProgress,
} from '@/store/slices/podcasts';
import type { AppDispatch } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { writePlace } from './writePlace';

const log = applog.extend('playerServices');

/**
 * Milliseconds between two stored positions.
 */
const STORE_INTERVAL = 5000;

/** What is heard without a pause: which episode, from where on, and when its position was last stored. */
type Stretch = { guid: string; start: number; storedAt: number };

/**
 * The function itself starts the service, so it can be registered as it is, while its holder can
 * still reach cleanup.
 */
export type PlayerServices = (() => void) & { cleanup: () => void };

/**
 * Answers the system's media controls and keeps what readers have heard, also while the app is in the background and no
 * view is there.
 */
export function createPlayerServices(dispatch: AppDispatch, player: AudioPlayer): PlayerServices {
  let removers: (() => void)[] = [];
  // Undefined while nothing is heard; progress is then not stored.
  let stretch: Stretch | undefined;

  // Events have no caller who could handle a rejection, so it is logged under the event's name.
  const quietly = (name: string, work: () => Promise<unknown>) =>
    work().catch((error: unknown) => log.warn(`${name}: `, error));

  async function onPlaybackState({ state, position }: AudioEvents['playbackState']): Promise<void> {
    dispatch(setIsBuffering(state === 'buffering'));
    // Waiting for data doesn't end a stretch, so nothing is reported here.
    if (state === 'buffering') return;
    if (state === 'playing') {
      const track = await player.getTrack(0);
      if (!track) return;
      // A stretch still open keeps its storing time. After 4 seconds, a gap in the stream and 1
      // more second, the position is stored, instead of the five seconds starting afresh.
      stretch = { guid: track.id, start: position, storedAt: stretch?.storedAt ?? Date.now() };
      addBreadcrumb('podcast', 'installed process to monitor player progress.');
      return;
    }
    if (stretch) {
      const { guid, start } = stretch;
      // Cleared before reporting, so that a second pause finds no stretch and reports nothing.
      stretch = undefined;
      const places = `posStarted ${writePlace(start)} | posStopped ${writePlace(position)}`;
      void dispatch(trackScreen('Podcast', `Episode ${guid} | ${places}`));
      addBreadcrumb('podcast', `removed process to monitor player progress. Current state: ${state}`);
    }
    // Nothing is heard any more, and the buttons must say so.
    if (state === 'error') dispatch(setIsPlaying(false));
  }

  function onProgress({ position }: AudioEvents['progress']): void {
    const now = Date.now();
    // Progress may come far more often than the store should change; what comes within 5000 ms of
    // the last storing is dropped.
    if (!stretch || now - stretch.storedAt < STORE_INTERVAL) return;
    stretch.storedAt = now;
    dispatch(storePodcastProgress(stretch.guid, position || 0));
  }

  async function onQueueEnded({ track: index, position }: AudioEvents['queueEnded']): Promise<void> {
    // An end at another index or at position 0 doesn't make the episode a listened one.
    if (index !== 0 || position <= 0) return;
    const track = await player.getTrack(0);
    if (!track) return;
    batch(() => {
      dispatch(pushListenedEpisode(track.id));
      dispatch(shutdownPlayer());
    });
  }

  function cleanup(): void {
    // A remover that throws is logged, and the others still run.
    for (const remove of removers) {
      try {
        remove();
      } catch (error) {
        log.warn('listener not removed: ', error);
      }
    }
    removers = [];
    stretch = undefined;
  }

  /** The app's buttons show what is heard, whoever asked for it. */
  const followRemote = (isPlaying: boolean) => async () => {
    // The store changes before the player is asked, so the buttons react at once and don't wait
    // for the command.
    dispatch(setIsPlaying(isPlaying));
    await (isPlaying ? player.play() : player.pause());
  };

  function start(): void {
    // Without this, a second start would double the listeners, and one press would be answered
    // twice.
    cleanup();
    const on = <Name extends keyof AudioEvents>(name: Name, react: (event: AudioEvents[Name]) => Promise<unknown>) =>
      removers.push(player.onEvent(name, (event) => void quietly(name, () => react(event))));
    on('remotePlay', followRemote(true));
    on('remotePause', followRemote(false));
    on('remotePrevious', player.skipToPrevious);
    on('remoteNext', player.skipToNext);
    on('remoteSeek', async ({ position }) => {
      if (typeof position === 'number') await player.seekTo(position);
      else log.warn('remote seek without a position');
    });
    // Both intervals are positive seconds; the direction comes from the sign given to seekBy.
    on('remoteJumpForward', ({ interval }) => player.seekBy(interval));
    on('remoteJumpBackward', ({ interval }) => player.seekBy(-interval));
    on('queueEnded', onQueueEnded);
    on('playbackState', onPlaybackState);
    on('progress', async (event) => onProgress(event));
  }

  return Object.assign(start, { cleanup });
}
