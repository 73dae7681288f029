/*
 * Decides when the list of issues must be fetched and mounts the loader of a requested edition.
 * The work runs in two stages: several reactions notice a reason and raise the loadEditions flag
 * in the store, and the last reaction starts the load once isListLoadDue agrees. A reason that
 * turns up during a load is remembered and asked for afterwards. If the list stays missing or its
 * request failed, a timer keeps asking while the app is active and online.
 */
import { useRef } from 'react';
import { fetchSessionTicket } from '@/account/openSession';
import { useServer } from '@/backends/backends';
import { selectServerToken } from '@/backends/serverToken';
import { useMissingIssueDay } from '@/backends/useMissingIssueDay';
import { applog } from '@/foundation/log/applog';
import { retryPause } from '@/foundation/retryPause';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setLoadEditions } from '@/store/slices/session';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useIsFirstScreenDrawn } from '@/ui/device/useIsFirstScreenDrawn';
import { lazyComponent } from '@/ui/lazyComponent';
import { useReaction } from '@/ui/useReaction';
import { canAskForList, isIssueListMissing, isListLoadDue } from './loader/listDecisions';
import { loadIssueList } from './loader/loadIssueList';

const log = applog.extend('EditionLoader');

/** The front page of a start doesn't wait for what loads whole editions. */
const RequestedEdition = lazyComponent(() => import('./RequestedEdition').then((file) => file.RequestedEdition));

/** Keeps the list of issue days current and loads the chosen edition, without any screen. */
export function EditionLoader() {
  const dispatch = useAppDispatch();
  const server = useServer();
  const appState = useAppState();
  const isOnline = useNetInfo()?.isInternetReachable;
  const { loaded, isLoading, loadConfigData, data } = useAppSelector((state) => state.config);
  const { isEditionsLoading: editionsIsLoading, loadEditions, listRequest } = useAppSelector((state) => state.session);
  const plakorticket = useAppSelector((state) => state.loginReducer.plakorticket);
  const title = useAppSelector((state) => state.paperConfig.papers[0]?.name);
  const mainEdition = useAppSelector((state) => state.settingsReducer.mainEdition?.name);
  const token = useAppSelector(selectServerToken);
  const isMissing = useAppSelector(isIssueListMissing);
  const isDrawn = useIsFirstScreenDrawn();
  const hasRequest = useAppSelector((state) => state.loadEditionRequest.requests.length > 0);
  // A ref, since noting the wish must not cause a render. Several reasons during one load collapse
  // into a single reload.
  const reloadAfterLoading = useRef(false);
  useMissingIssueDay();

  // Only raises the flag; the reaction at the end of the component does the loading.
  const ask = (reason: string) => {
    log.info(`${reason} => reload editions`);
    dispatch(setLoadEditions(true));
  };
  /** For a reason that a list on its way doesn't know yet. */
  const askAnew = (reason: string) => {
    // The running load may have started with the old ticket or token, so its answer can't be
    // relied on for the new one.
    if (editionsIsLoading) reloadAfterLoading.current = true;
    else ask(reason);
  };

  useReaction('ask with a new ticket', [plakorticket], () => {
    if (loaded && plakorticket) askAnew('plakorticket changed');
  });

  // At each start and return.
  useReaction('ask with a new configuration', [loaded], () => {
    // Servers that need no ticket may be asked without one.
    const hasTicket = plakorticket || !server.needsTicket;
    if (loaded && hasTicket && canAskForList({ server, token, mainEdition })) askAnew('config.loaded changed');
  });

  useReaction('ask again after a load', [editionsIsLoading], () => {
    if (editionsIsLoading || !reloadAfterLoading.current) return;
    // Cleared before asking, or the end of every later load would start another.
    reloadAfterLoading.current = false;
    ask('force reload after loading finished');
  });

  // An answer that leaves the list empty changes none of these, so that it never leads to the next request.
  useReaction('ask for a missing list', [isMissing, loaded, data, plakorticket, isOnline, server], () => {
    if (loaded && isMissing && canAskForList({ server, token, mainEdition })) ask('empty editionlist');
  });

  // A failed request counts even if an older list is still there.
  const isWanted = isMissing || listRequest?.state === 'failed';
  const isBusy = editionsIsLoading || listRequest?.state === 'running';
  // Becomes false as soon as a load runs, which ends the timer below; when the load ends without a
  // list, a new timer starts.
  const isWaiting = loaded && isWanted && !isBusy && isOnline === true && appState === 'active';
  const attempt = useRef(0);
  // A change of main edition or a list that has arrived makes the next series begin with the short
  // pause again.
  useReaction('start again with short pauses', [mainEdition, listRequest?.state === 'answered' && !isMissing], () => {
    attempt.current = 0;
  });
  useReaction('ask again for a missing list', [isWaiting], () => {
    if (!isWaiting) return undefined;
    const tryAgain = async () => {
      // Counted at each try, but the pause is worked out when the timer is set. The first timer
      // uses retryPause(2), and the one after a single try uses retryPause(3).
      attempt.current++;
      // Read from the store at the moment of the try, since the value from the render may be out
      // of date by then.
      const hasTicket = dispatch((_dispatch, getState) => Boolean(getState().loginReducer.plakorticket));
      // Without a ticket the server of editions gives nothing.
      if (!hasTicket) await dispatch(fetchSessionTicket());
      // Checked again whether or not a ticket was fetched, because the token and main edition
      // decide as well.
      if (canAskForList({ server, token, mainEdition })) ask('still no editions');
    };
    // Each load has already tried several times, so that the shortest pause is left out.
    const timer = setInterval(() => void tryAgain(), retryPause(attempt.current + 2));
    // Stops the timer when the waiting ends, so that two never run side by side.
    return () => clearInterval(timer);
  });

  useReaction('ask with a new token or main edition', [token, mainEdition], () => {
    // Elsewhere the token and main edition don't call for a new list, so the change is ignored.
    if (loaded && server.listsOneEdition && canAskForList({ server, token, mainEdition })) {
      askAnew('token or main edition changed');
    }
  });

  useReaction(
    'load the list',
    [
      loadEditions,
      editionsIsLoading,
      data,
      isLoading,
      loadConfigData,
      title,
      appState,
      isOnline,
      plakorticket,
      mainEdition,
      token,
    ],
    () => {
      const isConfigBusy = Boolean(isLoading || loadConfigData);
      // This object is written to the log below. The token and the ticket are therefore passed to
      // isListLoadDue separately and stay out of it.
      const reasons = { server, mainEdition, loadEditions, editionsIsLoading, appState, isOnline, isConfigBusy, title };
      if (isListLoadDue({ ...reasons, token, plakorticket })) {
        log.info(`call loadEditionData, title: ${title}`);
        void dispatch(loadIssueList());
      } else if (loadEditions) log.info(`do not load Editions because of what?: ${JSON.stringify(reasons)}`);
    },
  );

  // Mounted only after the first screen is drawn, so that its code isn't fetched while the start
  // is still going on.
  return hasRequest && isDrawn ? <RequestedEdition /> : null;
}
