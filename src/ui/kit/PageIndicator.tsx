import { StyleSheet, View } from 'react-native';

/** A dot for each page, on a ground that shows over any picture. */
export function PageIndicator({ count, position }: { count: number; position: number }) {
  return (
    <View style={styles.row} pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
      <View style={styles.ground}>
        {Array.from({ length: count }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          <View key={index} style={[styles.dot, index === position && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 8, left: 8, right: 8, alignItems: 'center' },
  ground: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
    padding: 6,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.45)' },
  current: { backgroundColor: '#fff' },
});
