/*
 * Turns an ad into marks for drawing. The box is split between a picture and a coloured field, the
 * size of the type follows from the field, and the lines are stacked around its middle. The ground
 * and the picture come first in the list, then the texts, and last a link over the whole box.
 */
import { adCopies } from '../ads';
import { wrap } from '../type/wrap';
import type { Ad } from '../types';
import { type Mark, rect } from './marks';
import { pictureId, pictureMark } from './picture';

/** A picture above a coloured field with the message; flat boxes have the two side by side. */
export function setAd(ad: Ad): Mark[] {
  const copy = adCopies.find(({ title }) => title === ad.title);
  // An ad whose title has no copy leaves its box empty, without even a link.
  if (!copy) return [];
  const { x, y, width, height } = ad.box;
  // A box of 300 by 150 is flat, as 300 > 225: the picture gets 126 of the width and the field
  // 174.
  const flat = width > height * 1.5;
  const scene = pictureId(copy.scene, copy.title.length * 7, 1);
  const picture = flat
    ? { x, y, width: width * 0.42, height }
    : { x, y, width, height: height * (height > 500 ? 0.62 : 0.5) };
  const field = flat
    ? { x: x + picture.width, y, width: width - picture.width, height }
    : { x, y: y + picture.height, width, height: height - picture.height };
  // The tighter side decides: a field of 174 by 150 gives 18.3 from the width and 24.2 from the
  // height, so 18.3. The lower limit of 9.5 holds even where the field is too small for it.
  const size = Math.max(9.5, Math.min(field.width / 9.5, field.height / 6.2, 46));
  const claim = wrap(copy.claim, { font: 'Times-Bold', size, width: field.width - size * 1.6 });
  const center = field.x + field.width / 2;
  // The 1.9 sizes reserve room for the lines below the claim.
  const textHeight = claim.length * size * 1.08 + size * 1.9;
  // Text hangs on its baseline, hence the 0.8. With two lines of size 20 the block is 81.2 high;
  // in a field of 150 it starts at 34.4 and the first baseline is at 50.4.
  let baseline = field.y + (field.height - textHeight) / 2 + size * 0.8;
  const marks: Mark[] = [{ kind: 'path', d: rect(x, y, width, height), fill: copy.color }, pictureMark(scene, picture)];
  for (const line of claim) {
    marks.push({
      kind: 'text',
      text: line.text,
      x: center,
      y: baseline,
      font: 'Times-Bold',
      size,
      color: '#ffffff',
      align: 'center',
    });
    baseline += size * 1.08;
  }
  const small = Math.max(7, size * 0.46);
  baseline += size * 0.25;
  marks.push(
    {
      kind: 'text',
      text: copy.title,
      x: center,
      y: baseline,
      font: 'Helvetica-Bold',
      size: small * 1.3,
      color: '#ffe2a0',
      align: 'center',
    },
    {
      kind: 'text',
      text: copy.detail,
      x: center,
      y: baseline + small * 1.6,
      font: 'Helvetica',
      size: small,
      color: '#ffffff',
      align: 'center',
    },
    {
      kind: 'text',
      text: 'Anzeige',
      x: x + width - 3,
      y: y - 2.5,
      font: 'Helvetica',
      size: 5.5,
      color: '#8a8a8a',
      align: 'right',
    },
    { kind: 'link', box: ad.box, url: ad.link },
  );
  return marks;
}
