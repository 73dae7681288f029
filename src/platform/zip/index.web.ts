/*
 * Unpacks archives kept in the browser's private files. `unzip` reads the directory here, has file
 * jobs unpack the planned entries into a partial folder and moves them to the target at the end.
 * `readArchive` starts no jobs and collects the contents in memory.
 */
import { throwIfAborted } from '../abort';
import { inPartialFolder } from '../documents/inPartialFolder.web';
import { moveFile, openFile } from '../documents/privateFiles';
import { privatePath } from '../documents/privatePath';
import type { UnpackJob } from '../fileWorkers/jobs';
import { runFileJob } from '../fileWorkers/runFileJob.web';
import { planUnzip } from './planUnzip';
import { readBlob } from './readBlob';
import { readFiles } from './readFiles';
import type { ReadArchive, Unzip } from './types';
import { readZipDirectory } from './zipDirectory';

/** Several for each worker, so that it has something to do while the browser opens files. */
const MOST_PARTS = 16;

async function unpack(archive: string[], files: UnpackJob['files'], signal?: AbortSignal): Promise<void> {
  // Jobs listen to this controller rather than to `signal`, so that a failing part can stop them
  // as well as the caller.
  const failed = new AbortController();
  const stop = () => failed.abort();
  signal?.addEventListener('abort', stop);
  // When one part fails, the others needn't go on.
  const count = Math.min(MOST_PARTS, files.length);
  // Deals the files out in turn: of 20 files, part 0 gets files 0 and 16, and part 4 only file 4.
  // No files make no parts.
  const parts = Array.from({ length: count }, (_, part) => files.filter((_file, i) => i % count === part));
  // Waits for every job to settle, so that none is still running when this function ends.
  const results = await Promise.allSettled(
    parts.map((part) =>
      runFileJob({ kind: 'unpack', archive, files: part }, failed.signal).catch((error) => {
        stop();
        throw error;
      }),
    ),
  );
  signal?.removeEventListener('abort', stop);
  // Comes before the errors, so that a caller's abort is reported as one.
  throwIfAborted(signal);
  const errors = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []));
  // Stopped parts may reject with an AbortError too, so the first other error is preferred as the
  // cause.
  if (errors.length) throw errors.find((error) => error.name !== 'AbortError') ?? errors[0];
}

export const unzip: Unzip = async (archive, folder, { signal, rename, prepare } = {}) => {
  throwIfAborted(signal);
  const source = privatePath(archive);
  const target = privatePath(folder);
  const zip = await openFile(source);
  const { files, skipped } = planUnzip(await readZipDirectory(zip.size, readBlob(zip)), rename);
  const written = files.map(({ path }) => path);
  await inPartialFolder(async (partial) => {
    // Numbers serve as file names here, so paths with folders need none in the partial place.
    const place = (index: number) => [...partial, String(index)];
    const jobs = files.map(({ entry }, index) => ({ entry, to: place(index) }));
    await unpack(source, jobs, signal);
    await prepare?.(written);
    await Promise.all(written.map((path, index) => moveFile(place(index), [...target, ...path.split('/')])));
  });
  return { written, skipped };
};

export const readArchive: ReadArchive = async (archive, wants) => {
  const zip = await openFile(privatePath(archive));
  return readFiles(zip.size, readBlob(zip), wants);
};
