/*
 * Loads the issue that a push message announces through the store, as single files instead of one
 * archive. After the checks for edition, access and network, it has the issue list of that day
 * loaded, then the page list, then the files, and at last starts the announcement. The helpers
 * leave their results in the store or throw, and the outer thunk alone catches and logs. The flag
 * zipIsLoading, which the archive download uses too, keeps a second run out meanwhile.
 */
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { selectBackend } from '@/backends/backends';
import { loadIssuesBetween } from '@/backends/loadIssueDays';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { selectEpaperUrl } from '@/config/accessors/epaperUrl';
import { loadCover } from '@/download/covers/loadCover';
import { downloadJsonEditionFiles } from '@/download/pages/downloadJsonEditionFiles';
import { selectMobileDataAllowed } from '@/download/selectMobileDataAllowed';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { daysFromToday } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFile } from '@/foundation/paths';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { PageEntry } from '@/foundation/records/page';
import { network as connection } from '@/platform/network';
import { setReadingEditionData } from '@/store/slices/readingData';
import { setZipIsLoading } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { getNewsstandConfig } from '../local/getNewsstandConfig';
import { sendNewsstandNotificationWithPreview } from '../local/sendNewsstandNotificationWithPreview';
import { selectPushServices } from '../selectPushServices';
import { selectNewsstandEdition } from './newsstandState';
import type { NewsstandPushData } from './readNewsstandPush';

const log = applog.extend('fcmsNewsstand');

type Network = Pick<NetworkStatus, 'isInternetReachable'>;

/** Asks the server for the issue of that day alone. */
const findIssue =
  (definition: EditionDefinition, day: string): AppThunk<Promise<IssuedEdition | undefined>> =>
  async (dispatch, getState) => {
    // The day comes from the message and is used as both ends of the range, so anything that isn't
    // a date has to stop here.
    if (Number.isNaN(daysFromToday(day))) throw new Error(`no day: ${day}`);
    // Thrown so that a list that didn't load differs from a loaded list without the issue, for
    // which the result is undefined.
    if (!(await dispatch(loadIssuesBetween(definition, day, day)))) throw new Error('no issue list');
    return getEditionInfo(getState().paperData.editions.publicationList, definition.name, day);
  };

/**
 * The backend's thunk puts the page list into readingData under the issue's uuid. The state is
 * therefore read anew after the dispatch; the one taken before would still lack the pages. Where
 * the backend gives no thunk, pages that are already there will do.
 */
const loadPages =
  (issue: IssuedEdition, paper: string | undefined, online: Network): AppThunk<Promise<PageEntry[]>> =>
  async (dispatch, getState) => {
    const { publicationDay: pubday, uuid } = issue;
    const state = getState();
    const { usePdf } = state.session;
    const { isInternetReachable } = online;
    const common = { signal: undefined, online: isInternetReachable, setReadingEditionData };
    const request = { ...common, pubday, edition: issue, usePdf, paper };
    const load = selectBackend(state)?.fetchPageList(request, selectEpaperUrl(state, issue.pages) ?? '');
    if (load) await dispatch(load);
    const { pages } = getState().readingData.data[uuid] ?? {};
    if (!pages) throw new Error('no page list');
    return pages;
  };

/**
 * Gets the cover first, since the notification is made from its file and is left out without one.
 * Day, edition name and previewUuid must be the same for loading and for the file's path.
 */
const announce =
  (issue: IssuedEdition, definition: EditionDefinition): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { publicationDay: publDate, name: edition, uuid: editionUuid, previewUuid = '', previewMedium } = issue;
    if (previewMedium) {
      await dispatch(loadCover({ previewUrl: previewMedium, publDate, edition, editionUuid, previewUuid }, true));
    }
    const cover = getEditionPreviewFile(publDate, edition, previewUuid);
    // An empty longEdition falls through as well, down to the name of the edition.
    const title = issue.longEdition || definition.title || definition.name;
    const config = getNewsstandConfig(selectPushServices(getState()));
    await sendNewsstandNotificationWithPreview(cover, config, title, log);
  };

/** Fetches an announced issue file by file, and tells the reader. Never rejects. */
export const loadCompleteEdition =
  (push: NewsstandPushData, network: Network): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { epaperDate: day = '', paper } = push;
    const definition = selectNewsstandEdition(state);
    // Nothing is awaited between this check and raising the flag below, so two calls can't both
    // get past it.
    if (state.session.zipIsLoading) return log.info('Zip is already loading: true');
    if (!definition) return log.info('no newsstand edition defined, download aborted!');
    const { purchaselist } = state.loginReducer;
    if (!checkAccessForEdition(purchaselist, definition, day, state.paperConfig.freeeditions)) {
      return log.info(`Access not allowed: ${definition.name}, ${day}`);
    }
    dispatch(setZipIsLoading(true));
    const startTime = Date.now();
    try {
      addBreadcrumb('newsstand', `newsstand download started: ${JSON.stringify(push)}`);
      // Without leave, the reader is asked as for any other issue.
      const hasWifi = (await connection.fetch()).type === 'wifi';
      // Read from the present state, as the reader may have changed the setting since the start.
      // Leaving here still lowers the flag.
      if (!hasWifi && !selectMobileDataAllowed(getState())) return log.info('mobile data is not allowed');
      const issue = await dispatch(findIssue(definition, day));
      if (!issue) return log.info(`Edition not found: ${definition.name} for date ${day}`);
      // The paper named in the message goes before that of the edition.
      const pages = await dispatch(loadPages(issue, paper || definition.paper, network));
      const common = [network, issue.uuid, day, issue, pages] as const;
      await dispatch(downloadJsonEditionFiles(...common, undefined, true, 'loadCompletePubday', true));
      // Not awaited: the flag goes down without waiting for the cover or the notification.
      void dispatch(announce(issue, definition));
      log.info(`${definition.name}/${day} loaded, time used: ${(Date.now() - startTime) / 1000} secs`);
    } catch (error) {
      log.error(`error reading fCMS data: ${error}`);
    } finally {
      // Also reached by the early returns inside the try block; otherwise no further issue could
      // be loaded.
      dispatch(setZipIsLoading(false));
    }
  };
