/*
 * Keeps the podcast feeds, the reader's place in each episode and the state of the player.
 * Episodes are tracked by `guid` across several collections, and a few actions change two of them
 * at once: storing a position takes the episode off the played list, and marking it as heard drops
 * its position. An episode is therefore either started or played, not both. Plain switches go
 * through the table to `reduceField`.
 */
import { deepEqual } from '@/foundation/deepEqual';
import type { PodcastEpisode, PodcastFeed } from '@/foundation/records/podcast';
import { type FieldAction, reduceField } from '../fieldActions';

export type PodcastUpdate = { timestamp: number; hasUpdate: boolean };

export type PodcastsState = {
  /** By the feed's `name` in the configuration. */
  feeds: Record<string, PodcastFeed>;
  /** Position in seconds by episode `guid`. */
  startedEpisodes: Record<string, number>;
  /** The lists hold the `guid`s of episodes. */
  playedEpisodes: string[];
  loadedEpisodes: string[];
  /**
   * Loading and loaded are separate lists. Taking an episode off this one does not enter it in
   * `loadedEpisodes`; that needs `addLoadedEpisode`.
   */
  currentlyLoading: string[];
  /**
   * The whole episode rather than its `guid`, so the player does not depend on the feed still
   * being stored. Undefined when the player is shut down.
   */
  currentEpisode?: PodcastEpisode;
  isPlaying: boolean;
  isBuffering: boolean;
  /** The last choice put another episode into the player. */
  switchedEpisode: boolean;
  loadingPodcasts: boolean;
  largePlayer: boolean;
  /** Feeds with a new episode that the reader has not seen, by name. */
  updatedPodcasts: Record<string, PodcastUpdate>;
};

const defaults: PodcastsState = {
  feeds: {},
  startedEpisodes: {},
  playedEpisodes: [],
  loadedEpisodes: [],
  currentlyLoading: [],
  isPlaying: false,
  isBuffering: false,
  switchedEpisode: false,
  loadingPodcasts: false,
  largePlayer: false,
  updatedPodcasts: {},
};

/**
 * The text has its words in another order than the constant. Code that matches on the action type
 * should use the constant.
 */
export const STORE_PODCAST_PROGRESS = 'STORE_PROGRESS_PODCAST';

export const clearPodcasts = () => ({ type: 'CLEAR_PODCASTS' }) as const;
export const storePodcast = (name: string, podcastData: PodcastFeed) =>
  ({ type: 'STORE_PODCAST', value: { name, podcastData } }) as const;
export const storePodcastProgress = (guid: string, progress: number) =>
  ({ type: STORE_PODCAST_PROGRESS, value: { guid, progress } }) as const;
export const setCurrentEpisode = (value: PodcastEpisode) => ({ type: 'SET_CURRENT_EPISODE', value }) as const;
export const setSwitchedEpisode = (value: boolean) => ({ type: 'SET_SWITCHED_EPISODE', value }) as const;
export const setIsPlaying = (value: boolean) => ({ type: 'SET_IS_PLAYING', value }) as const;
export const setIsBuffering = (value: boolean) => ({ type: 'SET_IS_BUFFERING', value }) as const;
/**
 * The spelling of this type and of the one for the large player is repeated in the reducer; change
 * both places together.
 */
export const toggleIsPlaying = () => ({ type: 'TOOGLE_IS_PLAYING' }) as const;
export const shutdownPlayer = () => ({ type: 'SHUTDOWN_PLAYER' }) as const;
export const toggleLargePlayer = () => ({ type: 'TOOGLE_LARGE_PLAYER' }) as const;
export const setLoadingPodcasts = (value: boolean) => ({ type: 'SET_LOADING_PODCASTS', value }) as const;
export const pushCurrentlyLoading = (guid: string) => ({ type: 'PUSH_CURRENTLY_LOADING', value: guid }) as const;
export const popCurrentlyLoading = (guid: string) => ({ type: 'POP_CURRENTLY_LOADING', value: guid }) as const;
export const addLoadedEpisode = (guid: string) => ({ type: 'ADD_LOADED_EPISODE', value: guid }) as const;
export const removeLoadedEpisode = (guid: string) => ({ type: 'REMOVE_LOADED_EPISODE', value: guid }) as const;
export const pushListenedEpisode = (guid: string) => ({ type: 'PUSH_LISTENED_EPISODE', value: guid }) as const;
export const markPodcastUpdated = (podcastName: string, updateInfo: PodcastUpdate) =>
  ({ type: 'MARK_PODCAST_UPDATED', value: { podcastName, updateInfo } }) as const;
export const clearPodcastUpdated = (podcastName: string) =>
  ({ type: 'CLEAR_PODCAST_UPDATED', value: podcastName }) as const;

/**
 * Just the fields that are replaced as a whole. Actions that depend on the earlier state have
 * their own case in the reducer.
 */
const fields = {
  SET_SWITCHED_EPISODE: 'switchedEpisode',
  SET_IS_PLAYING: 'isPlaying',
  SET_IS_BUFFERING: 'isBuffering',
  SET_LOADING_PODCASTS: 'loadingPodcasts',
} as const;

