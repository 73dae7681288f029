/*
 * Draws a list of marks onto a bitmap and returns the encoded image bytes. paintImage fills a
 * surface with white, scales it so that marks keep their page units, and hands the marks to paint,
 * which calls itself for groups. Marks are drawn in list order, so later ones cover earlier ones.
 * The library and its fonts are loaded at the first call and shared by the later ones.
 */
import { dirname, join } from 'node:path';
import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Font } from '../type/metrics';
import type { ImageFormat } from '../types';
import { libraryRequire } from './loadLibrary';
import type { Mark } from './marks';

/** Free look-alikes of the standard PDF fonts, with the same widths. */
const fontFiles: Record<Font, string> = {
  'Times-Roman': 'FoxitSerif.pfb',
  'Times-Bold': 'FoxitSerifBold.pfb',
  'Times-Italic': 'FoxitSerifItalic.pfb',
  Helvetica: 'LiberationSans-Regular.ttf',
  'Helvetica-Bold': 'LiberationSans-Bold.ttf',
};

/**
 * Registering and painting must both take the name from here, or the canvas would not find the
 * registered face; Times-Roman gives PaperTimesRoman.
 */
const family = (font: Font): string => `Paper${font.replace('-', '')}`;

type Canvas = typeof import('@napi-rs/canvas');
let canvas: Canvas | undefined;

function loadCanvas(): Canvas {
  const module: Canvas = libraryRequire('@napi-rs/canvas');
  const folder = join(dirname(libraryRequire.resolve('pdfjs-dist/package.json')), 'standard_fonts');
  for (const [font, file] of Object.entries(fontFiles)) {
    // A throw here leaves `canvas` unset, so the next call tries the loading again.
    if (!module.GlobalFonts.registerFromPath(join(folder, file), family(font as Font))) {
      throw new Error(`The font ${file} cannot be read`);
    }
  }
  return module;
}

function paint(context: SKRSContext2D, marks: Mark[], Path: Canvas['Path2D']): void {
  for (const mark of marks) {
    if (mark.kind === 'text') {
      context.font = `${mark.size}px ${family(mark.font)}`;
      context.fillStyle = mark.color;
      context.textAlign = mark.align ?? 'left';
      const gaps = mark.text.split(' ').length - 1;
      // Measured while word spacing is 0, hence the reset after drawing. Five words 180 wide with
      // a fill of 200 get 20 / 4 = 5px per gap; a single word has no gap and stays as it is.
      const spacing = mark.fill && gaps ? (mark.fill - context.measureText(mark.text).width) / gaps : 0;
      context.wordSpacing = `${spacing}px`;
      context.fillText(mark.text, mark.x, mark.y);
      context.wordSpacing = '0px';
    } else if (mark.kind === 'path') {
      const path = new Path(mark.d);
      context.globalAlpha = mark.opacity ?? 1;
      if (mark.fill) {
        if (typeof mark.fill === 'string') context.fillStyle = mark.fill;
        else {
          const gradient = context.createLinearGradient(0, mark.fill.y1, 0, mark.fill.y2);
          gradient.addColorStop(0, mark.fill.from);
          gradient.addColorStop(1, mark.fill.to);
          context.fillStyle = gradient;
        }
        context.fill(path);
      } else {
        context.strokeStyle = mark.stroke ?? '#000000';
        context.lineWidth = mark.lineWidth ?? 1;
        context.stroke(path);
      }
      // Text marks set no opacity, so a leftover value would fade the next one.
      context.globalAlpha = 1;
    } else if (mark.kind === 'group') {
      const { box, scale } = mark;
      // The clip, shift and scale hold for the children alone; restore takes them back.
      context.save();
      context.beginPath();
      context.rect(box.x, box.y, box.width, box.height);
      context.clip();
      context.translate(box.x, box.y);
      context.scale(scale, scale);
      paint(context, mark.draw(), Path);
      context.restore();
    }
  }
}

type Options = { width: number; height: number; scale: number; marks: Mark[]; format: ImageFormat };

export async function paintImage({ width, height, scale, marks, format }: Options): Promise<Uint8Array> {
  canvas ??= loadCanvas();
  const surface = canvas.createCanvas(Math.round(width * scale), Math.round(height * scale));
  const context = surface.getContext('2d');
  context.fillStyle = '#ffffff';
  context.fillRect(0, 0, surface.width, surface.height);
  context.scale(scale, scale);
  paint(context, marks, canvas.Path2D);
  const bytes = await (format === 'png' ? surface.encode('png') : surface.encode(format, 82));
  // Encoding runs in another thread, which crashes when the canvas is collected meanwhile. This keeps it until here
  // and frees its memory at once.
  surface.width = 0;
  return bytes;
}
