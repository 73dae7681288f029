/*
 * Passes on React Native's color scheme when it is light or dark, otherwise undefined.
 */
import { useColorScheme } from 'react-native';
import type { UseDeviceColors } from './types';

export const useDeviceColors: UseDeviceColors = () => {
  const scheme = useColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : undefined;
};
