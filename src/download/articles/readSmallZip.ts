import { nextTurn } from '@/foundation/nextTurn';
import { documents } from '@/platform/documents';
import { inflateEntry } from '@/platform/zip/inflateEntry';
import { readZipDirectory } from '@/platform/zip/zipDirectory';

/** Bytes that take long enough to hold up the interface when several such files follow one another. */
const LONG = 100_000;

/** The files of an archive that fits into memory, by name. Rejects for a damaged one. */
export async function readSmallZip(archive: string): Promise<Map<string, Uint8Array<ArrayBuffer>>> {
  const bytes = await documents.readBytes(archive);
  const read = (at: number, length: number) => bytes.subarray(at, at + length);
  const files = new Map<string, Uint8Array<ArrayBuffer>>();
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
