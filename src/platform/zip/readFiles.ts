import { nextTurn } from '@/platform/turns';
import { inflateInMemory } from './inflateEntry';
import { planUnzip } from './planUnzip';
import type { ArchiveFiles, ReadArchive } from './types';
import { type ReadBytes, readZipDirectory } from './zipDirectory';

/** Unpacking so many bytes without a pause would hold up the interface. */
const LONG = 400_000;

/** Archives of up to this size are read as a whole. */
const AHEAD = 1 << 20;

/** Small files lie side by side in an archive, and each request takes far longer than the bytes that it brings. */
function readAhead(archiveSize: number, read: ReadBytes): ReadBytes {
  let piece: Uint8Array = new Uint8Array();
  let from = 0;
  return async (at, length) => {
    if (at < from || at + length > from + piece.length) {
      from = archiveSize <= AHEAD ? 0 : at;
      piece = await read(from, Math.min(Math.max(length, AHEAD), archiveSize - from));
    }
    return piece.subarray(at - from, at - from + length);
  };
}

/** What `ReadArchive` promises, for platforms that unpack by themselves. */
export async function readFiles(
  archiveSize: number,
  readRange: ReadBytes,
  wants: Parameters<ReadArchive>[1] = () => true,
): Promise<ArchiveFiles> {
  const read = readAhead(archiveSize, readRange);
  const files: ArchiveFiles = new Map();
  let sincePause = 0;
  const entries = await readZipDirectory(archiveSize, read);
  for (const { entry } of planUnzip(entries, (name) => (wants(name) ? name : null)).files) {
    files.set(entry.name, await inflateInMemory(entry, archiveSize, read));
    sincePause += entry.size;
    if (sincePause < LONG) continue;
    await nextTurn();
    sincePause = 0;
  }
  return files;
}
