/*
 * Centres a large spinner in a box that by default is transparent and takes the full size of its
 * parent.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { useAppColorScheme } from '../look/useAppColorScheme';

type Props = { backgroundColor?: string; height?: DimensionValue; width?: DimensionValue };

export function ViewWait({ backgroundColor = 'transparent', height = '100%', width = '100%' }: Props) {
  // The lighter grey stands out on dark ground; any scheme other than 'dark' gets the darker one.
  const color = useAppColorScheme() === 'dark' ? '#f0f0f0' : '#7f7f7f';
  return (
    <View style={[styles.centred, { backgroundColor, height, width }]}>
      <ActivityIndicator size="large" color={color} style={styles.indicator} />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  indicator: { height: 80 },
});
