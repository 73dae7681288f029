/*
 * Shows the sections of an edition as a horizontal strip of tabs, with an optional progress bar
 * below. Sections and highlight are derived from the props at each render; pressing a tab reports
 * the first page of its section to the parent, and the highlight follows once another page is
 * passed in. A change of section, a change of content size and a failed scroll all lead to the
 * same scroll function and share one timer.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { ConfigValue } from '@/config/formats/configPath';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import type { PageEntry } from '@/foundation/records/page';
import { PressArea } from '@/ui/kit/PressArea';
import { pdfTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useReaction } from '@/ui/useReaction';
import { findSectionOf, findSections, type SectionEntry } from './sections';

const log = applog.extend('PDFSectionList');

type Props = {
  conf: ConfigValue<'pdfView.sectionList'>;
  pages: PageEntry[];
  /** The page on show, the left one of two. */
  page: PageEntry | undefined;
  /** How far the reader is; may lie beyond the last page. */
  curIdx: number;
  /** Called with the first page of the section to open. */
  setPosition: (page: PageEntry) => void;
};

/**
 * Milliseconds before a failed scroll is tried again, which gives the list time to lay out
 * sections that it has not measured yet.
 */
const RETRY = 500;

/** The sections of the edition, with a bar that tells how far the reader is. */
export function PDFSectionList({ conf, pages, page, curIdx, setPosition }: Props) {
  const list = useRef<FlatList<SectionEntry>>(null);
  // The one scroll that is waiting. It has to outlast a render, and setting it must not cause one.
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { width } = useWindowDimensions();
  // A missing setting shows the inlays; false alone hides them.
  const sections = findSections(pages, conf.showInlays !== false);
  // This is -1 when the page belongs to no section: then no tab is selected and the strip stays
  // where it is.
  const highlighted = findSectionOf(sections, page);
  const backgroundColor = getConfigBackgroundColor(customColors, conf.frame, scheme, '#fff');
  const padding = getPaddingStyles(conf.frame);

  const scrollTo = (index: number) => {
    // A waiting scroll is dropped first, or it would later pull the strip back to an older
    // section.
    clearTimeout(retry.current);
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
  };
  useReaction('keep the section in view', [highlighted], () => scrollTo(highlighted));
  // Without this, a waiting scroll would still fire after the component is gone.
  useEffect(() => () => clearTimeout(retry.current), []);

  const lookOf = (item: unknown) => [
    getTextElementStyles(customColors, item, scheme),
    getMarginStyles(item),
    getPaddingStyles(item),
    { backgroundColor: getConfigBackgroundColor(customColors, item, scheme) },
  ];
  const selected = lookOf(conf.selectedItem);
  const unselected = lookOf(conf.unselectedItem);

  const renderSection = ({ item, index }: { item: SectionEntry; index: number }) => (
    <PressArea
      style={padding}
      accessibilityRole="tab"
      accessibilityState={{ selected: index === highlighted }}
      onPress={() => setPosition(item.pages[0])}
      {...pdfTestID(`section_${index}`)}
    >
      <Text style={index === highlighted ? selected : unselected}>{item.section}</Text>
    </PressArea>
  );

  // The bar grows with the pages reached: at a width of 400 and 8 pages, a `curIdx` of 1 gives 400
  // * 2 / 8 = 100. An index beyond the last page makes it wider than the window, and the hidden
  // overflow of its container cuts that off.
  const bar = conf.progressBar;
  return (
    <View>
      <View
        style={[styles.strip, padding, { height: conf.frame?.height || 50, backgroundColor }]}
        {...pdfTestID('section_list')}
      >
        {sections.length > 0 ? (
          <FlatList
            ref={list}
            horizontal
            data={sections}
            extraData={highlighted}
            renderItem={renderSection}
            keyExtractor={(_, index) => String(index)}
            contentContainerStyle={styles.sections}
            showsHorizontalScrollIndicator={false}
            bounces={false}
            overScrollMode="never"
            accessibilityRole="tablist"
            // Under another screen the sections have no width. They learn it in the same turn.
            onContentSizeChange={() => {
              // When the size changes several times in a row, only the last change leads to a
              // scroll.
              clearTimeout(retry.current);
              retry.current = setTimeout(() => scrollTo(highlighted));
            }}
            onScrollToIndexFailed={({ index }) => {
              log.warn(`could not scroll to index ${index}`);
              // It aims at the index that failed and repeats while that goes on failing, until
              // another scroll, a new content size or the unmount clears the timer.
              retry.current = setTimeout(() => scrollTo(index), RETRY);
            }}
          />
        ) : null}
      </View>
      {bar?.enabled && sections.length > 0 ? (
        <View style={[styles.progress, { backgroundColor }, getBorderStyles(customColors, bar, scheme)]}>
          <View
            style={{
              height: member(bar, 'height') === undefined ? 3 : bar.height,
              width: (width * (curIdx + 1)) / pages.length,
              backgroundColor: getConfigBackgroundColor(customColors, bar, scheme, '#f00'),
            }}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', justifyContent: 'center' },
  sections: { alignItems: 'center' },
  progress: { overflow: 'hidden' },
});
