import type { UnzipOptions } from './types';
import type { ZipEntry } from './zipDirectory';

export type UnzipPlan = { files: { entry: ZipEntry; path: string }[]; skipped: string[] };

const isInside = (path: string) =>
  !path.startsWith('/') && !/[\\\0]|^[A-Za-z]:/.test(path) && !path.split('/').includes('..');

/** Decides where each file of an archive goes, relative to the target folder. */
export function planUnzip(entries: ZipEntry[], rename: UnzipOptions['rename']): UnzipPlan {
  const files = new Map<string, ZipEntry>();
  const skipped: string[] = [];
  for (const entry of entries) {
    if (entry.isFolder) continue;
    const wanted = rename ? rename(entry.name) : entry.name;
    if (wanted === null) continue;
    const path = wanted
      .split('/')
      .filter((part, i) => i === 0 || (part && part !== '.'))
      .join('/')
      .replace(/^\.\//, '');
    // A later entry of the same name replaces the earlier one, as with any unpacker.
    if (path && isInside(path)) files.set(path, entry);
    else skipped.push(entry.name);
  }
  return { files: [...files].map(([path, entry]) => ({ path, entry })), skipped };
}
