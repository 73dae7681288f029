import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { selectOwnFileInPlace } from '@/config/loading/namedFiles';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchStaticFile } from '@/files/cachedFetch/fetchToFile';
import { applog } from '@/foundation/log/applog';
import { buildLocalStaticFileUri, getStaticFolder } from '@/foundation/paths';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { documents } from '@/platform/documents';
import { batch } from '@/store/batch';
import {
  addLoadedEpisode,
  popCurrentlyLoading,
  pushCurrentlyLoading,
  removeLoadedEpisode,
  storePodcastProgress,
} from '@/store/slices/podcasts';
import type { AppThunk, RootState } from '@/store/types';

const log = applog.extend('podcasts');

/** Where an episode's sound goes when it is downloaded; nowhere if one of the publisher's own files lies there. */
export function selectEpisodeFile(state: RootState, { audioUrl }: PodcastEpisode): string | undefined {
  const url = selectGlobalUrl(state, audioUrl);
  return selectOwnFileInPlace(state, url) ? undefined : buildLocalStaticFileUri(url);
}

function selectOtherLoaded(state: RootState, episode: PodcastEpisode): PodcastEpisode[] {
  const { feeds, loadedEpisodes, currentEpisode } = state.podcasts;
  const loaded = new Set(loadedEpisodes);
  const episodes = Object.values(feeds ?? {}).flatMap((feed) => feed.episodes ?? []);
  if (currentEpisode) episodes.push(currentEpisode);
  return episodes.filter(({ guid }) => guid !== episode.guid && loaded.has(guid));
}

/** Files are named by the end of their address, so episodes may have to share one. */
function selectSharers(state: RootState, episode: PodcastEpisode): string[] {
  const file = selectEpisodeFile(state, episode);
  const sharers = selectOtherLoaded(state, episode).filter((other) => selectEpisodeFile(state, other) === file);
  return [...new Set(sharers.map(({ guid }) => guid))];
}

const withoutStamp = (file: string) => file.split('?')[0];

/**
 * The sound of a downloaded episode. Some hosts put a stamp behind the file's name and change it, while the file keeps the
 * name under which it came.
 */
export async function findEpisodeFile(state: RootState, episode: PodcastEpisode): Promise<string | undefined> {
  const file = selectEpisodeFile(state, episode);
  if (!file || (await documents.exists(file))) return file;
  const taken = new Set(selectOtherLoaded(state, episode).map((other) => selectEpisodeFile(state, other)));
  const stored = (await documents.list(getStaticFolder())).map((name) => getStaticFolder() + name);
  const earlier = stored.filter(
    (other) => withoutStamp(other) === withoutStamp(file) && !taken.has(other) && !selectOwnFileInPlace(state, other),
  );
  // Of several, nobody knows which one it is.
  return earlier.length === 1 ? earlier[0] : undefined;
}

/** Other episodes whose file is another one's now: they are no longer on the device, but keep where the reader was. */
const releaseSharers =
  (episode: PodcastEpisode): AppThunk =>
  (dispatch, getState) => {
    const { startedEpisodes } = getState().podcasts;
    for (const guid of selectSharers(getState(), episode)) {
      const position = startedEpisodes?.[guid];
      dispatch(removeLoadedEpisode(guid));
      if (position !== undefined) dispatch(storePodcastProgress(guid, position));
    }
  };

/** Brings an episode's sound onto the device. */
export const loadAudioFile =
  (episode: PodcastEpisode, isOnline: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { guid, audioUrl } = episode;
    dispatch(pushCurrentlyLoading(guid));
    try {
      const file = selectEpisodeFile(getState(), episode);
      const url = selectGlobalUrl(getState(), audioUrl);
      if (!file || !url) throw new Error('the episode names no file');
      if (selectSharers(getState(), episode).length > 0) {
        if (!isOnline) throw new Error('its file holds another episode');
        // The stored stamp belongs to the address, and would call the other episode's file current.
        await documents.remove(file);
        batch(() => dispatch(releaseSharers(episode)));
      }
      const result = await fetchStaticFile(url, {
        ...selectRequestSettings(getState()),
        online: isOnline,
        isLong: true,
      });
      if (result.status === 'failed') throw new Error(result.message);
      batch(() => {
        dispatch(releaseSharers(episode));
        dispatch(addLoadedEpisode(guid));
      });
    } catch (error) {
      log.warn(`episode ${guid} not downloaded: `, error);
    }
    dispatch(popCurrentlyLoading(guid));
  };

/** Takes an episode's sound off the device. */
export const deleteAudioFile =
  (episode: PodcastEpisode): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const file = await findEpisodeFile(getState(), episode);
      if (file) await documents.remove(file);
    } catch (error) {
      log.warn(`episode ${episode.guid} not deleted: `, error);
      return;
    }
    batch(() => {
      dispatch(releaseSharers(episode));
      dispatch(removeLoadedEpisode(episode.guid));
    });
  };
