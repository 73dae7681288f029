import { isEditionOpen } from '@/download/openEditions';
import { setPublicationDay } from '@/store/setPublicationDay';
import type { AppThunk } from '@/store/types';
import { choosePubday } from './pubdayRule';

/** Puts the newest day of the main edition on show, unless the reader wants another. */
export const chooseIssueDay = (): AppThunk => (dispatch, getState) => {
  const { paperData, settingsReducer, session } = getState();
  const { editions: calendar, latestPubday } = paperData;
  const pubday = session.publicationDay;
  const { mainEdition } = settingsReducer;
  const step = choosePubday({ calendar, mainEdition, pubday, latestPubday, isReading: isEditionOpen() });
  if (step.kind !== 'nothing' && step.day !== pubday) dispatch(setPublicationDay(step.day, step.kind !== 'follow'));
};
