export type AudioTrack = {
  id: string;
  /** A web address, or one that the documents folder gives for a stored file. */
  url: string;
  title?: string;
  description?: string;
  artist?: string;
  /** Address of a picture. */
  artwork?: string;
  /** Seconds. */
  duration?: number;
  date?: Date;
};

/** "stopped" follows a reset, "none" is before the first track. */
export type PlaybackState = 'none' | 'buffering' | 'playing' | 'paused' | 'ended' | 'error' | 'stopped';

/**
 * "remote" is whatever the app didn't ask for: the system's media controls, a headset, a call that takes the sound.
 * Android serves its controls by itself and tells of play and pause alone.
 */
export type AudioEvents = {
  remotePlay: undefined;
  remotePause: undefined;
  remotePrevious: undefined;
  remoteNext: undefined;
  remoteSeek: { position?: number };
  remoteJumpForward: { interval: number };
  remoteJumpBackward: { interval: number };
  queueEnded: { track: number; position: number };
  /** The position is that of the moment, also when the track has gone since. */
  playbackState: { state: PlaybackState; position: number };
  /** Some times a second while it plays, also with a dark screen, when timers rest. */
  progress: { position: number };
};

export type AudioOptions = {
  /** Seconds. On Android the system's buttons jump by 10. */
  forwardJumpInterval: number;
  backwardJumpInterval: number;
};

/**
 * Plays one track at a time, in the background too, with the system's media controls. Positions are in seconds. Every
 * operation rejects when it can't be done, and before `setUp`.
 */
export type AudioPlayer = {
  /** The service is started with the player and hears its events without any view. */
  registerPlaybackService(service: () => void): void;
  setUp(): Promise<void>;
  updateOptions(options: AudioOptions): Promise<void>;
  getPlaybackState(): Promise<PlaybackState>;

  /** Stops and empties the queue. */
  reset(): Promise<void>;
  add(track: AudioTrack): Promise<void>;
  /** Undefined while the queue is empty. A track that could not be played leaves it. */
  getActiveTrackIndex(): Promise<number | undefined>;
  getTrack(index: number): Promise<AudioTrack | undefined>;

  /** Resolves once the sound has begun. */
  play(): Promise<void>;
  pause(): Promise<void>;
  seekTo(position: number): Promise<void>;
  seekBy(offset: number): Promise<void>;
  skipToPrevious(): Promise<void>;
  skipToNext(): Promise<void>;
  getPosition(): Promise<number>;
  /** The duration is 0 until it is known. */
  getProgress(): Promise<{ position: number; duration: number }>;

  onEvent<Name extends keyof AudioEvents>(name: Name, listener: (event: AudioEvents[Name]) => void): () => void;
};
