import { escapeXml } from './http/escapeXml';
import { pictureId } from './paper/draw/picture';
import type { SceneName } from './paper/draw/scenes/allScenes';
import type { Article, Picture } from './paper/types';

/** What a story has online and not in print. The numbers are its place in the issue. */
type Extra = (article: Article, others: Article[]) => Partial<Article>;

const paragraph = (text: string) => `<p>${escapeXml(text)}</p>`;
const text = ({ paragraphs }: Article) => paragraphs.map(paragraph).join('');

const photo = (scene: SceneName, seed: number, ratio: number, caption: string): Picture => ({
  id: pictureId(scene, seed, ratio),
  caption,
  credit: 'Illustration: Atelier Nordlicht',
  ratio,
});

/** Subheads, a list and a quote between the paragraphs, and more pictures. */
const illustrated: Extra = ({ paragraphs: [first = '', ...rest], pictures }) => ({
  pictures: [
    ...pictures.slice(0, 1),
    photo('town', 4101, 1.5, 'Die Gassen sind an diesem Morgen noch leer.'),
    photo('people', 4102, 0.8, 'Viele kamen zu Fuß.'),
  ].slice(0, 3),
  html: [
    paragraph(first),
    '<h3>Was jetzt wichtig ist</h3>',
    '<ul><li>Die Sprechstunde ist am <b>Donnerstag von 14 - 17 Uhr</b>.</li>',
    '<li>Wer etwas beitragen will, schreibt bis zum Monatsende.</li>',
    '<li>Der Eintritt bleibt frei.</li></ul>',
    ...rest.slice(0, 1).map(paragraph),
    '<blockquote><p>Man muss nicht alles neu machen. Aber man darf es sich <i>neu ansehen</i>.</p></blockquote>',
    '<h3>Wie es weitergeht</h3>',
    ...rest.slice(1).map(paragraph),
  ].join(''),
});

/** No picture, but figures, and links of every kind. */
const tabled: Extra = (article) => ({
  pictures: [],
  html: [
    text(article),
    '<h3>Die Zahlen</h3>',
    '<table><tr><th>Ort</th><th>2025</th><th>2026</th></tr>',
    '<tr><td>Birkenfurt</td><td>1 204 500</td><td>1 310 000</td></tr>',
    '<tr><td>Wellhafen</td><td>880 200</td><td>905 750</td></tr>',
    '<tr><td>Oberlauen</td><td>96 400</td><td>101 300</td></tr></table>',
    '<h3>Fragen an die Redaktion</h3>',
    '<p>Schreiben Sie an <a href="redaktion@morgenglocke.example">die Redaktion</a> oder rufen Sie an: 04921 770 880. ',
    'Mehr steht auf <a href="http://tidegram.localhost/konto/wanderkarte">unserer Wanderkarte</a> und unter ',
    'www.morgenglocke.example. Das Wetter finden Sie auf ',
    '<a href="#" data-fcms-epaper_channel-action="gotoPage" data-fcms-epaper_channel-action-args="5">Seite 5</a>.</p>',
  ].join(''),
});

/** A box beside the story, and a video. */
const boxed: Extra = ({ paragraphs: [first = '', ...rest] }) => ({
  audioProject: '4711',
  html: [
    paragraph(first),
    '<p class="Infobox"><b>Gut zu wissen.</b> Das Archiv der Morgenglocke reicht zehn Jahre zurück. ',
    'Wer einen Artikel sucht, findet ihn über die Suche.</p>',
    ...rest.slice(0, 1).map(paragraph),
    '<youtubevideo><iframe src="https://www.youtube.com/embed/morgenglocke1"></iframe></youtubevideo>',
    ...rest.slice(1).map(paragraph),
  ].join(''),
});

const LONG = 40_000;

/** A reader of all stories of the day, as long as a chapter of a book. */
const endless: Extra = (article, others) => {
  const parts = [text(article), '<h3>Donaudampfschifffahrtsgesellschaftskapitänsmützenabzeichenverleihung</h3>'];
  let length = parts.join('').length;
  for (let index = 0; length < LONG; index++) {
    const other = others[index % others.length];
    if (!other) break;
    const part = `<h3>${escapeXml(other.title)}</h3>${text(other)}`;
    parts.push(part);
    length += part.length;
  }
  return { html: parts.join('') };
};

const extras: Record<number, Extra> = { 2: illustrated, 3: tabled, 4: boxed, 6: endless };

/** The stories of an issue as they stand on the web site, where some have more than there is room for in print. */
export const goOnline = (articles: Article[]): Article[] =>
  articles.map((article, index) => ({ ...article, ...extras[index + 1]?.(article, articles) }));
