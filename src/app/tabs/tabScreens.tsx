/*
 * Assigns a screen to each content type of a tab. The grid is imported directly and so is there at
 * once, while the others are passed to lazyScreen as dynamic imports that pick the named component
 * from its module.
 */
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import type { TabScreenProps } from '@/navigation/routes';
import { GridScreen } from '../gridScreen';
import { lazyScreen, type ScreenComponent } from '../lazyScreen';

/**
 * Derived from the configuration's type, so a content type added there fails the type check of the
 * table below until it has a screen. 'topbar' is left out because it has none here.
 */
type Kind = Exclude<NonNullable<TabConfig['contentType']>, 'topbar'>;

/** The screen for each kind of tab; tabs within a tab are built by `TabScreen`. */
export const tabScreens: Record<Kind, ScreenComponent<TabScreenProps>> = {
  grid: GridScreen,
  webview: lazyScreen(() => import('./WebViewTab').then((file) => file.WebViewTab)),
  sectionlist: lazyScreen(() => import('@/pdf/contents/SectionListScreen').then((file) => file.SectionListScreen)),
  login: lazyScreen<TabScreenProps>(() => import('@/account/LoginScreen').then(({ LoginScreen }) => LoginScreen)),
  bookmark: lazyScreen<TabScreenProps>(() =>
    import('@/article/bookmarks/BookmarkScreen').then((file) => file.BookmarkScreen),
  ),
  search: lazyScreen<TabScreenProps>(() => import('@/search/SearchScreen').then((file) => file.SearchScreen)),
  podcasts: lazyScreen(() => import('@/media/podcasts/PodcastListScreen').then((file) => file.PodcastListScreen)),
  actualize: lazyScreen(() => import('../screens/ActualizeScreen').then((file) => file.ActualizeScreen)),
  more: lazyScreen(() => import('./MoreScreen').then((file) => file.MoreScreen)),
};
