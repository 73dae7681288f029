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

export async function openFolder(path: string[], create = false): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of path) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

export function splitPath(path: string[]): { folder: string[]; name: string } {
  const name = path.at(-1);
  if (name === undefined) throw new Error('A file needs a name');
  return { folder: path.slice(0, -1), name };
}

export async function findFile(path: string[]): Promise<FileSystemFileHandle> {
  const { folder, name } = splitPath(path);
  return (await openFolder(folder)).getFileHandle(name);
}

export const openFile = async (path: string[]): Promise<File> => (await findFile(path)).getFile();

const opened = new Map<string, Promise<FileSystemDirectoryHandle>>();

/** Opening a deep folder takes longer than writing a small file, so each is opened once. Somebody may have removed it since. */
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
  const folder = openFolder(path, true);
  opened.set(key, folder);
  return work(await folder);
}

/** Lets `write` fill a temporary file and moves it into its place, unless it answers false. */
export async function replaceFile(
  path: string[],
  write: (file: FileSystemFileHandle) => Promise<unknown>,
): Promise<void> {
  const temporary = crypto.randomUUID();
  const file = await inFolder([PARTIAL], (partial) => partial.getFileHandle(temporary, { create: true }));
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
