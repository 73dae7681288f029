/*
 * Draws a row with two halves that lead to the previous and the next article, parted by an
 * optional line. `ArticleViewNavigation` splits the width and hands each `Half` its configuration
 * and callback. A `Half` takes the current text size from the store, so icon and label grow
 * together with the article's text. A missing callback means that there is no article on that
 * side, and its half stays empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NextPrev } from '@/config/formats/articleLayout';
import { getColorFromConfig, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { getFontFamily, getTextElementStyles } from '@/config/look/texts';
import { useAppSelector } from '@/store/hooks';
import { FittedText } from '@/ui/kit/FittedText';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  config: NextPrev;
  deviceWidth: number;
  /** Absent at an end of the list. */
  openPreviousArticle: (() => void) | undefined;
  openNextArticle: (() => void) | undefined;
};

/**
 * In points at 100 percent; it is scaled with the reader's text size further down.
 */
const ICON_SIZE = 15;

/** The text size that the reader sees now, also while another one is being tried, and how much it was changed. */
function useTextSize(): { fontSize: number; percentage: number } {
  const { fontSize, fontSizeCurView, fontSizeSliderValue } = useAppSelector(({ settingsReducer }) => settingsReducer);
  // A `fontSizeCurView` of 0 means that no size is being tried, so the stored one counts. A
  // missing or zero percentage counts as 100.
  return { fontSize: fontSizeCurView > 0 ? fontSizeCurView : fontSize, percentage: fontSizeSliderValue || 100 };
}

/** The way to the neighbouring articles, below the text. */
export function ArticleViewNavigation({ config, deviceWidth, openPreviousArticle, openNextArticle }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The 1 leaves room for a separator of the default width. With a device width of 401 and a
  // padding of 20, each half gets (401 - 20 - 1) / 2 = 190.
  const width = (deviceWidth - getPaddingWidth(config) - 1) / 2;
  const { separator, prevView, nextView } = config;
  // The separator needs an article on both sides, as a line beside an empty half would part
  // nothing.
  return (
    <View style={[styles.row, { width: deviceWidth }, getPaddingStyles(config)]} testID="test_article_bottom_toolbar">
      <Half conf={prevView} width={width} onPress={openPreviousArticle} testID="test_article_nav_prev" />
      {openPreviousArticle && openNextArticle && separator ? (
        <View
          style={{
            height: separator.height || 20,
            borderRightColor: getColorFromConfig(customColors, separator.borderRightColor, scheme, 'gray'),
            borderRightWidth: separator.borderRightWidth || 1,
          }}
        />
      ) : null}
      <Half conf={nextView} width={width} onPress={openNextArticle} testID="test_article_nav_next" isNext />
    </View>
  );
}

type HalfProps = {
  conf: NextPrev['prevView'];
  width: number;
  onPress: (() => void) | undefined;
  testID: string;
  isNext?: boolean;
};

function Half({ conf, width, onPress, testID, isNext = false }: HalfProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { fontSize, percentage } = useTextSize();
  // The empty view keeps the width, so the other half stays on its own side. The return has to
  // come after the hooks, since their number must not change when a callback appears or goes away.
  if (!onPress) return <View style={{ width }} />;

  const { icon, text } = conf ?? {};
  // A size of 15 at 120 percent gives 15 * 120 / 100 = 18. Without an icon the size is 0, which
  // leaves the label the full width.
  const iconSize = icon ? ((icon.size || ICON_SIZE) * percentage) / 100 : 0;
  // Listed in the order for the previous article. The label may take what icon and padding leave
  // of the half. Its family and size follow the general text style in the array and so override
  // it: the size is the reader's own, times the factor of the configuration.
  const parts: ReactNode[] = [
    icon ? (
      <IconViewConfig
        key="icon"
        name={icon.name || (isNext ? 'chevron-right' : 'chevron-left')}
        size={iconSize}
        color={getConfigColor(customColors, icon, scheme, 'orange')}
      />
    ) : null,
    text ? (
      <View
        key="text"
        style={[
          { maxWidth: width - iconSize - getPaddingWidth(conf) },
          styles.label,
          getMarginStyles(text),
          getPaddingStyles(text),
        ]}
      >
        <FittedText
          isFitted
          style={[
            getTextElementStyles(customColors, text, scheme),
            {
              fontFamily: getFontFamily(text),
              fontSize: fontSize * (text.fontSizeFactor || 1),
              textAlign: text.textAlign ?? (isNext ? 'right' : 'left'),
            },
          ]}
        >
          {text.title || '?'}
        </FittedText>
      </View>
    ) : null,
  ];
  // `reverse` changes the array in place, which is fine because each render builds a new one. It
  // puts the icon of the next article behind its label, at the right edge.
  return (
    <PressArea
      testID={testID}
      accessibilityLabel={text?.title}
      style={[styles.half, { width, justifyContent: isNext ? 'flex-end' : 'flex-start' }, getPaddingStyles(conf)]}
      onPress={onPress}
    >
      {isNext ? parts.reverse() : parts}
    </PressArea>
  );
}

/**
 * `flexShrink` lets a long label give way within its half.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
