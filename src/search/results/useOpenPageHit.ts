/*
 * Leads from a hit to its printed page. After the access check it looks up the edition of that
 * day, asks whether the issue is on the device, notes the page to open at, and puts the day on
 * show, before the PDF view opens. The state is read once, ahead of the wait for the device, and
 * the later steps work from that reading.
 */
import { useNavigation } from '@react-navigation/native';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { applog } from '@/foundation/log/applog';
import type { FoundHit } from '@/foundation/records/search';
import type { AppNavigation } from '@/navigation/routes';
import { isOnDevice } from '@/publications/isOnDevice';
import { batch } from '@/store/batch';
import { useAppStore } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setEditionPageno } from '@/store/slices/editionlist';
import { setShowAllowDownload } from '@/store/slices/session';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useHitAccess } from './useArticleHits';

const log = applog.extend('search');

/** Opens the printed page of a hit. An issue that isn't there yet is only put on show. */
export function useOpenPageHit() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation<AppNavigation>();
  const network = useNetInfo();
  const { checkHit } = useHitAccess();

  return async ({ article, publication: pubday, pageNumber }: FoundHit) => {
    // When `checkHit` refuses, it has already led to the login or logged the missing day, so
    // nothing is left to do here.
    if (!article || !checkHit(article, article.pubday) || !pubday) return;
    const state = getState();
    const { mainEdition, mobileDownloadEdition } = state.settingsReducer;
    const edition = getEditionInfo(state.paperData.editions.publicationList, mainEdition?.name, pubday);
    const isStored = edition !== undefined && (await isOnDevice(state, edition.uuid, pubday, edition.name));
    // An edition that the store marks as loaded counts as there, too, even if it isn't stored.
    // With no edition found the PDF view stays closed.
    const isThere = isStored || (edition && state.editionlist.data[edition.uuid]?.isLoaded === true);

    // '12' gives 12. A missing or non-numeric page gives NaN, which like 0 leaves the edition's
    // page number as it is.
    const page = Number.parseInt(String(pageNumber), 10);
    if (edition && page) dispatch(setEditionPageno(pubday, edition.name, edition.uuid, page));
    // Only a definite `true` counts, so an unknown connection isn't taken for a mobile one.
    const isMobile = network?.isInternetReachable === true && !network.wifiConnect;
    // The question about downloading is raised only if neither the setting nor the session allows
    // it and the issue isn't stored. The day is set in either case.
    batch(() => {
      if (isMobile && !mobileDownloadEdition && !state.session.allowDownload && !isStored) {
        log.info('showAllowDownload');
        dispatch(setShowAllowDownload(true));
      }
      log.info(`Open edition from <search>, ${edition?.id}/${edition?.uuid}`);
      dispatch(setPublicationDay(pubday, true));
    });
    if (!isThere) return;
    navigation.navigate('PDFViewScreen', {
      pubday,
      paper: mainEdition?.paper,
      editionId: edition?.uuid,
      configEdition: getConfigEdition(state.paperConfig.editions, mainEdition?.name),
    });
  };
}
