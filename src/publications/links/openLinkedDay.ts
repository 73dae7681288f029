/*
 * Resolves the day link held in the session for the main edition. If the calendar has the day, a
 * day goes on show and the link is cleared. If not, the day is loaded and added to the calendar,
 * and the link stays in the session, so openLinkedDay has to be dispatched again to finish the
 * job.
 */
import { loadIssueDays } from '@/backends/loadIssueDays';
import { InterfaceType, selectInterface } from '@/config/accessors/interfaceType';
import { daysFromToday, getLatestPubdayOfEdition } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { setPublicationDay } from '@/store/setPublicationDay';
import { addCalendarData } from '@/store/slices/paperData';
import { setOpenPublicationDayDeepLink, setPublicationDayDeepLink } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

const log = applog.extend('GridPublication');

/** Asks the maker's server for a day that the calendar lacks. The calendar's change brings the link up again. */
const loadLinkedDay =
  (day: string, edition: EditionDefinition): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // With another interface nothing is loaded and the link stays in the session.
    if (selectInterface(getState()) !== InterfaceType.InterfaceZarn) return;
    // Past days count as negative, so the sign is turned: for a day three days ago, -3 becomes 3.
    const daysBack = -daysFromToday(day);
    const publicationList = await dispatch(loadIssueDays([edition], daysBack, daysBack));
    // Without a list the link is kept. A list that lacks the day clears it below, after its issues
    // have been added all the same.
    if (!publicationList) return;
    batch(() => {
      dispatch(addCalendarData({ publicationList }));
      if (publicationList.some(({ pubday }) => pubday === day)) return;
      log.info('selected pubday not found.');
      dispatch(setPublicationDayDeepLink());
    });
  };

/** Puts the issue day on show that a link wants, and has its edition opened. */
export const openLinkedDay = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { session, paperData, settingsReducer } = getState();
  const { mainEdition } = settingsReducer;
  const { publicationList } = paperData.editions;
  const day = session.publicationDayDeepLink;
  if (!day || !mainEdition) return;

  const entry = publicationList?.find(({ pubday }) => pubday === day);
  if (!entry) {
    await dispatch(loadLinkedDay(day, mainEdition));
    return;
  }
  // The day may be in the calendar with other editions only. Then the main edition's latest day
  // goes on show instead, the link is still used up, and nothing is opened.
  const isPublished = entry.edition.some(({ id }) => id === mainEdition.name);
  batch(() => {
    dispatch(setPublicationDay(isPublished ? day : getLatestPubdayOfEdition(publicationList, mainEdition), true));
    dispatch(setPublicationDayDeepLink());
    if (isPublished) dispatch(setOpenPublicationDayDeepLink(true));
  });
};
