/*
 * Draws a thin horizontal line from a left and a right part, measuring itself first because the
 * right part may take whatever the left one leaves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SettingsSeparator } from '@/config/formats/cells/settingsParts';
import { useElementStyles } from './useElementStyles';

/** A line of up to two colours, each as wide as configured. */
export function Separator({ config }: { config: SettingsSeparator | undefined }) {
  const look = useElementStyles();
  // Undefined until the first layout; the right part is held back until then.
  const [width, setWidth] = useState<number>();
  if (!config) return null;
  const { height = 1, left, right } = config;
  const rest = width !== undefined && right?.width === '100%' ? width - (left?.width ?? 0) : right?.width;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.line, { height }, look.box(config)]}
    >
      {left?.width ? <View style={{ width: left.width, height, backgroundColor: look.background(left) }} /> : null}
      {right?.width && width !== undefined ? (
        <View style={{ width: rest, height, backgroundColor: look.background(right) }} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', overflow: 'hidden' } });
