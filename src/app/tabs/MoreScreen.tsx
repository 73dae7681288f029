/*
 * Lists the tabs that `useTabs` returns as `more`, one row each, and opens the chosen one under
 * its `tabRouteName`, the same name by which the bottom bar looks for its routes.
 */
import { ScrollView } from 'react-native';
import { openRoute } from '@/navigation/openRoute';
import type { TabScreenProps } from '@/navigation/routes';
import { tabRouteName } from '@/navigation/tabRouteName';
import { SelectRow } from '@/ui/kit/SelectRow';
import { bottomTabTestID, screenTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { useTabColors } from './useTabColors';
import { useTabs } from './useTabs';

/** The tabs that found no place in the bar. */
export function MoreScreen({ navigation }: TabScreenProps) {
  // An empty list leaves just the coloured background.
  const { more } = useTabs();
  const backgroundColor = useListingMainBgndColor();
  // Icons take the one colour `more`, as no row here is ever the open one.
  const colors = useTabColors();
  return (
    <ScrollView style={{ backgroundColor }} {...screenTestID('more')}>
      {more.map((tab) => (
        <SelectRow
          key={tabRouteName(tab)}
          label={tab.name ?? ''}
          iconName={tab.iconName}
          iconColor={colors.more}
          onPress={() => openRoute(navigation, tabRouteName(tab))}
          {...bottomTabTestID(tab.name)}
        />
      ))}
    </ScrollView>
  );
}
