import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useListingLabelColor } from '@/ui/look/listingColors';

/** A first list of issues may take so long; from then on the reader is told that it is missing. */
const PATIENCE = 10_000;

function findReason({ paperConfig, paperData }: RootState): 'no papers' | 'no list' | 'no issues' {
  if (paperConfig.editions.length === 0 && paperConfig.loadingError) return 'no papers';
  return paperData.editions.publicationList ? 'no issues' : 'no list';
}

/** Says why there is no issue to show, as soon as that is sure. The app goes on asking. */
export function MissingIssue() {
  const color = useListingLabelColor();
  const reason = useAppSelector(findReason);
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const findText = () => {
    if (reason === 'no papers') return `${locale('shell.papersMissing')}\n${locale('shell.tryingAgain')}`;
    if (reason === 'no issues') return locale('publications.notavailable');
    return locale(isOffline ? 'global.no_network_connection' : 'global.readingerrortext');
  };
  if (reason === 'no list' && !isLate) return null;
  return (
    <View style={styles.notice} accessibilityLiveRegion="polite">
      <Text style={[styles.text, { color }]}>{findText()}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { position: 'absolute', left: 0, right: 0, bottom: '25%' },
  text: { fontSize: 20, fontStyle: 'italic', textAlign: 'center' },
});
