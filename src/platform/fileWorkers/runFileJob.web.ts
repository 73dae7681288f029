/*
 * Spreads file jobs over a few workers and turns their messages back into promises. `runFileJob`
 * chooses a worker, keeps the job's callbacks in that worker's `waiting` under a new id and sends
 * the job. `onmessage` finds the callbacks by the id, and the closing answer removes them.
 */
import { throwIfAborted } from '../abort';
import type { DownloadResult } from '../downloads/types';
import type { DownloadJob, FromWorker, ToWorker, UnpackJob } from './jobs';

/** Four are as fast as it gets: the browser's file system answers one request after the other. */
const WORKERS = 4;

type Listeners = {
  onProgress?: (received: number, total: number) => void;
  /** A download has all its bytes. */
  onReceived?: () => void;
};
type Waiting = Listeners & {
  resolve: (result: DownloadResult | undefined) => void;
  reject: (error: Error) => void;
};
type FileWorker = { worker: Worker; waiting: Map<number, Waiting> };

const workers: FileWorker[] = [];
/**
 * Counted over all workers, so no two jobs share an id.
 */
let lastId = 0;

function startWorker(): FileWorker {
  const worker = new Worker(new URL('./fileWorker', window.location.href));
  const waiting = new Map<number, Waiting>();
  worker.onmessage = ({ data }: MessageEvent<FromWorker>) => {
    const job = waiting.get(data.id);
    // This and progress leave the job in `waiting`, because its closing answer is still to come.
    if ('isReceived' in data) return job?.onReceived?.();
    if ('progress' in data) return job?.onProgress?.(...data.progress);
    waiting.delete(data.id);
    if ('result' in data) job?.resolve(data.result);
    else job?.reject(Object.assign(new Error(data.error.message), { name: data.error.name }));
  };
  // A stopped worker leaves the list, so no new job goes to it and the next one starts another
  // worker. Its open jobs would never get an answer, so they are rejected here.
  worker.onerror = () => {
    workers.splice(workers.indexOf(started), 1);
    worker.terminate();
    for (const { reject } of waiting.values()) reject(new Error('A file worker has stopped'));
  };
  const started = { worker, waiting };
  workers.push(started);
  return started;
}

/** The one with the fewest jobs. */
function chooseWorker(): FileWorker {
  // Until there are four workers, each job starts a new one, even when others are idle. After
  // that, with 2, 1, 1 and 3 jobs waiting, the second is taken: only a smaller number beats the
  // best so far.
  const [first, ...others] = workers;
  if (!first || workers.length < WORKERS) return startWorker();
  return others.reduce((best, next) => (next.waiting.size < best.waiting.size ? next : best), first);
}

export async function runFileJob(
  job: DownloadJob | UnpackJob,
  signal?: AbortSignal,
  listeners?: Listeners,
): Promise<DownloadResult | undefined> {
  throwIfAborted(signal);
  const { worker, waiting } = chooseWorker();
  const id = ++lastId;
  const send = (message: ToWorker) => worker.postMessage(message);
  // Doesn't settle the promise. That happens when the worker answers, after it has closed its
  // files.
  const cancel = () => send({ id, job: 'cancel' });
  signal?.addEventListener('abort', cancel);
  try {
    return await new Promise((resolve, reject) => {
      // The callbacks are in place before the job is sent, so no answer can miss them.
      waiting.set(id, { resolve, reject, ...listeners });
      send({ id, job });
    });
  } finally {
    signal?.removeEventListener('abort', cancel);
  }
}
