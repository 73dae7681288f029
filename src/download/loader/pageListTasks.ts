/*
 * Takes an edition from the device or asks the server for its page list, depending on what the
 * store says about it. _loadEditionFromFilesystem makes that choice: a restore reads the stored
 * content and may go on to the inlays, a check for changes goes to startGetPageList. The functions
 * share one LoadingPass, whose moment and controller can be replaced while they wait, so they
 * compare or keep what they began with around each wait that matters.
 */
import { fetchPageList } from '@/backends/fetchPageList';
import { selectConfig } from '@/config/accessors/configValue';
import { selectPageListUrl } from '@/config/accessors/epaperUrl';
import { selectInterface } from '@/config/accessors/interfaceType';
import { getFreeMegabytes, sufficientDiskSpace } from '@/foundation/folders/diskSpace';
import { applog } from '@/foundation/log/applog';
import { setEditionSpaceLeft } from '@/store/slices/editionlist';
import { setProgress } from '@/store/slices/progress';
import { setReadingEditionData } from '@/store/slices/readingData';
import { loadEditionContentFromFilesytem } from '../loadEditionContentFromFilesytem';
import { lacksInlays, loadInlays } from './contentTasks';
import { choosePageListStep, chooseRestoreStep } from './decisions';
import { type LoadingPass, loadStateOf, showProgress } from './loadingPass';

const log = applog.extend('useLoadEdition');

/** Asks the server for the edition's page list, which tells what has changed. */
export async function startGetPageList(pass: LoadingPass): Promise<void> {
  const { store, moment, abortRef, setRunning } = pass;
  const { edition, isRunning, doLoading } = moment;
  if (!edition) return;
  const step = choosePageListStep(loadStateOf(pass, edition), isRunning, doLoading);
  if (step === 'stopped') return;
  if (step !== 'load') {
    if (step === 'nothing to load') log.info('startGetPageList2: no valid load condition.');
    showProgress(pass, edition, 0);
    setRunning(false);
    return;
  }
  const { name, uuid, publicationDay } = edition;
  const state = store.getState();
  const minSpace = selectConfig(state, 'general.checkMinSpace');
  // Taken before the wait below: renewController aborts this signal but puts a new controller into
  // the same ref, so a later look at abortRef.current would find one that isn't aborted.
  const signal = abortRef.current?.signal;
  // A minimum of 0 or none skips the check. The free megabytes noted here are what the hook later
  // compares with to see whether another try is worthwhile.
  if (minSpace && !(await sufficientDiskSpace(minSpace))) {
    log.warn('not enough space available, edition/publication will not be downloaded.');
    store.dispatch(setEditionSpaceLeft(publicationDay, name, uuid, await getFreeMegabytes()));
    return;
  }
  // Another edition may have been chosen in the meantime.
  if (signal?.aborted) return;
  if (loadStateOf(pass, edition)?.spaceLeft !== undefined) {
    store.dispatch(setEditionSpaceLeft(publicationDay, name, uuid));
  }
  showProgress(pass, edition, 1);
  // Read from pass.moment again, since the network may have changed during the space check. Only a
  // plain true counts as online; null and undefined make it a list from the device, which the hook
  // asks for again once there is a network.
  const online = pass.moment.network?.isInternetReachable;
  pass.isListFromDevice = online !== true;
  void fetchPageList(
    edition,
    edition.publicationDay,
    state.session.usePdf,
    abortRef,
    online,
    setReadingEditionData,
    selectPageListUrl(state, edition),
    store.dispatch,
    selectInterface(state),
    setProgress,
    setRunning,
  );
}

export async function restoreEdition(pass: LoadingPass): Promise<void> {
  const { store, moment, abortRef } = pass;
  const { edition, network } = moment;
  if (!edition) return;
  await store.dispatch(
    loadEditionContentFromFilesytem(
      loadStateOf(pass, edition),
      edition,
      store.getState().session.usePdf,
      abortRef.current?.signal,
      setReadingEditionData,
      edition.paper,
      network?.isInternetReachable,
    ),
  );
  // The state is read anew because the restore has changed it. loadInlays gets only the pass, so
  // without the last comparison it would work on an edition chosen during the restore.
  if (loadStateOf(pass, edition)?.isLoaded && lacksInlays(pass, edition) && pass.moment.edition === edition) {
    await loadInlays(pass);
  }
}

/** Takes the edition from the device, or has one that is loaded checked for changes. */
export async function _loadEditionFromFilesystem(pass: LoadingPass): Promise<void> {
  const { edition, isRunning } = pass.moment;
  if (!edition) return;
  const step = chooseRestoreStep(loadStateOf(pass, edition), isRunning);
  if (step === 'is being restored') {
    log.info(`!! ALREADY LOADING FROM FILE SYSTEM !!: ${edition.name}/${edition.publicationDay}`);
  }
  if (step === 'restore') await restoreEdition(pass);
  if (step === 'check for changes') await startGetPageList(pass);
}
