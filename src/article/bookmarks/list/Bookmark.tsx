/*
 * Draws the reader's bookmarks as a list whose rows open or delete an article. The store's records
 * come from `useBookmarkData`, and a row then reads its own article with `useBookmarkArticle`, so
 * the list stands before the articles have been read. The outer view is measured first, and only
 * then is the list mounted, because the row width depends on that size. The row height is worked
 * out once and handed down. Opening a row passes the whole list on to the article screen, while
 * deleting goes through the store.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useMultipleConfigs } from '@/config/accessors/configValue';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { calcCellItemHeight } from '@/foundation/cellItemHeight';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { searchTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useActivityColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../../articleConfig';
import { ResultItem } from '../../results/ResultItem';
import type { BookmarkRecord } from '../bookmarkRecord';
import { deleteBookmark } from '../changeBookmarks';
import { EmptyBookmarks } from './EmptyBookmarks';
import { useBookmarkArticle } from './useBookmarkArticle';
import { useBookmarkData } from './useBookmarkData';

const log = applog.extend('Bookmark');

/**
 * Upper bound of the measured width from which the row width is taken, so that rows don't stretch
 * without end on very wide windows.
 */
const MOST_WIDTH = 2000;
const SPACE = 8;

/**
 * A missing pattern or address counts as no match. The pattern comes from the configuration, and a
 * malformed one makes `new RegExp` throw, which would otherwise break the opening of the article.
 * After a false the caller passes `isEpaperArticle: true`.
 */
function matches(pattern: string | undefined, address: string | undefined): boolean {
  try {
    return Boolean(pattern && address && new RegExp(pattern).test(address));
  } catch (error) {
    log.error(`regexIsRssFeedArticle: ${error}`);
    return false;
  }
}

/** All bookmarks as a list from which they can be opened and deleted. */
export function Bookmark() {
  const { records, isLoading, refreshBookmarks } = useBookmarkData();
  const { ui, emptyList } = useMultipleConfigs({ ui: 'search.UI', emptyList: 'bookmark.emptyList' });
  const backgroundColor = useListingMainBgndColor();
  const tintColor = useActivityColor();
  const { size, measured } = useMeasuredSize();
  // The larger value wins: a configured item height can raise the calculated one but never lower
  // it. With 120 calculated, a configured 150 gives 150 and a configured 90 leaves 120.
  const height = Math.max(calcCellItemHeight(ui ?? {}), ui?.searchResult?.item?.height ?? 0);
  // A view 400 wide gives rows of 400 - 16 = 384, one 2400 wide gives 2000 - 16 = 1984. Before the
  // measurement the result is -16, which is never drawn since the list waits for `size`.
  const width = Math.min(size?.width ?? 0, MOST_WIDTH) - 2 * SPACE;
  return (
    <View {...measured} style={[styles.list, { backgroundColor }]}>
      {size ? (
        <FlashList
          // One that was emptied behind another screen would show nothing any more.
          key={records.length > 0 ? 'filled' : 'empty'}
          data={records}
          extraData={[ui, width]}
          keyExtractor={({ uuid }) => uuid}
          renderItem={({ item, index }) => (
            <View style={[styles.row, { width }]} {...searchTestID(`result_item_${index}`)}>
              {/* With a key of its own no row takes over the open buttons of another. */}
              <BookmarkRow key={item.uuid} record={item} records={records} height={height} />
            </View>
          )}
          ItemSeparatorComponent={() => (
            <View style={[styles.row, { width }]}>
              <Separator />
            </View>
          )}
          ListEmptyComponent={isLoading ? null : <EmptyBookmarks config={emptyList} />}
          overScrollMode="never"
          refreshControl={
            <RefreshControl refreshing={isLoading} onRefresh={() => refreshBookmarks()} tintColor={tintColor} />
          }
        />
      ) : null}
    </View>
  );
}

/**
 * `records` is the whole list, which a row needs only to pass it on as `articleList`.
 */
type RowProps = { record: BookmarkRecord; records: BookmarkRecord[]; height: number };

function BookmarkRow({ record, records, height }: RowProps) {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const rssPattern = useArticleConfig()?.regexIsRssFeedArticle;
  const { ui } = useMultipleConfigs({ ui: 'search.UI' });
  const { uuid, href } = record;
  // These values prefer the stored copy over the record, so they can change while the row is
  // shown, once the copy has arrived.
  const { title, text, pubday, channel, mediaUrl } = useBookmarkArticle(record);

  const open = () => {
    log.info(`article open: ${uuid}`);
    // A bookmark saved without its day can't be opened until its copy supplies one, as `pubday`
    // falls back to the day in the copy.
    if (!pubday) return log.error(`article ${uuid} has not publication date, could not opened.`);
    navigation.navigate('ArticleScreen', {
      caller: { name: 'bookmarks' },
      channel,
      pubday,
      title,
      articleList: records,
      uuid,
      isEpaperArticle: !matches(rssPattern, href),
      headerTitle: locale('global.section_screen_BookmarkScreen'),
    });
  };
  const remove = () => {
    log.info(`delete bookmark uuid: ${uuid}`);
    // The row doesn't wait for the deletion and keeps no state about it.
    void dispatch(deleteBookmark(uuid));
  };
  return (
    <ResultItem
      itemConf={ui?.searchResult?.item}
      title={title}
      text={text}
      publication={pubday}
      imageUrl={mediaUrl}
      radius={4}
      cellHeight={height}
      onPressOpen={open}
      onPressDelete={remove}
    />
  );
}

/**
 * All hooks run before the early return, so their order stays the same when the setting comes or
 * goes. Without the setting nothing is drawn; a configured height of 0 is kept, and only a missing
 * one becomes 1.
 */
function Separator() {
  const { separator } = useMultipleConfigs({ separator: 'search.UI.searchResult.separator' });
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  if (!separator) return null;
  const backgroundColor = getConfigBackgroundColor(customColors, separator, scheme, 'red');
  return (
    <View
      style={[
        { height: separator.height ?? 1, backgroundColor },
        getMarginStyles(separator),
        getPaddingStyles(separator),
      ]}
    />
  );
}

/**
 * Centring the rows shares out the space that their width leaves: 8 on each side of a 400 wide
 * view, 208 on each side of a 2400 wide one.
 */
const styles = StyleSheet.create({ list: { flex: 1, marginTop: 5 }, row: { alignSelf: 'center' } });
