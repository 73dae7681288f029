/*
 * Shows a configured grid over the current screen, with the route's params choosing between a
 * sliding dialog and a plain full-size view. A dialog closes in two steps: dismissing it turns
 * isOpen off, and a reaction to that takes the route off the navigation stack. The full-size view
 * never changes isOpen, so it isn't removed from here.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OverlayConfig } from '@/config/formats/remoteConfig/files';
import { getColorFromConfig } from '@/config/look/colors';
import { removeSpecificScreens } from '@/navigation/removeSpecificScreens';
import type { AppNavigation } from '@/navigation/routes';
import { DismissibleModal } from '@/ui/kit/DismissibleModal';
import { modalTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useReaction } from '@/ui/useReaction';
import { GridScreen } from '../gridScreen';

type Props = { navigation: AppNavigation; route: { key: string; name: string; params: OverlayConfig } };

const OVERLAY_BACKGROUND = '#0008';

/** A grid over the open screen, as a dialog or over the whole of it. */
export function OverlayScreen({ navigation, route }: Props) {
  const { modal, duration = 250, delay = 0, bottom, dismissible, cleanNavigation, modalBackgroundColor } = route.params;
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const [isOpen, setIsOpen] = useState(true);
  const isFocused = useIsFocused();
  const backgroundColor = getColorFromConfig(customColors, modalBackgroundColor, scheme, OVERLAY_BACKGROUND);
  // It may stay on the stack, but not as an unseen sheet over the app.
  const isToRemove = !isOpen && (cleanNavigation !== false || isFocused);
  // With cleanNavigation unset or true, the route goes as soon as the dialog is closed. With
  // false, a dialog closed while another screen has the focus keeps its place until the focus
  // returns to it.
  useReaction('leave the stack', [isToRemove], () => {
    if (isToRemove) removeSpecificScreens({ navigation, screensToRemove: [route.name] });
  });
  const grid = <GridScreen navigation={navigation} route={route} hasHeader={false} />;

  // An undefined modal still means a dialog; it takes an explicit false to get here.
  if (modal === false) {
    const { top, bottom: below, left, right } = insets;
    const padding = { paddingTop: top, paddingBottom: below, paddingLeft: left, paddingRight: right };
    return <View style={[styles.fill, padding, { backgroundColor }]}>{grid}</View>;
  }
  // In a window 800 high with insets of 40 and 20, the grid is 740 high, or 760 if bottom is set,
  // because the lower inset is then not taken off.
  return (
    <DismissibleModal
      transparent
      animationType="slide"
      visible={isOpen}
      accessibilityLabel={route.name}
      duration={duration}
      delay={delay}
      bottom={bottom}
      dismissible={dismissible === true}
      modalBackgroundColor={backgroundColor}
      onDismiss={() => setIsOpen(false)}
      {...modalTestID(route.name)}
    >
      <View style={{ width, height: height - insets.top - (bottom ? 0 : insets.bottom) }}>{grid}</View>
    </DismissibleModal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
