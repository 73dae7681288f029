/*
 * Works out from the loading state, the network and the download settings why there are no pages
 * yet, and hands the text to ActivityLoadingPages. The order of the checks is the order of
 * importance: no space, no network, no page list, waiting for Wi-Fi. If none applies, the result
 * is undefined and the spinner stays.
 */
import { useEffect, useState } from 'react';
import { isPageListMissing } from '@/download/loader/decisions';
import type { IssuedEdition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityLoadingPages } from './ActivityLoadingPages';

/** An edition that is about to be asked for looks for a moment as if its page list hadn't come. */
const PATIENCE = 1000;

/** Stands where pages of an edition will be, and says what keeps them away. */
export function MissingPages({ edition }: { edition: Pick<IssuedEdition, 'uuid'> }) {
  const state = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]);
  const pageCount = useAppSelector(({ readingData }) => readingData.data[edition.uuid]?.pages?.length ?? 0);
  const network = useNetInfo();
  const isMobileDataRefused = useAppSelector(
    ({ session, settingsReducer }) =>
      !session.showAllowDownload && !session.allowDownload && !settingsReducer.mobileDownloadEdition,
  );
  const isListMissing = isPageListMissing(state, pageCount, state?.hasToLoad === true);
  const [isOverdue, setOverdue] = useState(false);
  // The cleanup stops the timer when the list arrives in time or the view goes away, so a short
  // gap shows no error.
  useEffect(() => {
    if (!isListMissing) return undefined;
    const timer = setTimeout(() => setOverdue(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isListMissing]);
  // An edition the store doesn't know yet is not settled, because isLoading must be exactly false.
  const isSettled = state?.isLoading === false && !state.loadingFromFilesystem && !state.contentIsLoading;

  const findProblem = () => {
    // Comes before the check for settled, so it shows during loading too. A value of 0 is a
    // problem like any other number.
    if (state?.spaceLeft !== undefined) {
      return locale('global.noSpaceLeft').replaceAll('%SPACE%', String(state.spaceLeft));
    }
    if (!isSettled) return undefined;
    // Compared with false because an unknown state of the network must not count as offline.
    if (network?.isInternetReachable === false) return locale('global.no_network_connection');
    if (isListMissing) return isOverdue ? locale('global.readingerrortext') : undefined;
    const isWaiting = network?.wifiConnect === false && isMobileDataRefused && !state.loadContent;
    return isWaiting ? locale('shell.waitsForWifi') : undefined;
  };
  return <ActivityLoadingPages problem={findProblem()} />;
}
