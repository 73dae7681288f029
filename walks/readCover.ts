/**
 * Takes a cover label apart into edition and day, finding the month's number by its German name.
 */
const months = Array.from({ length: 12 }, (_, month) => new Date(2027, month).toLocaleString('de', { month: 'long' }));

/** The cover is called "Birkenfurt, 9. Januar 2027". */
export function readCover(label: string) {
  const [edition = '', date = ''] = label.split(/, (?=\d)/);
  const [day = '', month = '', year = ''] = date.split(/\.? /);
  // "9. Januar 2027" gives 2027-01-09; an unknown month gives 00.
  return { edition, day: [year, String(months.indexOf(month) + 1).padStart(2, '0'), day.padStart(2, '0')].join('-') };
}
