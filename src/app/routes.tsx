/*
 * Maps each route name to the component and settings of its screen. The mapped type over RouteName
 * keeps the table complete: a new route fails the type check until it has an entry, and its
 * component has to accept the props of that route. Entries made with lazyScreen hold a function
 * with a dynamic import that runs when the screen is first rendered, so building the table doesn't
 * load their code. MainNavigator is imported directly and comes along with the table. KitPage
 * stays outside because it is undefined in builds without __DEV__.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { RootStackParams, RouteName, ScreenProps } from '@/navigation/routes';
import { lazyScreen, type ScreenComponent } from './lazyScreen';
import { MainNavigator } from './MainNavigator';

/**
 * Two routes share this component: ConsentBannerScreen, a step before the tabs, and
 * ConsentBannerSettingsScreen, which starts with showButtons false. Made once at module level, it
 * keeps one identity; a lazy component created during a render would be a new type each time, and
 * React would mount it anew and lose its state. The loader picks the named export out of the
 * module because lazyScreen expects the promise to bring the component itself.
 */
const ConsentBannerScreen = lazyScreen(() =>
  import('@/tracking/consent/ConsentBannerScreen').then((file) => file.ConsentBannerScreen),
);

/**
 * Generic in the route's name, which ties component and initialParams to the same route: a
 * component can't be entered under a route whose params it doesn't accept.
 */
type RootScreen<Name extends RouteName> = {
  /**
   * Gets the navigation and route props of this one route. A lazy component fits the type as well
   * as a loaded one, so users of the table needn't tell them apart.
   */
  component: ScreenComponent<ScreenProps<Name>>;
  /** Key of the title's text. */
  title?: string;
  /**
   * Settings for this screen alone: PDFViewScreen turns off the back gesture, ArticleScreen lets
   * its content run beneath the header, and ShowEmergencyMessageScreen has no header at all.
   */
  options?: NativeStackNavigationOptions;
  /**
   * Partial, because a caller may bring the rest. React Navigation merges the params of a call
   * over these, so showButtons: false on ConsentBannerSettingsScreen holds until a caller passes
   * its own value.
   */
  initialParams?: Partial<RootStackParams[Name]>;
};

/** Everything that screens are made of, on one page for developers; other builds have no such screen. */
export const KitPage = __DEV__ ? lazyScreen(() => import('@/ui/kit/KitPage').then((file) => file.KitPage)) : undefined;

