/*
 * Lists sections that unfold to show their articles, and opens a tapped article in the reader.
 * `openIndex` is the one state that decides which section is open, so opening one closes the
 * other. After a section opens, the list waits for it to unfold and then scrolls to it, using the
 * views collected in `blocks`. Articles that the reader may not open are passed to
 * `handleAccessDenied` instead of the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { SectionItem } from '@/article/sections/SectionItem';
import type { SectionArticleRow, SectionGroup } from '@/article/sections/sectionGroup';
import { useConfigEdition } from '@/config/accessors/configEdition';
import type { SectionListConfig } from '@/config/formats/cells/sectionList';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getMarginStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { storedPageNumber } from '@/foundation/pageNumber';
import type { IssuedEdition } from '@/foundation/records/edition';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import type { AppNavigation, ArticleParams } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { setEditionPageno } from '@/store/slices/editionlist';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useColorFromConfig } from '@/ui/look/useColorFromConfig';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Props = {
  editionInfo: IssuedEdition;
  sections: SectionGroup[];
  sectionlistConfig: SectionListConfig | undefined;
  /** False while the articles have no titles yet. */
  canOpen?: boolean;
  /** In a cell the title's frame is around the title alone, and the list stays where it is when a section closes. */
  isCell?: boolean;
  /** What the article reader turns over. */
  listFor: (section: SectionGroup) => Pick<ArticleParams, 'articleList' | 'pages'>;
};

/** A section has unfolded by then. */
const UNFOLDING = 500;

/** The articles of an edition under the names of their sections, one of which can be open. */
export function SectionTitleList({ editionInfo, sections, sectionlistConfig, canOpen = true, ...props }: Props) {
  const { isCell = false, listFor } = props;
  const { title, sectionContainer, section: sectionConfig, maxWidth } = sectionlistConfig ?? {};
  const { publicationDay, name, uuid } = editionInfo;
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const definition = useConfigEdition(name);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = useColorFromConfig('sectionlist.color');
  const { bottom } = useSafeAreaInsets();
  // -1 means that no section is open. Sections are told apart by index, as the same one can occur
  // several times.
  const [openIndex, setOpenIndex] = useState(-1);
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // The view of each section by its index, filled by the `ref` callbacks below and null once a
  // view is gone.
  const blocks = useRef<(View | null)[]>([]);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a scroll that is still waiting when the list is taken off the screen.
  useEffect(() => () => clearTimeout(scrolling.current), []);

  // Measures against the content view, not the screen, so `y` is the block's distance from the top
  // of the content however far the list has been scrolled.
  const scrollToBlock = (index: number) => {
    if (!content.current) return;
    blocks.current[index]?.measureLayout(content.current, (_x, y) => list.current?.scrollTo({ y, animated: true }));
  };
  // Clearing the timer first lets only the latest tap scroll: if section 2 is opened and section 4
  // within 500 ms after it, the list moves to 4 alone. A section closed in that time leaves no
  // scroll behind either.
  const onOpenSection = (_section: SectionGroup, index: number, isOpen: boolean) => {
    clearTimeout(scrolling.current);
    setOpenIndex(isOpen ? index : -1);
    // Where a section ends up is settled only after the one above has closed and this one has
    // unfolded, so measuring at once would give a position that no longer holds.
    if (isOpen) scrolling.current = setTimeout(() => scrollToBlock(index), UNFOLDING);
    else if (!isCell) list.current?.scrollTo({ y: 0, animated: true });
  };

  // The parameters are built before the check for access, so that `handleAccessDenied` receives
  // the same destination that the navigation would.
  const onOpenArticle = (section: SectionGroup, article: SectionArticleRow) => {
    const { uuid: articleId, pubday, allowedPage } = article;
    const params: ArticleParams = {
      editionInfo,
      pubday,
      uuid: articleId,
      ...listFor(section),
      isEpaperArticle: true,
      doRoundPaging: true,
    };
    // Only an explicit false denies access; an article without `allowedPage` opens.
    if (allowedPage === false) {
      void dispatch(handleAccessDenied(navigation, { name: 'ArticleScreen', params }));
      return;
    }
    navigation.navigate('ArticleScreen', params);
    // Stores the article's page as the edition's current one. This comes after the check for
    // access, so an article that was denied leaves the stored page as it was.
    dispatch(setEditionPageno(publicationDay, name, uuid, storedPageNumber(article), article.pageId));
  };

  const boxOf = (element: unknown) => [getMarginStyles(element), getBoxStyles(customColors, element, scheme)];
  // Without a `dateFormat` the heading is still there, as an empty text with its styles. Only
  // `shown: false` removes it.
  const day = title?.dateFormat ? writeIssueDay(publicationDay, title.dateFormat) : '';
  const heading =
    title?.shown === false ? null : <Text style={getTextElementStyles(customColors, title, scheme, color)}>{day}</Text>;
  // Used once: around the whole area on a screen of its own, around the heading alone in a cell.
  const frame = [getJustifyStyles(title), boxOf(title)];
  const placement = isCell && sectionlistConfig?.alignItems ? getJustifyStyles(sectionlistConfig) : undefined;

  return (
    <ScrollView ref={list} contentContainerStyle={[styles.list, placement, { paddingBottom: bottom }]}>
      <View ref={content} style={[styles.area, { maxWidth }, !isCell && frame]}>
        {isCell && heading ? <View style={frame}>{heading}</View> : heading}
        <View style={boxOf(sectionContainer)}>
          {sections.map((section, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a section can come several times
              key={index}
              ref={(view) => {
                blocks.current[index] = view;
              }}
            >
              <SectionItem
                config={sectionConfig}
                open={index === openIndex}
                index={index}
                section={section}
                configEdition={definition}
                collapseVisible={canOpen}
                onOpenSection={onOpenSection}
                onOpenArticle={onOpenArticle}
              />
            </View>
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { alignItems: 'center' }, area: { width: '100%' } });
