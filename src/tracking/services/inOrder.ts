/**
 * Runs a service's requests one after another. Its events arrive in their order, and however many wait for a collector
 * that doesn't answer, they hold a single connection.
 */
export function inOrder() {
  let last: Promise<unknown> = Promise.resolve();
  return (work: () => Promise<void>): Promise<void> => {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  };
}
