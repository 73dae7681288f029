const two = (value: number) => `${value}`.padStart(2, '0');

/** A position for the statistics: 754.9 seconds are "12:34". */
export const writePlace = (seconds: number): string => `${Math.floor(seconds / 60)}:${two(Math.floor(seconds % 60))}`;

/** A time for readers: "12:34", from one hour on "01:23:45". */
export function writeTime(time: number): string {
  const seconds = Math.max(Math.floor(time), 0);
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  return (seconds >= 3600 ? [Math.floor(seconds / 3600), ...parts] : parts).map(two).join(':');
}
