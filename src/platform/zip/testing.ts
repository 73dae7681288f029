import { open } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { throwIfAborted } from '../abort';
import { documents, replaceFile } from '../documents/testing';
import { inflateEntry } from './inflateEntry';
import { planUnzip } from './planUnzip';
import { readInMemory } from './readInMemory';
import type { ReadArchive, Unzip } from './types';
import { readZipDirectory } from './zipDirectory';

export const unzip: Unzip = async (archive, folder, { signal, rename } = {}) => {
  throwIfAborted(signal);
  const zip = await open(fileURLToPath(documents.toUrl(archive)));
  try {
    const { size } = await zip.stat();
    const read = async (at: number, length: number) =>
      (await zip.read({ buffer: new Uint8Array(length), position: at })).buffer;
    const { files, skipped } = planUnzip(await readZipDirectory(size, read), rename);
    for (const { entry, path } of files) {
      await replaceFile(`${folder.replace(/\/$/, '')}/${path}`, async (temporary) => {
        const file = await open(temporary, 'w');
        try {
          await inflateEntry(entry, size, read, async (piece) => void (await file.write(piece)), signal);
        } finally {
          await file.close();
        }
      });
    }
    return { written: files.map((file) => file.path), skipped };
  } finally {
    await zip.close();
  }
};

export const readArchive: ReadArchive = async (archive) => readInMemory(await documents.readBytes(archive));
