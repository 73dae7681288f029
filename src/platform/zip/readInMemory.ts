import { nextTurn } from '@/platform/turns';
import { inflateEntry } from './inflateEntry';
import type { ArchiveFiles } from './types';
import { readZipDirectory } from './zipDirectory';

/** Bytes that take long enough to hold up the interface when several such files follow one another. */
const LONG = 100_000;

export async function readInMemory(bytes: Uint8Array): Promise<ArchiveFiles> {
  const read = (at: number, length: number) => bytes.subarray(at, at + length);
  const files: ArchiveFiles = new Map();
  for (const entry of await readZipDirectory(bytes.length, read)) {
    if (entry.isFolder) continue;
    const content = new Uint8Array(entry.size);
    let at = 0;
    await inflateEntry(entry, bytes.length, read, (piece) => {
      content.set(piece, at);
      at += piece.length;
    });
    files.set(entry.name, content);
    if (entry.size > LONG) await nextTurn();
  }
  return files;
}
