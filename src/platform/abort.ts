// The signals of Android's engine know neither throwIfAborted() nor a reason.
export const abortError = () => new DOMException('The operation was aborted.', 'AbortError');

export function throwIfAborted(signal: AbortSignal | undefined): void {
  if (signal?.aborted) throw abortError();
}
