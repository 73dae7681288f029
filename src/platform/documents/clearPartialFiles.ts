import { openFolder, PARTIAL } from './privateFiles';

const LOCK = 'tidegram-partial-files';

async function clear(): Promise<void> {
  await navigator.locks.request(LOCK, { ifAvailable: true }, async (lock) => {
    if (lock) await (await openFolder([])).removeEntry(PARTIAL, { recursive: true }).catch(() => {});
  });
  // Held as long as this page lives.
  await new Promise<void>((held) => {
    void navigator.locks.request(LOCK, { mode: 'shared' }, () => {
      held();
      return new Promise(() => {});
    });
  });
}

let cleared: Promise<void> | undefined;

/**
 * Removes what an interrupted run of the app has left, unless another tab is just writing there. Everybody who makes
 * temporary files waits for it.
 */
export const clearPartialFiles = (): Promise<void> => {
  cleared ??= clear();
  return cleared;
};
