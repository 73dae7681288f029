/*
 * Keeps the documents folder in the browser's private file system. Addresses are turned into lists
 * of names, and the handles for these come from privateFiles. The browser has no single call here
 * that tells a file from a folder, so the code tries one kind and takes a "missing" error as a
 * sign to try the other. Written content goes through a temporary file, after leftovers have been
 * cleared. Stored files are shown under addresses that the service worker answers, which is why
 * ready waits for it.
 */
import { clearPartialFiles } from './clearPartialFiles';
import { pathParts } from './pathParts';
import { findFile, isMissing, moveFile, openFile, openFolder, replaceFile, splitPath } from './privateFiles';
import { privatePath, ROOT } from './privatePath';
import { startServiceWorker } from './serviceWorker';
import type { DocumentsFolder, FileFacts } from './types';

/**
 * Shared by all callers, so the service worker is started once for each page.
 */
let served: Promise<void> | undefined;

/**
 * Only a missing entry, or one of the other kind, turns into `otherwise`; other failures still
 * reach the caller.
 */
async function orIfMissing<Value>(value: Promise<Value>, otherwise: Value): Promise<Value> {
  try {
    return await value;
  } catch (error) {
    if (isMissing(error)) return otherwise;
    throw error;
  }
}

async function filesBelow(folder: FileSystemDirectoryHandle): Promise<File[]> {
  const found: Promise<File[]>[] = [];
  for await (const entry of folder.values()) {
    // Files and subfolders are asked at the same time, without waiting for each in turn. Each
    // promise gives a flat list already, so flattening one level at the end is enough.
    found.push(
      entry instanceof FileSystemFileHandle
        ? entry.getFile().then((file) => [file])
        : filesBelow(entry as FileSystemDirectoryHandle),
    );
  }
  return (await Promise.all(found)).flat();
}

async function names(path: string[]): Promise<string[]> {
  const found: string[] = [];
  for await (const name of (await openFolder(path)).keys()) found.push(name);
  return found.sort();
}

async function write(path: string[], content: FileSystemWriteChunkType): Promise<void> {
  await clearPartialFiles();
  await replaceFile(path, async (file) => {
    const stream = await file.createWritable();
    await stream.write(content);
    // The content reaches the file only when the stream is closed, so this has to be awaited
    // before replaceFile moves it.
    await stream.close();
  });
}

/** Does `work` for a file, or for each file in a folder, with the path it shall go to. */
async function forEachFile(from: string[], to: string[], work: (from: string[], to: string[]) => Promise<void>) {
  // Null means that `from` can't be opened as a folder, so it is treated as a file. An empty
  // folder gives an empty list, which is truthy, and is still made at the target.
  const inside = await orIfMissing(names(from), null);
  if (!inside) return work(from, to);
  await openFolder(to, true);
  for (const name of inside) await forEachFile([...from, name], [...to, name], work);
}

async function remove(path: string[]): Promise<void> {
  const { folder, name } = splitPath(path);
  await orIfMissing(
    openFolder(folder).then((parent) => parent.removeEntry(name, { recursive: true })),
    undefined,
  );
}

async function moveFolder(from: string[], to: string[]): Promise<void> {
  // Moving the files leaves the old folders behind, empty. They may be removed only after the last
  // file has gone.
  await forEachFile(from, to, moveFile);
  await remove(from);
}

export const documents: DocumentsFolder = {
  root: ROOT,
  async isAllowed() {
    try {
      await navigator.storage.getDirectory();
      return true;
    } catch {
      return false;
    }
  },
  ready() {
    served ??= startServiceWorker();
    return served;
  },
  async info(address): Promise<FileFacts> {
    const path = privatePath(address);
    // For a folder this fails with a type mismatch, which gives null and leads on to the folder
    // lookup below.
    const file = await orIfMissing(openFile(path), null);
    if (file) return { exists: true, isFolder: false, size: file.size, modified: file.lastModified };
    const folder = await orIfMissing(openFolder(path), null);
    if (!folder) return { exists: false };
    const modified = (await filesBelow(folder)).reduce((newest, { lastModified }) => Math.max(newest, lastModified), 0);
    return { exists: true, isFolder: true, size: 0, modified };
  },
  async exists(address) {
    const path = privatePath(address);
    return (await orIfMissing(findFile(path), null)) !== null || (await orIfMissing(openFolder(path), null)) !== null;
  },
  readText: async (address) => (await openFile(privatePath(address))).text(),
  async readBase64(address) {
    const file = await openFile(privatePath(address));
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      // Cuts the head off a data URL: "data:text/plain;base64,SGk=" becomes "SGk=". The comma is
      // optional, so a bare "data:" becomes an empty string.
      reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,?/, ''));
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(file);
    });
  },
  readBytes: async (address) => new Uint8Array(await (await openFile(privatePath(address))).arrayBuffer()),
  write: async (address, content) => write(privatePath(address), content),
  async makeFolder(address) {
    await openFolder(privatePath(address), true);
  },
  list: async (address) => orIfMissing(names(privatePath(address)), []),
  async move(from, to) {
    const [source, target] = [privatePath(from), privatePath(to)];
    // Most are files, and looking for a folder first takes longer than moving one.
    await moveFile(source, target).catch((error) => {
      // A folder is reported as missing too, since a file was looked for. If nothing is there at
      // all, moveFolder tries the file once more and that error reaches the caller.
      if (!isMissing(error)) throw error;
      return moveFolder(source, target);
    });
  },
  copy: async (from, to) =>
    forEachFile(privatePath(from), privatePath(to), async (source, target) => write(target, await openFile(source))),
  remove: async (address) => remove(privatePath(address)),
  async freeSpace() {
    // A value that the browser leaves out counts as 0.
    const { quota = 0, usage = 0 } = await navigator.storage.estimate();
    return quota - usage;
  },
  async folderSize(address) {
    const folder = await orIfMissing(openFolder(privatePath(address)), null);
    return folder ? (await filesBelow(folder)).reduce((sum, { size }) => sum + size, 0) : 0;
  },
  // Names are encoded one by one, so the slashes between them stay: "/documents/static/a b.png"
  // becomes "/documents/static/a%20b.png".
  toUrl: (address) => ROOT + pathParts(ROOT, address).map(encodeURIComponent).join('/'),
};
