/*
 * Holds one layer for each page, either its picture or a failure text, together with its place in
 * the frame. `show` replaces all layers, `stretch` changes only their places until new pictures
 * come, and `clear` hands the pictures back to the library.
 */
import { placePages, type Rect } from '../pageDrawing/geometry';
import type { Frame, PageLibrary, PagePicture } from '../pageDrawing/pageLibrary.dom';
import type { StandingPage } from './details.dom';
import { createFailure } from './failure.dom';
import { type Layer, styleLayer } from './layers.dom';

type Shown = Layer & { picture?: PagePicture };

/** The pictures of the whole pages in their frame. */
export function createStage(element: HTMLElement, library: PageLibrary) {
  let shown: Shown[] = [];

  function clear() {
    for (const { element: layer, picture } of shown) {
      layer.remove();
      if (picture) library.keep(picture);
    }
    shown = [];
  }

  return {
    clear,
    layers: (): Layer[] => shown,
    places: (): Rect[] => shown.map(({ place }) => place),
    // Pages without a picture are left out, as there is nothing to sharpen.
    pages: (): StandingPage[] =>
      shown.flatMap(({ picture, place }) =>
        picture ? [{ key: picture.key, size: picture.size, pixels: picture.canvas.width, place }] : [],
      ),
    show(pictures: (PagePicture | undefined)[], frame: Frame, failure: string) {
      const places = placePages(
        frame,
        pictures.map((picture) => picture?.size),
      );
      const next = places.map((place, index): Shown => {
        const picture = pictures[index];
        const layer = picture?.canvas ?? createFailure(failure, place);
        styleLayer(layer, 'picture', place.width, place.height);
        return { element: layer, place, drawnAt: 1, picture };
      });
      // Runs before the new layers are appended: a canvas that is in both sets would otherwise be
      // taken out again.
      clear();
      shown = next;
      element.append(...next.map((layer) => layer.element));
    },
    /** Until the pages are drawn for a frame of another size, their old pictures fill it. */
    stretch(frame: Frame) {
      const places = placePages(
        frame,
        shown.map(({ place }) => place),
      );
      shown = shown.map((layer, index) => {
        const place = places[index] ?? layer.place;
        // Counts from the width of the first drawing, also over several changes: 400 stretched to
        // 800 gives 0.5, and then shrunk to 200 gives 0.5 × 800 / 200 = 2.
        return { ...layer, place, drawnAt: ((layer.drawnAt ?? 1) * layer.place.width) / place.width };
      });
    },
  };
}
