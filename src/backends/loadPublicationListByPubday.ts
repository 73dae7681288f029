import { getEditionInfo } from '@/config/accessors/editionInfo';
import { daysFromToday } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';

const log = applog.extend('loadPublicationListByPubday');

let isLoading = false;
/** Issues that the server doesn't have, as "edition/day". */
const missing = new Set<string>();

/** To be called when the network has gone: meanwhile they may appear. */
export const forgetMissingIssues = (): void => missing.clear();

/**
 * Adds one issue day to the calendar that the list of the latest days lacks. One load runs at a time, whichever day it
 * is for. What the server doesn't have isn't asked for again until the network has been away. False means that it is
 * worth asking again: the load failed, or another one was running.
 */
export const loadPublicationListByPubday =
  (
    netInfo: Pick<NetworkStatus, 'isInternetReachable'>,
    edition: EditionDefinition,
    pubday: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (isLoading) return false;
    if (netInfo.isInternetReachable !== true) {
      forgetMissingIssues();
      return true;
    }
    const backend = selectBackend(getState());
    const daysBack = -daysFromToday(pubday);
    const issue = `${edition.name}/${pubday}`;
    if (!backend || Number.isNaN(daysBack) || missing.has(issue)) return true;
    isLoading = true;
    try {
      const publicationList = await dispatch(backend.loadIssueDays([edition], daysBack, daysBack));
      if (!publicationList) return false;
      dispatch(addCalendarData({ publicationList }));
      const found = getEditionInfo(getState().paperData.editions.publicationList, edition.name, pubday);
      if (!found) missing.add(issue);
      return true;
    } catch (error) {
      log.error(`error reading data of ${issue}: `, error);
      return false;
    } finally {
      isLoading = false;
    }
  };
