/*
 * Answers requests for feeds, covers and sounds. An unknown show or file name yields undefined
 * instead of an answer. Feeds are written anew with the podcasts' own date, while covers and
 * sounds go through the file cache and carry the fixed date handed in.
 */
import { file, xml } from '../http/answers';
import type { Routes } from '../http/types';
import type { PressFiles } from '../pressFiles';
import { paintCover } from './cover';
import type { Podcasts } from './podcasts';
import { ringBells } from './sound';

export function podcastRoutes(podcasts: Podcasts, files: PressFiles, edited: Date): Routes {
  const sound = async (id: string | undefined, path: string) => {
    const show = podcasts.show(id);
    // The episode must exist before anything is made, so invented paths leave no files in the
    // cache.
    const episode = show && podcasts.findSound(show, path);
    if (!show || !episode) return undefined;
    // Both the cache name and the seed of the tune. The number runs on through the seasons, so it
    // is unique within a show.
    const name = `${show.id}-${episode.number}`;
    const bytes = await files.kept(`podcasts/${name}.wav`, async () => ringBells(name, episode.seconds));
    return file(path, bytes, edited);
  };
  return {
    'GET /podcasts/:show.xml': ({ url, params }) => {
      const show = podcasts.show(params.show);
      if (!show) return undefined;
      const { body, modified } = podcasts.feed(show, url.origin);
      return xml(body, modified);
    },
    'GET /podcasts/:show/:name.jpg': async ({ params }) => {
      const show = podcasts.show(params.show);
      if (!show || params.name !== show.id) return undefined;
      return file(`${show.id}.jpg`, await files.kept(`podcasts/${show.id}.jpg`, () => paintCover(show)), edited);
    },
    'GET /podcasts/:show/:name.wav': ({ params }) => sound(params.show, `${params.name}.wav`),
    'GET /podcasts/:show/:season/:name.wav': ({ params }) => sound(params.show, `${params.season}/${params.name}.wav`),
  };
}
