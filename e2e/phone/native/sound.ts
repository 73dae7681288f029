/*
 * Plays episodes in name only: play requests the address and counts as playing when the server
 * answers with success. Each change goes through tell, which sets the player's flag, device.sound
 * and the app's status together, so they can't drift apart. The position stays at 0 and
 * didJustFinish at false, so no episode ends by itself.
 */
import { ask } from './ask';
import type { Device, NativeSide } from './device';

/** Plays what it can fetch, without a sound (`AudioModule.kt`). */
const createPlayerClass = (device: Device) =>
  class AudioPlayer {
    /** Set as soon as the app has the player. */
    emit = (_event: string, _status: object) => {};
    private isPlaying = false;
    private url = '';

    get playing() {
      return this.isPlaying;
    }
    get isBuffering() {
      return false;
    }
    get currentTime() {
      return 0;
    }
    get duration() {
      return 120;
    }
    /**
     * Only notes the address; device.sound changes with the next play or pause.
     */
    replace({ uri }: { uri: string }) {
      this.url = uri;
    }
    play() {
      // The status alone decides and the body isn't read. A 404 tells the app "HTTP 404"; a
      // request that fails altogether takes the second path.
      ask(device, this.url).then(
        ({ ok, status }) => this.tell(ok, ok ? null : `HTTP ${status}`),
        (error) => this.tell(false, String(error)),
      );
    }
    pause() {
      this.tell(false);
    }
    async seekTo() {}
    setActiveForLockScreen() {}
    /** The library puts its own in their places. */
    setPlaybackRate() {}

    private tell(isPlaying: boolean, error: string | null = null) {
      this.isPlaying = isPlaying;
      device.sound = isPlaying ? this.url : undefined;
      this.emit('playbackStatusUpdate', { playing: isPlaying, isBuffering: false, didJustFinish: false, error });
    }
  };

export const createSound = (device: Device): NativeSide => ({
  expo: {
    ExpoAudio: {
      setAudioModeAsync: async () => {},
      AudioPlayer: createPlayerClass(device),
      AudioRecorder: class {
        prepareToRecordAsync() {}
      },
    },
  },
});
