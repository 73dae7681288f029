/*
 * Serves a fixed set of picture galleries: a JSON list, an HTML page for each gallery and the JPEG
 * pictures that both point to. A picture's address carries only a scene and the shared seed, and
 * the picture route completes that to a picture id. List, pages and picture route therefore have
 * to agree on how a name is built.
 */
import { addDays, type Clock } from './clock';
import { fontStyles } from './config/fonts';
import { file, json, typeOf } from './http/answers';
import { escapeXml } from './http/escapeXml';
import type { Routes } from './http/types';
import { pictureId, readPictureId } from './paper/draw/picture';
import type { SceneName } from './paper/draw/scenes/allScenes';
import type { PressFiles } from './pressFiles';

/**
 * The id is the last part of the page's address, and the first scene supplies the thumbnail in the
 * list.
 */
type Gallery = { id: string; title: string; scenes: SceneName[] };

/**
 * A gallery's position sets its date, so inserting one makes those behind it older.
 */
const galleries: Gallery[] = [
  {
    id: 'hafenfest',
    title: 'Hafenfest in Wellhafen: Segel, Musik und ein Kran in Gelb',
    scenes: ['harbour', 'festival', 'sea'],
  },
  { id: 'erster-schnee', title: 'Der erste Schnee im Hochmoos', scenes: ['snow', 'forest', 'mountains'] },
  { id: 'markt', title: 'Ein Samstag auf dem Markt', scenes: ['market', 'people', 'plate'] },
  { id: 'bruecken', title: 'Sieben Brücken über die Brahle', scenes: ['bridge', 'river', 'train'] },
  { id: 'gaerten', title: 'Offene Gärten in Oberlauen', scenes: ['garden', 'field', 'cat'] },
  { id: 'daecher', title: 'Birkenfurt von oben', scenes: ['roofs', 'town', 'church'] },
];

const WIDTH = 1200;
const seed = 17;

/** The web site's picture galleries: a list, its pages and the pictures. */
export function galleryRoutes(files: PressFiles, clock: Clock, edited: Date): Routes {
  // Dates move along with the clock: the first gallery is from yesterday, the second from 4 days
  // ago, the sixth from 16 days ago.
  const day = (index: number) => addDays(clock.today(), -3 * index - 1);
  return {
    'GET /galerien/liste.json': ({ url }) =>
      json(
        galleries.map(({ id, title, scenes: [first] }, index) => ({
          title,
          thumbnail: `${url.origin}/galerien/${first}-${seed}.jpg`,
          link: `${url.origin}/galerien/${id}`,
          date: `${day(index)} 12:00:00`,
          date_readable: day(index).split('-').reverse().join('.'),
        })),
      ),
    'GET /galerien/:picture.jpg': async ({ params: { picture = '' } }) => {
      // The address harbour-17.jpg becomes the id harbour-17-150. If readPictureId turns the id
      // down, the route gives no answer and no picture is requested.
      const id = `${picture}-150`;
      return readPictureId(id) && file(`${picture}.jpg`, await files.picture(id, WIDTH), edited);
    },
    'GET /galerien/:id': ({ params }) => {
      const gallery = galleries.find(({ id }) => id === params.id);
      if (!gallery) return undefined;
      const pictures = gallery.scenes.map((scene) => {
        // Cuts off the ending that the picture route adds again; left in place, it would appear
        // twice in the id.
        const name = pictureId(scene, seed, 1.5).replace(/-150$/, '');
        return `<img src="/galerien/${name}.jpg" alt="">`;
      });
      return {
        type: typeOf('.html'),
        body: `<!doctype html>
<html lang="de"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeXml(gallery.title)}</title>
<style>
  body { margin: 0 auto; max-width: 900px; padding: 16px; background: #101416; color: #f2efe8; }
  ${fontStyles()}
  h1 { font: 28px/1.2 'Morgenglocke Titel', serif; margin: 0 0 16px; }
  img { display: block; width: 100%; margin-bottom: 12px; border-radius: 6px; }
</style>
<h1>${escapeXml(gallery.title)}</h1>
${pictures.join('\n')}
</html>`,
      };
    },
  };
}
