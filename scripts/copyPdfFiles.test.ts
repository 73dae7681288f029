/*
 * Checks that copyPdfFiles overwrites a worker that is already there. A temporary folder gets a
 * file with other content, and afterwards it must match the one in pdfjs-dist byte for byte.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { copyPdfFiles } from './lib/copyPdfFiles.cjs';

test("an update of the page renderer replaces the last release's worker", () => {
  const folder = mkdtempSync(join(tmpdir(), 'pdfjs-'));
  const worker = join(folder, 'pdf.worker.min.mjs');
  writeFileSync(worker, 'of another release');
  copyPdfFiles(folder);
  const original = join(__dirname, '../node_modules/pdfjs-dist/legacy/build/pdf.worker.min.mjs');
  expect(readFileSync(worker).equals(readFileSync(original))).toBe(true);
  rmSync(folder, { recursive: true });
});
