import NativeSlider, { type SliderProps } from '@react-native-community/slider';
import { type KeyboardEvent, useState } from 'react';
import { moveByKey } from './sliderKeys';

/**
 * In browsers the library doesn't say by itself where the slider stands, knows no keys, and loses the first drag when the
 * press that begins it gives the focus to something around the slider.
 */
export function Slider({ value: given, ...props }: SliderProps) {
  const { minimumValue = 0, maximumValue = 1, step = 0, disabled, onValueChange, onSlidingComplete } = props;
  const [known, setKnown] = useState(given);
  const [value, setValue] = useState(given ?? minimumValue);
  if (known !== given) {
    setKnown(given);
    setValue(given ?? minimumValue);
  }
  const change = (next: number) => {
    setValue(next);
    onValueChange?.(next);
  };
  const press = (event: KeyboardEvent) => {
    const next = disabled ? undefined : moveByKey(event.key, { value, minimumValue, maximumValue, step });
    if (next === undefined) return;
    // The page below would turn or scroll.
    event.preventDefault();
    change(next);
    onSlidingComplete?.(next);
  };
  const keys = { onKeyDown: press };
  return (
    <NativeSlider
      tabIndex={disabled ? -1 : 0}
      aria-valuenow={value}
      aria-valuemin={minimumValue}
      aria-valuemax={maximumValue}
      {...props}
      {...keys}
      value={value}
      onValueChange={change}
    />
  );
}
