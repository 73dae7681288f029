/*
 * Keeps the documents folder with Expo's file system. An address first becomes a file URI below
 * the root, which fails for anything outside of it. File contents are written to a temporary place
 * in the cache directory and then moved to their target, so a reader doesn't meet a half-written
 * file. Before the first temporary file is made, leftovers of an earlier run are deleted, once for
 * the life of the module.
 */
import { Directory, File } from 'expo-file-system';
import * as FileSystem from 'expo-file-system/legacy';
import { createUuid } from '../uuid';
import { fileUrl } from './fileUrl';
import { pathParts } from './pathParts';
import type { DocumentsFolder, FileFacts } from './types';

const toPath = (uri: string | null) => decodeURI((uri ?? '').replace('file://', ''));
const root = toPath(FileSystem.documentDirectory);
const partial = `file://${encodeURI(toPath(FileSystem.cacheDirectory))}partial/`;

const toUri = (address: string) => fileUrl(root + pathParts(root, address).join('/'));
const folderOf = (uri: string) => uri.slice(0, uri.lastIndexOf('/'));
const makeFolder = (uri: string) => FileSystem.makeDirectoryAsync(uri, { intermediates: true });

let cleared: Promise<void> | undefined;

/** Removes what the app was writing or downloading when Android or the reader ended it. */
function clearPartialFiles(): Promise<void> {
  // All callers share this one promise. A second deletion would take away files that others are
  // writing by then. A failure is swallowed, so it doesn't block later writes.
  cleared ??= FileSystem.deleteAsync(partial, { idempotent: true }).catch(() => {});
  return cleared;
}

/** A free place for something unfinished, which is gone after the work. */
export async function inPartialPlace<Result>(work: (uri: string) => Promise<Result>): Promise<Result> {
  const place = partial + createUuid();
  // Has to come before the folder is made, or the clearing would remove the new folder too.
  await clearPartialFiles();
  await makeFolder(partial);
  try {
    return await work(place);
  } finally {
    // After a successful move nothing is left here, which idempotent lets pass.
    await FileSystem.deleteAsync(place, { idempotent: true });
  }
}

async function moveTo(target: string, from: string): Promise<void> {
  await makeFolder(folderOf(target));
  await FileSystem.moveAsync({ from, to: target });
}

/** Moves any file of the device to its place in the folder. */
export const moveIn = async (uri: string, address: string) => moveTo(toUri(address), uri);

/** Lets `write` fill a temporary file and moves it into its place, unless it answers false. */
export async function replaceFile(address: string, write: (uri: string) => Promise<unknown>): Promise<void> {
  const target = toUri(address);
  await inPartialPlace(async (uri) => {
    // The move has to finish inside this callback, because the temporary place is deleted as soon
    // as it returns.
    if ((await write(uri)) !== false) await moveTo(target, uri);
  });
}

/**
 * Goes down through all subfolders; a folder without files counts as 0.
 */
function newestFile(folder: Directory): number {
  return folder
    .list()
    .reduce(
      (newest, entry) => Math.max(newest, entry instanceof File ? (entry.lastModified ?? 0) : newestFile(entry)),
      0,
    );
}

export const documents: DocumentsFolder = {
  root,
  isAllowed: async () => true,
  ready: () => Promise.resolve(),
  async info(address): Promise<FileFacts> {
    const uri = toUri(address);
    const facts = await FileSystem.getInfoAsync(uri);
    if (!facts.exists) return { exists: false };
    if (facts.isDirectory) return { exists: true, isFolder: true, size: 0, modified: newestFile(new Directory(uri)) };
    // Expo gives seconds, FileFacts wants milliseconds: 1700000000.5 becomes 1700000000500.
    return { exists: true, isFolder: false, size: facts.size, modified: Math.round(facts.modificationTime * 1000) };
  },
  exists: async (address) => (await FileSystem.getInfoAsync(toUri(address))).exists,
  readText: async (address) => FileSystem.readAsStringAsync(toUri(address)),
  readBase64: async (address) => FileSystem.readAsStringAsync(toUri(address), { encoding: 'base64' }),
  readBytes: async (address) => new File(toUri(address)).bytes(),
  write: (address, content) =>
    replaceFile(address, async (uri) => {
      if (typeof content === 'string') await FileSystem.writeAsStringAsync(uri, content);
      else new File(uri).write(content);
    }),
  makeFolder: async (address) => makeFolder(toUri(address)),
  async list(address) {
    const uri = toUri(address);
    // Reading a missing folder would reject, while callers expect an empty list.
    if (!(await FileSystem.getInfoAsync(uri)).exists) return [];
    return (await FileSystem.readDirectoryAsync(uri)).sort();
  },
  async move(from, to) {
    await moveTo(toUri(to), toUri(from));
  },
  async copy(from, to) {
    const source = toUri(from);
    const facts = await FileSystem.getInfoAsync(source);
    if (facts.isDirectory) await FileSystem.copyAsync({ from: source, to: toUri(to) });
    else await replaceFile(to, (uri) => FileSystem.copyAsync({ from: source, to: uri }));
  },
  remove: async (address) => FileSystem.deleteAsync(toUri(address), { idempotent: true }),
  freeSpace: () => FileSystem.getFreeDiskStorageAsync(),
  async folderSize(address) {
    const facts = await FileSystem.getInfoAsync(toUri(address));
    return facts.exists ? facts.size : 0;
  },
  toUrl: toUri,
};
