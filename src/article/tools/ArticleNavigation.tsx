/*
 * Draws a bar with two press areas, one for the previous and one for the next article, each made
 * of an arrow and a title. The settings supply icons, text style and background, and `barSizes`
 * supplies the measures. The component holds no state: a press goes straight to the callback of
 * its side.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ArticleNavigation as ArticleNavigationConfig } from '@/config/formats/articleNavigation';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { filterHtmlText } from '@/foundation/html';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { articleTestID } from '@/ui/kit/testIds';
import { LinearGradient } from '@/ui/look/LinearGradient';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { barHeight, titleWidth } from './barSizes';

/**
 * A title may be missing, but both callbacks are required: a half without a title is still drawn
 * and still takes presses.
 */
type Props = {
  previousTitle: string | undefined;
  nexttitle: string | undefined;
  viewSize: { width: number };
  settings: ArticleNavigationConfig;
  goPrevious: () => void;
  goNext: () => void;
};

/**
 * Stands in for an icon size that is missing or 0.
 */
const ICON_SIZE = 30;

/** The titles of the neighbouring articles, at the lower edge of the screen. */
export function ArticleNavigation({ previousTitle, nexttitle, viewSize, settings, goPrevious, goNext }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The tablet factor applies on tablets only. A missing or zero factor counts as 1, so the text
  // can't shrink to nothing.
  const factor = useDeviceType() === 'tablet' ? settings.text?.tabletFontSizeFactor || 1 : 1;
  const { iconPrevious, iconNext, gradientBackgroundColor, text } = settings;
  const textStyle = getTextElementStyles(customColors, text, scheme, undefined, undefined, factor);

  // Both icons come from the settings and may be absent, hence the `?.`. Red is the fallback
  // passed along for an icon without a colour.
  const arrow = (icon: typeof iconNext) => (
    <IconViewConfig
      name={icon?.name}
      size={icon?.size || ICON_SIZE}
      color={getConfigColor(customColors, icon, scheme, 'red')}
      style={getMarginStyles(icon)}
    />
  );
  // The width depends on the icon of the same side, so label and arrow have to be given the same
  // one. Titles may contain markup, which is filtered out here and for the accessibility label.
  const label = (title: string | undefined, icon: typeof iconNext, textAlign: 'left' | 'right') => (
    <Text numberOfLines={text?.lines || 1} style={[textStyle, { textAlign, width: titleWidth(viewSize.width, icon) }]}>
      {filterHtmlText(title)}
    </Text>
  );
  // A gradient takes the place of the plain background, so the colour is set only without one.
  // `Number` of a missing padding is NaN, which `|| 0` turns into a bar at the very bottom. The
  // halves mirror each other: arrow before title on the left, title before arrow on the right,
  // which keeps the arrows at the outer edges.
  return (
    <View
      style={[
        styles.bar,
        {
          width: viewSize.width,
          height: barHeight(settings),
          bottom: Number(member(settings.padding, 'vertical')) || 0,
        },
        !gradientBackgroundColor && { backgroundColor: getConfigBackgroundColor(customColors, settings, scheme) },
      ]}
    >
      {gradientBackgroundColor ? <LinearGradient colors={gradientBackgroundColor as string[]} /> : null}
      <PressArea
        accessibilityLabel={filterHtmlText(previousTitle)}
        style={[styles.half, getPaddingStyles(iconPrevious)]}
        onPress={goPrevious}
        {...articleTestID('nav_prev')}
      >
        {arrow(iconPrevious)}
        {label(previousTitle, iconPrevious, 'left')}
      </PressArea>
      <PressArea
        accessibilityLabel={filterHtmlText(nexttitle)}
        style={[styles.half, getPaddingStyles(iconNext)]}
        onPress={goNext}
        {...articleTestID('nav_next')}
      >
        {label(nexttitle, iconNext, 'right')}
        {arrow(iconNext)}
      </PressArea>
    </View>
  );
}

/**
 * `space-between` pushes the two halves to the edges of the bar.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  half: { flexDirection: 'row', alignItems: 'center' },
});
