/*
 * Keeps a queue of at most one track on top of a sound that each platform supplies. Commands go
 * down to the sound, and its reports come back through `follow` and `tell` to the listeners. Both
 * directions share `track`, `state` and `isPlayWanted`, which tells a change that the app asked
 * for from one that came from outside. `setUp` has to come first, since whatever needs the sound
 * throws without it.
 */
import { createListeners, type Listeners } from '../listeners';
import type { AudioEvents, AudioOptions, AudioPlayer, AudioTrack, PlaybackState } from './types';

export type SoundState = 'buffering' | 'playing' | 'paused' | 'ended' | 'error';

/** What makes the sound on a device. */
export type Sound = {
  load(track: AudioTrack): void;
  unload(): void;
  play(): Promise<void>;
  pause(): void;
  seekTo(position: number): Promise<void>;
  position(): number;
  duration(): number;
};

export type SoundEvents = {
  tellState(state: SoundState): void;
  /** The sound has moved on. */
  tellProgress(): void;
  tellRemote<Name extends keyof AudioEvents>(name: Name, event: AudioEvents[Name]): void;
  options(): AudioOptions;
};

type EventListeners = { [Name in keyof AudioEvents]: Listeners<AudioEvents[Name]> };

/** The queue and the events around what a device plays. */
export function createTrackPlayer(createSound: (events: SoundEvents) => Promise<Sound>): AudioPlayer {
  const listeners: EventListeners = {
    remotePlay: createListeners(),
    remotePause: createListeners(),
    remotePrevious: createListeners(),
    remoteNext: createListeners(),
    remoteSeek: createListeners(),
    remoteJumpForward: createListeners(),
    remoteJumpBackward: createListeners(),
    queueEnded: createListeners(),
    playbackState: createListeners(),
    progress: createListeners(),
  };
  const tell = <Name extends keyof AudioEvents>(name: Name, event: AudioEvents[Name]) => listeners[name].tell(event);

  let service: () => void = () => {};
  let options: AudioOptions = { forwardJumpInterval: 10, backwardJumpInterval: 10 };
  let sound: Sound | undefined;
  let track: AudioTrack | undefined;
  let state: PlaybackState = 'none';
  /** What the app last asked for. */
  let isPlayWanted = false;

  function getSound(): Sound {
    if (!sound) throw new Error('the audio player is not set up');
    return sound;
  }

  function enter(next: PlaybackState): void {
    if (next === state) return;
    state = next;
    // `state` is already set here, so a listener that asks for it gets the new one.
    tell('playbackState', { state, position: getSound().position() });
  }

  function follow(next: SoundState): void {
    if (!track) return;
    // After the app's `play`, `isPlayWanted` is true and the report "playing" brings no remote
    // event. If a headset then pauses, "paused" meets a true `isPlayWanted` and becomes
    // `remotePause`.
    if (next === 'playing' && !isPlayWanted) {
      isPlayWanted = true;
      tell('remotePlay', undefined);
    } else if (next === 'paused' && isPlayWanted) {
      isPlayWanted = false;
      tell('remotePause', undefined);
    }
    // Read before `enter`, whose listeners may seek or reset and so move the position that
    // `queueEnded` tells.
    const position = getSound().position();
    enter(next);
    if (next === 'ended') {
      isPlayWanted = false;
      tell('queueEnded', { track: 0, position });
    } else if (next === 'error') {
      isPlayWanted = false;
      // With the track gone, later reports are dropped and `play` does nothing until the next
      // `add`.
      track = undefined;
    }
  }

  const seekTo = async (position: number) => {
    const current = getSound();
    // A duration of 0 means unknown and sets no upper limit. With a duration of 100, 130 becomes
    // 100 and -5 becomes 0.
    const end = current.duration() || Number.POSITIVE_INFINITY;
    await current.seekTo(Math.min(Math.max(position, 0), end));
  };
  const skip = async () => {
    throw new Error('there is no other track');
  };

  return {
    registerPlaybackService(next) {
      service = next;
    },
    async setUp() {
      // A second call keeps the sound, but runs the service again.
      sound ??= await createSound({
        tellState: follow,
        tellProgress: () => track && tell('progress', { position: getSound().position() }),
        tellRemote: tell,
        options: () => options,
      });
      service();
    },
    async updateOptions(next) {
      options = next;
    },
    async getPlaybackState() {
      getSound();
      return state;
    },
    async reset() {
      const current = getSound();
      isPlayWanted = false;
      // Told before `unload`, while the position is still that of the track. The track is cleared
      // before it too, so that `follow` ignores the pause that unloading causes.
      if (track) enter('stopped');
      track = undefined;
      current.unload();
    },
    async add(next) {
      getSound().load(next);
      // Set after `load`, so a load that throws leaves the earlier track in the queue.
      track = next;
    },
    getActiveTrackIndex: async () => (track ? 0 : undefined),
    getTrack: async (index) => (index === 0 ? track : undefined),
    async play() {
      const current = getSound();
      if (!track) return;
      isPlayWanted = true;
      await current.play();
    },
    async pause() {
      isPlayWanted = false;
      getSound().pause();
    },
    seekTo,
    seekBy: async (offset) => seekTo(getSound().position() + offset),
    skipToPrevious: skip,
    skipToNext: skip,
    getPosition: async () => getSound().position(),
    getProgress: async () => ({ position: getSound().position(), duration: getSound().duration() }),
    onEvent: (name, listener) => listeners[name].add(listener),
  };
}
