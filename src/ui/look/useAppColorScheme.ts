/*
 * Combines the stored setting with what the device reports into one colour scheme, and stores
 * 'system' when no setting exists yet.
 */
import { useEffect } from 'react';
import type { ColorScheme } from '@/config/look/colors';
import { useDeviceColors } from '@/platform/deviceColors';
import { fillIn } from '@/store/fillIn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setColorScheme } from '@/store/slices/settingsReducer';

/** The scheme of every colour: the reader's choice, else the device's. */
export function useAppColorScheme(): NonNullable<ColorScheme> {
  const setting = useAppSelector((state) => state.settingsReducer.colorScheme);
  const reported = useDeviceColors();
  const dispatch = useAppDispatch();
  const isMissing = !setting;

  // Dispatching belongs in an effect, not in the render itself; once a setting is stored,
  // `isMissing` turns false and nothing more is filled in.
  useEffect(() => {
    if (isMissing) fillIn(() => dispatch(setColorScheme('system')));
  }, [isMissing, dispatch]);

  // A missing setting is treated like 'system', so the first render needn't wait for the store.
  if (setting && setting !== 'system') return setting;
  return reported ?? 'no-preference';
}
