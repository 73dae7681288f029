/*
 * Carries out what chooseReadingStep decides about the reading link in the session. The step is
 * worked out from the store, the network and three memories, which hold the link object that was
 * asked for, ran late or was shown. Loading or showing a day changes the store or a memory, and
 * that leads to the next step. A final step clears the link and then opens the pages, alerts or
 * denies.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { loadPublicationListByPubday } from '@/backends/loadPublicationListByPubday';
import { offlineAlert } from '@/foundation/offlineAlert';
import type { EditionDefinition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import { openHomeTab } from '@/navigation/openTab';
import { showAlert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { type ReadingLink, setReadingDeepLink } from '@/store/slices/session';
import type { AppThunk, RootState } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { chooseReadingStep, findLinkedEdition } from './readingLink';

/** A server that never answers must not swallow a link. */
const LONGEST_WAIT = 10_000;

const MOST_ATTEMPTS = 5;
const RETRY_DELAY = 1000;

/** Another day may just be on its way, which holds this one up. */
const askForDay =
  (edition: EditionDefinition, day: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Also resolves after the last failure, so the caller marks the link as asked either way, and
    // a day that is still missing becomes 'unavailable' instead of being loaded again. The pauses
    // add up to 5 × 1000 ms at most.
    for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) {
      if (await dispatch(loadPublicationListByPubday({ isInternetReachable: true }, edition, day))) return;
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    }
  };

/** Follows links to an edition's pages and to issue days. Mounted once, where the root stack shows the main screens. */
export function useReadingLink(navigation: NavigationProp<ParamListBase>): void {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isReachable = useNetInfo()?.isInternetReachable;
  const [asked, setAsked] = useState<ReadingLink>();
  const [late, setLate] = useState<ReadingLink>();
  const [shown, setShown] = useState<ReadingLink>();
  const link = useAppSelector(({ session }) => session.readingDeepLink);
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.name);
  // The memories are compared by identity, so a new link object starts with all three false and
  // needs no reset. Without a link the comparisons mean nothing, but then no step is chosen
  // either.
  const moment = { isReachable, wasAsked: asked === link, isLate: late === link, wasShown: shown === link };
  const step = useAppSelector((state) => link && chooseReadingStep(state, link, moment));

  useReaction('stop waiting for late answers', [link], () => {
    if (!link) return undefined;
    // Lateness turns a pending refusal into 'deny' and lets a missing day be loaded before the
    // list has settled.
    const timer = setTimeout(() => setLate(link), LONGEST_WAIT);
    return () => clearTimeout(timer);
  });

  useReaction('forget the day with its edition', [mainEdition], () => {
    // Only a link that has shown its day is dropped. Before that, the main edition may just be
    // getting its first value, which a day link waits for.
    if (link && shown === link) dispatch(setReadingDeepLink());
  });

  useReaction('follow the link', [link, step], () => {
    if (!link || !step) return;
    if (step === 'wait') {
      // Without access the day on the home screen is all that there is to see.
      if (moment.wasShown) dispatch(openHomeTab(navigation));
      return;
    }
    // Looked up when needed and not in a selector, because the result is a new object at each call
    // and would count as a change every time.
    const { definition, route } = findLinkedEdition(store.getState(), link);
    if (step === 'load day') {
      if (!definition) return;
      // The link is the one from the start of the request. If another has replaced it meanwhile,
      // that one isn't taken as asked for.
      void dispatch(askForDay(definition, link.publicationDay)).then(() => setAsked(link));
      return;
    }
    if (step === 'show day') {
      dispatch(setPublicationDay(link.publicationDay, true));
      setShown(link);
      return;
    }
    // The steps left are final, so the link is cleared before any of them acts. For 'forget' that
    // is all, hence no branch below.
    dispatch(setReadingDeepLink());
    if (step === 'unavailable') void showAlert(locale('publications.notavailable'));
    else if (step === 'offline') void offlineAlert();
    else if (step === 'open' && route) openRoute(navigation, route.name, route.params);
    else if (step === 'deny') void dispatch(handleAccessDenied(navigation, route, undefined, definition?.title));
  });
}
