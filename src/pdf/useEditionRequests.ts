/*
 * Does what has to happen when the reader opens an edition. The hook first restores what the
 * device has, then queues a load request, and besides that tracks the opening, marks the edition
 * as read and asks for its full-page ads. The parts share the store: restoreEdition looks at the
 * request list and the loading flags, which is why it has to come before the request. What each
 * part depends on decides whether a new record of the same issue starts it again.
 */
import { useEffect } from 'react';
import { selectBackend } from '@/backends/backends';
import { selectConfig } from '@/config/accessors/configValue';
import { loadEditionContentFromFilesytem } from '@/download/loadEditionContentFromFilesytem';
import { holdOpen } from '@/download/openEditions';
import { setEditionIsReadFile } from '@/files/markers';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setEditionHasToLoad, setEditionIsRead } from '@/store/slices/editionlist';
import { addLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { setReadingEditionData } from '@/store/slices/readingData';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { useReaction } from '@/ui/useReaction';

const log = applog.extend('PDFViewScreen');

/** Shows what the device has of the edition, unless the loader is about to do so. */
const restoreEdition =
  (edition: IssuedEdition, editionId: string, paper: string | undefined, isOnline: boolean): AppThunk =>
  (dispatch, getState) => {
    const { editionlist, loadEditionRequest, session } = getState();
    const state = editionlist.data[editionId];
    // Requests are matched by uuid, so editionId has to be the edition's uuid for a waiting
    // request to be found.
    const isQueued = loadEditionRequest.requests.some(({ uuid }) => uuid === editionId);
    // An edition that the store doesn't know yet has no state and counts as not loading.
    const isLoading = Boolean(state?.isLoading || state?.contentIsLoading || state?.loadingFromFilesystem);
    if (isQueued || isLoading) {
      log.info(`Skip initial load - already loading: request=${isQueued} ${isLoading}`);
      return;
    }
    log.info(`Start initial loadEditionContentFromFilesytem: ${edition.name} ${edition.publicationDay}`);
    const restore = loadEditionContentFromFilesytem(
      state,
      edition,
      session.usePdf,
      undefined,
      setReadingEditionData,
      paper,
      isOnline,
    );
    void dispatch(restore);
  };

/**
 * Paper, day and id go along as values of their own, while the screen name holds just the last
 * two: 'Edition | 2027-01-01 | stadt'.
 */
const trackEdition =
  ({ id, publicationDay }: IssuedEdition, paper: string | undefined): AppThunk =>
  (dispatch, getState) => {
    // With labels of its own, a publisher counts pages and not editions.
    if (selectConfig(getState(), 'analytics.trackValues')) return;
    const info = { paper, edition: id, publication_day: publicationDay };
    void dispatch(trackScreen('PDFViewScreen', `Edition | ${publicationDay} | ${id}`, info));
    addBreadcrumb('pdf', `open edition ${id}/${publicationDay}`);
  };

/** Has the edition loaded that the reader has opened, with its ads, and notes that it was read. */
export function useEditionRequests(edition: IssuedEdition, editionId: string, paper: string | undefined): void {
  const dispatch = useAppDispatch();
  // As long as it isn't known whether the internet can be reached, the device counts as offline.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const readInterstitials = useAppSelector((state) => selectBackend(state)?.readInterstitials);
  const deviceType = useDeviceType();
  // No entry for the edition, or no flag in it, means that no ads are being loaded.
  const isLoadingAds = useAppSelector(({ editionlist }) => editionlist.data[editionId]?.interstitialIsLoading) === true;
  const { id, name, uuid, publicationDay: pubday } = edition;

  // With nothing to depend on, this belongs to the opening and not to later records. It stands
  // before the reaction that queues the edition: with the request already in the list,
  // restoreEdition would take the edition for loading and skip it.
  useReaction('show what the device has', [], () => {
    log.info(`Open PDFViewScreen ${JSON.stringify({ edition: editionId, publication_day: pubday })}`);
    dispatch(restoreEdition(edition, editionId, paper, isOnline));
    return () => log.info(`PDF view closed. ${editionId} ${pubday}`);
  });

  // A new record of the same issue must not close it for a moment.
  useEffect(() => holdOpen({ name, publicationDay: pubday }), [name, pubday]);

  // A new record of the same issue is no new opening, after which the reader would be asked about mobile data again.
  useReaction('have the edition loaded', [uuid], () =>
    batch(() => {
      // The request and the hasToLoad mark belong together, so they are dispatched in one batch.
      dispatch(addLoadEditionRequest(edition));
      dispatch(setEditionHasToLoad(pubday, name, uuid, true));
    }),
  );

  useReaction('track the edition', [edition, editionId, paper], () => dispatch(trackEdition(edition, paper)));

  // Noted twice, in a marker file and in the store. The list holds only plain values, so a new
  // record with the same day, name and uuid doesn't write the marker again.
  useEffect(() => {
    void setEditionIsReadFile(pubday, name);
    dispatch(setEditionIsRead(pubday, name, uuid, true));
  }, [dispatch, pubday, name, uuid]);

  // isOnline is in the list so that ads are asked for once the connection is there. isLoadingAds
  // is only read: if it were listed, the end of one load could set off the next.
  useReaction('read the full-page ads', [edition, editionId, paper, isOnline], () => {
    if (readInterstitials && isOnline && !isLoadingAds) {
      void dispatch(readInterstitials({ pubday, edition: id, paper, editionId }, deviceType));
    }
  });
}
