/*
 * Serves the weather report and the pictures that belong to it. The report is written anew for
 * each request, while icons and films are passed to the press files as a name and a function that
 * paints them. A code or name that no sky has gets undefined instead of a picture.
 */
import { file, xml } from '../../http/answers';
import type { Routes } from '../../http/types';
import type { Newsroom } from '../../newsroom';
import type { PressFiles } from '../../pressFiles';
import { weatherFeed } from './feed';
import { movingSky, skyIcon } from './pictures';
import { isSkyCode, skies } from './skies';

/** The weather service, and the newspaper's pictures for what it tells. */
export function weatherRoutes({ clock, editions, opened }: Newsroom, files: PressFiles): Routes {
  return {
    'GET /online/wetter.xml': ({ url }) => {
      const days = Number(url.searchParams.get('tage')) || 7;
      const feed = weatherFeed(editions[0]?.title ?? '', clock, url.origin, days);
      // The time of change is cut to the full hour, so 14:37 counts as 14:00 and stays the same
      // until 15:00.
      return xml(feed, new Date(clock.now().setMinutes(0, 0, 0)));
    },
    'GET /config/weather/:code.png': async ({ params }) => {
      // Text that is no number becomes NaN, which is not among the codes and is turned down below.
      const code = Number(params.code);
      if (!isSkyCode(code)) return undefined;
      return file(`${code}.png`, await files.kept(`weather/${code}.png`, () => skyIcon(skies[code])), opened);
    },
    'GET /config/weatherAnimated/:name.gif': async ({ params: { name = '' } }) => {
      // The ending is dropped only for the search. It stays in the kept name, so `regen` and
      // `regen_night` are two films.
      const sky = Object.values(skies).find((candidate) => name.replace('_night', '') === candidate.name);
      if (!sky) return undefined;
      const film = await files.kept(`weather/${name}.gif`, () => movingSky(sky, name.endsWith('_night')));
      return file(`${name}.gif`, film, opened);
    },
  };
}
