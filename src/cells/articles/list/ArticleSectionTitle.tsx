/*
 * Draws a section's title in a row, with an optional label and icon that lead to another page.
 * Colours, margins and text styles come from the section's configuration and follow the colour
 * scheme. The jump itself is left to `onJump`.
 */
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ArticleListSection } from '@/config/formats/cells/articleList';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useBoxLook } from '@/grid/components/useBoxLook';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { getSectionHeight } from './listLayout';

type Props = {
  sectionElem: ArticleListSection;
  /** Its frame, where the list places it. */
  position?: ViewStyle;
  /**
   * Gets the index of the target page; without it a press does nothing.
   */
  onJump?: (index: number) => void;
};

/** A title above an article, with a way to the page that has more. */
export function ArticleSectionTitle({ sectionElem, position, onJump }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const look = useBoxLook(sectionElem);
  const { title, jumpToSection } = sectionElem;
  const textStyle = (element: unknown) => getTextElementStyles(customColors, element, scheme);
  // A given `position` replaces the computed height altogether, so it has to bring its own. The
  // styles after it win where they set the same property. A jump without an index goes to page 0,
  // and an icon without a size, or with size 0, is drawn at 24.
  return (
    <View
      style={[
        styles.row,
        position ?? { height: getSectionHeight(sectionElem) },
        look,
        getMarginStyles(sectionElem),
        getPaddingStyles(sectionElem),
      ]}
    >
      <Text accessibilityRole="header" allowFontScaling={false} style={textStyle(title)}>
        {title?.text}
      </Text>
      {jumpToSection ? (
        <PressArea style={styles.link} size={20} onPress={() => onJump?.(jumpToSection.index ?? 0)}>
          {jumpToSection.label ? (
            <Text style={[textStyle(jumpToSection.label), getMarginStyles(jumpToSection.label)]}>
              {jumpToSection.label.text}
            </Text>
          ) : null}
          {jumpToSection.icon ? (
            <IconViewConfig
              name={jumpToSection.icon.name}
              size={jumpToSection.icon.size || 24}
              color={getConfigColor(customColors, jumpToSection.icon, scheme)}
            />
          ) : null}
        </PressArea>
      ) : null}
    </View>
  );
}

/**
 * With `space-between` the title sits at one end of the row and the link at the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  link: { flexDirection: 'row', alignItems: 'center' },
});
