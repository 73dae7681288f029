/*
 * Keeps the documents folder on the computer's disk with Node's file functions, so that tests work
 * with real files. Addresses are checked and turned into paths by `place`. Single files are
 * written or copied to a temporary name beside the documents folder and then renamed into place;
 * folders are copied directly. Errors for missing entries become the empty answers that
 * DocumentsFolder promises, and others are passed on.
 */
import { randomUUID } from 'node:crypto';
import * as fs from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { pathParts } from './pathParts';
import type { DocumentsFolder, FileFacts } from './types';

/**
 * Read once when the module loads, so the variable has to be set before anything imports this.
 */
const testingFolder = process.env.TESTING_FOLDER;
if (!testingFolder) throw new Error('testingFolder.ts has to run first');

const root = `${testingFolder}/documents/`;
const partial = join(testingFolder, 'partial');
/**
 * Throws for an address outside the root, before the disk is touched.
 */
const place = (address: string) => join(root, ...pathParts(root, address));

// Jest runs tests beside Node's own Error, so `instanceof` would not know these.
const isMissing = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error && error.code === 'ENOENT';

async function filesBelow(path: string): Promise<{ size: number; mtimeMs: number }[]> {
  // The listing already goes through all levels. A missing folder counts as one without files.
  const entries = await fs.readdir(path, { recursive: true, withFileTypes: true }).catch((error) => {
    if (isMissing(error)) return [];
    throw error;
  });
  // An entry knows only its own name, so its parent's path is needed to reach files in subfolders.
  return Promise.all(entries.filter((e) => e.isFile()).map((e) => fs.stat(join(e.parentPath, e.name))));
}

/** Lets `write` fill a temporary file and moves it into its place, unless it answers false. */
export async function replaceFile(address: string, write: (path: string) => Promise<unknown>): Promise<void> {
  const target = place(address);
  // Each write has a name of its own, so several at once, even to the same address, don't share a
  // temporary file.
  const temporary = join(partial, randomUUID());
  await fs.mkdir(partial, { recursive: true });
  try {
    // Leaves the old file as it is; the cleanup below still runs and removes what was written.
    if ((await write(temporary)) === false) return;
    await fs.mkdir(dirname(target), { recursive: true });
    await fs.rename(temporary, target);
  } finally {
    // After the rename nothing has this name any more, and force keeps that from being an error.
    await fs.rm(temporary, { force: true });
  }
}

export const documents: DocumentsFolder = {
  root,
  isAllowed: async () => true,
  ready: () => Promise.resolve(),
  async info(address): Promise<FileFacts> {
    const path = place(address);
    try {
      const stat = await fs.stat(path);
      if (!stat.isDirectory()) return { exists: true, isFolder: false, size: stat.size, modified: stat.mtimeMs };
      // Starts at 0, which is what a folder without files reports.
      const modified = (await filesBelow(path)).reduce((newest, file) => Math.max(newest, file.mtimeMs), 0);
      return { exists: true, isFolder: true, size: 0, modified };
    } catch (error) {
      if (isMissing(error)) return { exists: false };
      throw error;
    }
  },
  exists: async (address) => (await documents.info(address)).exists,
  readText: async (address) => fs.readFile(place(address), 'utf8'),
  readBase64: async (address) => fs.readFile(place(address), 'base64'),
  // Copies Node's Buffer into a plain Uint8Array with a buffer of its own.
  readBytes: async (address) => new Uint8Array(await fs.readFile(place(address))),
  write: (address, content) => replaceFile(address, (path) => fs.writeFile(path, content)),
  async makeFolder(address) {
    await fs.mkdir(place(address), { recursive: true });
  },
  async list(address) {
    const names = await fs.readdir(place(address)).catch((error) => {
      // A file at this address fails with another code and still rejects.
      if (isMissing(error)) return [];
      throw error;
    });
    return names.sort();
  },
  async move(from, to) {
    // A rename doesn't make missing parents, so they have to be there first.
    await fs.mkdir(dirname(place(to)), { recursive: true });
    await fs.rename(place(from), place(to));
  },
  async copy(from, to) {
    const source = place(from);
    if ((await fs.stat(source)).isDirectory()) await fs.cp(source, place(to), { recursive: true });
    else await replaceFile(to, (path) => fs.copyFile(source, path));
  },
  remove: async (address) => fs.rm(place(address), { recursive: true, force: true }),
  async freeSpace() {
    const { bavail, bsize } = await fs.statfs(testingFolder);
    // Free blocks times the size of a block: 1000 blocks of 4096 bytes are 4096000 bytes.
    return bavail * bsize;
  },
  folderSize: async (address) => (await filesBelow(place(address))).reduce((sum, file) => sum + file.size, 0),
  toUrl: (address) => pathToFileURL(place(address)).href,
};
