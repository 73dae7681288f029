// The browser's private file system, for the page and its workers. The database has its own folder beside these two.
export const DOCUMENTS = 'documents';
export const PARTIAL = 'partial';

declare global {
  // What TypeScript's description of the browser leaves out.
  interface FileSystemFileHandle {
    move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
    /** In workers only. */
    createSyncAccessHandle(options?: { mode: 'read-only' }): Promise<{
      read(into: Uint8Array, options: { at: number }): number;
      write(bytes: Uint8Array, options: { at: number }): number;
      close(): void;
    }>;
  }
}

const hasName = (error: unknown, names: string[]) => error instanceof DOMException && names.includes(error.name);

/** True when nothing of that name is there, or something of the other kind. */
export const isMissing = (error: unknown) => hasName(error, ['NotFoundError', 'TypeMismatchError']);

const opened = new Map<string, Promise<FileSystemDirectoryHandle>>();

/**
 * A folder on the way to what is looked for. Going down to a deep one takes longer than reading a small file, so each
 * is opened once. One that somebody has removed since has nothing in it.
 */
function passFolder(path: string[]): Promise<FileSystemDirectoryHandle> {
  const key = path.join('/');
  const known = opened.get(key);
  if (known) return known;
  const folder = openFolder(path);
  opened.set(key, folder);
  folder.catch(() => {
    if (opened.get(key) === folder) opened.delete(key);
  });
  return folder;
}

export async function openFolder(path: string[], create = false): Promise<FileSystemDirectoryHandle> {
  const name = path.at(-1);
  if (name !== undefined && !create) return (await passFolder(path.slice(0, -1))).getDirectoryHandle(name);
  let folder = await navigator.storage.getDirectory();
  for (const part of path) folder = await folder.getDirectoryHandle(part, { create });
  return folder;
}

export function splitPath(path: string[]): { folder: string[]; name: string } {
  const name = path.at(-1);
  if (name === undefined) throw new Error('A file needs a name');
  return { folder: path.slice(0, -1), name };
}

export async function findFile(path: string[]): Promise<FileSystemFileHandle> {
  const { folder, name } = splitPath(path);
  return (await passFolder(folder)).getFileHandle(name);
}

export const openFile = async (path: string[]): Promise<File> => (await findFile(path)).getFile();

/** Makes the folder where it is missing. */
async function inFolder<Result>(path: string[], work: (folder: FileSystemDirectoryHandle) => Promise<Result>) {
  const key = path.join('/');
  const known = opened.get(key);
  if (known) {
    try {
      return await work(await known);
    } catch (error) {
      if (!isMissing(error)) throw error;
    }
  }
  // Of several that find it removed, the first opens it anew for all.
  let folder = opened.get(key);
  if (!folder || folder === known) {
    folder = openFolder(path, true);
    opened.set(key, folder);
  }
  return work(await folder);
}

/** An empty file, for somebody who fills it. */
export async function createFile(path: string[]): Promise<FileSystemFileHandle> {
  const { folder, name } = splitPath(path);
  return inFolder(folder, (parent) => parent.getFileHandle(name, { create: true }));
}

/** Gives a file another place, where it replaces what is there. */
export async function moveFile(from: string[], to: string[]): Promise<void> {
  const file = await findFile(from);
  const { folder, name } = splitPath(to);
  await inFolder(folder, (target) => file.move(target, name));
}

/** Lets `write` fill a temporary file and moves it into its place, unless it answers false. */
export async function replaceFile(
  path: string[],
  write: (file: FileSystemFileHandle) => Promise<unknown>,
): Promise<void> {
  const temporary = crypto.randomUUID();
  const file = await createFile([PARTIAL, temporary]);
  let isInPlace = false;
  try {
    if ((await write(file)) === false) return;
    const { folder, name } = splitPath(path);
    await inFolder(folder, (target) => file.move(target, name));
    isInPlace = true;
  } finally {
    if (!isInPlace) await inFolder([PARTIAL], (partial) => partial.removeEntry(temporary));
  }
}
