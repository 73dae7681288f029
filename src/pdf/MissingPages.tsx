import type { IssuedEdition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityLoadingPages } from './ActivityLoadingPages';

/** Stands where pages of an edition will be, and says what keeps them away. */
export function MissingPages({ edition }: { edition: Pick<IssuedEdition, 'uuid'> }) {
  const state = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]);
  const hasList = useAppSelector(({ readingData }) => Boolean(readingData.data[edition.uuid]?.pages?.length));
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const isSettled = state?.isLoading === false && !state.loadingFromFilesystem;

  const findProblem = () => {
    if (state?.spaceLeft !== undefined) {
      return locale('global.noSpaceLeft').replaceAll('%SPACE%', String(state.spaceLeft));
    }
    if (!isSettled) return undefined;
    if (isOffline) return locale('global.no_network_connection');
    return hasList ? undefined : locale('global.readingerrortext');
  };
  return <ActivityLoadingPages problem={findProblem()} />;
}
