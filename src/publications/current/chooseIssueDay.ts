import { isEditionOpen } from '@/download/openEditions';
import { setPublicationDay } from '@/store/setPublicationDay';
import type { AppThunk } from '@/store/types';
import { choosePubday } from './pubdayRule';

/** Puts the issue day on show that is to be there. */
export const chooseIssueDay = (): AppThunk => (dispatch, getState) => {
  const { paperData, settingsReducer, session } = getState();
  const { editions: calendar, latestPubday } = paperData;
  const { publicationDay: pubday } = session;
  const { mainEdition } = settingsReducer;
  const moment = { calendar, pubday, latestPubday, now: Date.now() };
  const day = choosePubday(moment, { mainEdition, isReading: isEditionOpen() });
  // Whoever leaves a chosen day follows the newest again.
  if (day !== pubday) dispatch(setPublicationDay(day, latestPubday === false));
};
