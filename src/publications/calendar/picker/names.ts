/*
 * Gives months and weekdays their names in the reader's language by looking up keys made from
 * English names.
 */
import { locale } from '@/foundation/texts/locale';

const months = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
];

/**
 * "2027-03" gives "03", then index 2, hence "march".
 */
export const monthName = (month: string): string => locale(`calendar.month.long.${months[Number(month.slice(5)) - 1]}`);

/**
 * Monday comes first, as in `weeksOfMonth`.
 */
const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

export const weekdayNames = (): string[] => weekdays.map((name) => locale(`calendar.weekdays.short.${name}`));
