import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useListingMainBgndColor } from '@/ui/look/listingColors';

const sides: Edge[] = ['left', 'right'];

/** Screens that lie under the system's bars, and themselves keep clear of them what matters. */
const ownEdges: { [route: string]: Edge[] | undefined } = {
  MainNavigator: ['bottom'],
  PDFViewScreen: ['bottom'],
  AdScreen: ['bottom'],
  SectionListScreen: ['bottom'],
  ArticleScreen: ['top'],
  GalleryScreen: ['bottom', ...sides],
  ShowEmergencyMessageScreen: ['top', 'bottom', ...sides],
};

type Props = { route: string; hasHeader: boolean; children: ReactNode };

/** Keeps a screen clear of the system's bars, which lie over the window; inside, these edges count as free. */
export function ClearOfBars({ route, hasHeader, children }: Props) {
  const insets = useSafeAreaInsets();
  const backgroundColor = useListingMainBgndColor();
  const own = ownEdges[route] ?? [];
  const room = (edge: Edge) => (own.includes(edge) ? 0 : insets[edge]);
  // The header keeps the upper edge clear.
  const top = hasHeader ? 0 : room('top');
  const [left, right, bottom] = [room('left'), room('right'), room('bottom')];
  const inside = {
    top: insets.top - top,
    left: insets.left - left,
    right: insets.right - right,
    bottom: insets.bottom - bottom,
  };
  return (
    <View
      style={[
        styles.screen,
        { backgroundColor, paddingTop: top, paddingLeft: left, paddingRight: right, paddingBottom: bottom },
      ]}
    >
      <SafeAreaInsetsContext value={inside}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
