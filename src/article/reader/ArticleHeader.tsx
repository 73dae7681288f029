/*
 * Draws the bar over an article: a back button if one is configured, a centred title, and at the
 * right either a position text or the buttons passed in as children. A hook settles the colours
 * first; they then serve as fallbacks for the more special colours of the back button and the
 * position. No state is kept here: index, height, shift and opacity come from the parent, and the
 * bar lies absolutely over what is beneath it.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import type { ArticleRef } from '@/foundation/records/article';
import { BackButton } from '@/navigation/header/BackButton';
import { headerGoBack } from '@/navigation/headerGoBack';
import type { AppNavigation } from '@/navigation/routes';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';

type Props = {
  list: ArticleRef[];
  index: number;
  /**
   * Wins over the title configured for the back button.
   */
  headerTitle: string | undefined;
  /**
   * Stands in where the list entry has no section.
   */
  pagename: string | undefined;
  /**
   * Includes top, which is taken off inside it as padding.
   */
  height: number;
  /** The part of it that lies behind the status bar. */
  top: number;
  /**
   * Added to the back button's fixed 4; without that button it has no effect.
   */
  marginLeft: number;
  /** How far the header has slid away. */
  translateY: Animated.AnimatedInterpolation<number>;
  opacity: Animated.AnimatedInterpolation<number>;
  /** The buttons at the right. */
  children: ReactNode;
};

/**
 * Applies when back.iconSize is missing or 0.
 */
const BACK_SIZE = 22;

/** What was chosen for the reader's header, else for all headers, else for the title bar. */
function useColors() {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { headerButtons } = useArticleConfig() ?? {};
  const background = useConfig('commonGui.headerButtons.backgroundColor');
  const common = useConfig('commonGui.customColor');
  const titlebar = useConfig('titlebar.colors');
  const isDark = scheme === 'dark';
  // Takes the first truthy colour in the order given, so an empty setting gives way to the next
  // one.
  const choose = (fallback: string, ...colors: unknown[]) =>
    getColorFromConfig(customColors, colors.find(Boolean), scheme, fallback);
  // Has to be known before the object below, where it is the fallback of common. Here the header's
  // own colour beats customColor, whereas common looks at customColor alone.
  const foreground = choose(isDark ? '#ffffff' : '#000000', headerButtons?.color, common, titlebar?.foreground);
  return {
    background: choose(
      isDark ? '#1c1c1e' : '#ffffff',
      headerButtons?.backgroundColor,
      background,
      titlebar?.background,
    ),
    foreground,
    common: choose(foreground, common),
  };
}

/** The reader's own header. It lies over the article, which it lets have the room while it is read. */
export function ArticleHeader({ list, index, headerTitle, pagename, height, top, children, ...props }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { headerButtons } = useArticleConfig() ?? {};
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { background: backgroundColor, foreground, common } = useColors();
  // Either setting is enough to drop the shadow, but it must be exactly true.
  const hasNoBorder = useConfig('commonGui.headerButtons.noborder') === true || headerButtons?.noborder === true;
  const { back, rightArea, title: titleKind } = headerButtons ?? {};
  const label = headerTitle || back?.title;
  // Any other kind of title leaves the middle empty. The optional access covers an index with no
  // entry, as in an empty list.
  const section = titleKind === 'section' ? list[index]?.section || pagename || headerTitle : undefined;
  // Once is enough, and there is hardly room for it twice.
  const title = back && section === label ? undefined : section;
  // Readers count from 1: with index 2 in a list of 12, '%INDEX%/%COUNT%' becomes '3/12'. A text
  // that isn't empty takes the place of the children, so the buttons are shown only without it.
  const position = rightArea?.text?.replaceAll('%INDEX%', String(index + 1)).replaceAll('%COUNT%', String(list.length));

  return (
    <Animated.View
      style={[
        styles.header,
        !hasNoBorder && styles.shadow,
        {
          height,
          paddingTop: top,
          backgroundColor,
          opacity: props.opacity,
          transform: [{ translateY: props.translateY }],
        },
      ]}
      {...articleTestID('header')}
    >
      {back ? (
        <BackButton
          iconName={back.iconName}
          iconSize={back.iconSize || BACK_SIZE}
          color={getColorFromConfig(customColors, back.color, scheme, common)}
          label={label}
          labelStyle={[getTextElementStyles(customColors, back, scheme, common), getMarginStyles(back)]}
          style={{ marginLeft: 4 + props.marginLeft, marginRight: 0 }}
          onPress={() => headerGoBack(navigation)}
          {...articleTestID('header_back')}
        />
      ) : null}
      <View style={styles.middle}>
        {title ? (
          <Text
            allowFontScaling={false}
            numberOfLines={1}
            accessibilityRole="header"
            style={[styles.title, { color: foreground }]}
          >
            {title}
          </Text>
        ) : null}
      </View>
      <View style={styles.right}>
        {position ? (
          <Text
            numberOfLines={1}
            style={[
              getTextElementStyles(customColors, rightArea, scheme, common),
              getMarginStyles(rightArea),
              getPaddingStyles(rightArea),
            ]}
          >
            {position}
          </Text>
        ) : (
          children
        )}
      </View>
    </Animated.View>
  );
}

/**
 * The middle gets what the two sides leave, so a long title is cut to one line and is centred in
 * that rest, not on the screen.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  shadow: { boxShadow: '0 2px 3px rgba(0, 0, 0, 0.1)', elevation: 3 },
  middle: { flex: 1, minWidth: 0, paddingHorizontal: 8 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center' },
  right: { marginRight: 16 },
});
