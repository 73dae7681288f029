import { useEffect, useEffectEvent } from 'react';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFontSizeCurView, setFontSizeSliderValue } from '@/store/slices/settingsReducer';
import { useBaseFontSize } from '../reader/useArticleStyles';
import { toFontSize } from './fontSizes';

/**
 * The size that the reader has chosen, in per cent, and a way to try another one. With `sizes` it begins with one of
 * them.
 */
export function useFontSizes(sizes?: number[]): { percentage: number; choose: (percentage: number) => void } {
  const dispatch = useAppDispatch();
  const base = useBaseFontSize();
  const percentage = useAppSelector(({ settingsReducer }) => settingsReducer.fontSizeSliderValue) || 100;
  const choose = (value: number) => {
    if (!base) return;
    // Nobody may see the one without the other.
    batch(() => {
      dispatch(setFontSizeSliderValue(value));
      dispatch(setFontSizeCurView(toFontSize(value, base)));
    });
  };

  // The size was perhaps changed in the settings since, or on a device with another one to start from.
  const begin = useEffectEvent(() => choose(!sizes || sizes.includes(percentage) ? percentage : 100));
  useEffect(() => begin(), []);
  return { percentage, choose };
}
