import type { IssuedEdition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityLoadingPages } from './ActivityLoadingPages';

/** Stands where pages of an edition will be, and says what keeps them away. */
export function MissingPages({ edition }: { edition: Pick<IssuedEdition, 'uuid'> }) {
  const state = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]);
  const hasList = useAppSelector(({ readingData }) => Boolean(readingData.data[edition.uuid]?.pages?.length));
  const network = useNetInfo();
  const isMobileDataRefused = useAppSelector(
    ({ session, settingsReducer }) =>
      !session.showAllowDownload && !session.allowDownload && !settingsReducer.mobileDownloadEdition,
  );
  const isSettled = state?.isLoading === false && !state.loadingFromFilesystem && !state.contentIsLoading;

  const findProblem = () => {
    if (state?.spaceLeft !== undefined) {
      return locale('global.noSpaceLeft').replaceAll('%SPACE%', String(state.spaceLeft));
    }
    if (!isSettled) return undefined;
    if (network?.isInternetReachable === false) return locale('global.no_network_connection');
    if (!hasList) return locale('global.readingerrortext');
    const isWaiting = network?.wifiConnect === false && isMobileDataRefused && !state.loadContent;
    return isWaiting ? locale('shell.waitsForWifi') : undefined;
  };
  return <ActivityLoadingPages problem={findProblem()} />;
}
