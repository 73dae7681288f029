import { documents } from '@/platform/documents';
import { createListeners } from '@/platform/listeners';

/** When files that may be on show already came onto the device in this run. */
const arrivals = new Map<string, number>();
const listeners = createListeners<void>();

export function noteArrival(file: string): void {
  arrivals.set(file, Date.now());
  listeners.tell();
}

export const onArrival = listeners.add;

/** The address under which a stored picture is drawn; another one when the file arrives, or is replaced. */
export function addressOf(file: string): string {
  const arrival = arrivals.get(file);
  return arrival ? `${documents.toUrl(file)}?${arrival}` : documents.toUrl(file);
}
