/*
 * Plays through one audio element of the browser and turns its events into the reports that the
 * track player expects. Loading a track also fills the browser's media controls, and unloading
 * empties them. Presses on those controls go to the listeners as remote events and don't touch the
 * element themselves. Browsers without a media session play without controls.
 */
import { createTrackPlayer, type Sound, type SoundEvents } from './createTrackPlayer';
import type { AudioTrack } from './types';

/** The browser's media controls and keys. */
function connectControls({ tellRemote, options }: SoundEvents, element: HTMLAudioElement) {
  const session = navigator.mediaSession;
  const handlers: { [Action in MediaSessionAction]?: MediaSessionActionHandler } = {
    play: () => tellRemote('remotePlay', undefined),
    pause: () => tellRemote('remotePause', undefined),
    previoustrack: () => tellRemote('remotePrevious', undefined),
    nexttrack: () => tellRemote('remoteNext', undefined),
    seekto: ({ seekTime }) => tellRemote('remoteSeek', { position: seekTime }),
    // The interval is read at each press, so `updateOptions` takes effect without connecting the
    // controls again.
    seekforward: () => tellRemote('remoteJumpForward', { interval: options().forwardJumpInterval }),
    seekbackward: () => tellRemote('remoteJumpBackward', { interval: options().backwardJumpInterval }),
  };

  const listen = (isActive: boolean) => {
    for (const [action, handler] of Object.entries(handlers)) {
      // `setActionHandler` throws for an action that the browser doesn't know. Caught inside the
      // loop, this leaves the other controls working.
      try {
        session.setActionHandler(action as MediaSessionAction, isActive ? handler : null);
      } catch {
        // a control that this browser lacks
      }
    }
  };
  return {
    show({ title, artist, artwork }: AudioTrack) {
      session.metadata = new MediaMetadata({ title, artist, artwork: artwork ? [{ src: artwork }] : [] });
      listen(true);
    },
    clear() {
      session.metadata = null;
      // Without an argument this clears the position that was shown.
      session.setPositionState();
      listen(false);
    },
    followPosition() {
      const { duration, currentTime } = element;
      // The duration is NaN before the metadata has come and infinite for a live stream. A
      // position beyond the duration would make `setPositionState` throw, hence the `Math.min`.
      if (Number.isFinite(duration)) session.setPositionState({ duration, position: Math.min(currentTime, duration) });
    },
  };
}

/** The browser's own player tells of waiting and of failures, which the audio library keeps to itself there. */
export const audioPlayer = createTrackPlayer(async (events): Promise<Sound> => {
  const { tellState, tellProgress } = events;
  const element = new Audio();
  const controls = 'mediaSession' in navigator ? connectControls(events, element) : undefined;

  element.addEventListener('waiting', () => tellState('buffering'));
  // A quick hand may have pressed pause or play since the event.
  element.addEventListener('playing', () => {
    if (!element.paused) tellState('playing');
  });
  element.addEventListener('pause', () => {
    // The end is told by an event of its own.
    if (element.paused && !element.ended) tellState('paused');
  });
  element.addEventListener('ended', () => tellState('ended'));
  element.addEventListener('error', () => tellState('error'));
  element.addEventListener('timeupdate', tellProgress);
  element.addEventListener('seeked', tellProgress);
  // The browser reckons the position onwards by itself between these events, so `timeupdate` isn't
  // needed here.
  for (const event of ['playing', 'seeked', 'durationchange']) {
    element.addEventListener(event, () => controls?.followPosition());
  }

  return {
    load(track) {
      element.src = track.url;
      controls?.show(track);
    },
    unload() {
      element.pause();
      element.removeAttribute('src');
      // Taking `src` away doesn't let go of the sound by itself; `load` resets the element.
      element.load();
      controls?.clear();
    },
    play: () =>
      element.play().catch((error: unknown) => {
        // A pause or another track came first.
        if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
      }),
    pause: () => element.pause(),
    async seekTo(position) {
      element.currentTime = position;
    },
    position: () => element.currentTime,
    // 0 stands for an unknown duration, with which the track player's `seekTo` sets no upper
    // limit.
    duration: () => (Number.isFinite(element.duration) ? element.duration : 0),
  };
});
