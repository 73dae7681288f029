import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { checkEditionDay } from '@/foundation/days';
import { exists } from '@/foundation/folders/makeFolder';
import { getEditionExistsFile } from '@/foundation/paths';
import type { AccessGrant } from '@/foundation/records/account';
import type { EditionDefinition, PubdayEntry } from '@/foundation/records/edition';
import type { CalendarDayEntry, DayAccess } from './dayEntry';
import { daysOfMonth } from './picker/months';

type Situation = {
  edition: EditionDefinition;
  publicationList: readonly PubdayEntry[];
  isOnline: boolean;
  grants: readonly AccessGrant[] | undefined;
  freeeditions: readonly { edition: string }[];
};

async function findAccess(day: string, { edition, isOnline, grants, freeeditions }: Situation): Promise<DayAccess> {
  if (!checkEditionDay(edition, day)) return 'disabled';
  if (await exists(getEditionExistsFile(day, edition.name))) return 'loaded';
  if (!isOnline) return 'disabled';
  return checkAccessForEdition(grants, edition, day, freeeditions) ? 'allowed' : 'available';
}

/** The days of a month with the edition's issues, and what the reader can do with them. */
export const findDayEntries = (month: string, situation: Situation): Promise<CalendarDayEntry[]> =>
  Promise.all(
    daysOfMonth(month).map(async (formatted) => {
      const issue = getEditionInfo(situation.publicationList, situation.edition.name, formatted);
      return { formatted, issue, access: issue ? await findAccess(formatted, situation) : 'disabled' };
    }),
  );
