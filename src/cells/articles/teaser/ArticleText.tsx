/*
 * Writes up to four texts on a teaser: publication, title, summary and the label of its section.
 * Each is cleaned first and left out if its layout is missing or nothing remains. A text with a
 * rect is placed absolutely; the others share the column by flex. Each one measures its own box
 * and hands the inner height to `ShrinkingText`, so a text appears only once its box has a size,
 * unless its place is open in height.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleListContentBox, ArticleListLayoutElement } from '@/config/formats/cells/articleList';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getInnerHeight, getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { ShrinkingText } from '@/ui/kit/ShrinkingText';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import type { DynArticleNode } from '../articleDocument';
import type { Frame, TeaserRects } from './teaserRects';
import { cleanTeaserText, writePublication } from './teaserTexts';

type Props = {
  contentBox: ArticleListContentBox;
  rects: TeaserRects;
  channel: DynArticleNode['channel'];
  /** What the article belongs to. */
  category?: string;
  isArticleAlreadyRead: boolean;
};

/** The texts of a teaser, each in its place or one below the other. */
export function ArticleText({ contentBox, rects, channel, category, isArticleAlreadyRead }: Props) {
  const { publication, title, summary, metadata } = contentBox;
  // Bundles the props of one text, or gives undefined so that the view is not rendered at all. An
  // empty view would still claim its flex share and press the other texts together.
  const element = (layout: ArticleListLayoutElement | undefined, text: string | undefined, rect?: Frame) => {
    const value = layout && cleanTeaserText(text);
    return value ? { layout, value, rect, isArticleAlreadyRead } : undefined;
  };
  // The publication is formatted by its own layout's `format` before it is cleaned like the rest.
  const day = element(publication, writePublication(channel.publication, publication?.format), rects.publication);
  const heading = element(title, channel.Title, rects.title);
  const text = element(summary, channel.Summary, rects.summary);
  const label = element(metadata, category, rects.metadata);
  // The order here is that of the column for texts without a rect. `mode` is "head" for
  // publication and label, "tail" for title and summary, and also decides about font scaling
  // further down.
  return (
    <View
      style={[
        styles.area,
        { justifyContent: rects.isHorizontal ? 'space-around' : 'space-between' },
        getMarginStyles(contentBox),
        getPaddingStyles(contentBox),
      ]}
    >
      {day ? <ArticleSingleView {...day} mode="head" /> : null}
      {heading ? <ArticleSingleView {...heading} mode="tail" /> : null}
      {text ? <ArticleSingleView {...text} mode="tail" /> : null}
      {label ? <ArticleSingleView {...label} mode="head" /> : null}
    </View>
  );
}

type SingleProps = {
  layout: ArticleListLayoutElement;
  value: string;
  rect: Frame | undefined;
  isArticleAlreadyRead: boolean;
  /** Which end of a single line may be cut off. */
  mode: 'head' | 'tail';
};

/**
 * Works in two passes: the empty box is laid out and measured, then the text is rendered with the
 * height that the padding leaves. The box must therefore get its size from a rect or from flex.
 */
function ArticleSingleView({ layout, value, rect, isArticleAlreadyRead, mode }: SingleProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { size, measured } = useMeasuredSize();
  // 99 lines stand for no practical limit, so that the height alone bounds the text, and a flex of
  // 1 gives texts without a rect equal shares.
  const { lines = 99, flex = 1 } = layout;
  // A place without a height is as high as its text.
  const isOpen = rect !== undefined && rect.height === undefined;
  // An open place renders its text at once and without a height limit, since its height comes from
  // the text. `mode` picks the cut end just for a single line; several lines are cut at the tail.
  // The opacity for read articles multiplies with that of the whole teaser: 0.5 in both places
  // leaves 0.25.
  return (
    <View
      {...measured}
      style={[
        styles.text,
        rect ? [styles.placed, rect] : { flex },
        { opacity: (isArticleAlreadyRead && layout.opacityRead) || 1 },
        getJustifyStyles(layout),
        getMarginStyles(layout),
        getPaddingStyles(layout),
      ]}
    >
      {size || isOpen ? (
        <ShrinkingText
          lines={lines}
          height={isOpen || !size ? undefined : size.height - getInnerHeight(layout)}
          ellipsizeMode={lines > 1 ? 'tail' : mode}
          allowFontScaling={mode === 'head'}
          style={getTextElementStyles(customColors, layout, scheme)}
        >
          {value}
        </ShrinkingText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 }, text: { overflow: 'hidden' }, placed: { position: 'absolute' } });
