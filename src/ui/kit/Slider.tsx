import NativeSlider, { type SliderProps } from '@react-native-community/slider';

/** In browsers the library doesn't say by itself where the slider stands. */
export const Slider = (props: SliderProps) => (
  <NativeSlider
    aria-valuenow={props.value}
    aria-valuemin={props.minimumValue ?? 0}
    aria-valuemax={props.maximumValue ?? 1}
    {...props}
  />
);
