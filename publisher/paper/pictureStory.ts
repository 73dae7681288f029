/*
 * Makes a fixed series of captioned pictures for one article, with numbers drawn from a seed that
 * contains the article's id.
 */
import { pictureId } from './draw/picture';
import type { SceneName } from './draw/scenes/allScenes';
import { createRandom } from './random';
import type { Picture } from './types';

const views: [SceneName, string][] = [
  ['river', 'An der Brahle steht am Morgen noch der Nebel.'],
  ['market', 'Auf dem Markt gibt es heute nur ein Thema.'],
  ['roofs', 'Der Blick vom Kirchturm reicht bis an die Küste.'],
  ['people', 'Viele sind gekommen, manche zum ersten Mal.'],
  ['bridge', 'Über die alte Brücke geht es zurück in die Stadt.'],
  ['sea', 'Am Abend wird es ruhig.'],
];

/** What the photographer brought along besides the printed picture. */
export const pictureStory = (articleId: string): Picture[] => {
  const random = createRandom(`${articleId}pictures`);
  const ratio = 1.5;
  // Each view takes one number in list order, so a view inserted in the middle changes the
  // pictures of those after it.
  return views.map(([scene, caption]) => ({
    id: pictureId(scene, random.int(1, 999_999), ratio),
    caption,
    credit: 'Illustration: Atelier Nordlicht',
    ratio,
  }));
};
