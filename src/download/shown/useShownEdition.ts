/*
 * Turns what the store, the network and the reader's access say about the issue on show into
 * requests to the loader. `decideLoading` is asked anew with each change, and a request goes out
 * when it answers `load` and the issue isn't first in the queue already. When the app comes back
 * to the front, a stored issue is marked for a check, which changes the decision and so leads to a
 * request by the same path.
 */
import { useEditionPreviewModeWithAccess } from '@/account/previewMode';
import { useCheckAccess } from '@/account/useCheckAccess';
import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import {
  addLoadEditionRequest,
  isEditionRemoved,
  isMobileDataRefused,
  isOtherEditionFirst,
} from '@/store/slices/loadEditionRequest';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { mayDownload } from '../loader/decisions';
import { useIsEditionOpen } from '../openEditions';
import { decideLoading } from './decideLoading';

const log = applog.extend('useShownEdition');

/** Has the issue on show loaded until it is whole on the device. */
export function useShownEdition(edition: IssuedEdition | undefined): void {
  const dispatch = useAppDispatch();
  const network = useNetInfo();
  const isReading = useIsEditionOpen();
  const accessAllowed = useCheckAccess(edition?.id, edition?.publicationDay);
  const previewMode = useEditionPreviewModeWithAccess(edition, accessAllowed);
  // Only the first request counts; an issue further back in the queue isn't seen as requested.
  // Without an edition and with an empty queue this is true, which is why the reactions below test
  // `edition` as well.
  const isRequested = useAppSelector(
    ({ loadEditionRequest }) => loadEditionRequest.requests[0]?.uuid === edition?.uuid,
  );
  const decision = useAppSelector((store) => {
    if (!edition) return undefined;
    const { editionlist, loadEditionRequest, readingData, session, settingsReducer } = store;
    // The consent for once is left out, so it doesn't lift the refusal of this issue. The lasting
    // setting does.
    const permissions = { mobileDownloadEdition: settingsReducer.mobileDownloadEdition, allowDownload: false };
    return decideLoading({
      state: editionlist.data[edition.uuid],
      hasPageList: readingData.data[edition.uuid]?.pages !== undefined,
      isReading,
      isOtherFirst: isOtherEditionFirst(loadEditionRequest, edition),
      isSupplementLinkWaiting: Boolean(session.supplementDeepLink),
      isRemoved: isEditionRemoved(loadEditionRequest, edition),
      autoLoading: selectConfig(store, 'epaper.autoLoading', true),
      accessAllowed,
      previewMode,
      isRefused: isMobileDataRefused(loadEditionRequest, edition) && !mayDownload(network, permissions),
    });
  });

  useReaction('log the decision', [edition, decision], () => {
    if (edition) log.info(`${edition.name}/${edition.publicationDay}: ${decision}`);
  });

  const isActive = useAppState() === 'active';
  const isStored = useAppSelector(({ editionlist }) => edition && editionlist.data[edition.uuid]?.infilesystem);
  // Only `isActive` is listed: an issue that has just been stored or requested is no reason to
  // look for changes.
  useReaction('look for changes when the app is back', [isActive], () => {
    if (!isActive || !edition || !isStored || isRequested) return;
    // For a whole issue, `hasToLoad` turns the decision from `it is whole` into `load`, and the
    // last reaction then requests it.
    dispatch(setEditionHasToLoad(edition.publicationDay, edition.name, edition.uuid, true));
  });

  // With what it was given, the loader goes on by itself.
  useReaction('have the edition loaded', [edition, decision, isRequested], () => {
    if (edition && decision === 'load' && !isRequested) dispatch(addLoadEditionRequest(edition, false));
  });
}
