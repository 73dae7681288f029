import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { selectServer } from '@/backends/backends';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useListingLabelColor } from '@/ui/look/listingColors';

type Reason = 'no papers' | 'no issues' | 'offline' | 'loading' | 'fault' | 'not asked';

const texts: Record<Reason, () => string> = {
  'no papers': () => `${locale('shell.papersMissing')}\n${locale('shell.tryingAgain')}`,
  'no issues': () => locale('publications.notavailable'),
  offline: () => locale('global.no_network_connection'),
  loading: () => locale('shell.editionLoading'),
  fault: () => locale('global.readingerrortext'),
  'not asked': () => locale('global.readingerrortext'),
};

/** What lasts for a moment only isn't said. */
const PATIENCE = 1000;
/** The request for the list waits for others, which may take so long. */
const LONG_PATIENCE = 10_000;

const selectReason =
  (isOffline: boolean) =>
  (state: RootState): Reason => {
    const { paperConfig, session, settingsReducer } = state;
    if (paperConfig.editions.length === 0 && paperConfig.loadingError) return 'no papers';
    const isOfAnother =
      selectServer(state).listsOneEdition && session.listRequest?.edition !== settingsReducer.mainEdition?.name;
    const outcome = isOfAnother ? undefined : session.listRequest?.state;
    if (outcome === 'answered') return 'no issues';
    if (isOffline) return 'offline';
    if (outcome === 'running') return 'loading';
    return outcome === 'failed' ? 'fault' : 'not asked';
  };

/** Says why there is no issue to show, as soon as that is sure. The app goes on asking. */
export function MissingIssue() {
  const color = useListingLabelColor();
  const reason = useAppSelector(selectReason(useNetInfo()?.isInternetReachable === false));
  const [said, setSaid] = useState<Reason>();
  useEffect(() => {
    const timer = setTimeout(() => setSaid(reason), reason === 'not asked' ? LONG_PATIENCE : PATIENCE);
    return () => clearTimeout(timer);
  }, [reason]);

  if (!said) return null;
  return (
    <View style={styles.notice} accessibilityLiveRegion="polite">
      <Text style={[styles.text, { color }]}>{texts[said]()}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Right below the sign of waiting, however low the window is.
  notice: { position: 'absolute', left: 8, right: 8, top: '50%', marginTop: 40 },
  text: { fontSize: 20, fontStyle: 'italic', textAlign: 'center' },
});