/** The screen behind each route. */
export const rootScreens: { [Name in RouteName]: RootScreen<Name> } = {
  // Steps before the tabs, each there only while it is due
  ShowEmergencyMessageScreen: {
    component: lazyScreen(() =>
      import('./screens/ShowEmergencyMessageScreen').then((file) => file.ShowEmergencyMessageScreen),
    ),
    options: { headerShown: false },
  },
  ShowListMessageScreen: {
    component: lazyScreen(() =>
      import('@/settings/messages/ShowListMessageScreen').then((file) => file.ShowListMessageScreen),
    ),
  },
  ConsentBannerScreen: { component: ConsentBannerScreen },

  MainNavigator: { component: MainNavigator },

  PDFViewScreen: {
    component: lazyScreen(() => import('@/pdf/PDFViewScreen').then((file) => file.PDFViewScreen)),
    options: { gestureEnabled: false },
  },
  AdScreen: {
    component: lazyScreen(() => import('@/pdf/ads/AdScreen').then((file) => file.AdScreen)),
    title: 'global.advertisement',
  },
  SectionListScreen: {
    component: lazyScreen(() => import('@/pdf/contents/SectionListScreen').then((file) => file.SectionListScreen)),
  },
  ArticleScreen: {
    component: lazyScreen(() => import('@/article/ArticleScreen').then((file) => file.ArticleScreen)),
    // The reader's own header, which takes its place, lies over the articles too.
    options: { headerTransparent: true },
  },
  ArticleDebugScreen: {
    component: lazyScreen(() => import('@/article/ArticleDebugScreen').then((file) => file.ArticleDebugScreen)),
  },
  BookmarkScreen: {
    component: lazyScreen(() => import('@/article/bookmarks/BookmarkScreen').then((file) => file.BookmarkScreen)),
    title: 'global.section_screen_BookmarkScreen',
  },
  WeatherScreen: {
    component: lazyScreen(() => import('@/cells/weather/WeatherScreen').then((file) => file.WeatherScreen)),
  },
  WebViewScreen: { component: lazyScreen(() => import('./screens/WebViewScreen').then((file) => file.WebViewScreen)) },

  LoginScreen: {
    component: lazyScreen(() => import('@/account/LoginScreen').then(({ LoginScreen }) => LoginScreen)),
    title: 'global.section_screen_LoginScreen',
  },
  UsedDevicesScreen: {
    component: lazyScreen(() => import('@/account/UsedDevicesScreen').then((file) => file.UsedDevicesScreen)),
  },
  AuthorizationsScreen: {
    component: lazyScreen(() => import('@/account/AuthorizationsScreen').then((file) => file.AuthorizationsScreen)),
  },

  SearchScreen: {
    component: lazyScreen(() => import('@/search/SearchScreen').then((file) => file.SearchScreen)),
    title: 'global.section_screen_SearchScreen',
  },
  PodcastListScreen: {
    component: lazyScreen(() => import('@/media/podcasts/PodcastListScreen').then((file) => file.PodcastListScreen)),
    title: 'global.section_screen_PodcastListScreen',
  },
  PodcastScreen: {
    component: lazyScreen(() => import('@/media/podcasts/PodcastScreen').then((file) => file.PodcastScreen)),
    title: 'global.section_screen_PodcastScreen',
  },
  GalleryScreen: {
    component: lazyScreen(() => import('@/media/gallery/GalleryScreen').then((file) => file.GalleryScreen)),
  },

  VersionScreen: {
    component: lazyScreen(() => import('@/settings/version/VersionScreen').then((file) => file.VersionScreen)),
  },
  FontSizeScreen: {
    component: lazyScreen(() => import('@/settings/FontSizeScreen').then((file) => file.FontSizeScreen)),
  },
  DownloadedEditionsScreen: {
    component: lazyScreen(() =>
      import('@/settings/editions/DownloadedEditionsScreen').then((file) => file.DownloadedEditionsScreen),
    ),
  },
  DeleteEditionsAfterScreen: {
    component: lazyScreen(() =>
      import('@/settings/editions/DeleteEditionsAfterScreen').then((file) => file.DeleteEditionsAfterScreen),
    ),
  },
  PushSettingScreen: {
    component: lazyScreen(() => import('@/settings/push/PushSettingScreen').then((file) => file.PushSettingScreen)),
  },
  NotificationScreen: {
    component: lazyScreen(() => import('@/settings/push/NotificationScreen').then((file) => file.NotificationScreen)),
  },
  PreferredEditionScreen: {
    component: lazyScreen(() =>
      import('@/settings/choice/PreferredEditionScreen').then((file) => file.PreferredEditionScreen),
    ),
  },
  DesignScreen: {
    component: lazyScreen(() => import('@/settings/choice/DesignScreen').then((file) => file.DesignScreen)),
  },
  ContactScreen: {
    component: lazyScreen(() => import('@/settings/contact/ContactScreen').then((file) => file.ContactScreen)),
  },
  TickerOrderScreen: {
    component: lazyScreen(() => import('@/settings/order/TickerOrderScreen').then((file) => file.TickerOrderScreen)),
    title: 'global.section_screen_TickerOrderScreen',
  },
  EditBottomLineScreen: {
    component: lazyScreen(() =>
      import('@/settings/order/EditBottomLineScreen').then((file) => file.EditBottomLineScreen),
    ),
  },
  ConsentBannerSettingsScreen: { component: ConsentBannerScreen, initialParams: { showButtons: false } },
};
