/*
 * Paints a show's square JPEG cover: the show's colour fills the square, its scene picture covers
 * the top, and the title stands in white below.
 */
import { paintImage } from '../paper/draw/imagePainter';
import { rect } from '../paper/draw/marks';
import { pictureId, pictureMark } from '../paper/draw/picture';
import type { Show } from './shows';

const SIDE = 600;
const BAND = 150;

/** A picture over a band with the podcast's name. */
export function paintCover({ title, scene, color }: Show): Promise<Uint8Array> {
  // The ratio 600 / 450 is 4:3, the same as the box, so both must change together.
  const picture = pictureMark(pictureId(scene, 11, SIDE / (SIDE - BAND)), {
    x: 0,
    y: 0,
    width: SIDE,
    height: SIDE - BAND,
  });
  return paintImage({
    width: SIDE,
    height: SIDE,
    scale: 1,
    format: 'jpeg',
    marks: [
      { kind: 'path', d: rect(0, 0, SIDE, SIDE), fill: color },
      picture,
      {
        kind: 'text',
        text: title,
        x: SIDE / 2,
        y: SIDE - 52,
        font: 'Times-Bold',
        size: 68,
        color: '#fff',
        align: 'center',
      },
    ],
  });
}
