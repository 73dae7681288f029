/*
 * Fills the empty list with either one sentence that explains it or an activity indicator. The
 * reasons are tried in a fixed order, and the first that applies is shown; if none is certain yet,
 * the indicator stays.
 */
import { StyleSheet, Text } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { useActivityColor, useListingLabelColor } from '@/ui/look/listingColors';
import { useSelectedEditions } from '../filters/useSelectedEditions';

type Props = {
  gridname: string;
  /** Only what is on the device is shown. */
  isLoadedOnly: boolean;
  /** What is on show is known, though more may be on its way. */
  isKnown: boolean;
  isLoading: boolean;
  hasFailed: boolean;
};

/** Stands below the filters when they leave nothing over, and says why. */
export function EmptyArchive({ gridname, isLoadedOnly, isKnown, isLoading, hasFailed }: Props) {
  const color = useListingLabelColor();
  const activityColor = useActivityColor();
  const isOffline = useNetInfo()?.isInternetReachable === false;
  // An undefined selection isn't known yet and passes as having editions. Only a selection that is
  // known to be empty asks the reader to choose.
  const hasEditions = useSelectedEditions(gridname)?.length !== 0;

  // The order matters: a reader who is offline and looks at stored editions only is told that
  // nothing is stored, because a network wouldn't change that. Having no network in turn goes
  // before a failed request, which it may well explain.
  const findReason = () => {
    if (!hasEditions) return locale('editionlist.selectedition');
    if (isLoadedOnly && isKnown) return locale('shell.nothingStored');
    if (isOffline) return locale('global.no_network_connection');
    if (hasFailed) return `${locale('global.readingerrortext')}\n${locale('shell.tryingAgain')}`;
    // While loading goes on or the issues are unknown, it would be too early to say that there are
    // none; undefined leads to the indicator instead.
    return isLoading || !isKnown ? undefined : locale('publications.notavailable');
  };
  const reason = findReason();
  if (!reason) return <ActivityIndicator size="large" color={activityColor} style={styles.waiting} />;
  return (
    <Text allowFontScaling={false} accessibilityLiveRegion="polite" style={[styles.text, { color }]}>
      {reason}
    </Text>
  );
}

const styles = StyleSheet.create({
  waiting: { marginTop: 40 },
  text: { marginTop: 40, marginHorizontal: 24, fontSize: 18, lineHeight: 26, textAlign: 'center' },
});
