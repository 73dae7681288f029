import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { useHitSearch } from '../requests/useHitSearch';
import { useMostViewed } from './useMostViewed';

const log = applog.extend('useSearchResult');

type Options = {
  /** Address of the list that is shown while nothing is searched for. */
  topListUrl: string | undefined;
  period: TimePeriod | undefined;
  /** Names of the editions. */
  editions: readonly string[];
  /** A new object searches anew, also for the same word. */
  submitted: { word: string };
  isOneIssue: boolean;
};

const nothing = { startItem: 0, busy: false };

/** The hits of a search cell, searched anew whenever the word or a filter changes. */
export function useSearchResult({ topListUrl, period, editions, submitted, isOneIssue }: Options) {
  const { search, state, isSearching, error } = useHitSearch();
  const navigation = useNavigation();
  const mostViewed = useMostViewed(topListUrl);
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const [offlineText, setOfflineText] = useState('');
  const { word } = submitted;
  const isSearch = word.trim() !== '';

  useReaction('log the period', [period], () => {
    if (period) log.info(`period: ${JSON.stringify(period)}`);
  });

  useReaction('show the most viewed articles while nothing is searched for', [isSearch, mostViewed], () => {
    if (!isSearch) search.show(mostViewed ?? nothing);
  });

  useReaction('search', [submitted, period, editions.join()], () => {
    if (!isSearch) return;
    if (isOffline) return setOfflineText(locale('global.offline'));
    Keyboard.dismiss();
    void search.begin(word, { of: 'cell', period, editions, isOneIssue });
  });

  const doNextSearch = () => {
    // A hidden list has no height, and would ask for more without end.
    if (isSearching || !isSearch || !navigation.isFocused()) return;
    if (isOffline) setOfflineText(locale('global.offline'));
    else void search.next();
  };
  return { state, isSearching, doNextSearch, offlineText, error };
}
