let session = new AbortController();

/** Aborted when the session ends, so that no late answer logs the reader in again. */
export const sessionSignal = (): AbortSignal => session.signal;

export function abandonAccountCalls(): void {
  session.abort();
  session = new AbortController();
}
