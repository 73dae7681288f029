/*
 * Draws the reading progress as a coloured bar, if the article's configuration enables it.
 */
import { View } from 'react-native';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';

const HEIGHT = 3;

/** A line that grows with what was read. */
export function ReadProgress({ width, share }: { width: number; share: number }) {
  const { readProgress } = useArticleConfig() ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Written as a negation so that NaN, which 0 / 0 gives before anything is measured, draws
  // nothing either.
  if (!readProgress?.enabled || !(share > 0)) return null;
  const backgroundColor = getConfigBackgroundColor(customColors, readProgress, scheme);
  // A width of 400 and a share of 0.25 give 100; shares above 1, as when scrolling past the end,
  // stop at the full width.
  const size = { width: width * Math.min(share, 1), height: readProgress.height || HEIGHT };
  return <View style={[size, { backgroundColor }]} />;
}
