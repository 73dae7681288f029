/*
 * Lays out a centred title with an optional text and whatever children the caller passes, such as
 * a button. It takes what it shows from its props and its colours from the built-in palette, so it
 * needs neither the store nor a loaded configuration.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getDefaultColors } from '@/config/look/palette';
import { useDeviceColors } from '@/platform/deviceColors';
import { screenTestID } from '@/ui/kit/testIds';

type Props = { name: string; title: string; text?: string; children?: ReactNode };

/** Stands where the app would be, before there is any configuration, and says why it isn't there. */
export function StartNotice({ name, title, text, children }: Props) {
  // Colours follow the device, since no configured scheme can be asked yet. Any answer but 'dark'
  // gives the light palette.
  const { bgndMainColor, textColor } = getDefaultColors(useDeviceColors() === 'dark' ? 'dark' : 'light');
  return (
    <View style={[styles.screen, { backgroundColor: bgndMainColor }]} {...screenTestID(name)}>
      <Text accessibilityRole="header" style={[styles.title, { color: textColor }]}>
        {title}
      </Text>
      {text ? <Text style={[styles.text, { color: textColor }]}>{text}</Text> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 14 },
  title: { fontSize: 21, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
});
