import { useCurrentEditionState } from '@/config/accessors/currentEdition';
import { db } from '@/files/downloadDatabase';
import { deletePubday } from '@/foundation/folders/deletions';
import { applog } from '@/foundation/log/applog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resetPubdayData } from '@/store/sharedActions';
import { setReloadPubday } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';

const log = applog.extend('ReloadPubday');

/** Deletes all that the device holds of the issue day on show, so that it is loaded afresh. Offline it stays. */
export const reloadPubday =
  (online: boolean | null | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const pubday = getState().session.publicationDay;
    dispatch(setReloadPubday(false));
    if (!pubday || online !== true) return;
    log.info(`pubday to delete and reload: ${pubday}`);
    await deletePubday(pubday);
    db.deleteModifiedByPubdays([pubday]).catch(() => {});
    dispatch(resetPubdayData(pubday));
  };

/** Carries out the reader's wish for a fresh issue day. */
export function ReloadPubday() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector((state) => state.session.reloadPubday);
  const isOnline = useNetInfo()?.isInternetReachable;
  const { contentIsLoading, isLoading } = useCurrentEditionState() ?? {};

  useReaction('load the issue day afresh', [isWanted, contentIsLoading, isLoading], () => {
    if (isWanted) void dispatch(reloadPubday(isOnline));
  });
  return null;
}
