/*
 * Serves the two ads that stand between article texts, a painted picture and a small HTML page,
 * and the offer page they lead to. The picture is painted through the file store, while the page
 * is written for each request from the edition and scale in its address. A scale of 2 gives text
 * of 26px and a gap of 8px; a missing or unreadable scale counts as 1.
 */
import { file, typeOf } from './http/answers';
import { escapeXml } from './http/escapeXml';
import { htmlPage } from './http/htmlPage';
import type { Routes } from './http/types';
import { adCopies } from './paper/ads';
import { setAd } from './paper/draw/ad';
import { paintImage } from './paper/draw/imagePainter';
import type { PressFiles } from './pressFiles';

/**
 * The first ad becomes the picture, the second the page, so the order of the copies decides what
 * is shown.
 */
const [pictured, written] = adCopies;
/**
 * The same size as in the app's ad configuration. The label in the picture has its place written
 * out, at half the width and 8 above the lower edge, and has to be moved along when this box
 * changes.
 */
const box = { x: 0, y: 0, width: 300, height: 250 };

const drawPicture = () =>
  paintImage({
    width: box.width,
    height: box.height,
    scale: 3,
    marks: [
      ...setAd({ id: 'artikel', title: pictured?.title ?? '', link: '', box }),
      // On a printed page the word stands outside of the box.
      { kind: 'text', text: 'Anzeige', x: 150, y: 242, font: 'Helvetica', size: 8, color: '#ffffff', align: 'center' },
    ],
    format: 'jpeg',
  });

/** A page as large as its place: the app says by how much it grows. */
const page = (edition: string, scale: number) => `<!doctype html>
<html lang="de"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>Anzeige</title>
<style>
  body { margin: 0; height: 100vh; display: grid; place-content: center; gap: ${4 * scale}px; text-align: center;
    background: ${written?.color}; color: #fff; font: ${13 * scale}px/1.3 system-ui, sans-serif; }
  a { color: #ffe2a0; font: 700 ${17 * scale}px/1.2 Georgia, serif; text-decoration: none; }
</style>
<body data-edition="${escapeXml(edition)}" data-scale="${scale}">
<a href="/anzeigen/angebot" target="_blank">${escapeXml(written?.claim ?? '')}</a>
<span>Anzeige · ${escapeXml(written?.title ?? '')}</span></body></html>`;

/** The server of the ads between the texts of articles. */
export const articleAdRoutes = (files: PressFiles, edited: Date): Routes => ({
  'GET /anzeigen/bild.jpg': async () => file('bild.jpg', await files.kept('articleAds/bild.jpg', drawPicture), edited),
  'GET /anzeigen/seite': ({ url: { searchParams } }) => ({
    type: typeOf('.html'),
    body: page(searchParams.get('ausgabe') ?? '', Number(searchParams.get('massstab')) || 1),
  }),
  'GET /anzeigen/angebot': () => ({
    type: typeOf('.html'),
    body: htmlPage('Angebot der Woche', '<main><h1>Angebot der Woche</h1><p>Nur in der Morgenglocke.</p></main>'),
  }),
});
