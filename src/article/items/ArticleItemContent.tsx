/*
 * Draws the inside of an article row by going through the configured element names in order. The
 * name `image` leads to the picture, and any other name is looked up by findTextElement, which
 * supplies the text and its layout. An element without a value or without a configuration is left
 * out. Pressing anywhere on the content opens the article by its uuid.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ArticleItemConfig, ArticleItemTextElement } from '@/config/formats/cells/articleItem';
import { getBorderStyles } from '@/config/look/borders';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import type { EditionDefinition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { Picture } from '@/platform/picture';
import { HighlightedText } from '@/ui/kit/HighlightedText';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import type { ArticleItemRecord } from './articleRecord';
import { findTextElement, placeText } from './textElements';

type Props = {
  config: ArticleItemConfig | undefined;
  contentWidth: number;
  article: ArticleItemRecord;
  /** Both without markup. */
  title: string | undefined;
  /**
   * Takes the place of the text in `article`, which may still hold markup.
   */
  text: string | undefined;
  keywordlist?: string[];
  onPressOpen?: (uuid: string) => void;
  configEdition?: EditionDefinition;
};

/** Picture and texts of an article, in the order and at the places that the publisher chose. */
export const ArticleItemContent = memo(function ArticleItemContent(props: Props) {
  // memo compares props by identity, so a handler or keyword list created anew on each render
  // makes the content draw again.
  const { config, contentWidth, article, title, text, keywordlist, onPressOpen, configEdition } = props;
  const { uuid, mediaUrl, allowedPage } = article;
  // The order matters: title and text without markup must come after the spread to replace those
  // of the record.
  const texts = { ...article, title, text, editionTitle: configEdition?.title };

  // The name also serves as React key, so a name should stand only once in `elements`.
  const drawElement = (name: string) => {
    if (name === 'image') {
      // A picture needs both an address and a layout.
      if (!mediaUrl || !config?.image) return null;
      // An empty title puts the picture among the texts; a missing title, which is undefined, does
      // not.
      return (
        <ItemImage key={name} source={mediaUrl} layout={config.image} {...{ contentWidth }} isInFlow={title === ''} />
      );
    }
    const element = config && findTextElement(name, config, texts);
    if (!element) return null;
    // Whether there is a picture decides which of its places a text takes.
    const place = placeText(element.layout, Boolean(mediaUrl), contentWidth);
    // Only an explicit false forbids; a record without `allowedPage` looks as usual.
    return (
      <View key={name} style={[place, getMarginStyles(element.layout), getPaddingStyles(element.layout)]}>
        <ItemText {...element} keywordlist={keywordlist} isForbidden={allowedPage === false} />
      </View>
    );
  };

  return (
    <PressArea style={styles.fill} accessibilityLabel={title} onPress={() => onPressOpen?.(uuid)}>
      <View>{config?.elements?.map(drawElement)}</View>
    </PressArea>
  );
});

type ImageProps = {
  source: string;
  layout: NonNullable<ArticleItemConfig['image']>;
  contentWidth: number;
  /** The picture stands among the texts instead of beside them. */
  isInFlow: boolean;
};

function ItemImage({ source, layout, contentWidth, isInFlow }: ImageProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Without a layout of its own the picture is 100 by 100 in the top left corner. maxWidth falls
  // back to the width of the content, so a picture configured 400 wide gets 300 in a row with room
  // for 300.
  const { top = 0, left = 0, width = 100, height = 100, maxWidth = contentWidth } = layout;
  // An absolute picture takes no room in the flow. The texts keep clear of it only through their
  // own places.
  const box = { position: isInFlow ? 'relative' : 'absolute', top, left, width, height, maxWidth } as const;
  // A path within the documents folder has to become a URL for the picture; other addresses are
  // passed on unchanged.
  return (
    <View style={[styles.image, box, getBorderStyles(customColors, layout, scheme)]}>
      <Picture
        source={source.startsWith(documents.root) ? documents.toUrl(source) : source}
        style={StyleSheet.absoluteFill}
        contentFit="cover"
        cachePolicy="none"
        accessible={false}
        accessibilityLabel=""
      />
    </View>
  );
}

type TextProps = { layout: ArticleItemTextElement; value: string; keywordlist?: string[]; isForbidden: boolean };

function ItemText({ layout, value, keywordlist, isForbidden }: TextProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { lines, colorHighlighted } = layout;
  const look = getTextElementStyles(customColors, layout, scheme);
  // Both a colour and a list of words are needed. An empty list still counts as one.
  if (colorHighlighted && keywordlist) {
    const backgroundColor = getColorFromConfig(customColors, colorHighlighted, scheme);
    return (
      <HighlightedText
        numberOfLines={lines || 1}
        style={look}
        highlights={[{ keywords: keywordlist, style: { backgroundColor, fontStyle: 'italic' } }]}
      >
        {value}
      </HighlightedText>
    );
  }
  // The forbidden colour comes last in the list so that it wins over the configured one.
  return (
    <Text numberOfLines={lines} style={[look, isForbidden && styles.forbidden]}>
      {value}
    </Text>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  image: { overflow: 'hidden' },
  forbidden: { color: 'red' },
});
