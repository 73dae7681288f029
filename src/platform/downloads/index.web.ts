import { clearPartialFiles } from '../documents/clearPartialFiles';
import { privatePath } from '../documents/privatePath';
import { runFileJob } from '../fileWorkers/runFileJob.web';
import { takeTurn } from './takeTurn';
import type { Download } from './types';

export const download: Download = async (url, to, { headers, noCache, mayWait, isLong, signal, onProgress } = {}) => {
  await clearPartialFiles();
  const job = {
    kind: 'download' as const,
    url: new URL(url, window.location.href).href,
    to: privatePath(to),
    headers,
    noCache,
    mayWait,
    wantsProgress: onProgress !== undefined,
  };
  // The connection is free for the next one while the file is being put into its place.
  const result = await takeTurn((leave) => runFileJob(job, signal, { onProgress, onReceived: leave }), {
    signal,
    mayWait,
    isLong,
  });
  if (!result) throw new Error(`No result: ${url}`);
  return result;
};
