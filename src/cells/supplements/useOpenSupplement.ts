/*
 * Gives the supplement list one function that opens an item, whether it was pressed or a deep link
 * named it. Opening passes two gates in order: first the reader's access, then the use of mobile
 * data. A refusal at the first hands over to the access handling together with the destination;
 * the second parks the supplement in local state until the question is answered. What passes both
 * goes to the PDF reader, or to the web view if it has an address.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { checkAccessForEdition } from '@/account/checkAccessForEdition';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { useConfig } from '@/config/accessors/configValue';
import { selectMobileDataAllowed } from '@/download/selectMobileDataAllowed';
import { useMobileDataAnswer } from '@/download/useMobileDataAnswer';
import { applog } from '@/foundation/log/applog';
import type { SupplementItem } from '@/foundation/records/supplement';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowAllowDownload, setSupplementDeepLink } from '@/store/slices/session';
import { trackScreen } from '@/tracking/trackScreen';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { needsAccess } from './supplementAccess';

const log = applog.extend('SupplementsView');

/** A list that a link has led to needs a moment to settle. */
const LINK_DELAY = 200;
/** Until then the link must not open the supplement again. */
const LINK_LIFE = 3000;

/**
 * Shared by the normal way and the refused one, so both lead to the same pages. An empty uuid
 * falls back to the id.
 */
const readerRoute = (supplement: SupplementItem) => ({
  name: 'PDFViewScreen' as const,
  params: {
    paper: supplement.paper,
    pubday: supplement.publicationDay,
    pageInfo: supplement,
    editionId: supplement.uuid || supplement.id,
    jumpToPage: 1,
  },
});

/** Opens supplements: as pages to read, or as a web page. Follows links to one that is in the list. */
export function useOpenSupplement(supplements: SupplementItem[], mainTitle: string | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const network = useNetInfo();
  const rules = useConfig('supplements');
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const grants = useAppSelector(({ loginReducer }) => loginReducer.purchaselist);
  const freeeditions = useAppSelector(({ paperConfig }) => paperConfig.freeeditions);
  const isAllowed = useAppSelector(selectMobileDataAllowed);
  const link = useAppSelector(({ session }) => session.supplementDeepLink);
  /** Waits until mobile data may be used. */
  const [pending, setPending] = useState<{ supplement: SupplementItem }>();

  // Checks nothing itself: callers must have settled access and mobile data before. Only the web
  // page is tracked here; the reader route is merely logged.
  const navigate = (supplement: SupplementItem) => {
    const { id, publicationDay, title, url } = supplement;
    if (!url) {
      const route = readerRoute(supplement);
      log.info(`doNavigate: ${route.name} ${route.params.editionId}`);
      navigation.navigate(route.name, route.params);
      return;
    }
    const name = `Supplement | ${id} | ${publicationDay} | ${title} | ${url}`;
    void dispatch(trackScreen('Supplement', name, { supplement: { id, publicationDay, title, url } }));
    navigation.navigate('WebViewScreen', { url, title });
  };

  const open = (supplement: SupplementItem) => {
    const { title, publicationDay: pubday, url } = supplement;
    const isClosed = needsAccess(supplement, rules);
    log.info(`open supplement ${title}, asSubscriber: ${isClosed}`);
    // Access comes first, so nobody is asked about mobile data for a supplement they may not open.
    if (isClosed && !checkAccessForEdition(grants, edition, pubday, freeeditions)) {
      const { name, params } = url ? { name: 'WebViewScreen', params: { url, title } } : readerRoute(supplement);
      // The destination carries the day and the edition's name on top of its own parameters, for
      // web pages as well as for the reader.
      const goto = { name, params: { ...params, pubday, editionAccess: edition?.name } };
      void dispatch(handleAccessDenied(navigation, goto, mainTitle));
    } else if (network?.isInternetReachable === true && !network.wifiConnect && !isAllowed) {
      // Reached only when the network is known to be reachable, is not wifi and mobile data is not
      // allowed yet. Offline or with an unknown state the supplement opens directly.
      setPending({ supplement });
      dispatch(setShowAllowDownload(true));
    } else {
      navigate(supplement);
    }
  };

  // Access was already checked before the supplement was parked, so this goes straight on to
  // navigate. Clearing the parked item first keeps it from being opened by a later answer.
  useMobileDataAnswer(pending, ({ supplement }) => {
    setPending(undefined);
    navigate(supplement);
  });

  // Title and day must both match. While the list is still empty nothing is found, and the link
  // stays in the store for a later render.
  const linked =
    link && supplements.find((item) => item.title === link.title && item.publicationDay === link.publicationDay);
  // Watches the id of the match rather than the object, so a list that is rebuilt with the same
  // items doesn't start the timers again.
  useReaction('follow a link to a supplement', [link, linked?.id], () => {
    if (!linked) return;
    log.warn(`open supplement from deep link '${linked.title}'/${linked.publicationDay}`);
    const opening = setTimeout(() => open(linked), LINK_DELAY);
    // Counted from the match, the supplement opens after 200 ms and the link is dropped after 200
    // + 3000 = 3200 ms.
    const ending = setTimeout(() => dispatch(setSupplementDeepLink()), LINK_DELAY + LINK_LIFE);
    // Stops both timers, so neither an outdated opening nor a late reset of the link comes
    // through.
    return () => {
      clearTimeout(opening);
      clearTimeout(ending);
    };
  });

  return open;
}
