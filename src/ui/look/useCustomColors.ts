/*
 * Reads the `customColors` entry of the configuration, which useColorFromConfig hands to
 * getColorNoCheck.
 */
import { useConfig } from '@/config/accessors/configValue';
import type { CustomColors } from '@/config/look/colors';

export const useCustomColors = () => useConfig<CustomColors>('customColors');
