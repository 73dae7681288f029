const { cpSync, existsSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..', '..');

/** The page renderer's own files, served as they are: it loads them only when a page needs them. */
exports.copyPdfFiles = function copyPdfFiles() {
  const from = join(root, 'node_modules', 'pdfjs-dist');
  const to = join(root, 'public', 'pdfjs');
  if (existsSync(join(to, 'pdf.worker.min.mjs'))) return;
  mkdirSync(to, { recursive: true });
  for (const folder of ['wasm', 'cmaps', 'standard_fonts', 'iccs']) {
    cpSync(join(from, folder), join(to, folder), { recursive: true });
  }
  // Like the part that is in the app, it is the build that older browsers understand.
  cpSync(join(from, 'legacy', 'build', 'pdf.worker.min.mjs'), join(to, 'pdf.worker.min.mjs'));
};
