import NativeSlider, { type SliderProps } from '@react-native-community/slider';

/**
 * In browsers the library doesn't say by itself where the slider stands, and loses the first drag when the press that
 * begins it gives the focus to something around the slider.
 */
export const Slider = (props: SliderProps) => (
  <NativeSlider
    tabIndex={-1}
    aria-valuenow={props.value}
    aria-valuemin={props.minimumValue ?? 0}
    aria-valuemax={props.maximumValue ?? 1}
    {...props}
  />
);
