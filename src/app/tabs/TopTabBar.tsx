/*
 * Draws the upper tab row, whose look comes from the configuration and the window size. Labels are
 * settled first, since `layoutTopTabs` derives from them the widths of tabs and underlines and
 * whether the row must scroll. The component holds no open tab itself: `index` comes from outside,
 * and a press is reported through `onOpen`.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { TabbarConfig, TabConfig, TopTabbarConfig } from '@/config/formats/remoteConfig/tabbar';
import { getBreakData } from '@/config/look/getBreakData';
import { getMarginStyles, getMarginWidth } from '@/config/look/insets';
import { getShadowStyles } from '@/config/look/shadows';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { topTabTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { layoutTopTabs, topLabelSize } from './topTabLayout';
import { useTabColors } from './useTabColors';
import { vibrate } from './vibrate';

type Props = {
  bar: TopTabbarConfig | TabbarConfig;
  /**
   * `tab` may be undefined for a route without configuration, which then gets an empty label.
   */
  tabs: { key: string; name: string; tab: TabConfig | undefined }[];
  index: number;
  onOpen: (name: string) => void;
};

const LINE = 3;

export function TopTabBar({ bar, tabs, index, onOpen }: Props) {
  const colors = useTabColors(bar.colors);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const window = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const marginOfBreak = getBreakData(bar.breaks, window, 0).breakpoint;
  // A breakpoint without a margin doesn't override the bar's own. The chosen one serves both the
  // width calculation and the style, which must agree.
  const frame = marginOfBreak?.margin === undefined ? bar : marginOfBreak;
  // A text for the present window size comes first, then the tab's name. A breakpoint without text
  // falls back to the name as well.
  const labelOf = (tab: TabConfig | undefined) =>
    (tab?.breaks?.length ? getBreakData(tab.breaks, window, 0).breakpoint?.text : undefined) ?? tab?.name ?? '';
  const labels = tabs.map(({ tab }) => labelOf(tab));
  const fontSize = topLabelSize(bar.label, window.width);
  // The margins are taken off first, or the tabs would be laid out wider than the space they have.
  const layout = layoutTopTabs(labels, fontSize, window.width - getMarginWidth(frame), bar);
  // The left edge of the open tab: with widths 100, 120 and 90 and index 2 it is 220.
  const before = layout.tabWidths.slice(0, index).reduce((sum, width) => sum + width, 0);
  const { isScrolling } = layout;

  // The open tab is drawn into view, with a part of the one before it.
  useEffect(() => {
    // From 220 the row scrolls to 160, leaving 60 of the tab before in sight. For the first tab,
    // -60 becomes 0.
    if (isScrolling) scroller.current?.scrollTo({ x: Math.max(0, before - 60), animated: true });
  }, [isScrolling, before]);

  // Built once and used with or without the scroller. `labels` and both width lists follow the
  // order of `tabs`, so `position` fits them all.
  const row = (
    <View accessibilityRole="tablist" style={styles.row}>
      {tabs.map(({ key, name, tab }, position) => {
        const isOpen = position === index;
        const color = isOpen ? colors.active : colors.inactive;
        return (
          <PressArea
            key={key}
            accessibilityRole="tab"
            accessibilityLabel={tab?.accessibilityLabel ?? labels[position]}
            accessibilityState={{ selected: isOpen }}
            style={[styles.tab, { width: layout.tabWidths[position] }]}
            onPress={() => {
              vibrate(tab?.vibrationMethod);
              onOpen(name);
            }}
            {...topTabTestID(tab?.name)}
          >
            {tab?.iconName ? <IconViewConfig name={tab.iconName} size={20} color={color} /> : null}
            {bar.showLabel === false ? null : (
              <Text
                allowFontScaling={false}
                numberOfLines={1}
                style={{ color, fontSize, fontFamily: bar.label?.font, fontWeight: bar.label?.fontWeight ?? '600' }}
              >
                {labels[position]}
              </Text>
            )}
            <View
              style={[
                styles.line,
                { width: layout.labelWidths[position], backgroundColor: isOpen ? colors.border : 'transparent' },
              ]}
            />
          </PressArea>
        );
      })}
    </View>
  );
  // `||` gives a height of 46 for a configured 0 too. The hairline lies on the side facing the
  // content, so it changes with the position.
  return (
    <View
      style={[
        styles.bar,
        { height: bar.height || 46, backgroundColor: colors.background, borderColor: colors.border },
        bar.position === 'bottom' ? styles.below : styles.above,
        getMarginStyles(frame),
        getShadowStyles(customColors, bar.shadow, scheme),
      ]}
    >
      {isScrolling ? (
        <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
          {row}
        </ScrollView>
      ) : (
        row
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  above: { borderBottomWidth: StyleSheet.hairlineWidth },
  below: { borderTopWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', height: '100%' },
  tab: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', bottom: 0, height: LINE },
});
