/*
 * Draws the bar at the bottom and passes presses to the navigator. The configured tabs and the
 * navigator's routes are two separate lists, matched by `tabRouteName`, and the open route decides
 * which button is lit. The bar keeps its height from the beginning, but its buttons appear only
 * when `useIsDrawn` allows.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import { openRoute } from '@/navigation/openRoute';
import { tabRouteName } from '@/navigation/tabRouteName';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { bottomTabTestID } from '@/ui/kit/testIds';
import { useIsDrawn } from '@/ui/kit/useIsDrawn';
import { useTabColors } from './useTabColors';
import { vibrate } from './vibrate';

const ICON_SIZE = 24;
/**
 * The bottom inset is added to this: with an inset of 34 the bar is at least 88 high, and its
 * buttons keep their 54.
 */
const TAB_HEIGHT = 54;

/** A tab that has no button of its own is found behind "more". */
export function BottomTabBar({ state, navigation, insets, tabs }: BottomTabBarProps & { tabs: TabConfig[] }) {
  const colors = useTabColors();
  const showLabel = useConfig('tabbar.showLabel', true);
  const openName = state.routes[state.index]?.name;
  // The front page is drawn first.
  const isDrawn = useIsDrawn();
  // False when the open route has no button here, for instance one opened from `MoreScreen`.
  const isOpenShown = tabs.some((tab) => tabRouteName(tab) === openName);

  // The `tabPress` event goes out even for the tab already open, so that its screen can react, by
  // scrolling up for example. Navigation follows only if no listener has prevented it and the tab
  // is another one. A tab without a route just vibrates.
  const press = (tab: TabConfig) => {
    vibrate(tab.vibrationMethod);
    const route = state.routes.find(({ name }) => name === tabRouteName(tab));
    if (!route) return;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!event.defaultPrevented && route.name !== openName) navigation.navigate(route.name);
  };

  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.bar,
        { backgroundColor: colors.background, borderTopColor: colors.border },
        { paddingBottom: insets.bottom, minHeight: TAB_HEIGHT + insets.bottom },
      ]}
    >
      {(isDrawn ? tabs : []).map((tab) => {
        // If tabs A, B and "more" are shown and route D is open, neither A nor B matches, so
        // "more" is lit.
        const isOpen = tabRouteName(tab) === openName || (!isOpenShown && tab.contentType === 'more');
        const color = isOpen ? colors.active : colors.inactive;
        return (
          <PressArea
            key={tabRouteName(tab)}
            accessibilityRole="tab"
            accessibilityLabel={tab.accessibilityLabel ?? tab.name}
            accessibilityState={{ selected: isOpen }}
            style={styles.tab}
            onPress={() => press(tab)}
            onLongPress={() => openRoute(navigation, 'EditBottomLineScreen')}
            {...bottomTabTestID(tab.name)}
          >
            {tab.iconName ? <IconViewConfig name={tab.iconName} size={ICON_SIZE} color={color} /> : null}
            {showLabel ? (
              <Text allowFontScaling={false} numberOfLines={1} style={[styles.label, { color }]}>
                {tab.name}
              </Text>
            ) : null}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', borderTopWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, maxWidth: 150, height: TAB_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 11, fontWeight: '500' },
});
