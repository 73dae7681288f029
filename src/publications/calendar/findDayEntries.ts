/*
 * Builds one entry for each day of a month, with the edition's issue if the calendar data has one
 * and with the reader's access to it. Days without an issue get an entry as well, as "disabled".
 * All days are checked side by side against the same state.
 */
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { checkEditionDay } from '@/foundation/days';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import type { AppThunk, RootState } from '@/store/types';
import { isOnDevice } from '../isOnDevice';
import type { CalendarDayEntry, DayAccess } from './dayEntry';
import { daysOfMonth } from './picker/months';

/**
 * The order of the checks matters: the device is asked before the network counts, so a stored
 * issue stays "loaded" offline, while the others become "disabled". Purchases matter only online.
 */
async function findAccess(
  state: RootState,
  edition: EditionDefinition,
  issue: IssuedEdition | undefined,
  isOnline: boolean,
): Promise<DayAccess> {
  if (!issue) return 'disabled';
  const { publicationDay: day, uuid } = issue;
  if (!checkEditionDay(edition, day)) return 'disabled';
  if (await isOnDevice(state, uuid, day, edition.name)) return 'loaded';
  if (!isOnline) return 'disabled';
  const { loginReducer, paperConfig } = state;
  return checkAccessForEdition(loginReducer.purchaselist, edition, day, paperConfig.freeeditions)
    ? 'allowed'
    : 'available';
}

/** The days of a month with an edition's issues, and what the reader can do with them. */
export const findDayEntries =
  (month: string, edition: EditionDefinition, isOnline: boolean): AppThunk<Promise<CalendarDayEntry[]>> =>
  (_dispatch, getState) => {
    const state = getState();
    const { publicationList } = state.paperData.editions;
    // Keeps the order of the days; a single failing check rejects the whole month.
    return Promise.all(
      daysOfMonth(month).map(async (formatted) => {
        const issue = getEditionInfo(publicationList, edition.name, formatted);
        return { formatted, issue, access: await findAccess(state, edition, issue, isOnline) };
      }),
    );
  };
