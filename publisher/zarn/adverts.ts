/*
 * Draws the newspaper's own adverts as JPEG motifs for screens or as a PDF for print. An advert is
 * plain data, and marks turns it into a list of shapes, texts and one picture, measured from the
 * width and height alone. drawAdvert picks the size for a type, lays the advert out once for it
 * and hands the marks to the image or the PDF painter. Nothing is kept between calls.
 */
import { paintImage } from '../paper/draw/imagePainter';
import { type Mark, rect } from '../paper/draw/marks';
import { paintPdf } from '../paper/draw/pdfPainter';
import { pictureMark } from '../paper/draw/picture';

/** `page` is the one of the web site to which the advert leads. */
export type Advert = {
  id: string;
  number: number;
  title: string;
  lines: string[];
  offer: string;
  picture: string;
  page: string;
};

/** Width and height of each motif, in points. */
export const motifSizes: Record<string, [number, number]> = {
  smartphone_portrait: [400, 620],
  smartphone_landscape: [640, 360],
  tablet_portrait: [600, 700],
  tablet_landscape: [800, 600],
  desktop_portrait: [595, 842],
};
const printed: [number, number] = [595, 842];

export const adverts: Advert[] = [
  {
    id: 'fruehstueck',
    number: 4101,
    title: 'Frühstück mit Zeitung',
    lines: ['Sonnabends', 'liegt die Ruhe', 'im Briefkasten.'],
    offer: 'Zwei Wochen gratis lesen',
    picture: 'hills-41-150',
    page: 'angebot',
  },
  {
    id: 'wanderkarte',
    number: 4102,
    title: 'Wanderkarte Brahletal',
    lines: ['Zwölf Wege,', 'ein Tal,', 'keine Eile.'],
    offer: 'Karte für Abonnenten kostenlos',
    picture: 'hills-42-150',
    page: 'wanderkarte',
  },
  {
    id: 'nachtzug',
    number: 4103,
    title: 'Leserreise mit dem Nachtzug',
    lines: ['Abends ins Tal,', 'morgens', 'ans Meer.'],
    offer: 'Leserreise im Frühjahr',
    picture: 'hills-43-150',
    page: 'leserreise',
  },
];

/**
 * Lays out one advert from a single unit, the size of the type. At 640 by 360 the size is 640 / 16
 * = 40, the band for the offer is 68 high and 292 remain above it, with the picture in the right
 * half. At 400 by 620 the size is about 47, the band is 80, and the picture fills the lower 58
 * percent of the remaining 540, from about 227 down.
 */
function marks({ lines, offer, picture }: Advert, width: number, height: number): Mark[] {
  const isWide = width > height;
  const size = isWide ? width / 16 : width / 8.5;
  const band = size * 1.7;
  const free = height - band;
  const scene = isWide
    ? { x: width * 0.5, y: 0, width: width * 0.5, height: free }
    : { x: 0, y: free * 0.42, width, height: free * 0.58 };
  // Baselines lie 1.12 sizes apart: with a size of 40 they are at 68, 112.8 and 157.6. A fourth
  // line or a long one isn't wrapped or shrunk.
  const text = lines.map(
    (line, index): Mark => ({
      kind: 'text',
      text: line,
      x: size * 0.8,
      y: size * (1.7 + index * 1.12),
      font: 'Times-Bold',
      size,
      color: '#15323c',
    }),
  );
  // The marks go from back to front. On tablet_portrait the third baseline, at about 278, lies
  // below the picture's upper edge at about 244, so the lines have to come after the picture.
  return [
    { kind: 'path', d: rect(0, 0, width, height), fill: { from: '#f6e7c8', to: '#f2c9a1', y1: 0, y2: height } },
    pictureMark(picture, scene),
    ...text,
    { kind: 'path', d: rect(0, height - band, width, band), fill: '#15323c' },
    {
      kind: 'text',
      text: offer,
      x: width / 2,
      y: height - band / 2 + size * 0.17,
      font: 'Helvetica-Bold',
      size: size * 0.5,
      color: '#ffffff',
      align: 'center',
    },
  ];
}

/** `type` is one of the motifs, or "pdf" for the printed page. */
export function drawAdvert(advert: Advert, type: string): Promise<Uint8Array> {
  // "pdf" has no entry in motifSizes and so gets the printed size, as does any type that isn't
  // listed.
  const [width, height] = motifSizes[type] ?? printed;
  const content = marks(advert, width, height);
  if (type !== 'pdf') return paintImage({ width, height, scale: 2, marks: content, format: 'jpeg' });
  return paintPdf({ width, height, title: advert.title, author: 'Anzeigen', marks: content });
}
