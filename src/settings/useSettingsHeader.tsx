import { useLayoutEffect } from 'react';
import { HeaderBack } from '@/navigation/header/HeaderBack';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { AppNavigation } from '@/navigation/routes';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { useListingNavigationLabelColor, useListingNavigationLabelFontsize } from '@/ui/look/listingColors';

/** Gives the screen's header its title, in the look of list screens. Beside the way back there is room on tablets only. */
export function useSettingsHeader(navigation: AppNavigation, title: string, backTitle?: string): void {
  const color = useListingNavigationLabelColor();
  const fontSize = useListingNavigationLabelFontsize();
  const isTablet = useDeviceType() === 'tablet';
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle: () => <HeaderTitle title={title} style={{ color, fontSize }} /> });
    if (backTitle && isTablet) {
      navigation.setOptions({ headerLeft: () => <HeaderBack navigation={navigation} title={backTitle} /> });
    }
  }, [navigation, title, color, fontSize, backTitle, isTablet]);
}
