/*
 * Draws one section as a pressable title and, while `open` is true, a row for each of its
 * articles. The open state isn't kept here: a press reports the opposite of the current value, and
 * the section changes only once the parent passes a new `open`. Articles are first reduced to rows
 * by `toRow`, and those rows are what the callbacks and the bookmark action receive. Reading and
 * bookmarking stop at pages with `allowedPage` false, while opening is handed to the parent
 * regardless.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SectionListConfig } from '@/config/formats/cells/sectionList';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch } from '@/store/hooks';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { pdfTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { toggleSectionArticle } from '../bookmarks/toggleSectionArticle';
import { ArticleItem } from '../items/ArticleItem';
import type { SectionArticle, SectionArticleRow, SectionGroup } from './sectionGroup';

const log = applog.extend('SectionItem');

type Props = {
  config: SectionListConfig['section'];
  open: boolean;
  index: number;
  section: SectionGroup;
  /** `open` is what the reader wants. */
  onOpenSection?: (section: SectionGroup, index: number, open: boolean) => void;
  onOpenArticle?: (section: SectionGroup, article: SectionArticleRow) => void;
  /**
   * When this is left out, the article row gets no read handler at all, rather than one that does
   * nothing.
   */
  onReadArticle?: (section: SectionGroup, article: SectionArticleRow) => void;
  configEdition?: EditionDefinition;
  /** The section can be opened and closed. */
  collapseVisible?: boolean;
};

/**
 * Names each field instead of spreading the article, so its area on the page and its other titles
 * stay out of the row. The short title wins over the full one, and since `||` skips empty strings,
 * an article with two empty titles shows the localized text.
 */
const toRow = ({ shortTitle, title, ...article }: SectionArticle): SectionArticleRow => ({
  uuid: article.uuid,
  title: shortTitle || title || locale('article.notitle'),
  pubday: article.pubday,
  edition: article.edition,
  allowedPage: article.allowedPage,
  page: article.page,
  pageId: article.pageId,
  isInlay: article.isInlay,
});

/** A section of a table of contents, which opens to show its articles. */
export function SectionItem({ config, open, index, section, configEdition, collapseVisible, ...actions }: Props) {
  const { onOpenSection, onOpenArticle, onReadArticle } = actions;
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Serves as the fallback for both the title's text and the icon.
  const color = useColorFromConfig('sectionlist.color');
  const { title, openIcon } = config ?? {};
  const boxOf = (element: unknown) => getBoxStyles(customColors, element, scheme);
  // An empty configured name counts as none and leads to the chevron, which points up while the
  // section is open and down while it is closed.
  const iconName = open ? openIcon?.iconNameOpen || 'chevron-up' : openIcon?.iconNameClose || 'chevron-down';

  // Only an explicit false blocks reading; an article whose access is not stated passes. The check
  // comes before the log entry, so a blocked press leaves no trace there.
  const read = (article: SectionArticleRow) => {
    if (article.allowedPage === false) return;
    log.info(`read article "${article.uuid}" "${article.title}" `);
    onReadArticle?.(section, article);
  };

  // Follows the same rule as `read`. The `void` drops what the dispatch returns, so the press
  // doesn't wait for the bookmark to change.
  const bookmark = (article: SectionArticleRow) => {
    if (article.allowedPage !== false) void dispatch(toggleSectionArticle(article));
  };

  // The icon's box is 1.3 times as high as the title's font size: 20 gives 26, and a missing size
  // counts as 12 and gives 15.6. The box stays when the section can't be collapsed; only the icon
  // inside it goes, and the title no longer reacts to presses.
  return (
    <View style={[boxOf(config), getMarginStyles(config)]}>
      <PressArea
        style={[styles.title, getJustifyStyles(title), boxOf(title)]}
        disabled={!collapseVisible}
        onPress={() => onOpenSection?.(section, index, !open)}
        accessibilityState={{ expanded: open }}
        {...pdfTestID('section_item')}
      >
        <Text allowFontScaling={false} style={[styles.name, getTextElementStyles(customColors, title, scheme, color)]}>
          {section.title}
        </Text>
        <View style={[styles.icon, { height: (title?.fontSize || 12) * 1.3 }, boxOf(openIcon)]}>
          {collapseVisible ? (
            <IconViewConfig
              name={iconName}
              size={openIcon?.iconSize || 20}
              color={getConfigColor(customColors, openIcon, scheme, color)}
            />
          ) : null}
        </View>
      </PressArea>
      {open
        ? section.article.map(toRow).map((article, place) => (
            <ArticleItem
              // biome-ignore lint/suspicious/noArrayIndexKey: an article may stand on several pages
              key={`${article.uuid} ${place}`}
              article={article}
              config={config?.articleItemConfig}
              configEdition={configEdition}
              onPressOpen={() => onOpenArticle?.(section, article)}
              onPressBookmark={() => bookmark(article)}
              onPressRead={onReadArticle && (() => read(article))}
            />
          ))
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row' },
  name: { flex: 1 },
  icon: { justifyContent: 'center' },
});