export type PodcastsAction =
  | FieldAction<PodcastsState, typeof fields>
  | ReturnType<
      | typeof clearPodcasts
      | typeof storePodcast
      | typeof storePodcastProgress
      | typeof setCurrentEpisode
      | typeof toggleIsPlaying
      | typeof shutdownPlayer
      | typeof toggleLargePlayer
      | typeof pushCurrentlyLoading
      | typeof popCurrentlyLoading
      | typeof addLoadedEpisode
      | typeof removeLoadedEpisode
      | typeof pushListenedEpisode
      | typeof markPodcastUpdated
      | typeof clearPodcastUpdated
    >;

export function podcasts(state = defaults, action: PodcastsAction): PodcastsState {
  switch (action.type) {
    case 'CLEAR_PODCASTS':
      // Only the feeds go; positions, played and loaded episodes stay. With no feeds stored, the
      // same state comes back. The fallbacks here and below also accept a state that lacks the
      // collection.
      return Object.keys(state.feeds ?? {}).length === 0 ? state : { ...state, feeds: {} };
    case 'STORE_PODCAST': {
      const { name, podcastData } = action.value;
      // The comparison is by content, so a feed that was fetched again without news keeps the
      // state object and wakes no subscriber.
      return deepEqual(state.feeds?.[name], podcastData)
        ? state
        : { ...state, feeds: { ...state.feeds, [name]: podcastData } };
    }
    // Hearing a played episode again makes it a started one: with `e` on the played list, progress
    // 5 gives `startedEpisodes` { e: 5 } and takes `e` off that list.
    case STORE_PODCAST_PROGRESS: {
      const { guid, progress } = action.value;
      return {
        ...state,
        startedEpisodes: { ...state.startedEpisodes, [guid]: progress },
        playedEpisodes: without(state.playedEpisodes, guid),
      };
    }
    case 'SET_CURRENT_EPISODE': {
      // Compared by content, so an equal copy of the current episode is no switch, and the object
      // already stored is kept. Playback starts in both cases.
      const switchedEpisode = !deepEqual(state.currentEpisode, action.value);
      const currentEpisode = switchedEpisode ? action.value : state.currentEpisode;
      return { ...state, currentEpisode, isPlaying: true, switchedEpisode };
    }
    case 'TOOGLE_IS_PLAYING':
      return { ...state, isPlaying: !state.isPlaying };
    case 'SHUTDOWN_PLAYER':
      // Position and player size are kept. A player that is already empty and still returns the
      // same state.
      return state.isPlaying || state.currentEpisode
        ? { ...state, isPlaying: false, currentEpisode: undefined }
        : state;
    case 'TOOGLE_LARGE_PLAYER':
      return { ...state, largePlayer: !state.largePlayer };
    case 'PUSH_CURRENTLY_LOADING':
      // A `guid` is appended without a look at the list, so it can stand there twice; a single pop
      // then removes both entries.
      return { ...state, currentlyLoading: [...(state.currentlyLoading ?? []), action.value] };
    case 'POP_CURRENTLY_LOADING':
      return { ...state, currentlyLoading: without(state.currentlyLoading, action.value) };
    case 'ADD_LOADED_EPISODE':
      return { ...state, loadedEpisodes: [...(state.loadedEpisodes ?? []), action.value] };
    case 'REMOVE_LOADED_EPISODE':
      // A deleted download loses its position too, but an episode that was heard stays on the
      // played list.
      return {
        ...state,
        loadedEpisodes: without(state.loadedEpisodes, action.value),
        startedEpisodes: withoutKey(state.startedEpisodes, action.value),
      };
    case 'PUSH_LISTENED_EPISODE':
      // The counterpart of storing progress: the episode joins the played list and its position
      // goes, so the next start has none to resume from.
      return {
        ...state,
        playedEpisodes: [...(state.playedEpisodes ?? []), action.value],
        startedEpisodes: withoutKey(state.startedEpisodes, action.value),
      };
    case 'MARK_PODCAST_UPDATED': {
      const { podcastName, updateInfo } = action.value;
      // The newer entry replaces the earlier one for that feed as a whole; other feeds keep
      // theirs.
      return { ...state, updatedPodcasts: { ...state.updatedPodcasts, [podcastName]: updateInfo } };
    }
    case 'CLEAR_PODCAST_UPDATED':
      return { ...state, updatedPodcasts: withoutKey(state.updatedPodcasts, action.value) };
    default:
      return reduceField(state, fields, action);
  }
}

/**
 * Removes every occurrence, and returns the list itself when there is none, so its reference
 * changes only with its content. The default covers a list that is undefined.
 */
function without(list: string[] = [], guid: string): string[] {
  return list.includes(guid) ? list.filter((item) => item !== guid) : list;
}

/**
 * Copies all entries but one and leaves the given map untouched, as a reducer must. A key that is
 * not there gives back the same map.
 */
function withoutKey<Value>(map: Record<string, Value> = {}, key: string): Record<string, Value> {
  if (!(key in map)) return map;
  const { [key]: _removed, ...rest } = map;
  return rest;
}
