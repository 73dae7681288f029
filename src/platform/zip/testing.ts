/*
 * Offers the same two functions on Node's file system, for tests. `unzip` unpacks one entry after
 * the other into a fresh temporary folder, then runs `prepare` and moves the files to their
 * addresses. `readArchive` shares the opening and closing of the archive with it, but leaves the
 * unpacking to `readFiles`.
 */
import { type FileHandle, mkdtemp, rename as moveFile, open, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { throwIfAborted } from '../abort';
import { documents, replaceFile } from '../documents/testing';
import { inflateEntry } from './inflateEntry';
import { planUnzip } from './planUnzip';
import { readFiles } from './readFiles';
import type { ReadArchive, Unzip } from './types';
import { type ReadBytes, readZipDirectory } from './zipDirectory';

async function withArchive<Result>(archive: string, work: (size: number, read: ReadBytes) => Promise<Result>) {
  const zip = await open(fileURLToPath(documents.toUrl(archive)));
  try {
    // A new buffer for each read keeps earlier bytes intact for a caller that still holds them.
    const read = async (at: number, length: number) =>
      (await zip.read({ buffer: new Uint8Array(length), position: at })).buffer;
    return await work((await zip.stat()).size, read);
  } finally {
    await zip.close();
  }
}

/**
 * Closes the file even when `work` fails, and before the caller goes on to move it.
 */
async function fill(path: string, work: (file: FileHandle) => Promise<void>): Promise<void> {
  const file = await open(path, 'w');
  try {
    await work(file);
  } finally {
    await file.close();
  }
}

export const unzip: Unzip = async (archive, folder, { signal, rename, prepare } = {}) => {
  throwIfAborted(signal);
  const partial = await mkdtemp(join(process.env.TESTING_FOLDER ?? '', 'unpacked-'));
  const place = (index: number) => join(partial, String(index));
  try {
    return await withArchive(archive, async (size, read) => {
      const { files, skipped } = planUnzip(await readZipDirectory(size, read), rename);
      // `inflateEntry` finds damage only after it has written an entry's pieces, so nothing may
      // move before this loop is through.
      for (const [index, { entry }] of files.entries()) {
        await fill(place(index), (file) =>
          inflateEntry(entry, size, read, async (piece) => void (await file.write(piece)), signal),
        );
      }
      const written = files.map(({ path }) => path);
      await prepare?.(written);
      for (const [index, path] of written.entries()) {
        // Dropping the slash at the end makes `a/` and `a` lead to the same address.
        const address = `${folder.replace(/\/$/, '')}/${path}`;
        await replaceFile(address, (temporary) => moveFile(place(index), temporary));
      }
      return { written, skipped };
    });
  } finally {
    // Runs after success too, when the moved files are gone from the folder, and clears what a
    // failure left.
    await rm(partial, { recursive: true });
  }
};

export const readArchive: ReadArchive = (archive, wants) =>
  withArchive(archive, (size, read) => readFiles(size, read, wants));
