import { throwIfAborted } from '../abort';
import { documents } from '../documents';
import { clearPartialFiles } from '../documents/clearPartialFiles';
import { openFile } from '../documents/privateFiles';
import { privatePath } from '../documents/privatePath';
import { runFileJob } from '../fileWorkers/runFileJob.web';
import { planUnzip } from './planUnzip';
import { readBlob } from './readBlob';
import { readInMemory } from './readInMemory';
import type { ReadArchive, Unzip } from './types';
import { readZipDirectory } from './zipDirectory';

/** Several for each worker, so that it has something to do while the browser opens and moves files. */
const MOST_PARTS = 16;

export const unzip: Unzip = async (archive, folder, { signal, rename } = {}) => {
  throwIfAborted(signal);
  await clearPartialFiles();
  const zip = await openFile(privatePath(archive));
  const { files, skipped } = planUnzip(await readZipDirectory(zip.size, readBlob(zip)), rename);
  const target = privatePath(folder);
  const jobs = files.map(({ entry, path }) => ({ entry, to: [...target, ...path.split('/')] }));

  const failed = new AbortController();
  const stop = () => failed.abort();
  signal?.addEventListener('abort', stop);
  // When one part fails, the others needn't go on.
  const count = Math.min(MOST_PARTS, jobs.length);
  const parts = Array.from({ length: count }, (_, part) => jobs.filter((_file, i) => i % count === part));
  const results = await Promise.allSettled(
    parts.map((part) =>
      runFileJob({ kind: 'unpack', archive: privatePath(archive), files: part }, failed.signal).catch((error) => {
        stop();
        throw error;
      }),
    ),
  );
  signal?.removeEventListener('abort', stop);
  throwIfAborted(signal);
  const errors = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []));
  if (errors.length) throw errors.find((error) => error.name !== 'AbortError') ?? errors[0];
  return { written: files.map(({ path }) => path), skipped };
};

export const readArchive: ReadArchive = async (archive) => readInMemory(await documents.readBytes(archive));
