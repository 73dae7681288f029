/*
 * Shows a row of tabs, one for each page name, between two arrows. The open page is held by the
 * caller: a tab or an arrow calls onJump, and the new index comes back as a prop, which changes
 * the highlighted tab and scrolls the strip. Each tab reports where it starts when it is laid out,
 * and the scrolling relies on those positions. Arrows are disabled at the ends, so they don't ask
 * for a page outside the list.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Icon } from '@/config/formats/shared';
import { getConfigColor } from '@/config/look/colors';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { topTabTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { useBoxLook } from '../components/useBoxLook';
import type { PageBar } from './usePageBar';

type Props = { bar: PageBar; names: string[]; index: number; onJump: (index: number) => void };

/**
 * Other values, among them stretch, fall back to flex-start; stretch works by letting the tabs
 * themselves grow.
 */
const places: Record<string, ViewStyle['justifyContent']> = { center: 'center', 'flex-end': 'flex-end' };

/** The names of the pages, with arrows to the neighbours of the one on show. */
export function SectionBar({ bar, names, index, onJump }: Props) {
  const list = useRef<ScrollView>(null);
  // Start of each tab by its index, kept in a ref because a new position needs no new rendering.
  const starts = useRef<number[]>([]);
  const active = useTabLook(bar, 'active');
  const inactive = useTabLook(bar, 'inactive');

  // With index 3 the strip scrolls to the start of tab 2, with index 0 to that of tab 0. A tab
  // that has not been laid out yet counts as starting at 0.
  useEffect(() => {
    // The neighbour before it stays in sight.
    list.current?.scrollTo({ x: starts.current[Math.max(index - 1, 0)] ?? 0, animated: true });
  }, [index]);

  const { height, backgroundColor, paddingHorizontal, marginVertical } = bar;
  const justifyContent = places[bar.justify ?? ''] ?? 'flex-start';
  const tab = { paddingHorizontal, marginVertical };
  return (
    <View style={[styles.bar, { height, backgroundColor }]}>
      <Arrow
        icon={bar.iconLeft}
        label="global.scroll_left"
        style={tab}
        isOff={index <= 0}
        onPress={() => onJump(index - 1)}
      />
      <ScrollView
        ref={list}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={[styles.tabs, { justifyContent }]}
        accessibilityRole="tablist"
      >
        {names.map((name, place) => {
          // Names serve as React keys, so they must differ from one another.
          const isOpen = place === index;
          const look = isOpen ? active : inactive;
          return (
            <PressArea
              key={name}
              accessibilityRole="tab"
              accessibilityState={{ selected: isOpen }}
              size={height}
              style={[tab, look.box, bar.justify === 'stretch' && styles.growing]}
              onLayout={({ nativeEvent }) => {
                // Measured from the edge of the scrolled content, which is the same origin that
                // scrollTo uses.
                starts.current[place] = nativeEvent.layout.x;
              }}
              onPress={() => onJump(place)}
              {...topTabTestID(name)}
            >
              <Text allowFontScaling={false} numberOfLines={1} style={[styles.name, look.text]}>
                {name}
              </Text>
            </PressArea>
          );
        })}
      </ScrollView>
      <Arrow
        icon={bar.iconRight}
        label="global.scroll_right"
        style={tab}
        isOff={index >= names.length - 1}
        onPress={() => onJump(index + 1)}
      />
    </View>
  );
}

/**
 * Called once for each state on every render, outside the loop over the names, since hooks must
 * not depend on how many tabs there are.
 */
function useTabLook(bar: PageBar, state: 'active' | 'inactive') {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor } = useDefaultColors();
  const config = bar[state];
  const box = useBoxLook(config);
  const text = getTextElementStyles(customColors, config, scheme, textColor);
  // An opacity of 0 is respected. The line height fills the tab between its margins, which centres
  // the single line: a height of 40 with margins of 4 gives 32.
  return {
    box: { ...box, opacity: config?.opacity ?? 1 },
    text: { ...text, lineHeight: bar.height - 2 * bar.marginVertical },
  };
}

type ArrowProps = { icon: Icon | undefined; label: string; style: ViewStyle; isOff: boolean; onPress: () => void };

function Arrow({ icon, label, style, isOff, onPress }: ArrowProps) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor } = useDefaultColors();
  // This check has to stay below the hooks, which must run in every render. Without an icon name
  // the arrow takes up no room.
  if (!icon?.name) return null;
  return (
    <PressArea
      accessibilityLabel={locale(label)}
      disabled={isOff}
      style={[styles.arrow, style, isOff && styles.off]}
      onPress={onPress}
    >
      <IconViewConfig
        name={icon.name}
        size={icon.size || 20}
        color={getConfigColor(customColors, icon, scheme, textColor)}
      />
    </PressArea>
  );
}

/**
 * Growing lets the tabs' container fill the strip when the names are short; without it
 * justifyContent would have no spare room to share out.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  strip: { flex: 1 },
  tabs: { flexGrow: 1 },
  growing: { flexGrow: 1 },
  name: { textAlign: 'center' },
  arrow: { justifyContent: 'center' },
  off: { opacity: 0.3 },
});
