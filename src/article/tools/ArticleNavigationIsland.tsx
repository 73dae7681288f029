/*
 * Draws a floating bar whose buttons, and their order, come from the configuration. Each icon
 * names a function, which a table in the component maps to a callback and a test id. Sharing is
 * the exception: the caller may pass `shareButton` to draw that one itself. Whether the article is
 * bookmarked also comes from the caller, so the bar keeps no state of its own.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NavigationIsland, NavigationIslandIcon } from '@/config/formats/articleNavigation';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { placeIsland } from './barSizes';

/**
 * The callbacks are optional. An icon whose callback is missing is still drawn, with an undefined
 * `onPress`.
 */
type Props = {
  conf: NavigationIsland;
  viewSize: { width: number };
  openPrevious?: () => void;
  openNext?: () => void;
  showFontSize?: () => void;
  toggleBookmark?: () => void;
  showSpeech?: () => void;
  articleIsBookmarked: boolean;
  shareButton?: (icon: NavigationIslandIcon) => ReactNode;
};

/**
 * Used when the configuration gives no height or no distance from the bottom.
 */
const [HEIGHT, BOTTOM] = [50, 50];

/** The article's tools on a bar that floats over it. */
export function ArticleNavigationIsland({ conf, viewSize, articleIsBookmarked, shareButton, ...actions }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { icons = [], iconSeparator } = conf;
  // The keys are the values that `function` can have in the configuration. `share` has no callback
  // here, because its action comes with `shareButton`.
  const functions: Record<string, { onPress?: () => void; testID: string }> = {
    prevarticle: { onPress: actions.openPrevious, testID: 'test_article_nav_prev' },
    nextarticle: { onPress: actions.openNext, testID: 'test_article_nav_next' },
    settings: { onPress: actions.showFontSize, testID: 'test_button_article_settings' },
    bookmark: { onPress: actions.toggleBookmark, testID: 'test_button_article_bookmark' },
    speech: { onPress: actions.showSpeech, testID: 'test_button_article_speech' },
    share: { testID: 'test_button_article_share' },
  };

  const button = (icon: NavigationIslandIcon) => {
    // The caller's button replaces the whole press area. Without `shareButton` the icon falls
    // through to the plain button below.
    if (icon.function === 'share' && shareButton) return shareButton(icon);
    // Only the bookmark has an active form, drawn with `nameActive`.
    const isActive = icon.function === 'bookmark' && articleIsBookmarked;
    // An icon with no function, or one that the table lacks, looks up undefined. Spreading that
    // adds no props, so the icon shows but has no action. `selected` stays undefined except for
    // the bookmark, so the other buttons don't announce a state they don't have.
    return (
      <PressArea
        accessibilityLabel={locale(`shell.articleTools.${icon.function}`) || icon.name}
        accessibilityState={{ selected: icon.function === 'bookmark' ? articleIsBookmarked : undefined }}
        {...functions[icon.function ?? '']}
      >
        <IconViewConfig
          name={isActive ? icon.nameActive : icon.name}
          size={icon.size}
          color={getConfigColor(customColors, icon, scheme)}
        />
      </PressArea>
    );
  };
  // `bottom` uses `??`, so a configured 0 puts the bar at the very edge, whereas a height or
  // opacity of 0 falls back to the default. Later styles win over earlier ones, so margins and
  // paddings from the configuration can override what stands before them. A separator comes before
  // every icon but the first: three icons get two.
  return (
    <View
      testID="test_article_floating_toolbar"
      style={[
        styles.bar,
        { height: conf.height || HEIGHT, bottom: conf.bottom ?? BOTTOM, opacity: conf.opacity || 1 },
        { backgroundColor: getConfigBackgroundColor(customColors, conf, scheme) },
        placeIsland(viewSize.width, conf),
        getBorderStyles(customColors, conf, scheme),
        getMarginStyles(conf),
        getPaddingStyles(conf),
      ]}
    >
      {icons.map((icon, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an icon is its place
        <Fragment key={index}>
          {iconSeparator && index > 0 ? (
            <View
              style={{
                width: iconSeparator.width || 1,
                height: iconSeparator.height || 24,
                backgroundColor: getConfigBackgroundColor(customColors, iconSeparator, scheme),
              }}
            />
          ) : null}
          {button(icon)}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * `space-evenly` spreads icons and separators alike over the width that the bar is given.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
