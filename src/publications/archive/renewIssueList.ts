import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { addCalendarData, renewCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';
import { findStoredIssues } from './findStoredIssues';

/**
 * Has the issue list built anew. A new list names the last weeks only, but an older issue that is on the device must be
 * found without a network as well.
 */
export const renewIssueList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { publicationList = [] } = getState().paperData.editions;
  dispatch(renewCalendarData());
  await firstScreenIsDrawn();
  const issues = publicationList.flatMap(({ pubday, edition = [] }) =>
    edition.map((one) => ({ pubday, edition: one })),
  );
  const stored = await dispatch(findStoredIssues(issues));
  const days = stored.map(({ pubday, edition }) => ({ pubday, edition: [edition] }));
  if (days.length > 0) dispatch(addCalendarData({ publicationList: days }));
};
