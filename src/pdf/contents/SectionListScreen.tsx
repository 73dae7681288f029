/*
 * Shows the sections of an edition as a list that fills the screen, and puts its title into the
 * header of the top navigation. The sections come from `useSections`; until there are some, and
 * when there is no edition, the area stays empty. The article reader gets a copy of the opened
 * section's articles, so it turns over that section alone.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import { getTopNavigation } from '@/navigation/getTopNavigation';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { ReadingParams, ScreenProps } from '@/navigation/routes';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { SectionTitleList } from './SectionTitleList';
import { useSections } from './useSections';

/** The table of contents of an edition. As a tab it has no edition to show. */
export function SectionListScreen({ navigation, route }: ScreenProps<'SectionListScreen'>) {
  const { editionInfo, pages } = route.params as ReadingParams;
  const sections = useSections(editionInfo, pages);
  const config = useConfig('sectionlist');
  const backgroundColor = useListingMainBgndColor();

  // Runs on each focus, not just once, because the header belongs to a navigator above this
  // screen. `useCallback` keeps the effect from running again on every render, and `headerRight:
  // undefined` takes away a button set there earlier.
  useFocusEffect(
    useCallback(() => {
      const title = locale('sectionlist.title');
      getTopNavigation(navigation).setOptions({
        title,
        headerTitle: () => <HeaderTitle title={title} />,
        headerRight: undefined,
      });
    }, [navigation]),
  );

  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('section_list')}>
      {editionInfo && sections ? (
        <SectionTitleList
          editionInfo={editionInfo}
          sections={sections}
          sectionlistConfig={config}
          listFor={({ article }) => ({ articleList: [...article] })}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 5 } });
