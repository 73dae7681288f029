import { startPdfjs } from './pdfjs.dom';
import type { DrawablePage } from './types';

async function openPdf(data: Uint8Array<ArrayBuffer>, index: number): Promise<DrawablePage> {
  const loading = (await startPdfjs()).open(data);
  try {
    const page = await (await loading.promise).getPage(index + 1);
    return {
      size: page.getViewport({ scale: 1 }),
      async draw(canvas, { scale, x, y }, turn) {
        const viewport = page.getViewport({ scale, offsetX: -x * scale, offsetY: -y * scale });
        const task = page.render({ canvas, viewport });
        task.onContinue = (goOn: () => void) => {
          turn().then(goOn, () => task.cancel());
        };
        await task.promise;
      },
      close: () => void loading.destroy(),
    };
  } catch (error) {
    void loading.destroy();
    throw error;
  }
}

async function openImage(data: Uint8Array<ArrayBuffer>): Promise<DrawablePage> {
  const image = await createImageBitmap(new Blob([data]));
  return {
    size: { width: image.width, height: image.height },
    async draw(canvas, { scale, x, y }) {
      const context = canvas.getContext('2d', { alpha: false });
      if (!context) throw new Error('No canvas to draw on');
      context.imageSmoothingQuality = 'high';
      context.drawImage(image, -x * scale, -y * scale, image.width * scale, image.height * scale);
    },
    close: () => image.close(),
  };
}

/** Rejects for what is no page: damaged or empty files and those with a password. */
export const openPage = (address: string, data: Uint8Array<ArrayBuffer>, index: number): Promise<DrawablePage> =>
  /\.pdf$/i.test(address) ? openPdf(data, index) : openImage(data);
