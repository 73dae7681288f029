import { File, FileMode } from 'expo-file-system';
import { throwIfAborted } from '../abort';
import { documents, replaceFile } from '../documents';
import { inflateEntry } from './inflateEntry';
import { planUnzip } from './planUnzip';
import type { Unzip } from './types';
import { readZipDirectory } from './zipDirectory';

// Everything here runs on the thread of the app's logic: let it breathe between two pieces.
const pause = () => new Promise((resolve) => setTimeout(resolve));

export const unzip: Unzip = async (archive, folder, { signal, rename } = {}) => {
  throwIfAborted(signal);
  const file = new File(documents.toUrl(archive));
  const zip = file.open(FileMode.ReadOnly);
  try {
    const read = async (at: number, length: number) => {
      await pause();
      zip.offset = at;
      return zip.readBytes(length);
    };
    const { files, skipped } = planUnzip(await readZipDirectory(file.size, read), rename);
    for (const { entry, path } of files) {
      await replaceFile(`${folder.replace(/\/$/, '')}/${path}`, async (uri) => {
        const target = new File(uri);
        target.create();
        const handle = target.open();
        try {
          await inflateEntry(entry, file.size, read, (piece) => handle.writeBytes(piece), signal);
        } finally {
          handle.close();
        }
      });
    }
    return { written: files.map(({ path }) => path), skipped };
  } finally {
    zip.close();
  }
};
