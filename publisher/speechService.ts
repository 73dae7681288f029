import { file, json, refused, typeOf } from './http/answers';
import { htmlPage } from './http/htmlPage';
import type { Routes } from './http/types';
import { ringBells } from './podcasts/sound';
import type { PressFiles } from './pressFiles';

const KEY = 'morgenglocke';

/** Shows the player in the frame that the app has made for it. */
const frameScript = `for (const frame of document.querySelectorAll('#speechkit-io-iframe')) {
  frame.src = frame.dataset.src;
  frame.style.display = 'block';
}`;

const player = `<style>body { display: block; min-height: 0; } audio { display: block; width: 100%; height: 52px; }</style>
<audio controls src="../../ton.wav"></audio>`;

/** The service that reads articles aloud: what it has of an article, its player, and the script for the player's frame. */
export const speechServiceRoutes = (files: PressFiles, edited: Date): Routes => ({
  'GET /sprachdienst/v1/projects/:project/content/:article': ({ params, headers }) =>
    headers['x-api-key'] === KEY
      ? json({ id: `${params.project}-${params.article}` })
      : refused(401, 'Der Schlüssel stimmt nicht.'),
  'GET /sprachdienst/player/e/:id': ({ params }) => ({
    type: typeOf('.html'),
    body: htmlPage(`Artikel ${params.id}`, player),
  }),
  'GET /sprachdienst/iframe-helper.js': () => ({ type: typeOf('.js'), body: frameScript }),
  'GET /sprachdienst/ton.wav': async () =>
    file('ton.wav', await files.kept('sprachdienst.wav', async () => ringBells('sprachdienst', 12)), edited),
});
