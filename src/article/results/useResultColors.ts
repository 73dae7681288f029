import { getColorFromConfig } from '@/config/look/colors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Colors = { archiveButtonColor?: unknown; archiveButtonColorUnset?: unknown; archiveButtonIconColor?: unknown };

/** How a row of results colours what belongs to its bookmark. */
export function useResultColors(config: Colors | undefined) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const colorOf = (color: unknown, fallback: string) => getColorFromConfig(customColors, color, scheme, fallback);
  return {
    /** For an article without a bookmark. */
    unset: colorOf(config?.archiveButtonColor, 'deepskyblue'),
    /** For one with a bookmark, which a press would take away. */
    set: colorOf(config?.archiveButtonColorUnset, 'red'),
    icon: colorOf(config?.archiveButtonIconColor, '#fff'),
  };
}
