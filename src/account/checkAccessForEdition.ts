import { applog } from '@/foundation/log/applog';
import type { AccessGrant } from '@/foundation/records/account';
import type { EditionDefinition } from '@/foundation/records/edition';

const log = applog.extend('checkAccessForEdition');

type EditionNames = Pick<EditionDefinition, 'name' | 'authname' | 'shortname'>;

/** 0 is Monday. The day is written as "YYYYMMDD". */
const weekdayOf = (day: string) => (new Date(day.replace(/(....)(..)(..)/, '$1-$2-$3')).getUTCDay() + 6) % 7;

function isDayGranted({ fromDay, toDay, weekdays }: AccessGrant, pubday: string): boolean {
  if (!fromDay && !toDay) return true;
  // Push messages write their day without hyphens.
  const day = pubday.replaceAll('-', '');
  if ((fromDay && day < fromDay) || (toDay && day > toDay)) return false;
  return String(weekdays?.[weekdayOf(day)]) !== 'false';
}

/**
 * Whether the grants open the edition on a day ("YYYY-MM-DD"). No edition at all counts as open, so hand over the
 * definition, or at least the name. Works without the store, for pushes that arrive while the app is closed.
 */
export function checkAccessForEdition(
  grants: readonly AccessGrant[] | undefined,
  edition: EditionNames | string | undefined,
  pubday: string | undefined,
  freeeditions?: readonly { edition: string }[],
  /** Callers hand it over; it changes nothing. */
  _accessWithAnyEdition?: boolean,
): boolean {
  const { name, authname, shortname } = typeof edition === 'string' ? { name: edition } : (edition ?? { name: '' });
  const decide = (answer: boolean, reason: string) => {
    log.debug(`${name}/${pubday}: ${answer} (${reason})`);
    return answer;
  };
  if (!name) return decide(true, 'no edition');
  const isMeant = (entry: { edition: string }) =>
    entry.edition !== undefined && [name, authname, shortname].includes(entry.edition);
  if (freeeditions?.some(isMeant)) return decide(true, 'free');
  if (!grants?.length || !pubday) return decide(false, 'no grants or no day');
  const day = pubday.slice(0, 10);
  return decide(
    grants.some((grant) => isMeant(grant) && isDayGranted(grant, day)),
    'grants',
  );
}
