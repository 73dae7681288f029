/*
 * Makes brochures out of the first eight ad copies, finds them by id and paints their covers.
 */
import { adCopies } from '../paper/ads';
import { setAd } from '../paper/draw/ad';
import { paintImage } from '../paper/draw/imagePainter';

export type Brochure = { id: string; title: string; claim: string; detail: string };

/**
 * The ad's box starts at 0, 0 and takes this whole size, so the cover has no margin.
 */
const COVER = { width: 360, height: 508 };

/** What the shops of the valley put into letter boxes, and into the app. */
export const brochures: Brochure[] = adCopies
  .slice(0, 8)
  .map(({ id, title, claim, detail }) => ({ id, title, claim, detail }));

/**
 * A missing id and an unknown one both give undefined.
 */
export const findBrochure = (id: string | undefined): Brochure | undefined =>
  brochures.find((brochure) => brochure.id === id);

export const drawCover = ({ id, title }: Brochure): Promise<Uint8Array> =>
  paintImage({
    ...COVER,
    scale: 1.5,
    marks: setAd({ id, title, link: '', box: { x: 0, y: 0, ...COVER } }),
    format: 'jpeg',
  });
