import { useIsEditionOpen } from '@/download/openEditions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useMoment } from '@/ui/device/useMoment';
import { useReaction } from '@/ui/useReaction';
import { chooseIssueDay } from './chooseIssueDay';
import type { PubdayMoment } from './pubdayRule';

/** Keeps the right issue day on show, for the cells that show its issues. Gives what the choice depends on. */
export function useIssueDay(): PubdayMoment {
  const dispatch = useAppDispatch();
  const calendar = useAppSelector(({ paperData }) => paperData.editions);
  const latestPubday = useAppSelector(({ paperData }) => paperData.latestPubday);
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const isReading = useIsEditionOpen();
  const now = useMoment();

  // Whatever the choice depends on is named here, so that it is right however it has come about.
  useReaction('choose the issue day', [calendar, latestPubday, pubday, mainEdition, isReading, now], () => {
    dispatch(chooseIssueDay());
  });
  return { calendar, pubday, latestPubday, now };
}
