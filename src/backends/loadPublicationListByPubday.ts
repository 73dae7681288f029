import { getEditionInfo } from '@/config/accessors/editionInfo';
import { daysFromToday } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import { setIsLatestPubday } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';
import { loadIssuesBetween } from './loadIssueDays';

const log = applog.extend('loadPublicationListByPubday');

let isLoading = false;
/** Issues that the server doesn't have. */
const missing = new Set<string>();
const nameIssue = ({ name }: EditionDefinition, pubday: string) => `${name}/${pubday}`;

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
    const issue = nameIssue(edition, pubday);
    if (!selectBackend(getState()) || Number.isNaN(daysFromToday(pubday)) || missing.has(issue)) return true;
    isLoading = true;
    try {
      if (!(await dispatch(loadIssuesBetween(edition, pubday, pubday)))) return false;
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

/** Gives up a chosen day on which the edition didn't come out, as the server says. The newest is on show again. */
export const leaveMissingDay =
  (edition: EditionDefinition, pubday: string): AppThunk =>
  (dispatch, getState) => {
    const isOnShow = getState().session.publicationDay === pubday;
    if (isOnShow && missing.has(nameIssue(edition, pubday))) dispatch(setIsLatestPubday(true));
  };
