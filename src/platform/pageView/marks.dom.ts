/*
 * Makes the icons for marked boxes and finds the one at a point. `createMarks` fixes their places
 * at zoom 1 but neither attaches nor moves the elements; `markAt` converts those places to the
 * current zoom.
 */
import type { Point, Rect } from '../pageDrawing/geometry';
import { isMarked, placeBox, unitsOf } from './boxes';
import { type Layer, styleLayer } from './layers.dom';
import type { PageViewBox, ZarnPDFProps } from './types';
import { onScreen, type Zoom } from './zoom';

export type Mark = Layer & { box: PageViewBox };

type MarkProps = Pick<ZarnPDFProps, 'boxes' | 'clickicon' | 'clickiconsize' | 'pdfwidth' | 'pdfheight' | 'rightsize'>;

/** The signs in the upper left corners of boxes that lead out of the paper. */
export function createMarks(props: MarkProps, pages: Rect[]): Mark[] {
  const { boxes, clickicon, clickiconsize: size } = props;
  if (!clickicon || !size) return [];
  return boxes.filter(isMarked).flatMap((box) => {
    const place = placeBox(box, pages, unitsOf(props));
    // A box without a usable place gets no mark.
    if (!place) return [];
    const element = document.createElement('img');
    element.src = clickicon;
    element.alt = '';
    styleLayer(element, 'mark', size, size);
    // `drawnAt` is left out, so the icon keeps its size at every zoom.
    return [{ element, place, box }];
  });
}

/**
 * `size` isn't multiplied by the zoom: with 24 and a corner at x 100 on the screen, 100 to 124
 * hits. Where marks overlap, the first in the list wins.
 */
export const markAt = (point: Point, marks: Mark[], at: Zoom, size = 0): Mark | undefined =>
  marks.find(({ place }) => {
    const { x, y } = onScreen(place, at);
    return point.x >= x && point.x <= x + size && point.y >= y && point.y <= y + size;
  });
