const { cpSync, existsSync, mkdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..', '..');
const from = join(root, 'node_modules', 'pdfjs-dist');
// Like the part that is in the app, it is the build that older browsers understand.
const worker = join(from, 'legacy', 'build', 'pdf.worker.min.mjs');

/** The page renderer's own files, served as they are: it loads them only when a page needs them. */
exports.copyPdfFiles = function copyPdfFiles(to = join(root, 'public', 'pdfjs')) {
  const copy = join(to, 'pdf.worker.min.mjs');
  // The renderer refuses the worker of another release, so an update of the package replaces all of them.
  if (existsSync(copy) && readFileSync(copy).equals(readFileSync(worker))) return;
  mkdirSync(to, { recursive: true });
  for (const folder of ['wasm', 'cmaps', 'standard_fonts', 'iccs']) {
    cpSync(join(from, folder), join(to, folder), { recursive: true });
  }
  cpSync(worker, copy);
};
