/** Seconds of the recording as the seconds that the listener needs for them. */
export const toListening = (seconds: number, speed: number): number => Math.round(seconds / speed);

/** Minutes and seconds, "01:15". */
export const writeTime = (seconds: number): string =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');

const [SLOWEST, FASTEST, STEP] = [0.7, 1.5, 0.1];

/** The next speed in that direction; the same one at the end. */
export function changeSpeed(speed: number, direction: 1 | -1): number {
  const next = Math.round((speed + direction * STEP) * 100) / 100;
  return direction < 0 ? Math.min(Math.max(next, SLOWEST), speed) : Math.max(Math.min(next, FASTEST), speed);
}
