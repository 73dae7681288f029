/*
 * Draws the position of a carousel as a row of dots, with the current one larger and in its own
 * colour. The parent owns the index; whenever it changes, an effect scrolls the strip so that this
 * dot moves towards the middle. Touches pass through, so the strip moves by that effect alone.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

const DOT = 10;
const ACTIVE_DOT = 12;
const MARGIN = 3;
const MAX_WIDTH = 200;

type Props = { length: number; active: number; activeColor: string };

/** A dot for each slot of a carousel, in a strip that keeps the current one in sight. */
export function Dots({ length, active, activeColor }: Props) {
  const strip = useRef<ScrollView>(null);

  useEffect(() => {
    // Each dot takes 10 + 2 * 3 = 16 points. For index 10 that is 160 - (200 - 12) / 2 = 66.
    strip.current?.scrollTo({ x: active * (DOT + 2 * MARGIN) - (MAX_WIDTH - ACTIVE_DOT) / 2, animated: true });
  }, [active]);

  return (
    <View style={styles.frame} pointerEvents="none">
      <ScrollView
        ref={strip}
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {Array.from({ length }, (_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            key={index}
            style={[styles.dot, index === active && [styles.active, { backgroundColor: activeColor }]]}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The scroll step above counts on the width and margin of a dot, so they share its constants.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  strip: { flexGrow: 0, maxWidth: MAX_WIDTH },
  row: { alignItems: 'center', paddingVertical: 15, paddingHorizontal: 10 },
  dot: { width: DOT, height: DOT, borderRadius: DOT, marginHorizontal: MARGIN, backgroundColor: '#ccc' },
  active: { width: ACTIVE_DOT, height: ACTIVE_DOT, borderRadius: ACTIVE_DOT },
});
