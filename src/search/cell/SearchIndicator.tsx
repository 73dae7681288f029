/*
 * Draws either a spinning indicator or a circle that fills up, choosing by the progress value in
 * the store. The circle needs both a config and a progress above 0; in any other case the spinner
 * shows.
 */
import { StyleSheet, View } from 'react-native';
import type { CircleProgressConfig } from '@/config/formats/cells/circleProgress';
import { getColorFromConfig } from '@/config/look/colors';
import { useAppSelector } from '@/store/hooks';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { ProgressCircle } from '@/ui/kit/ProgressCircle';
import { useActivityColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** Shows that hits are on their way, and how far they are where that is known. */
export function SearchIndicator({ config }: { config: CircleProgressConfig | undefined }) {
  const progress = useAppSelector((state) => state.progressSimple.progress);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = useActivityColor();
  // Written as a negated comparison so that a progress that is not a number also ends at the
  // spinner, which 'progress <= 0' would let through.
  if (!config || !(progress > 0)) {
    return (
      <View style={styles.activity}>
        <ActivityIndicator size="large" color={color} />
      </View>
    );
  }
  // The percentage is scaled to the configured angle and given as a share of the full turn. A
  // progress of 50 is 0.5 by default, but 0.25 with a rotationAngle of 180.
  return (
    <View style={styles.circle}>
      <ProgressCircle
        size={config.size ?? 40}
        width={config.width ?? 4}
        backgroundWidth={config.backgroundWidth ?? 2}
        progress={((progress / 100) * (config.rotationAngle ?? 360)) / 360}
        tintColor={getColorFromConfig(customColors, config.tintColor, scheme, 'orange')}
        backgroundColor={getColorFromConfig(customColors, config.backgroundColor, scheme)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  activity: { padding: 20 },
  circle: { height: 70, padding: 10, alignItems: 'center', justifyContent: 'center' },
});
