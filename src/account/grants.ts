/*
 * Converts loosely typed server answers about purchases and users into the app's own records.
 * Malformed parts are dropped instead of throwing.
 */
import { isObject } from '@/foundation/deepMerge';
import type { AccessGrant, UserData } from '@/foundation/records/account';

const dayOf = (value: unknown) => (value ? String(value) : undefined);

function toWeekdays(value: unknown): AccessGrant['weekdays'] {
  // "1, 2" becomes ['1', '2'], while an empty string means no weekdays are given.
  if (typeof value === 'string') return value ? value.split(',').map((day) => day.trim()) : undefined;
  // Booleans stay as they are and the rest becomes text: [true, 3] gives [true, '3'].
  return Array.isArray(value) ? value.map((day) => (typeof day === 'boolean' ? day : String(day))) : undefined;
}

/** The granted editions of the server's answer; entries that name none are left out. */
export const toAccessGrants = (purchases: unknown[]): AccessGrant[] =>
  purchases.filter(isObject).flatMap(({ edition, fromDay, toDay, weekdays }) => {
    if (!edition) return [];
    return [{ edition: String(edition), fromDay: dayOf(fromDay), toDay: dayOf(toDay), weekdays: toWeekdays(weekdays) }];
  });

/** The reader's number, out of the signed token of the subscription system. */
function readPuid(abono: unknown): string | undefined {
  const [, body] = typeof abono === 'string' ? abono.split('.') : [];
  if (!body) return undefined;
  try {
    const base64 = body.replace(/-/g, '+').replace(/_/g, '/');
    // atob gets the standard alphabet and full padding: 10 characters are filled up to 12 with two
    // equals signs.
    const claims: unknown = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
    return isObject(claims) && claims.puid ? String(claims.puid) : undefined;
  } catch {
    // An unreadable token costs only the puid; the other user data is still returned.
    return undefined;
  }
}

export function toUserData(user: unknown): UserData | undefined {
  if (!isObject(user)) return undefined;
  const puid = readPuid(user.abono);
  // Spread first, so that the number from the token replaces a puid the user record may carry.
  return puid ? { ...user, puid } : { ...user };
}
