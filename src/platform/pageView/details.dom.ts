import type { Rect, Size } from '../pageDrawing/geometry';
import { createCanvas, dropCanvas, type PageLibrary } from '../pageDrawing/pageLibrary.dom';
import type { BorrowedPage } from '../pageDrawing/sharedPages';
import { type Layer, placeLayer, styleLayer } from './layers.dom';
import { offScreen, onScreen, seenPart, type Zoom } from './zoom';

/** A page as it stands in the frame, with the pixels that its picture has across. */
export type StandingPage = { key: string; size: Size; place: Rect; pixels: number };

export type Sight = {
  at: Zoom;
  window: Rect;
  density: number;
  /** The finest drawing, in pixels a unit of the page. */
  finest: number;
};

type Detail = Layer & { element: HTMLCanvasElement };

/** Draws what is seen of zoomed pages as sharp as the screen can show it, and nothing else: memory stays the same. */
export function createDetails(element: HTMLElement, library: PageLibrary) {
  const details = new Map<string, Detail>();
  const borrowed = new Map<string, BorrowedPage>();
  let drawing = new AbortController();

  function drop(key: string) {
    const detail = details.get(key);
    if (detail) dropCanvas(detail.element);
    details.delete(key);
  }

  async function draw({ key, size, place, pixels }: StandingPage, sight: Sight, signal: AbortSignal) {
    const { at, window, density } = sight;
    const unit = place.width / size.width;
    const scale = Math.min(density * at.zoom * unit, sight.finest);
    const seen = seenPart(place, at, window, density);
    if (!seen || pixels >= size.width * scale * 0.95) return drop(key);

    const page = borrowed.get(key) ?? library.borrow(key);
    borrowed.set(key, page);
    await library.queue.run({ urgency: 'detail', signal }, async (turn) => {
      const pixelsHere = scale / (at.zoom * unit);
      const canvas = createCanvas({ width: seen.width * pixelsHere, height: seen.height * pixelsHere });
      const corner = onScreen(place, at);
      const from = { x: (seen.x - corner.x) / (at.zoom * unit), y: (seen.y - corner.y) / (at.zoom * unit) };
      await (await page.page).draw(canvas, { scale, ...from }, turn);
      if (signal.aborted) return dropCanvas(canvas);
      const detail = { element: canvas, place: offScreen(seen, at), drawnAt: at.zoom };
      styleLayer(canvas, 'detail', seen.width, seen.height);
      placeLayer(detail, at, density);
      element.append(canvas);
      drop(key);
      details.set(key, detail);
    });
  }

  return {
    layers: () => details.values(),
    /** Whoever moves the pages on stops the drawing of what was seen before. */
    stop: () => drawing.abort(),
    refresh(pages: StandingPage[], sight: Sight) {
      drawing.abort();
      drawing = new AbortController();
      const { signal } = drawing;
      for (const page of pages) {
        draw(page, sight, signal).catch(() => {
          // The coarser picture stays.
        });
      }
    },
    clear() {
      drawing.abort();
      for (const key of [...details.keys()]) drop(key);
      for (const page of borrowed.values()) page.release();
      borrowed.clear();
    },
  };
}
