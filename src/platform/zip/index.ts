import { File, FileMode } from 'expo-file-system';
import { cancel, unzip as unpackAll } from 'react-native-zip-archive';
import { throwIfAborted } from '../abort';
import { documents, inPartialPlace, moveIn } from '../documents';
import { fileUrl } from '../documents/fileUrl';
import { createQueue } from '../downloads/createQueue';
import { planUnzip, type UnzipPlan } from './planUnzip';
import type { ArchiveFiles, ReadArchive, Unzip, UnzipOptions } from './types';
import { readZipDirectory } from './zipDirectory';

/** The unpacker works on one archive after the other, and its `cancel` means whichever it has before it. */
const inTurn = createQueue(1);

async function readEntries(uri: string) {
  const file = new File(uri);
  const zip = file.open(FileMode.ReadOnly);
  try {
    return await readZipDirectory(file.size, (at, length) => {
      zip.offset = at;
      return zip.readBytes(length);
    });
  } finally {
    zip.close();
  }
}

const toPath = (uri: string) => decodeURIComponent(uri.replace('file://', ''));

/** `names` are those of the wanted entries, unless all are. */
const unpackInto = (folder: string, archive: string, names: string[] | undefined, signal?: AbortSignal) =>
  inTurn(
    async () => {
      const stop = () => void cancel();
      signal?.addEventListener('abort', stop);
      try {
        await unpackAll(toPath(archive), toPath(folder), { entries: names });
      } catch (error) {
        throwIfAborted(signal);
        throw error;
      } finally {
        signal?.removeEventListener('abort', stop);
      }
      throwIfAborted(signal);
    },
    { signal },
  );

type Unpacked = { uri: string; path: string; name: string };

/** Hands over the files of an archive, all of them in a temporary place. */
async function withFiles(
  archive: string,
  { signal, rename }: UnzipOptions,
  use: (files: Unpacked[]) => Promise<unknown>,
): Promise<UnzipPlan> {
  throwIfAborted(signal);
  const uri = documents.toUrl(archive);
  const entries = await readEntries(uri);
  const plan = planUnzip(entries, rename);
  const names = plan.files.map(({ entry }) => entry.name);
  // Without names, the unpacker would take all.
  if (names.length === 0) {
    await use([]);
    return plan;
  }
  await inPartialPlace(async (folder) => {
    // An entry that leads outside would make the unpacker refuse the whole archive.
    await unpackInto(folder, uri, names.length < entries.length ? names : undefined, signal);
    await use(
      plan.files.map(({ entry: { name }, path }) => ({ uri: fileUrl(`${toPath(folder)}/${name}`), path, name })),
    );
  });
  return plan;
}

export const unzip: Unzip = async (archive, folder, options = {}) => {
  const target = `${folder.replace(/\/$/, '')}/`;
  const { files, skipped } = await withFiles(archive, options, async (unpacked) => {
    await options.prepare?.(unpacked.map(({ path }) => path));
    await Promise.all(unpacked.map(({ uri, path }) => moveIn(uri, target + path)));
  });
  return { written: files.map(({ path }) => path), skipped };
};

// The device's own unpacker and a temporary file for each are quicker than unpacking in the app's thread.
export const readArchive: ReadArchive = async (archive, wants = () => true) => {
  const files: ArchiveFiles = new Map();
  const rename = (name: string) => (wants(name) ? name : null);
  await withFiles(archive, { rename }, async (unpacked) => {
    const contents = await Promise.all(unpacked.map(({ uri }) => new File(uri).bytes()));
    for (const [index, content] of contents.entries()) files.set(unpacked[index]?.name ?? '', content);
  });
  return files;
};
