import { startPdfjs } from './pdfjs.dom';
import type { DrawablePage, PageFiles } from './types';

async function openPdf(file: Promise<Uint8Array<ArrayBuffer>>, index: number): Promise<DrawablePage> {
  const [pdfjs, data] = await Promise.all([startPdfjs(), file]);
  const loading = pdfjs.open(data);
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

async function openImage(file: Promise<Uint8Array<ArrayBuffer>>): Promise<DrawablePage> {
  const image = await createImageBitmap(new Blob([await file]));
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
export function openPage(address: string, index: number, files: PageFiles): Promise<DrawablePage> {
  const file = files.read(address);
  return /\.pdf$/i.test(address) ? openPdf(file, index) : openImage(file);
}
