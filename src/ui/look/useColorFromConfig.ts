import { useConfig } from '@/config/accessors/configValue';
import { getColorNoCheck } from '@/config/look/colors';
import { useAppColorScheme } from './useAppColorScheme';
import { useCustomColors } from './useCustomColors';

/** The colour at a dotted path of the configuration. */
export const useColorFromConfig = (path: string, fallback?: string) =>
  getColorNoCheck(useCustomColors(), useConfig(path), useAppColorScheme(), fallback);
