// Keeps the rules of expo-file-system's FileSystemLegacyModule.kt with real files.
import { createWriteStream } from 'node:fs';
import * as fs from 'node:fs/promises';
import { type ClientRequest, get } from 'node:http';
import { dirname, join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';

/**
 * The variable is read once on import, so it has to be set before; without it the folders lie in
 * the working directory. The closing slash lets callers append names directly.
 */
const folder = (name: string) => `${pathToFileURL(join(process.env.TESTING_FOLDER ?? '', name)).href}/`;
export const documentDirectory = folder('files');
export const cacheDirectory = folder('cache');

/** Everything but an address of a file is refused. */
function toPath(uri: string): string {
  if (!uri.startsWith('file:')) throw new Error(`Unsupported scheme for location '${uri}'.`);
  return fileURLToPath(uri);
}

/**
 * Adds up the files below a folder at any depth and leaves out the size of the folder entries
 * themselves; an empty folder has 0.
 */
async function sizeOf(path: string): Promise<number> {
  const facts = await fs.stat(path);
  if (!facts.isDirectory()) return facts.size;
  const sizes = await Promise.all((await fs.readdir(path)).map((name) => sizeOf(join(path, name))));
  return sizes.reduce((sum, size) => sum + size, 0);
}

export async function getInfoAsync(uri: string) {
  const path = toPath(uri);
  // Whatever makes `stat` fail counts as a missing file, while an address with another scheme has
  // already thrown in `toPath`.
  const facts = await fs.stat(path).catch(() => undefined);
  if (!facts) return { exists: false, isDirectory: false };
  // Seconds with whole milliseconds: 1500.4 becomes 1500 and then 1.5.
  const modificationTime = Math.round(facts.mtimeMs) / 1000;
  return { exists: true, isDirectory: facts.isDirectory(), uri, size: await sizeOf(path), modificationTime };
}

export const readAsStringAsync = async (uri: string, { encoding = 'utf8' }: { encoding?: BufferEncoding } = {}) =>
  fs.readFile(toPath(uri), encoding);

export const writeAsStringAsync = async (
  uri: string,
  text: string,
  { encoding = 'utf8' }: { encoding?: BufferEncoding } = {},
) => fs.writeFile(toPath(uri), text, encoding);

export async function deleteAsync(uri: string, { idempotent = false } = {}) {
  // Without `idempotent` a missing file rejects; folders go with all they hold.
  await fs.rm(toPath(uri), { recursive: true, force: idempotent });
}

/** Like `File.renameTo`, it makes no folders. */
export const moveAsync = async ({ from, to }: { from: string; to: string }) => fs.rename(toPath(from), toPath(to));

export const copyAsync = async ({ from, to }: { from: string; to: string }) =>
  fs.cp(toPath(from), toPath(to), { recursive: true });

export async function makeDirectoryAsync(uri: string, { intermediates = false } = {}) {
  // Without `intermediates` both a missing parent and an existing folder reject; with it, neither
  // does.
  await fs.mkdir(toPath(uri), { recursive: intermediates });
}

export const readDirectoryAsync = async (uri: string) => fs.readdir(toPath(uri));

export async function getFreeDiskStorageAsync() {
  const { bavail, bsize } = await fs.statfs(process.env.TESTING_FOLDER ?? '/');
  // Free blocks times the size of a block gives bytes.
  return bavail * bsize;
}

type Progress = (progress: { totalBytesWritten: number; totalBytesExpectedToWrite: number }) => void;
type Options = { headers?: Record<string, string> };
type Result = { uri: string; status: number; headers: Record<string, string> };

/** Every answer lands in the file, whatever its status; one that breaks off rejects, and a cancelled task gives nothing. */
export function createDownloadResumable(url: string, uri: string, options: Options = {}, onProgress?: Progress) {
  // Shared by the two methods below: `cancelAsync` destroys the request that `downloadAsync` has
  // started.
  let request: ClientRequest | undefined;
  let isCancelled = false;
  return {
    async downloadAsync(): Promise<Result | undefined> {
      const path = toPath(uri);
      // A missing folder rejects here, before the server is asked at all.
      await fs.access(dirname(path));
      try {
        return await new Promise<Result>((resolve, reject) => {
          // Without a shared agent each download has a connection of its own, which is not kept
          // for the next one.
          request = get(url, { headers: options.headers, agent: false }, (answer) => {
            // An answer that doesn't announce its length, such as a chunked one, reports -1 as the
            // total.
            const total = Number(answer.headers['content-length'] ?? -1);
            let written = 0;
            // Counts the same pieces that the pipeline writes. This listener starts the flow, but
            // the pipeline is attached in the same turn, so no piece is missed.
            answer.on('data', (piece: Buffer) => {
              written += piece.length;
              onProgress?.({ totalBytesWritten: written, totalBytesExpectedToWrite: total });
            });
            // `rawHeaders` alternates names and values and keeps their case, which
            // `answer.headers` would lower. From ['Last-Modified', 'today'] the name at 0 gets the
            // value at 2 * 0 + 1. Of a repeated name, the last value stays.
            const names = answer.rawHeaders.filter((_, index) => index % 2 === 0);
            const headers = Object.fromEntries(
              names.map((name, index) => [name, answer.rawHeaders[2 * index + 1] ?? '']),
            );
            // Resolves once the file is written. When the answer breaks off, the pipeline rejects,
            // and what was written until then may stay in the file.
            pipeline(answer, createWriteStream(path)).then(
              () => resolve({ uri, status: answer.statusCode ?? 0, headers }),
              reject,
            );
          });
          // Covers failures before there is an answer, such as a refused connection; later ones
          // come through the pipeline.
          request.on('error', reject);
        });
      } catch (error) {
        // Destroying the request makes the promise above reject as a broken connection would; the
        // flag is what tells the two apart.
        if (isCancelled) return undefined;
        throw error;
      }
    },
    async cancelAsync() {
      isCancelled = true;
      request?.destroy();
    },
  };
}
