import { Inflate, inflateSync } from 'fflate';
import { throwIfAborted } from '../abort';
import { crc32 } from './crc32';
import { findZipData, type ReadBytes, type ZipEntry } from './zipDirectory';

const PIECE = 1 << 18;

/** Unpacks one entry in pieces, so that a long one needs no more memory than a short one. */
export async function inflateEntry(
  entry: ZipEntry,
  archiveSize: number,
  read: ReadBytes,
  write: (piece: Uint8Array) => Promise<void> | void,
  signal?: AbortSignal,
): Promise<void> {
  const start = await findZipData(entry, archiveSize, read);
  let written = 0;
  let crc = 0;
  let ready: Uint8Array[] = [];
  // A stream takes far more memory than a small entry has bytes, and most of the time is spent on getting it.
  const isSmall = entry.size <= PIECE && entry.compressedSize <= PIECE;
  const inflate = entry.isCompressed && !isSmall ? new Inflate((piece) => ready.push(piece)) : null;
  for (let at = 0; at < entry.compressedSize; at += PIECE) {
    throwIfAborted(signal);
    const length = Math.min(PIECE, entry.compressedSize - at);
    const bytes = await read(start + at, length);
    if (inflate) inflate.push(bytes, at + length === entry.compressedSize);
    else ready.push(entry.isCompressed ? inflateSync(bytes, { out: new Uint8Array(entry.size) }) : bytes);
    for (const piece of ready) {
      crc = crc32(piece, crc);
      written += piece.length;
      await write(piece);
    }
    ready = [];
  }
  if (written !== entry.size || crc !== entry.crc) throw new Error(`Damaged zip archive: ${entry.name}`);
}

export async function inflateInMemory(entry: ZipEntry, archiveSize: number, read: ReadBytes) {
  const content = new Uint8Array(entry.size);
  let at = 0;
  await inflateEntry(entry, archiveSize, read, (piece) => {
    content.set(piece, at);
    at += piece.length;
  });
  return content;
}
