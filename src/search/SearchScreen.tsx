import { useConfig } from '@/config/accessors/configValue';
import { locale } from '@/foundation/texts/locale';
import { useMainHeader } from '@/navigation/header/useMainHeader';
import type { ScreenProps } from '@/navigation/routes';
import { Search } from './screen/Search';

/** The archive search, as a tab or on a screen of its own. */
export function SearchScreen({ navigation, route }: ScreenProps<'SearchScreen'>) {
  const { breaks, leftNavBar, rightNavBar } = useConfig('commonGui.headerButtons') ?? {};
  const { openedViaTabNav, searchString } = route.params ?? {};
  const title = openedViaTabNav ? undefined : locale('global.section_screen_SearchScreen');
  useMainHeader({ navigation, routeName: route.name, title, breaks, leftNavBar, rightNavBar });

  // Opened once more with another word, the screen begins anew.
  return <Search key={searchString} searchString={searchString} />;
}
