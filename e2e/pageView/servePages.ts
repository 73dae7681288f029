/*
 * Serves the test page, its bundled script and sample PDFs over HTTP on a free local port. A
 * request goes to the HTML, to a page made on demand under /paper/, or to the bundle and then the
 * public folder; whatever none of them has gets a 404. Some names under /paper/ stand for special
 * cases such as a locked or endless PDF, which are built here by hand.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import PDFDocument from 'pdfkit';
import { createPaper } from '../../publisher/paper/paper';
import { copyPdfFiles } from '../../scripts/lib/copyPdfFiles.cjs';
import { bundleParts } from '../platform/bundle';

/**
 * Playwright sends test functions into the page as source text. If esbuild has wrapped functions
 * inside them in its `__name` helper, that name must exist here too, so it is defined to return
 * what it gets.
 */
const html = `<!doctype html><title>Pages</title><meta name="viewport" content="width=device-width, initial-scale=1">
  <style>body { margin: 0; overflow: hidden; background: #ccc }</style><div id="root"></div>
  <script>globalThis.__name = (wrapped) => wrapped</script><script type="module" src="/page.js"></script>`;
/**
 * Browsers refuse module scripts without a JavaScript type, and streaming compilation of
 * WebAssembly needs its own. Other extensions are answered as text/html.
 */
const types: Record<string, string> = {
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.wasm': 'application/wasm',
};
const mark =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle cx="4.5" cy="4.5" r="4" fill="red"/></svg>';

const paper = createPaper();
const issue = paper.issue('birkenfurt', '2027-01-15');

async function drawLockedPage(): Promise<Uint8Array> {
  const document = new PDFDocument({ userPassword: 'secret' });
  document.text('Only for some').end();
  const parts: Uint8Array[] = [];
  for await (const part of document) parts.push(part as Uint8Array);
  return Buffer.concat(parts);
}

/**
 * The page draws the first form once and each form but the last draws the next ten times, so the
 * rectangle in the twentieth would be painted 10^19 times.
 */
const ENDLESS_DEPTH = 20;

/** Each of its forms draws the next one ten times. */
function writeEndlessPage(): string {
  const forms = Array.from({ length: ENDLESS_DEPTH }, (_, index) => {
    const content = index + 1 < ENDLESS_DEPTH ? '/F Do '.repeat(10) : '0 0 9 9 re f';
    // Four objects come before the forms, so the form at `index` is object `index + 5` and the
    // next one `index + 6`.
    const next = `/Resources << /XObject << /F ${index + 6} 0 R >> >>`;
    return `<< /Type /XObject /Subtype /Form /BBox [0 0 720 1020] ${next} /Length ${content.length} >>\nstream\n${content}\nendstream`;
  });
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 720 1020] /Contents 4 0 R /Resources << /XObject << /F 5 0 R >> >> >>',
    '<< /Length 5 >>\nstream\n/F Do\nendstream',
    ...forms,
  ];
  const body = objects.map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`).join('');
  // There is no cross-reference table, so the reader has to find the objects by scanning the file,
  // as pdf.js does.
  return `%PDF-1.4\n${body}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\n%%EOF`;
}

async function answerPage(name: string): Promise<Uint8Array | string> {
  if (!issue) throw new Error('The sample newspaper has no issue of that day');
  if (name === 'mark.svg') return mark;
  if (name === 'empty.pdf') return '';
  if (name === 'locked.pdf') return drawLockedPage();
  if (name === 'endless.pdf') return writeEndlessPage();
  // `3.jpg` gives 3; a name without a leading number, such as `damaged.pdf`, gives page 1.
  const number = Number.parseInt(name, 10) || 1;
  if (extname(name) === '.jpg') return paper.pageImage(issue, number, 1000, 'jpeg');
  const file = await paper.pagePdf(issue, number);
  // Keeps the first 900 bytes in reverse order, so neither the header nor any object can be read.
  return name === 'damaged.pdf' ? file.slice(0, 900).reverse() : file;
}

/** A page with nothing but page views, and pages of the sample newspaper under /paper/. */
export async function servePages(): Promise<{ address: string; stop: () => void }> {
  copyPdfFiles();
  const bundled = await bundleParts(
    { page: 'e2e/pageView/page.tsx' },
    { format: 'esm', splitting: true, minify: true },
  );
  const publicFolder = join(import.meta.dirname, '../../public');

  async function answer(path: string): Promise<Uint8Array | string | undefined> {
    if (path === '/') return html;
    if (path.startsWith('/paper/')) return answerPage(path.slice('/paper/'.length));
    const file = join(publicFolder, path);
    return bundled.get(path) ?? (existsSync(file) ? readFileSync(file) : undefined);
  }

  const server = createServer(async ({ url = '/' }, response) => {
    const body = await answer(url);
    response
      .writeHead(body === undefined ? 404 : 200, { 'Content-Type': types[extname(url)] ?? 'text/html' })
      .end(body);
  });
  // Port 0 lets the system choose a free one. It is known only once the server listens, so the
  // address is read after this.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { address: `http://localhost:${port}/`, stop: () => server.close() };
}
