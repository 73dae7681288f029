import type { SliderProps } from '@react-native-community/slider';
import { Pressable, StyleSheet } from 'react-native';
import { Slider } from '@/ui/kit/Slider';

/** A slider on a panel that closes when nothing on it takes a press. In browsers a slider leaves its own to the panel. */
export const PanelSlider = ({ style, ...slider }: SliderProps) => (
  <Pressable accessible={false} tabIndex={-1} style={[styles.area, style]}>
    <Slider {...slider} style={styles.slider} />
  </Pressable>
);

const styles = StyleSheet.create({ area: { cursor: 'auto' }, slider: { width: '100%', height: 40 } });
