import { createListeners } from '@/platform/listeners';

/** When the static files of this run came onto the device. */
const arrivals = new Map<string, number>();
const listeners = createListeners<void>();

export function noteArrival(file: string): void {
  arrivals.set(file, Date.now());
  listeners.tell();
}

export const onArrival = listeners.add;
export const arrivalOf = (file: string): number | undefined => arrivals.get(file);
