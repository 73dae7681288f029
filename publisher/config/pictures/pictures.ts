/*
 * Paints the static pictures that the configuration names and returns them as encoded bytes. The
 * exported map leads from a file name to a painter, which runs only when called and gets the
 * newspaper, though just some of them use its name. Most describe a picture as a list of marks and
 * leave the drawing to the shared painters; the stamp and the logo draw on a canvas themselves.
 * The ending of a name and the format its painter writes are kept in step by hand.
 */
import type { SKRSContext2D } from '@napi-rs/canvas';
import { drawerFront } from '../../online/weather/pictures';
import { paintImage } from '../../paper/draw/imagePainter';
import { type Mark, rect } from '../../paper/draw/marks';
import { paintPdf } from '../../paper/draw/pdfPainter';
import { pictureMark } from '../../paper/draw/picture';
import type { Paper } from '../../paper/types';
import { type Shape, shapes } from '../icons/shapes';

/**
 * Must stay a six-digit hex colour, because `stamp` appends two digits of alpha to it. It repeats
 * the light `accent` of the palette, so the two have to be changed together.
 */
const accent = '#0f5c66';
/**
 * Used for both the PNG and the PDF of the missing page, so the two keep the same proportions.
 */
const missingPage = { width: 720, height: 1020 };

function missingPageMarks(name: string): Mark[] {
  const { width, height } = missingPage;
  // The size also picks the typeface: above 30 it is bold Times, as for 46 and 64, otherwise
  // Helvetica, as for 29. Raising the small lines past 30 would change their face as well.
  const line = (text: string, y: number, size: number, color: string): Mark => ({
    kind: 'text',
    text,
    x: width / 2,
    y,
    font: size > 30 ? 'Times-Bold' : 'Helvetica',
    size,
    color,
    align: 'center',
  });
  return [
    { kind: 'path', d: rect(0, 0, width, height), fill: '#f6f3ec' },
    line(name, 120, 46, '#1c1c1c'),
    { kind: 'path', d: rect(60, 160, width - 120, 1.5), fill: accent },
    line('Diese Seite', 440, 64, '#1c1c1c'),
    line('fehlt gerade.', 512, 64, '#1c1c1c'),
    // Large enough to be read on a phone without zoom.
    line('Sie kommt, sobald Sie die', 590, 29, '#5c5c5c'),
    line('Ausgabe wieder öffnen.', 630, 29, '#5c5c5c'),
  ];
}

/** An icon on a square in the newspaper's colour. */
async function stamp(shape: Shape | undefined): Promise<Uint8Array> {
  const { createCanvas, Path2D } = await import('@napi-rs/canvas');
  const canvas = createCanvas(480, 480);
  const context: SKRSContext2D = canvas.getContext('2d');
  context.fillStyle = `${accent}e0`;
  context.fillRect(0, 0, 480, 480);
  // Icons are drawn on a square of 24, and 24 × 20 = 480 fills the canvas. The background is
  // painted before this, in plain pixels. The pen grows as well: 1.7 becomes 34 pixels.
  context.scale(20, 20);
  context.strokeStyle = '#ffffff';
  context.lineWidth = 1.7;
  context.lineCap = 'round';
  context.lineJoin = 'round';
  // Only shapes given as a string are stroked. With any other value the path is empty and the
  // square stays plain.
  context.stroke(new Path2D(typeof shape === 'string' ? shape : ''));
  return canvas.encode('png');
}

/** The masthead's name alone, on nothing, cut to its letters. */
async function logo(name: string, color = '#000000'): Promise<Uint8Array> {
  // The painter brings the newspaper's typeface into the canvas.
  await paintImage({ width: 1, height: 1, scale: 1, marks: [], format: 'png' });
  const { createCanvas } = await import('@napi-rs/canvas');
  const canvas = createCanvas(900, 180);
  const context = canvas.getContext('2d');
  context.font = '150px PaperTimesBold';
  context.textAlign = 'center';
  context.fillStyle = color;
  // The last argument limits the width: a longer name is squeezed to 890 pixels, which leaves 5 at
  // each side of the canvas.
  context.fillText(name, 450, 128, 890);
  return canvas.encode('png');
}

const landscape = (picture: string, width: number, height: number) => {
  const marks = [pictureMark(picture, { x: 0, y: 0, width, height })];
  return paintImage({ width, height, scale: 1, marks, format: 'jpeg' });
};

/** The newspaper's ad for itself, over an evening sky. */
const banner = ({ name }: Paper) => {
  const width = 1200;
  const height = 400;
  // The limit for bold is 50 here, not 30 as on the missing page, so the headline of 76 is bold
  // while the line of 36 stays in Helvetica.
  const line = (text: string, y: number, size: number): Mark => ({
    kind: 'text',
    text,
    x: 60,
    y,
    font: size > 50 ? 'Times-Bold' : 'Helvetica',
    size,
    color: '#ffffff',
    align: 'left',
  });
  const marks: Mark[] = [
    pictureMark('hills-575-300', { x: 0, y: 0, width, height }),
    line('Zwei Wochen gratis lesen', 95, 76),
    line(`Die ${name} auf Telefon und Tablet`, 150, 36),
  ];
  return paintImage({ width, height, scale: 1, marks, format: 'jpeg' });
};

/** Static files of the configuration, by name. */
export const pictures: Record<string, (paper: Paper) => Promise<Uint8Array>> = {
  'logo.png': ({ name }) => logo(name),
  'logo-hell.png': ({ name }) => logo(name, '#ffffff'),
  'verweis.png': () => stamp(shapes.link),
  'pageNotFound.png': ({ name }) =>
    paintImage({ ...missingPage, scale: 0.5, marks: missingPageMarks(name), format: 'png' }),
  'pageNotFound.pdf': ({ name }) =>
    paintPdf({ ...missingPage, title: 'Fehlende Seite', author: name, marks: missingPageMarks(name) }),
  'willkommen.jpg': () => landscape('hills-7-50', 900, 1600),
  'willkommen-quer.jpg': () => landscape('hills-7-178', 1600, 900),
  'anzeige.jpg': banner,
  'angebot.jpg': () => landscape('hills-19-300', 1200, 400),
  'medien.jpg': () => landscape('harbour-5-300', 1200, 400),
  'wanderkarte.jpg': () => landscape('hills-23-150', 900, 600),
  'wetterlade.png': () => drawerFront(1400, accent),
  'hilfe.jpg': () => landscape('hills-31-150', 900, 600),
};
