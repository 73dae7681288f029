/*
 * Turns the configured elements of a result row into lines of text, one below the other. For each
 * element, `findLine` picks the matching text, cleans it and settles how many lines it may take;
 * `TextElement` then adds colours and spacing and chooses between plain and highlighted drawing.
 * The presence of `keywordlist` switches title and text to the highlighted form and also changes
 * how the text is cleaned and cut.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SearchResultElement } from '@/config/formats/remoteConfig/search';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { HighlightedText } from '@/ui/kit/HighlightedText';
import { useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { cleanResultText, cleanResultTitle, writeResultDay } from './resultTexts';

type Texts = {
  /** Words to mark in title and text. */
  keywordlist?: string[];
  title?: string;
  text?: string;
  /** A date, with or without a time. */
  publication?: string;
  editionPage?: string;
};

type Props = Texts & {
  config: { elements?: SearchResultElement[] } | undefined;
  /** Hundredths of the row; the texts also take what the picture leaves free. */
  relTextWidth: number;
};

/** The texts of a result row, in the configured order. */
export function ResultItemText({ config, relTextWidth, ...texts }: Props) {
  return (
    <View style={[styles.texts, { flexBasis: `${relTextWidth}%` }]}>
      {config?.elements?.map((element, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an element is its place
        <TextElement key={index} element={element} {...texts} />
      ))}
    </View>
  );
}

type Line = { value: string; lines: number; isMarked?: boolean };

/**
 * Gives undefined for a type that holds no text, such as "image", so the same list of elements can
 * also describe the picture.
 */
function findLine({ type, lines, format }: SearchResultElement, texts: Texts): Line | undefined {
  // An empty list still counts as marked; only a missing one selects the plain form.
  const isMarked = texts.keywordlist !== undefined;
  switch (type) {
    case 'publication':
      return { value: writeResultDay(texts.publication, format), lines: 1 };
    case 'title':
      return { value: cleanResultTitle(texts.title), lines: lines ?? 1, isMarked };
    case 'text':
      // Without a configured number, a marked text gets one line and a plain one three. The `??`
      // lets a configured 0 through instead of replacing it.
      return { value: cleanResultText(texts.text, isMarked), lines: lines ?? (isMarked ? 1 : 3), isMarked };
    case 'editionpage':
      return { value: texts.editionPage ?? '', lines: 1 };
    default:
      return undefined;
  }
}

function TextElement({ element, ...texts }: Texts & { element: SearchResultElement }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // `useListingLabelColor` is called within the arguments, and thus before the early return below.
  // Moved behind that return, it would break the fixed order of hooks.
  const style = getTextElementStyles(customColors, element, scheme, useListingLabelColor());
  const line = findLine(element, texts);
  // Only an unknown type drops the element. A known one with an empty value still draws its view,
  // with margins and padding.
  if (!line) return null;
  const backgroundColor = getColorFromConfig(customColors, element.highlightedColor, scheme);
  return (
    <View style={[styles.line, getMarginStyles(element), getPaddingStyles(element)]}>
      {line.isMarked ? (
        <HighlightedText
          numberOfLines={line.lines}
          style={style}
          highlights={[{ keywords: texts.keywordlist ?? [], style: { backgroundColor, fontStyle: 'italic' } }]}
        >
          {line.value}
        </HighlightedText>
      ) : (
        <Text allowFontScaling={false} numberOfLines={line.lines} style={style}>
          {line.value}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, flexShrink: 1, height: '100%', justifyContent: 'center', overflow: 'hidden' },
  line: { alignSelf: 'flex-start' },
});
