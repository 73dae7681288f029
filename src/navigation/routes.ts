import type { NavigationProp, NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { ListMessage } from '@/config/formats/messages';
import type { StartupRequest } from '@/config/formats/messages/startupRequest';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import type { Issue } from '@/foundation/issueOf';
import type { GotoRoute } from '@/foundation/records/account';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import type { BookmarkImage } from '@/foundation/records/bookmark';
import type { JsonRecord } from '@/foundation/records/document';
import type { EditionDefinition, EditionInfo, IssuedEdition } from '@/foundation/records/edition';
import type { InterstitialEntry } from '@/foundation/records/interstitial';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import type { SupplementItem } from '@/foundation/records/supplement';

/** What every tab hands to its screen, whatever the screen. */
export type TabParams = {
  url: string | undefined;
  name: string;
  tab: TabConfig;
  /** Position in its bar, 0 for the first. */
  tabIndex: number;
  colors: TabConfig['colors'];
  sectionbar: TabConfig['sectionbar'];
  openedViaTabNav: true;
};

/** A screen that header buttons open: `name` is the route that showed the button. */
type OpenedByButton = { name?: string; main?: boolean };

/** Added to the parameters of the screens that a row of the settings opens. */
type SettingsRowParams = {
  config?: JsonRecord;
  titleConfig?: JsonRecord;
  /** Title of the back button, not shown on phones. */
  mainTitle?: string;
};

/** What the page overviews need of the edition being read. */
export type ReadingParams = {
  editionInfo?: IssuedEdition;
  pages?: PageEntry[];
  startPage?: number;
  interstitials?: InterstitialEntry[];
  main?: boolean;
  mainHistory?: unknown;
};

export type JumpTarget = {
  /** A number, or its text, which may end in "_inlay". */
  jumpToPage?: number | string;
  /** The page itself, for callers that know it: numbers can come twice. */
  jumpToPageId?: PageEntry['id'];
};

export type PDFViewParams = JumpTarget & {
  /** `name` or `shortname` of the edition definition; `configEdition` goes before it. */
  edition?: string;
  configEdition?: EditionDefinition;
  paper?: string;
  /** "YYYY-MM-DD"; links call it `publicationDay`. */
  pubday?: string;
  publicationDay?: string;
  /** An edition given whole, in place of the lookup. */
  pageInfo?: EditionInfo | SupplementItem;
  editionId?: string;
  /** A new time stamp makes an open reader jump again. */
  date?: number;
  mainHistory?: unknown;
};

export type AdParams = {
  pdfUrl?: string;
  pdfId?: string | number;
  localPreview?: string;
  box: PageBox;
  width?: number;
  height?: number;
  boxes?: PageBox[];
  /** Where the page begins among the boxes: those of a right page stand beside the left one's. */
  pageStart?: number;
  /** The issue of the page, which may be bound into another one. */
  editionInfo: Issue & Pick<EditionInfo, 'type' | 'pages'>;
};

export type ArticleParams = {
  uuid: string;
  articleList?: ArticleRef[];
  /** In place of `articleList`: the list is made from the pages' article boxes. */
  pages?: PageEntry[];
  article?: PageBox;
  editionInfo?: EditionInfo;
  /** "Online" when absent. */
  channel?: string;
  pubday?: string;
  title?: string;
  headerTitle?: string;
  pagename?: string;
  isEpaperArticle?: boolean;
  /** Name of the edition whose readers may open the article; absent for the main edition. */
  editionAccess?: string;
  doRoundPaging?: boolean;
  /** Opened from a list of bookmarks. */
  bookmarks?: boolean;
  caller?: { name: string };
};

export type WebViewParams = {
  url: string;
  title?: string;
  mainTitle?: string;
  /** Shows a share button for the address. */
  sharingAllowed?: boolean;
  userAgent?: string;
  /** True when absent. */
  javaScriptEnabled?: boolean;
  backgroundColor?: string;
  /** The brochure mode, in which the page may only lead to brochures of `ruvivoHost`. */
  ruvivoMode?: boolean;
  ruvivoHeaderShown?: boolean;
  ruvivoHost?: string;
  paddingBottom?: number;
};

/** Every screen that has a name of its own. The configuration adds more, see `openRoute`. */
export type RootStackParams = {
  MainNavigator: NavigatorScreenParams<ParamListBase> | undefined;

  PDFViewScreen: PDFViewParams;
  AdScreen: AdParams;
  SectionListScreen: ReadingParams | TabParams;

  ArticleScreen: ArticleParams;
  ArticleDebugScreen: { url: string; data: ArticleObject };
  BookmarkScreen: (OpenedByButton & Partial<TabParams>) | undefined;
  WeatherScreen: { config: JsonRecord; weatherData?: unknown };
  WebViewScreen: WebViewParams;

  LoginScreen:
    | (SettingsRowParams & { zarnlogin?: boolean; goto?: GotoRoute; redirectUrl?: string } & Partial<TabParams>)
    | undefined;
  UsedDevicesScreen: SettingsRowParams | undefined;
  AuthorizationsScreen: SettingsRowParams | undefined;

  /** `searchString` is searched for at once. */
  SearchScreen: (OpenedByButton & Partial<TabParams> & { searchString?: string }) | undefined;
  PodcastListScreen: Partial<TabParams> | undefined;
  PodcastScreen: { podcastId: string };
  GalleryScreen: { imagelist: BookmarkImage[] };

  VersionScreen: SettingsRowParams | undefined;
  FontSizeScreen: SettingsRowParams | undefined;
  DownloadedEditionsScreen: SettingsRowParams | undefined;
  DeleteEditionsAfterScreen: SettingsRowParams | undefined;
  PushSettingScreen: SettingsRowParams | undefined;
  NotificationScreen: { mainTitle?: string; topics?: { name: string; topic: string }[] } | undefined;
  PreferredEditionScreen: { mainTitle?: string } | undefined;
  DesignScreen: { mainTitle?: string } | undefined;
  ContactScreen: { config?: JsonRecord; mainTitle?: string; sharingAllowed?: boolean } | undefined;
  TickerOrderScreen: OpenedByButton | undefined;
  EditBottomLineScreen: undefined;

  ConsentBannerSettingsScreen:
    | (SettingsRowParams & { showButtons?: false; startupRequest?: StartupRequest })
    | undefined;
  ConsentBannerScreen: { showButtons: true; startupRequest: StartupRequest };
  ShowListMessageScreen: { msg: ListMessage };
  ShowEmergencyMessageScreen: undefined;
};

export type RouteName = keyof RootStackParams;

/** Any screen's way to the others; components below a screen take it with `useNavigation<AppNavigation>()`. */
export type AppNavigation = NavigationProp<RootStackParams>;

/** The properties of the screen behind a route. */
export type ScreenProps<Name extends RouteName> = {
  navigation: AppNavigation;
  /** As a tab, a screen has the tab's name. */
  route: { key: string; name: string; params: Readonly<RootStackParams[Name]> };
};

/** Any screen that can be a tab. */
export type TabScreenProps = { navigation: AppNavigation; route: { key: string; name: string; params: TabParams } };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackParams {}
  }
}
