import { throwIfAborted } from '../abort';
import { nextTurn } from '../turns';
import { createDrawingQueue, type DrawingOrder, type Turn } from './drawingQueue';
import { placePages, type Size } from './geometry';
import { openPage } from './openPage.dom';
import { createRecent } from './recent';
import { createSharedPages } from './sharedPages';
import type { DrawablePage, PageFiles } from './types';

/** A whole page, drawn for the size at which it fits its frame. */
export type PagePicture = { key: string; size: Size; canvas: HTMLCanvasElement };

export type Frame = Size & {
  /** Pixels of the screen a layout unit. */
  density: number;
};

/** How many of them stay when nobody shows them any more, since readers turn back. */
type Kept = { openPages: number; pictures: number };

/** The picture of a page that is larger than the screen is coarser: what is seen of it is drawn apart. */
const PICTURE_PIXELS = 6_000_000;

export function createCanvas({ width, height }: Size): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width));
  canvas.height = Math.max(1, Math.round(height));
  return canvas;
}

/** Gives the memory back at once, not when the browser next cleans up. */
export function dropCanvas(canvas: HTMLCanvasElement): void {
  canvas.remove();
  canvas.width = 0;
  canvas.height = 0;
}

function pictureSize({ width, height }: Size, density: number): Size {
  const scale = Math.min(density, Math.sqrt(PICTURE_PIXELS / (width * height)));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

export type PageLibrary = ReturnType<typeof createPageLibrary>;

/** Draws all pages of one window: what it has opened and drawn serves the next who asks. */
export function createPageLibrary(files: PageFiles, kept: Kept) {
  const queue = createDrawingQueue();
  const pictures = createRecent<PagePicture>(kept.pictures, ({ canvas }) => {
    // Not in the frame of the page turn that it gives way to.
    setTimeout(() => dropCanvas(canvas));
  });
  const borrow = createSharedPages(async (key) => {
    const { address, index } = JSON.parse(key);
    return openPage(address, index, files);
  }, kept.openPages);

  /** A replaced file is another page. */
  const keyOf = async (address: string, index = 0) =>
    JSON.stringify({ address, index, version: await files.version(address) });

  async function withPage<Result>(key: string, use: (page: DrawablePage) => Promise<Result>): Promise<Result> {
    const borrowed = borrow(key);
    try {
      return await use(await borrowed.page);
    } finally {
      borrowed.release();
    }
  }

  const drawPicture = (key: string, pixels: Size, turn: Turn): Promise<PagePicture> =>
    withPage(key, async (page) => {
      const canvas = createCanvas(pixels);
      try {
        await page.draw(canvas, { scale: canvas.width / page.size.width, x: 0, y: 0 }, turn);
      } catch (error) {
        dropCanvas(canvas);
        throw error;
      }
      return { key, size: page.size, canvas };
    });

  const keep = (picture: PagePicture) => {
    picture.canvas.remove();
    pictures.put(picture.key, picture);
  };

  /**
   * The pages side by side as large as the frame lets them be; undefined stands for one that can't be shown.
   * The pictures are the caller's, until `keep` hands them on to the next who shows these pages.
   */
  async function drawPages(
    sources: string[],
    frame: Frame,
    order: DrawingOrder,
    onFailure: (reason: string) => void = () => {},
  ): Promise<(PagePicture | undefined)[]> {
    const unlessFailed = <Result>(index: number, work: Promise<Result>) =>
      work.catch((error) => {
        onFailure(`${sources[index]}: ${error}`);
        return undefined;
      });
    const keys = await Promise.all(sources.map((address, index) => unlessFailed(index, keyOf(address))));
    const found = keys.map((key) => (key === undefined ? undefined : pictures.take(key)));
    const plan = (sizes: (Size | undefined)[]) =>
      placePages(frame, sizes).map((place) => pictureSize(place, frame.density));
    const isDrawn = (pixels: Size, index: number) => found[index]?.canvas.width === pixels.width;
    try {
      throwIfAborted(order.signal);
      if (found.every(Boolean) && plan(found.map((picture) => picture?.size)).every(isDrawn)) return found;
      return await queue.run(order, async (turn) => {
        const sizes = await Promise.all(
          keys.map((key, index) => {
            if (key === undefined || found[index]) return found[index]?.size;
            return unlessFailed(
              index,
              withPage(key, async ({ size }) => size),
            );
          }),
        );
        for (const [index, pixels] of plan(sizes).entries()) {
          const key = keys[index];
          if (key === undefined || !sizes[index] || isDrawn(pixels, index)) continue;
          const picture = await unlessFailed(index, drawPicture(key, pixels, turn));
          throwIfAborted(order.signal);
          const former = found[index];
          if (former) dropCanvas(former.canvas);
          found[index] = picture;
        }
        // The last piece of the drawing and the page on show would make one long frame.
        await nextTurn();
        throwIfAborted(order.signal);
        return found;
      });
    } catch (error) {
      for (const picture of found) if (picture) keep(picture);
      throw error;
    }
  }

  return { queue, keyOf, borrow, withPage, drawPicture, drawPages, keep };
}
