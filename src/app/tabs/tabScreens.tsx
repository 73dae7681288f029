import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import type { TabScreenProps } from '@/navigation/routes';
import { GridScreen } from '../gridScreen';
import { lazyScreen, type ScreenComponent } from '../lazyScreen';
import { ActualizeScreen } from '../screens/ActualizeScreen';
import { MoreScreen } from './MoreScreen';
import { WebViewTab } from './WebViewTab';

type Kind = Exclude<NonNullable<TabConfig['contentType']>, 'topbar'>;

/** The screen for each kind of tab; tabs within a tab are built by `TabScreen`. */
export const tabScreens: Record<Kind, ScreenComponent<TabScreenProps>> = {
  grid: GridScreen,
  webview: WebViewTab,
  sectionlist: lazyScreen(() => import('@/pdf/contents/SectionListScreen').then((file) => file.SectionListScreen)),
  login: lazyScreen<TabScreenProps>(() => import('@/account/LoginScreen').then(({ LoginScreen }) => LoginScreen)),
  bookmark: lazyScreen<TabScreenProps>(() =>
    import('@/article/bookmarks/BookmarkScreen').then((file) => file.BookmarkScreen),
  ),
  search: lazyScreen<TabScreenProps>(() => import('@/search/SearchScreen').then((file) => file.SearchScreen)),
  podcasts: lazyScreen(() => import('@/media/podcasts/PodcastListScreen').then((file) => file.PodcastListScreen)),
  actualize: ActualizeScreen,
  more: MoreScreen,
};
