/*
 * Opens a page of a PDF file or an image, depending on the address's ending, and gives both the
 * same shape for drawing and closing. PDF pages share one renderer, and a time limit watches their
 * work. When a page never ends, the renderer is stopped and whatever else was open in it is lost.
 * The others learn this from the stopped signal, open their file again and go on, while the
 * endless page keeps its error and refuses further drawing.
 */
import { abortError } from '../abort';
import type { Turn } from './drawingQueue';
import { type Renderer, startPdfjs } from './pdfjs.dom';
import { createTimeLimit, type TimeLimit } from './timeLimit.dom';
import type { DrawablePage, DrawingPlace, PageFiles } from './types';

type ReadFile = () => Promise<Uint8Array<ArrayBuffer>>;

/** The content of some files refers to itself. */
class EndlessPage extends Error {
  override message = 'drawing the page comes to no end';
}

/** Work of the renderer. It stops the renderer when it would never end, and rejects when other work has done so. */
function inTime<Result>(renderer: Renderer, work: (limit: TimeLimit) => Promise<Result>): Promise<Result> {
  return new Promise<Result>((resolve, reject) => {
    const fail = () => reject(abortError());
    renderer.stopped.addEventListener('abort', fail);
    const limit = createTimeLimit(() => {
      // Has to come before the stop, which fires the listener above: only the first rejection
      // counts, and an abort error would make the endless page look like one that merely lost its
      // renderer.
      reject(new EndlessPage());
      renderer.stop();
    });
    const end = () => {
      limit.end();
      renderer.stopped.removeEventListener('abort', fail);
    };
    void work(limit).then(resolve, reject).finally(end);
  });
}

async function openDocument(read: ReadFile, index: number) {
  const [renderer, data] = await Promise.all([startPdfjs(), read()]);
  const loading = renderer.open(data);
  try {
    // PDF.js counts pages from 1, the index starts at 0.
    const page = await inTime(renderer, async () => (await loading.promise).getPage(index + 1));
    return { renderer, loading, page };
  } catch (error) {
    void loading.destroy();
    // Other work has stopped the renderer, so the file is read and opened again with a new one.
    if (renderer.stopped.aborted && !(error instanceof EndlessPage)) return openDocument(read, index);
    throw error;
  }
}

async function openPdf(read: ReadFile, index: number): Promise<DrawablePage> {
  let opened = await openDocument(read, index);
  let endless: EndlessPage | undefined;

  async function draw(canvas: HTMLCanvasElement, place: DrawingPlace, turn: Turn): Promise<void> {
    if (endless) throw endless;
    // Another page has taken the renderer with it.
    if (opened.renderer.stopped.aborted) opened = await openDocument(read, index);
    const { renderer, page } = opened;
    const { scale, x, y } = place;
    // The offsets are in canvas pixels, so the page's point is scaled too: x 100 at scale 2 moves
    // the page 200 pixels to the left.
    const viewport = page.getViewport({ scale, offsetX: -x * scale, offsetY: -y * scale });
    const task = page.render({ canvas, viewport });
    try {
      await inTime(renderer, (limit) => {
        // PDF.js calls this between pieces of its work. The clock rests until the next turn comes,
        // so waiting behind more urgent drawings doesn't count as endless work.
        task.onContinue = (goOn: () => void) => {
          limit.rest();
          const resume = () => {
            limit.goOn();
            goOn();
          };
          turn().then(resume, () => task.cancel());
        };
        return task.promise;
      });
    } catch (error) {
      task.cancel();
      // Asked first, because the renderer is stopped in this case as well, and the branch below
      // would start the endless drawing over and over.
      if (error instanceof EndlessPage) endless = error;
      else if (renderer.stopped.aborted) return draw(canvas, place, turn);
      throw error;
    }
  }

  return { size: opened.page.getViewport({ scale: 1 }), draw, close: () => void opened.loading.destroy() };
}

async function openImage(read: ReadFile): Promise<DrawablePage> {
  const image = await createImageBitmap(new Blob([await read()]));
  return {
    size: { width: image.width, height: image.height },
    async draw(canvas, { scale, x, y }) {
      const context = canvas.getContext('2d', { alpha: false });
      if (!context) throw new Error('No canvas to draw on');
      context.imageSmoothingQuality = 'high';
      // Places the whole image, shifted and scaled; the canvas cuts off what lies outside it.
      context.drawImage(image, -x * scale, -y * scale, image.width * scale, image.height * scale);
    },
    close: () => image.close(),
  };
}

const isPdf = (address: string) => /\.pdf$/i.test(address);

/** Starts what the opening of these pages waits for longest. */
export function prepareToOpen(addresses: string[]): void {
  // A failure may go unnoticed here: startPdfjs forgets a failed start, so openPage tries again
  // and reports it.
  if (addresses.some(isPdf)) startPdfjs().catch(() => {});
}

/** Rejects for what is no page: damaged or empty files and those with a password. */
export function openPage(address: string, index: number, files: PageFiles): Promise<DrawablePage> {
  const read = () => files.read(address);
  return isPdf(address) ? openPdf(read, index) : openImage(read);
}
