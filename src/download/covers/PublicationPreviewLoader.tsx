/*
 * Works off the queue of cover requests in the store and draws nothing. One reaction starts a run
 * for the requests queued at that moment; when all of them are through, they are deleted and the
 * next run can begin. The other reaction empties the queue when the app goes to the background.
 */
import { useState } from 'react';
import { applog } from '@/foundation/log/applog';
import type { PreviewRequest } from '@/foundation/records/queues';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { deletePublicationPreviewRequest } from '@/store/slices/publicationPreview';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { loadCover } from './loadCover';

const log = applog.extend('PublicationPreviewLoader');

/** Fetches the queued covers, all at once; those that arrive meanwhile come next. */
export function PublicationPreviewLoader() {
  const dispatch = useAppDispatch();
  const appState = useAppState();
  const isOnline = useNetInfo()?.isInternetReachable;
  const requests = useAppSelector((state) => state.publicationPreview.requests);
  const [isRunning, setRunning] = useState(false);
  // After a start or a return it takes a moment; an answer given now would wrongly be "offline".
  const isNetworkKnown = typeof isOnline === 'boolean';

  // Deletes just the requests it is given, so those queued during a run survive. Resetting the
  // flag triggers the reaction below again, which picks them up.
  const end = (handled: PreviewRequest[]) => {
    batch(() => {
      for (const request of handled) dispatch(deletePublicationPreviewRequest(request));
    });
    setRunning(false);
  };

  useReaction('fetch the queued covers', [requests, isRunning, isNetworkKnown, appState], () => {
    if (isRunning || requests.length === 0 || !isNetworkKnown || appState === 'background') return;
    setRunning(true);
    // loadCover catches a failed fetch itself, so a cover that could not be had leaves the queue
    // too.
    void Promise.all(requests.map((request) => dispatch(loadCover(request, isOnline)))).then(() => end(requests));
  });

  useReaction('drop the queue in the background', [requests, appState], () => {
    if (appState !== 'background' || requests.length === 0) return;
    log.debug(`dropped requests: ${JSON.stringify(requests)}`);
    end(requests);
    log.info('preview requests reset.');
  });
  return null;
}
