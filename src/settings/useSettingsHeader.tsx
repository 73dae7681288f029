import { useLayoutEffect } from 'react';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { AppNavigation } from '@/navigation/routes';
import { useListingNavigationLabelColor, useListingNavigationLabelFontsize } from '@/ui/look/listingColors';

/** Gives the screen's header its title, in the look of list screens. */
export function useSettingsHeader(navigation: AppNavigation, title: string): void {
  const color = useListingNavigationLabelColor();
  const fontSize = useListingNavigationLabelFontsize();
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerTitle: () => <HeaderTitle title={title} style={{ color, fontSize }} /> });
  }, [navigation, title, color, fontSize]);
}
