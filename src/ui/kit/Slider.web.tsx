import NativeSlider, { type SliderProps } from '@react-native-community/slider';
import { type KeyboardEvent, useState } from 'react';
import { moveByKey } from './sliderKeys';

/**
 * In browsers the library doesn't say by itself where the slider stands, knows no keys, loses the first drag when the
 * press that begins it gives the focus to something around the slider, and takes the slider from the finger when `value`
 * changes.
 */
export function Slider({ value: given, ...props }: SliderProps) {
  const { minimumValue = 0, maximumValue = 1, step = 0, disabled, onValueChange } = props;
  const [known, setKnown] = useState(given);
  const [value, setValue] = useState(given ?? minimumValue);
  const [isHeld, setIsHeld] = useState(false);
  if (known !== given) {
    setKnown(given);
    if (!isHeld) setValue(given ?? minimumValue);
  }
  const change = (next: number) => {
    setValue(next);
    onValueChange?.(next);
  };
  const begin = (from: number) => {
    setIsHeld(true);
    props.onSlidingStart?.(from);
  };
  const end = (last: number) => {
    setIsHeld(false);
    props.onSlidingComplete?.(last);
  };
  const press = (event: KeyboardEvent) => {
    const next = disabled ? undefined : moveByKey(event.key, { value, minimumValue, maximumValue, step });
    if (next === undefined) return;
    // The page below would turn or scroll.
    event.preventDefault();
    change(next);
    end(next);
  };
  // The browser may take the finger to scroll the page.
  const others = { onKeyDown: press, onResponderTerminate: () => end(value) };
  return (
    <NativeSlider
      tabIndex={disabled ? -1 : 0}
      aria-valuenow={value}
      aria-valuemin={minimumValue}
      aria-valuemax={maximumValue}
      {...props}
      {...others}
      value={value}
      onSlidingStart={begin}
      onValueChange={change}
      onSlidingComplete={end}
    />
  );
}
