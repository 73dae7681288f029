/*
 * Lays out one listing row in three layers: a swipeable shell, a pressable area with image and
 * text, and a strip of icons above its top right corner. The same optional callbacks feed the
 * swipe buttons, the pressable area and the icons, so an action can be reached in several ways.
 * The item configuration decides what is drawn, and the bookmark state picks icon, colours and
 * dot.
 */
import { StyleSheet, View } from 'react-native';
import type { SearchResultConfig } from '@/config/formats/remoteConfig/search';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor, useListingBorderColor, useListingIconColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { BookmarkDot } from './BookmarkDot';
import { IMAGE_SHARE, ResultItemImage } from './ResultItemImage';
import { ResultItemText } from './ResultItemText';
import { ResultSwipeable, rowActions } from './ResultSwipeable';
import { cleanResultTitle } from './resultTexts';
import { useResultColors } from './useResultColors';

/**
 * Leaving a callback out also removes its icon, whatever the configuration says.
 */
type Actions = {
  onPressBookmark?: () => void;
  onPressDelete?: () => void;
  onPressRead?: () => void;
};

type Props = Actions & {
  itemConf: SearchResultConfig['item'] | undefined;
  /** Title and text may hold markup. */
  title?: string;
  text?: string;
  /** A date, with or without a time. */
  publication?: string;
  /** A file of the documents folder or an address. */
  imageUrl?: string;
  /** Search words to mark; without a list the texts are plain. */
  keywordlist?: string[];
  /**
   * Fixes the height of the row and its swipe buttons. Nothing is drawn unless it is above zero.
   */
  cellHeight: number;
  /** Of the corners of the swipe buttons. */
  radius: number;
  isBookmarked?: boolean;
  onPressOpen?: () => void;
};

/** An article as a row of search results or bookmarks. */
export function ResultItem({ itemConf, cellHeight, radius, isBookmarked = false, onPressOpen, ...props }: Props) {
  // What remains in `actions` is just the three callbacks, which are spread on to the icon strip
  // as they are.
  const { title, text, publication, imageUrl, keywordlist, ...actions } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const areaColor = useListingAreaBgndColor();
  const colors = useResultColors(itemConf);
  // Has to stay below the hooks, which must run in the same order on every render. The negated
  // form also catches NaN.
  if (!(cellHeight > 0)) return null;

  const image = itemConf?.elements?.find(({ type }) => type === 'image');
  // Only an explicit false hides the image; a missing setting shows it. The text gets the
  // remaining width in percent: a width factor of 0.25 leaves (1 - 0.25) * 100 = 75, and no image
  // leaves 100.
  const hasImage = itemConf?.image?.show !== false;
  const background = getConfigBackgroundColor(customColors, itemConf, scheme, areaColor);
  return (
    <ResultSwipeable
      cellHeight={cellHeight}
      onPressDelete={actions.onPressDelete}
      onPressBookmark={actions.onPressBookmark}
      radius={radius}
      itemConf={itemConf}
      backgroundColor={isBookmarked ? colors.set : colors.unset}
    >
      <View
        style={[
          { flexDirection: 'row', height: cellHeight, backgroundColor: background },
          getMarginStyles(itemConf),
          getPaddingStyles(itemConf),
          getBorderStyles(customColors, itemConf, scheme),
        ]}
      >
        <PressArea
          style={styles.content}
          accessibilityLabel={cleanResultTitle(title)}
          onPress={onPressOpen}
          {...rowActions(actions)}
        >
          {hasImage ? <ResultItemImage config={image} imageUrl={imageUrl} /> : null}
          <ResultItemText
            config={itemConf}
            {...{ keywordlist, title, text, publication }}
            relTextWidth={hasImage ? (1 - (image?.widthFactor ?? IMAGE_SHARE)) * 100 : 100}
          />
        </PressArea>
        <IconStrip itemConf={itemConf} isBookmarked={isBookmarked} {...actions} />
      </View>
    </ResultSwipeable>
  );
}

const ICON_SIZE = 20;

type StripProps = Actions & { itemConf: SearchResultConfig['item'] | undefined; isBookmarked: boolean };

/**
 * An icon needs both its setting and its callback. The dot stands in for the bookmark icon only
 * where that is explicitly false: with the setting missing, a bookmarked row shows neither.
 */
function IconStrip({ itemConf, isBookmarked, onPressDelete, onPressBookmark, onPressRead }: StripProps) {
  const { deleteIcon, bookmarkIcon, readIcon } = itemConf ?? {};
  const plainColor = useListingIconColor();
  const bookmarkedColor = useColorFromConfig('search.UI.archiveButtonColor', 'deepskyblue');
  const borderColor = useListingBorderColor();
  const dotColor = useResultColors(itemConf).set;

  // Passing undefined as the colour falls back to the plain one, which is how a bookmark that
  // isn't set gets its look.
  const drawIcon = (name: string, onPress: () => void, color = plainColor) => (
    <PressArea size={ICON_SIZE} style={styles.icon} onPress={onPress} {...buttonTestID(`result_${name}`)}>
      <IconViewConfig name={name} size={ICON_SIZE} color={color} />
    </PressArea>
  );
  return (
    <>
      <View style={styles.strip}>
        {deleteIcon && onPressDelete ? drawIcon('trash', onPressDelete) : null}
        {bookmarkIcon && onPressBookmark
          ? drawIcon(
              isBookmarked ? 'bookmarkSet' : 'bookmark',
              onPressBookmark,
              isBookmarked ? bookmarkedColor : undefined,
            )
          : null}
        {readIcon && onPressRead ? drawIcon('podcast', onPressRead) : null}
      </View>
      {bookmarkIcon === false && onPressBookmark && isBookmarked ? (
        <BookmarkDot backgroundColor={dotColor} borderColor={borderColor} />
      ) : null}
    </>
  );
}

/**
 * The strip lies over the pressable content, so `box-none` lets touches beside the icons through
 * to the row while the icons themselves still take theirs.
 */
const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  strip: { position: 'absolute', top: 0, right: 0, padding: 5, flexDirection: 'row', pointerEvents: 'box-none' },
  icon: { marginLeft: 10 },
});
