/*
 * Turns changes of the edition, the store, the network and the app state into steps of loading. A
 * single mutable LoadingPass lives as long as the hook; its moment is refreshed first, and the
 * reactions after it start tasks that read it. Most reactions don't load by themselves: they set
 * hasToLoad or isRunning, and others that depend on these ask for the page list, restore from the
 * device or check the page files. A change of edition aborts the old controller before the new
 * edition is taken up.
 */
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useEditionPreviewModeWithAccess } from '@/account/previewMode';
import { useCheckAccess } from '@/account/useCheckAccess';
import { getFreeMegabytes, hasRoomFor } from '@/foundation/folders/diskSpace';
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import { getEditionExistsFile } from '@/foundation/paths';
import type { IssuedEdition } from '@/foundation/records/edition';
import { askUntilAnswered } from '@/foundation/retryPause';
import { useAppSelector } from '@/store/hooks';
import { setEditionData } from '@/store/sharedActions';
import {
  setCheckEditionPreview,
  setEditionHasToLoad,
  setEditionIsInFilesystem,
  setEditionSpaceLeft,
} from '@/store/slices/editionlist';
import { forgetRefusals, isMobileDataRefused, releaseLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import type { AppStore } from '@/store/types';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { addPreviewRequest } from '../covers/addPreviewRequest';
import { isEditionOpen, useIsEditionOpen } from '../openEditions';
import { findDownload } from '../pages/runEditionDownload';
import { checkAsync, takePermission } from './checkContent';
import { lacksFiles } from './contentTasks';
import { findPageListObstacle, isOnItsWay, isPageListMissing, mayDownload } from './decisions';
import {
  createLoadingPass,
  type LoaderMoment,
  loadStateOf,
  renewController,
  showProgress,
  updateMoment,
} from './loadingPass';
import { _loadEditionFromFilesystem, startGetPageList } from './pageListTasks';
import { removeWholePdf } from './removeWholePdf';

const log = applog.extend('useLoadEdition');
const RESTORE_DELAY = 100;
/** A slow cover must not keep the pages away. */
const LONGEST_COVER_WAIT = 3000;
/**
 * Milliseconds, as are the other waits here.
 */
const LIST_INTERVAL = 10_000;
const SPACE_INTERVAL = 10_000;
/** Megabytes more than before. */
const WORTHWHILE_SPACE = 5;

/** Supplements are open to everybody. */
function useAccess(edition: IssuedEdition | undefined): boolean | undefined {
  // Asked before the early return, because a hook has to be called in every render. For the types
  // 'S' and 'B' the answer is then left unused.
  const answer = useCheckAccess(edition?.id, edition?.publicationDay);
  if (!edition) return false;
  return edition.type === 'S' || edition.type === 'B' ? true : answer;
}

/**
 * Drives the loading of one edition until its pages are on the device. Everything it does is a reaction to what has
 * changed in the store, of the network or of the app; the order of the reactions matters.
 */
export function useLoadEdition(edition: IssuedEdition | undefined, doLoading: boolean, callerName: string): void {
  // The store itself is needed beside the selectors: they hold the values of this render, while
  // getState also shows what an earlier reaction has just dispatched.
  const store = useStore() as AppStore;
  const { dispatch } = store;
  const network = useNetInfo();
  const appState = useAppState();
  const accessAllowed = useAccess(edition);
  const previewMode = useEditionPreviewModeWithAccess(edition, accessAllowed);
  const state = useAppSelector(({ editionlist }) => (edition ? editionlist.data[edition.uuid] : undefined));
  const pages = useAppSelector(({ readingData }) => (edition ? readingData.data[edition.uuid]?.pages : undefined));
  const plakorticket = useAppSelector(({ loginReducer }) => loginReducer.plakorticket);
  const mobileDownloadEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mobileDownloadEdition);
  const allowDownload = useAppSelector(({ session }) => session.allowDownload);
  const showAllowDownload = useAppSelector(({ session }) => session.showAllowDownload);
  const isOpened = useAppSelector(({ loadEditionRequest }) => loadEditionRequest.isOpened);
  const isEditionsLoading = useAppSelector(({ session }) => session.isEditionsLoading);

  const [isRunning, setRunning] = useState(true);
  const previousEdition = useRef<IssuedEdition>(undefined);
  const isActive = appState === 'active';
  // An unknown state, null or undefined, counts as offline.
  const isOnline = network?.isInternetReachable === true;
  const issue = `${edition?.name}/${edition?.publicationDay}`;
  const moment: LoaderMoment = {
    edition,
    isRunning,
    doLoading,
    callerName,
    accessAllowed,
    previewMode,
    network,
    appState,
  };
  // Made once by the initializer and changed in place afterwards. Its setter is left out on
  // purpose of rendering: a change in the pass renders nothing, so whatever must cause a reaction
  // belongs in the store or in isRunning.
  const [pass] = useState(() => createLoadingPass(store, moment, setRunning));

  // Does nothing during a run, so the tasks under way are not cut off. Otherwise the controller is
  // renewed first, and the tasks that the new run starts get a signal that isn't aborted.
  const restartLoading = () => {
    if (isRunning) return;
    log.info(`Restart loading function called: ${callerName}`);
    renewController(pass);
    setRunning(true);
  };
  // Only sets the flag; the reactions that depend on hasToLoad do the rest. If it is true already
  // they see no change, which is why the timers further down also call startGetPageList
  // themselves.
  const markToLoad = () => {
    if (edition) dispatch(setEditionHasToLoad(edition.publicationDay, edition.name, edition.uuid, true));
  };
  const isStored = async () =>
    edition !== undefined && (await exists(getEditionExistsFile(edition.publicationDay, edition.name)));

  // What the tasks know is that of this render, also when one reaction has already changed something for the next.
  useReaction('remember the moment', [moment], () => updateMoment(pass, moment));

  useReaction('load anew with a new ticket', [plakorticket], () => {
    if (!plakorticket || !(doLoading || state?.isLoaded)) return;
    log.info(`plakorticket changed: ${issue}`);
    markToLoad();
  });

  useReaction('look for changes when the app is back', [appState, edition], () => {
    if (!isActive || !edition) return;
    const look = async () => {
      const download = findDownload(edition.uuid);
      // A download under way may have failed in part while the app was away.
      if (!download?.isAborted()) await download?.done;
      // Both waits can outlast this edition. The comparison with the pass keeps a late answer from
      // marking an edition that is no longer the loader's.
      const isOnDevice = await isStored();
      if (pass.moment.edition !== edition || !(doLoading || isOnDevice)) return;
      log.info(`awaked App: ${issue}`);
      markToLoad();
    };
    void look();
  });

  useReaction('go on when it may be loaded', [accessAllowed, previewMode, doLoading], () => {
    if (accessAllowed || previewMode) restartLoading();
  });

  // A pass that has just dropped its edition must not begin anew because of that.
  useReaction('go on when loading is wanted', [state?.hasToLoad, appState], () => {
    if (state?.hasToLoad && isActive) restartLoading();
  });

  // With no dependencies the cleanup runs only at the end, but its closure is that of the first
  // render. The last edition and caller are therefore taken from the pass.
  useReaction('stop with the loader', [], () => () => {
    const { moment: last, abortRef } = pass;
    log.info(`Abort (unmount): ${last.callerName}`);
    abortRef.current?.abort();
    showProgress(pass, last.edition, 0);
    abortRef.current = undefined;
  });

  useReaction('remove a PDF of the whole edition', [pages, edition, isOnline], () => {
    // Only online, since the images that replace the PDF have to be fetched.
    const isForImages = !store.getState().session.usePdf && isOnline;
    if (edition && pages?.length && isForImages) void dispatch(removeWholePdf(edition, pages));
  });

  useReaction('take up another edition', [edition], () => {
    if (!edition) return;
    const { name, uuid, publicationDay } = edition;
    dispatch(setEditionData(edition));
    log.info(`Abort (edition changed or set): ${callerName}`);
    const { current: previous } = previousEdition;
    // Compared by uuid, so that a new object for the same edition doesn't set its progress back to
    // 0.
    if (previous && previous.uuid !== uuid) {
      showProgress(pass, previous, 0);
      // Only its next request looks for space again.
      if (loadStateOf(pass, previous)?.spaceLeft !== undefined) {
        dispatch(setEditionSpaceLeft(previous.publicationDay, previous.name, previous.uuid));
      }
    }
    previousEdition.current = edition;
    // Aborting comes before the new run, or tasks of the previous edition would go on under a
    // signal that still holds. If isRunning was true already, setRunning changes nothing; the next
    // reaction starts all the same because it depends on the edition too.
    renewController(pass);
    setRunning(true);
    void isStored().then((isOnDevice) => {
      if (isOnDevice) dispatch(setEditionIsInFilesystem(publicationDay, name, uuid, true));
      else log.info(`edition is not in filesystem: ${issue}`);
    });
  });

  useReaction('restore soon', [edition, isRunning], () => {
    if (!edition) return undefined;
    if (!isRunning) {
      showProgress(pass, edition, 0);
      return undefined;
    }
    // The cleanup clears the timer, so when editions change faster than every 100 ms only the last
    // one is restored from here.
    const timer = setTimeout(() => void _loadEditionFromFilesystem(pass), RESTORE_DELAY);
    return () => clearTimeout(timer);
  });

  useReaction('log the restore', [state?.loadingFromFilesystem], () =>
    log.debug(`loadingFromFilesystem changed: ${state?.loadingFromFilesystem}`),
  );

  // Follows isRunning alone and without delay. When both reactions fire, the delayed call looks at
  // the store again through chooseRestoreStep and so takes account of what this one has begun.
  useReaction('restore', [isRunning], () => void _loadEditionFromFilesystem(pass));

  // The entry is gone from the store, so whatever still works for it is aborted, and later tasks
  // start with a fresh controller.
  useReaction('begin anew with a forgotten edition', [state], () => {
    if (state || !edition?.publicationDay) return;
    log.info(`currentEditionState undefined/start prozess: ${issue}`);
    renewController(pass);
  });

  useReaction('log the state', [edition, network, state?.isLoaded], () =>
    log.debug(`${issue}, isLoaded: ${state?.isLoaded}`),
  );

  useReaction('go on with the cover', [state?.newpreviewLoaded], () => {
    if (!edition) return;
    // During a run the restore has to be called here, as isRunning doesn't change. Otherwise
    // setting it to true is enough: the reaction 'restore' follows from it.
    if (isRunning) void _loadEditionFromFilesystem(pass);
    else setRunning(true);
  });

  // Loading waits for the cover, and no screen that shows it need be open.
  useReaction('see to the cover', [edition, state?.newpreviewLoaded, appState], () => {
    if (!edition || state?.newpreviewLoaded || !isActive) return undefined;
    const { name, uuid, publicationDay, previewMedium } = edition;
    const goOnWithout = () => dispatch(setCheckEditionPreview(publicationDay, name, uuid, false));
    if (!previewMedium) return void goOnWithout();
    addPreviewRequest(edition, previewMedium, dispatch, 'noCover');
    // When the cover arrives, newpreviewLoaded changes and the cleanup clears the timer. It also
    // does so when the app leaves the foreground, and the wait begins anew on return.
    const timer = setTimeout(goOnWithout, LONGEST_COVER_WAIT);
    return () => clearTimeout(timer);
  });

  useReaction(
    'ask for the page list',
    [
      edition,
      plakorticket,
      isEditionsLoading,
      state?.newpreviewLoaded,
      state?.contentIsLoading,
      state?.loadingFromFilesystem,
      state?.hasToLoad,
      network,
      isActive,
    ],
    () => {
      if (!edition || isEditionsLoading || !isActive) return;
      // Read from the store and not from this render's state: a reaction above may just have
      // changed a flag, and the outdated one could let a request through or hold it back.
      const obstacle = findPageListObstacle(store.getState().editionlist.data[edition.uuid]);
      if (obstacle) log.info(`startGetPageList stopped: ${obstacle}`);
      else void startGetPageList(pass);
    },
  );

  // The network can come back while the list is still being read from the device.
  useReaction('ask again with a network', [state?.isLoading], () => {
    // Waits for the end of the running load. This doesn't repeat itself, because startGetPageList
    // sets isListFromDevice to false when it asks with a network.
    if (!state?.isLoading && pass.isListFromDevice && network?.isInternetReachable) void startGetPageList(pass);
  });

  // A permission given for this session is left out by passing false, so this is true only where
  // the network or the lasting setting allows loading without a question.
  const needsNoAnswer = mayDownload(network, { mobileDownloadEdition, allowDownload: false });
  useReaction('go on where no mobile data was to be used', [edition, needsNoAnswer], () => {
    if (!edition || !needsNoAnswer) return;
    // Has to be read before forgetRefusals clears what it looks at.
    const isRefused = isMobileDataRefused(store.getState().loadEditionRequest, edition);
    dispatch(forgetRefusals());
    if (isRefused) markToLoad();
  });

  // Requests fail one by one, when the phone changes its network or the server has too much to do. Nothing tells when
  // they would succeed.
  const mayLackFiles = needsNoAnswer && isActive && state?.isLoaded === true && state.spaceLeft === undefined;
  useReaction('ask again for missing files', [edition, mayLackFiles], () => {
    if (!edition || !mayLackFiles) return undefined;
    // What has just failed is left alone for a moment.
    let hasPaused = false;
    // The first check that finds files missing only sets hasPaused; a second one that still finds
    // them missing marks the edition. Since lacksFiles takes time, isOver is asked after it, so
    // that an ended reaction marks nothing.
    return askUntilAnswered(async (isOver) => {
      const isWhole = !(await lacksFiles(pass, edition));
      if (!isWhole && hasPaused && !isOver()) markToLoad();
      hasPaused = true;
      return isWhole;
    });
  });

  const isDone = !useIsEditionOpen() && !isOnItsWay(state);
  useReaction('let the issue on show go on', [edition, isOpened, isDone], () => {
    if (!edition || !isOpened || !isDone) return undefined;
    let isOver = false;
    // What is bound into it is loaded by itself, and would be cut off.
    const magazines = (state?.inlayData ?? []).map(({ uuid }) => findDownload(uuid)?.done);
    void Promise.all(magazines).then(() => {
      if (!isOver) dispatch(releaseLoadEditionRequest());
    });
    return () => {
      isOver = true;
    };
  });

  const isWanted = isRunning && (doLoading || state?.hasToLoad === true);
  const isListMissing = isPageListMissing(state, pages?.length ?? 0, isWanted);
  useReaction('ask again for a missing page list', [edition, isListMissing, isActive, isOnline], () => {
    if (!isListMissing || !isActive || !isOnline || state?.spaceLeft !== undefined) return undefined;
    const tryAgain = () => {
      // The issue on show waits no longer for one that can't be had, unless the reader does.
      if (!isEditionOpen()) dispatch(releaseLoadEditionRequest());
      // The mark comes first because startGetPageList chooses its step from the store.
      markToLoad();
      void startGetPageList(pass);
    };
    const timer = setInterval(tryAgain, LIST_INTERVAL);
    return () => clearInterval(timer);
  });

  // Space comes back unseen: the reader removes something here or elsewhere.
  useReaction('try again with more space', [edition, state?.spaceLeft, isActive], () => {
    const { spaceLeft } = state ?? {};
    if (spaceLeft === undefined || !isActive) return undefined;
    const tryAgain = async () => {
      // With 120 megabytes noted, 124 free are not enough and 125 are, provided that hasRoomFor
      // agrees. If startGetPageList still finds too little, it notes the new amount, and the next
      // tries are measured against that.
      if ((await getFreeMegabytes()) < spaceLeft + WORTHWHILE_SPACE || !(await hasRoomFor(WORTHWHILE_SPACE))) return;
      markToLoad();
      void startGetPageList(pass);
    };
    const timer = setInterval(() => void tryAgain(), SPACE_INTERVAL);
    return () => clearInterval(timer);
  });

  useReaction('log the pass', [isRunning], () => log.debug(`isRunning: ${isRunning}`));

  // The list names everything that can let page files be fetched or hold them back. checkAsync
  // gets only the pass and decides by itself whether there is something to do, so it may be called
  // too often but not too seldom.
  useReaction(
    'see to the page files',
    [
      pages,
      state?.loadContent,
      state?.loadingFromFilesystem,
      state?.isLoading,
      accessAllowed,
      network,
      isActive,
      mobileDownloadEdition,
      previewMode,
    ],
    () => void checkAsync(pass),
  );

  useReaction('take the answer about mobile data', [allowDownload, mobileDownloadEdition, showAllowDownload], () => {
    // While showAllowDownload is true the question is still open. Only the loader that is waiting
    // for the answer takes it; other loaders see the same change in the store and do nothing.
    if (pass.waitingForPermission && !showAllowDownload) void takePermission(pass);
  });
}
