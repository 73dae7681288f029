import { StyleSheet, View } from 'react-native';
import type { TabParams } from '@/navigation/routes';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingIconColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { NotAvailable } from './NotAvailable';

/** Stands in for a screen that this version of the app doesn't have. As a tab it shows the tab's icon. */
export function NotAvailableScreen({ route }: { route: { params?: object } }) {
  const { tab }: Partial<TabParams> = route.params ?? {};
  const backgroundColor = useListingMainBgndColor();
  const color = useListingIconColor();
  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('not_available')}>
      {tab?.iconName ? <IconViewConfig name={tab.iconName} size={40} color={color} /> : null}
      <View>
        <NotAvailable />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
