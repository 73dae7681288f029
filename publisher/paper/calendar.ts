const dayLength = 86_400_000;
const weekdays = ['Sonntag', 'Montag', 'Dienstag', 'Mittwoch', 'Donnerstag', 'Freitag', 'Sonnabend'];
const months = [
  'Januar',
  'Februar',
  'März',
  'April',
  'Mai',
  'Juni',
  'Juli',
  'August',
  'September',
  'Oktober',
  'November',
  'Dezember',
];

/** Days since 1970, or undefined when there is no such day. */
export function dayNumber(day: string): number | undefined {
  const time = /^\d{4}-\d\d-\d\d$/.test(day) ? Date.parse(`${day}T00:00:00Z`) : Number.NaN;
  if (Number.isNaN(time) || new Date(time).toISOString().slice(0, 10) !== day) return undefined;
  return time / dayLength;
}

/** 0 is Sunday; 1970 began on a Thursday. */
export const weekdayOf = (number: number): number => (((number + 4) % 7) + 7) % 7;

export const dayName = (number: number): string => new Date(number * dayLength).toISOString().slice(0, 10);

export const weekdayName = (number: number): string => weekdays[weekdayOf(number)] ?? '';

/** 1 is January. */
export const monthOf = (number: number): number => new Date(number * dayLength).getUTCMonth() + 1;

export function longDate(number: number): string {
  const date = new Date(number * dayLength);
  return `${weekdayName(number)}, ${date.getUTCDate()}. ${months[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
}

/** How many issues the year has had so far, this day included. */
export function issueNumber(number: number): number {
  const newYear = Date.UTC(new Date(number * dayLength).getUTCFullYear(), 0, 1) / dayLength;
  let count = 0;
  for (let day = newYear; day <= number; day++) if (weekdayOf(day) !== 0) count++;
  return count;
}
