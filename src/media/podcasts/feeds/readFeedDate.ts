const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** Hours that the named zones of mail dates lie from Greenwich. */
const zones: Record<string, number> = { EST: -5, EDT: -4, CST: -6, CDT: -5, MST: -7, MDT: -6, PST: -8, PDT: -7 };

const mailDate =
  /^(?:[a-z]+,?\s+)?(\d{1,2})\s+([a-z]{3})[a-z]*\.?\s+(\d{2,4})(?:\s+(\d{1,2}):(\d{2})(?::(\d{2}))?)?\s*(.*)$/i;

function offsetMinutes(zone: string): number {
  const [, sign, hours, minutes] = /^([+-])(\d{2}):?(\d{2})/.exec(zone) ?? [];
  if (sign) return (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes));
  return (zones[zone.toUpperCase()] ?? 0) * 60;
}

/** Milliseconds since 1970 of a feed's date. JavaScript engines differ in which of them they can read. */
export function readFeedDate(text: string | undefined): number | undefined {
  if (!text) return undefined;
  const [, day, month = '', year, hours = 0, minutes = 0, seconds = 0, zone = ''] = mailDate.exec(text.trim()) ?? [];
  const monthIndex = months.indexOf(month.toLowerCase());
  if (monthIndex < 0) return Date.parse(text) || undefined;
  const fullYear = Number(year) < 100 ? 2000 + Number(year) : Number(year);
  const local = Date.UTC(fullYear, monthIndex, Number(day), Number(hours), Number(minutes), Number(seconds));
  return local - offsetMinutes(zone.trim()) * 60_000;
}
