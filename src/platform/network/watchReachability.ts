/*
 * Asks a page for its status in a loop and tells after each test whether it was the expected one.
 * Each round sets the timer for the next only when it is done, so requests don't overlap.
 */
import { abortError } from '../abort';
import type { ReachabilityTarget, ReachabilityTest } from './types';

async function isReached(test: ReachabilityTest, signal: AbortSignal): Promise<boolean> {
  const { url, expectedStatus, timeout, onTested } = test;
  const controller = new AbortController();
  const abort = () => controller.abort();
  // On Android a request that is aborted late may never say so.
  const aborted = new Promise<never>((_resolve, reject) => {
    controller.signal.addEventListener('abort', () => reject(abortError()));
  });
  signal.addEventListener('abort', abort);
  const timer = setTimeout(abort, timeout);
  try {
    // Whichever settles first counts, so the time-out ends the wait even if the request stays
    // open.
    const { status } = await Promise.race([
      fetch(url, { method: 'HEAD', cache: 'no-store', signal: controller.signal }),
      aborted,
    ]);
    const isExpected = status === expectedStatus;
    if (!signal.aborted) onTested?.(status, isExpected);
    return isExpected;
  } catch {
    // A network error, a time-out and a stopped watch all end up here.
    return false;
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', abort);
  }
}

/** Tests at once and then again and again, until the returned function is called. */
export function watchReachability(test: ReachabilityTest, tell: (isReachable: boolean) => void): () => void {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  // Without a second page both are the same, and swapping them changes nothing.
  let [target, other]: ReachabilityTarget[] = [test, test.otherwise ?? test];
  const next = async () => {
    let wait = test.retryInterval;
    if (test.shouldTest()) {
      const isReachable = await isReached({ ...test, ...target }, controller.signal);
      // A stopped watch must neither tell a result nor set a timer, which nobody would clear any
      // more.
      if (controller.signal.aborted) return;
      if (isReachable) wait = test.interval;
      else [target, other] = [other, target];
      tell(isReachable);
    }
    timer = setTimeout(next, wait);
  };
  void next();
  return () => {
    controller.abort();
    clearTimeout(timer);
  };
}
