/*
 * Shows a warning icon and a message in the colours of the current scheme, and logs the message as
 * an error.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { testID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';

const log = applog.extend('grid');

/** Stands in a cell that can't be shown, and says why. */
export function GridError({ message }: { message: string }) {
  const isDark = useAppColorScheme() === 'dark';
  const backgroundColor = useListingAreaBgndColor(isDark ? '#404040' : '#FEF2F2');
  // Each of these colours goes with the background chosen for the same scheme, so change them in
  // pairs to keep the message readable.
  const color = isDark ? '#FFA0A0' : '#B91C1C';

  // Depending on the message alone, this logs once when mounted and again for another text, but
  // not at a mere redraw.
  useEffect(() => log.error(`shows an error: ${message}`), [message]);

  return (
    <View style={[styles.box, { backgroundColor }]} accessibilityRole="alert" {...testID('grid_error')}>
      <IconViewConfig name="warning" size={25} color={color} />
      <Text style={[styles.text, { color }]}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 10,
    padding: 10,
    overflow: 'hidden',
  },
  text: { fontSize: 12, textAlign: 'center' },
});
