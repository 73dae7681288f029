/*
 * Turns a number of hits into the configured wording and draws such a wording as one styled line.
 * The two steps are separate, so the line can also show a text without a count, as SearchHeader
 * does with the title of the most viewed articles.
 */
import { Text, View } from 'react-native';
import type { SearchResultCountConfig } from '@/config/formats/cells/searchResultCount';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { searchTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

type Props = { config: SearchResultCountConfig; text: string };

/**
 * Replaces every placeholder, not just the first: '%COUNT% of %COUNT%' with 12 becomes '12 of 12'.
 */
export const writeCount = ({ text = '' }: SearchResultCountConfig, count: number): string =>
  text.replaceAll('%COUNT%', String(count));

/** Says how much was found, in the publisher's words and look. */
export function CountLine({ config, text }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor } = useDefaultColors();
  // The polite live region lets screen readers announce a changed text without interrupting what
  // they are saying.
  return (
    <View style={[getMarginStyles(config), getBoxStyles(customColors, config, scheme), getJustifyStyles(config)]}>
      <Text
        aria-live="polite"
        style={getTextElementStyles(customColors, config, scheme, textColor)}
        {...searchTestID('result_count')}
      >
        {text}
      </Text>
    </View>
  );
}
