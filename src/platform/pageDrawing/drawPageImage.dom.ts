/*
 * Draws one page through the library and turns the canvas into a JPEG, all as one order in the
 * library's queue.
 */
import { dropCanvas, type PageLibrary } from './pageLibrary.dom';

/** Pixels a point of 1/72 inch at scale 1. */
const FINENESS = 2;
/** Some browsers refuse larger canvases. */
const MOST_PIXELS = 16_000_000;
const QUALITY = 0.9;

/** The page as a JPEG file. */
export async function drawPageImage(library: PageLibrary, address: string, pageIndex: number, scale: number) {
  const key = await library.keyOf(address, pageIndex);
  // Nobody keeps the controller, so this order is never withdrawn.
  const { signal } = new AbortController();
  return library.queue.run({ urgency: 'page', signal }, async (turn) => {
    const size = await library.withPage(key, async (page) => page.size);
    // The root turns the pixel limit into a limit for the scale: 1000 by 1000 points at scale 3
    // ask for 6 but get 4, which makes 4000 by 4000 pixels.
    const fineness = Math.min(scale * FINENESS, Math.sqrt(MOST_PIXELS / (size.width * size.height)));
    const pixels = { width: size.width * fineness, height: size.height * fineness };
    const { canvas } = await library.drawPicture(key, pixels, turn);
    // Read before dropCanvas sets both to 0.
    const { width, height } = canvas;
    const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', QUALITY));
    dropCanvas(canvas);
    if (!file) throw new Error(`The browser made no image of ${address}`);
    return { file, width, height };
  });
}
