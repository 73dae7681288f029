import { adCopies } from '../ads';
import { wrap } from '../type/wrap';
import type { Ad } from '../types';
import { type Mark, rect } from './marks';

export function setAd(ad: Ad): Mark[] {
  const copy = adCopies.find(({ title }) => title === ad.title);
  if (!copy) return [];
  const { x, y, width, height } = ad.box;
  const [dark, light] = copy.colors;
  const center = x + width / 2;
  const size = Math.min(26, width / 9);
  const marks: Mark[] = [{ kind: 'path', d: rect(x, y, width, height), fill: light }];
  let baseline = y + height / 2 - size;
  for (const line of wrap(copy.claim, { font: 'Times-Italic', size: size * 0.7, width: width - 30 })) {
    marks.push({
      kind: 'text',
      text: line.text,
      x: center,
      y: baseline,
      font: 'Times-Italic',
      size: size * 0.7,
      color: dark,
      align: 'center',
    });
    baseline += size * 0.85;
  }
  marks.push({
    kind: 'text',
    text: copy.title,
    x: center,
    y: baseline + size * 0.6,
    font: 'Helvetica-Bold',
    size,
    color: dark,
    align: 'center',
  });
  marks.push({ kind: 'link', box: ad.box, url: ad.link });
  return marks;
}
