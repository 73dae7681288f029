import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const BARS = 10;

/** A whole number between both, or one of them. */
const pick = (from: number, to: number) => from + Math.floor(Math.random() * (to - from + 1));

function Bar() {
  const [look, setLook] = useState({ height: 0, opacity: 0 });
  useEffect(() => {
    const change = () => setLook({ height: pick(10, 60), opacity: pick(4, 8) / 10 });
    const timer = setInterval(change, pick(8, 12) * 10);
    return () => clearInterval(timer);
  }, []);
  return <View style={[styles.bar, { height: `${look.height}%`, opacity: look.opacity }]} />;
}

/** Bars that dance while there is sound. */
export const PodcastWaveForm = () => (
  <View style={styles.box} pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
    {Array.from({ length: BARS }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
      <Bar key={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { width: '60%', height: '60%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bar: { width: '9%', backgroundColor: 'grey' },
});
