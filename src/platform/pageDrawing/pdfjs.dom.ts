import type { PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { readLocalFile } from './readLocalFile.dom';

/** Where the build keeps the renderer's own files: beside the app's page, which is a file on Android. */
const folder = () => new URL(window.location.protocol === 'file:' ? 'pdfjs/' : '/pdfjs/', window.location.href).href;

/** A page that is a file may not start a worker from another file, only from what it has read. */
async function workerAddress(): Promise<string> {
  const address = `${folder()}pdf.worker.min.mjs`;
  if (!address.startsWith('file:')) return address;
  const code = await readLocalFile(address);
  return URL.createObjectURL(new Blob([code], { type: 'text/javascript' }));
}

const importPdfjs = () => import('pdfjs-dist/legacy/build/pdf.mjs');
let library: ReturnType<typeof importPdfjs> | undefined;

/** Has the renderer's code at hand, so that it starts without another look at the network. */
export function loadPdfjs(): ReturnType<typeof importPdfjs> {
  library ??= importPdfjs().catch((error) => {
    library = undefined;
    throw error;
  });
  return library;
}

async function start() {
  const [pdfjs, workerSrc] = await Promise.all([loadPdfjs(), workerAddress()]);
  pdfjs.GlobalWorkerOptions.workerSrc = workerSrc;
  const files = folder();
  // One worker for all documents.
  const worker: PDFWorker = pdfjs.PDFWorker.create({ verbosity: pdfjs.VerbosityLevel.ERRORS });
  const stopping = new AbortController();
  return {
    /** Aborted when the worker is gone, and with it all that is open. */
    stopped: stopping.signal,
    /** The only way out of work that never ends. The next who draws gets a new worker. */
    stop() {
      started = undefined;
      worker.destroy();
      stopping.abort();
    },
    open: (data: Uint8Array<ArrayBuffer>) =>
      pdfjs.getDocument({
        data,
        worker,
        verbosity: pdfjs.VerbosityLevel.ERRORS,
        wasmUrl: `${files}wasm/`,
        cMapUrl: `${files}cmaps/`,
        standardFontDataUrl: `${files}standard_fonts/`,
        iccUrl: `${files}iccs/`,
      }),
  };
}

export type Renderer = Awaited<ReturnType<typeof start>>;

let started: ReturnType<typeof start> | undefined;

/** The PDF renderer; it is big, so it loads when the first page needs it. */
export function startPdfjs(): ReturnType<typeof start> {
  started ??= start().catch((error) => {
    started = undefined;
    throw error;
  });
  return started;
}
