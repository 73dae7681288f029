/*
 * Turns the configured list of icons into a row of header buttons. A lookup by name gives each
 * entry its title, default icon, label and press handler, or nothing at all, and one component
 * draws the result with the configured icon and colour taking precedence. Sharing goes past the
 * lookup, because the parent renders that button itself, and the gallery can carry a badge with
 * the number of images. No state is held here; what is shown follows from props, configuration and
 * colour scheme.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { ArticleBadge } from '@/config/formats/articleControls';
import type { NavIcon } from '@/config/formats/articleNavigation';
import { getColorFromConfig, getConfigBackgroundColor } from '@/config/look/colors';
import { getTextElementStyles } from '@/config/look/texts';
import type { EditionInfo } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { FontAwesomeHeaderButton } from '@/navigation/header/FontAwesomeHeaderButton';
import { openRoute } from '@/navigation/openRoute';
import type { AppNavigation } from '@/navigation/routes';
import { buildIconData, type Icons } from '@/ui/kit/icons';
import { articleTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  navIconConfig: NavIcon[] | undefined;
  containerMarginRight: number;
  buttonStyle: { marginLeft: number; marginRight: number };
  articleBadge: ArticleBadge | undefined;
  /** Unset until the article's images are known. */
  imageCount: number | undefined;
  articleIsBookmarked: boolean;
  /** Opened from a list of bookmarks, from which an article can only be taken. */
  bookmarks: boolean | undefined;
  pages: PageEntry[] | undefined;
  editionInfo: EditionInfo | undefined;
  /**
   * A missing handler leaves this button in place with nothing to call. Only toggleBookmark and
   * shareButton take their button away by being absent.
   */
  showSpeech?: () => void;
  showFontSize?: () => void;
  openGallery?: () => void;
  shareButton?: (icon: NavIcon) => ReactNode;
  toggleBookmark?: () => void;
};

/**
 * What an entry's name settles. The icon counts only if the entry configures none for its current
 * state.
 */
type Button = {
  title: string;
  icon: string;
  label?: string;
  testId: string;
  onPress: (() => void) | undefined;
};

/**
 * Applies when an entry's iconSize is missing or 0.
 */
const ICON_SIZE = 20;

/** The buttons of the article on show, in the order of the layout document. */
export const ArticleHeaderButtons = memo(function ArticleHeaderButtons(props: Props) {
  const { navIconConfig, containerMarginRight } = props;
  return (
    <View style={[styles.row, { marginRight: containerMarginRight }]} {...articleTestID('header_buttons')}>
      {navIconConfig?.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place
        <HeaderButton key={index} {...props} entry={entry} />
      ))}
    </View>
  );
});

/**
 * Returns undefined for an entry that has nothing to offer now, and for names it doesn't know.
 * 'share' is among these, so HeaderButton has to deal with it before it looks at the result.
 */
function useButton({ entry, ...props }: Props & { entry: NavIcon }): Button | undefined {
  const navigation = useNavigation<AppNavigation>();
  // Unknown images count as 0, which hides both image buttons. Afterwards 1 shows 'image' and 2 or
  // more show 'gallery', never both at once.
  const { pages, editionInfo, imageCount = 0, articleIsBookmarked } = props;
  const accessible = entry.accessible || undefined;
  switch (entry.name) {
    case 'speech':
      return {
        title: 'ReadText',
        icon: 'volume-up',
        label: 'Vorlesen',
        testId: 'article_speech',
        onPress: props.showSpeech,
      };
    case 'settings':
      return {
        title: 'FontSize',
        icon: 'text-height',
        label: 'Schriftgröße',
        testId: 'article_settings',
        onPress: props.showFontSize,
      };
    case 'pageContent': {
      const { action } = entry;
      const open = () => action && openRoute(navigation, action, { editionInfo, pages });
      return pages
        ? { title: 'PageContent', icon: 'list', label: accessible, testId: 'article_page_content', onPress: open }
        : undefined;
    }
    case 'bookmark':
      // In a reader opened from bookmarks, the button vanishes once the article is taken out:
      // articleIsBookmarked is then false while bookmarks is still true. Elsewhere it stays in
      // both states.
      return props.toggleBookmark && (articleIsBookmarked || !props.bookmarks)
        ? {
            title: 'Bookmark',
            icon: 'bookmark',
            label: 'Merken',
            testId: 'article_bookmark',
            onPress: props.toggleBookmark,
          }
        : undefined;
    case 'gallery':
      return imageCount > 1
        ? { title: 'Gallery', icon: 'images', label: accessible, testId: 'article_gallery', onPress: props.openGallery }
        : undefined;
    case 'image':
      return imageCount === 1
        ? { title: 'Image', icon: 'image', label: accessible, testId: 'article_image', onPress: props.openGallery }
        : undefined;
    default:
      return undefined;
  }
}

function HeaderButton(props: Props & { entry: NavIcon }) {
  const { entry, buttonStyle, articleIsBookmarked, articleBadge, imageCount } = props;
  const button = useButton(props);
  const icons = useConfig<Icons>('icons');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The useConfig among the arguments is a hook too, so this line has to stay above the early
  // returns.
  const common = getColorFromConfig(customColors, useConfig('commonGui.customColor'), scheme, '#fff');
  if (entry.name === 'share') {
    const share = props.shareButton?.(entry);
    return share ? <View accessibilityLabel="Teilen">{share}</View> : null;
  }
  if (!button) return null;

  // Only the bookmark has an active look. If iconNameActive is missing, the icon falls back to the
  // built-in one, not to iconName.
  const isActive = entry.name === 'bookmark' && articleIsBookmarked;
  const size = entry.iconSize || ICON_SIZE;
  const shown = (
    <FontAwesomeHeaderButton
      icon={buildIconData(icons, (isActive ? entry.iconNameActive : entry.iconName) || button.icon)}
      title={button.title}
      size={size}
      color={getColorFromConfig(customColors, isActive ? entry.iconColorActive : entry.iconColor, scheme, common)}
      style={buttonStyle}
      accessibilityLabel={button.label}
      isSelected={entry.name === 'bookmark' ? articleIsBookmarked : undefined}
      testId={button.testId}
      onPress={button.onPress}
    />
  );
  if (entry.name !== 'gallery' || !articleBadge) return shown;
  // The badge opens the gallery just as the button does, so it is kept out of accessibility and
  // keyboard focus, where it would be a second stop for one action. With size 20 and a left margin
  // of 11 it starts at 31.
  return (
    <View>
      {shown}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={props.openGallery}
        style={[
          styles.badge,
          { left: size + buttonStyle.marginLeft },
          { backgroundColor: getConfigBackgroundColor(customColors, articleBadge, scheme, '#00f') },
        ]}
      >
        <Text allowFontScaling={false} style={getTextElementStyles(customColors, articleBadge.text, scheme)}>
          {imageCount}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The badge's minWidth equals its height and its radius is half of that: a single digit sits in a
 * circle of 16, and longer numbers stretch it sideways.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: {
    position: 'absolute',
    top: -6,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
