/*
 * Draws the bookmarks as one cell of a configured screen: a heading with their number, then a list
 * that can be pulled down to refresh. The records come from one hook and go to the rows both
 * singly and as a whole, because an opened article needs its neighbours for paging. Each row looks
 * up its own article, opens the reader, and asks before it deletes. Deleting goes through the
 * store, so rows never change the records themselves.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useConfigEdition } from '@/config/accessors/configEdition';
import type { BookmarkListConfig } from '@/config/formats/cells/bookmarkCell';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { locale } from '@/foundation/texts/locale';
import type { GridCellProps } from '@/grid/gridParts';
import type { AppNavigation } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useAppDispatch } from '@/store/hooks';
import { HeaderView } from '@/ui/kit/HeaderView';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { useActivityColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ArticleItem } from '../items/ArticleItem';
import type { BookmarkRecord } from './bookmarkRecord';
import { deleteBookmark } from './changeBookmarks';
import { EmptyBookmarks } from './list/EmptyBookmarks';
import { useBookmarkArticle } from './list/useBookmarkArticle';
import { useBookmarkData } from './list/useBookmarkData';

/** The reader's bookmarks in a cell of a screen. */
export function GridBookmarks({ config }: GridCellProps) {
  // The settings may sit in a block of their own or directly in the cell's config; without the
  // block the whole config is read as one.
  const block: BookmarkListConfig = config.bookmarklistConfig ?? (config as object);
  const { records, isLoading, refreshBookmarks } = useBookmarkData();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const tintColor = useActivityColor();
  return (
    <View
      style={[
        styles.cell,
        { maxWidth: block.maxWidth ?? 9999 },
        getMarginStyles(block),
        getBoxStyles(customColors, block, scheme),
      ]}
    >
      <HeaderView titleConfig={block.title} modifyText={(text) => text.replace('<n>', String(records.length))} />
      <FlashList
        // One that was emptied behind another screen would show nothing any more.
        key={records.length > 0 ? 'filled' : 'empty'}
        data={records}
        extraData={block}
        keyExtractor={({ uuid }) => uuid}
        renderItem={({ item }) => <Row key={item.uuid} record={item} records={records} config={block} />}
        ItemSeparatorComponent={() => <Separator config={block.articleItemConfig} />}
        ListEmptyComponent={isLoading ? null : <EmptyBookmarks config={block.emptyList} />}
        nestedScrollEnabled
        overScrollMode="never"
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={() => refreshBookmarks()} tintColor={tintColor} />
        }
      />
    </View>
  );
}

/**
 * Here records is the complete list in the order shown, and record is the one entry that this row
 * draws.
 */
type RowProps = { record: BookmarkRecord; records: BookmarkRecord[]; config: BookmarkListConfig };

function Row({ record, records, config }: RowProps) {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const article = useBookmarkArticle(record);
  const { uuid } = record;

  // Day, channel and title come from the article that was looked up, while the uuid is that of the
  // record, so that it can be found in articleList. The reader gets all records, not just this
  // one, to page through.
  const open = () =>
    navigation.navigate('ArticleScreen', {
      channel: article.channel,
      pubday: article.pubday,
      title: article.title,
      articleList: records,
      uuid,
      isEpaperArticle: true,
      doRoundPaging: true,
      bookmarks: true,
      caller: { name: 'bookmarks' },
      headerTitle: locale('global.section_screen_BookmarkScreen'),
    });
  // Serves the bookmark icon as well as the delete icon, as every article listed here is already
  // bookmarked and pressing either can only mean removal.
  const remove = async () => {
    const text = (name: string) => locale(`bookmark.delete.${name}`);
    // The answer is the position of the pressed button in this array: 0 cancels, 1 confirms.
    // Anything but 1 leaves the bookmark alone.
    const answer = await showAlert(text('title'), text('message'), [text('cancel'), text('confirm')]);
    if (answer === 1) await dispatch(deleteBookmark(uuid));
  };
  return (
    <ArticleItem
      article={article}
      config={config.articleItemConfig}
      configEdition={useConfigEdition(record.edition)}
      onPressOpen={open}
      onPressBookmark={() => void remove()}
      onPressDelete={() => void remove()}
    />
  );
}

function Separator({ config }: { config: BookmarkListConfig['articleItemConfig'] }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const line = config?.separationLine;
  if (!line) return null;
  // The line is indented as far as the item's content, the most specific padding winning: with a
  // paddingHorizontal of 12 and a padding of 8 it starts at 12. A paddingLeft of 0 counts as set
  // and puts it at the edge.
  const { paddingLeft, paddingHorizontal, padding } = getPaddingStyles(config);
  return (
    <View
      style={{
        height: line.height ?? 1,
        marginLeft: paddingLeft ?? paddingHorizontal ?? padding,
        backgroundColor: getConfigColor(customColors, line, scheme, 'orange'),
      }}
    />
  );
}

const styles = StyleSheet.create({ cell: { flex: 1, width: '100%', alignSelf: 'center' } });
