import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  | { uri: string; headers?: Record<string, string> }
  /** A document of the app's own making. In the browser it can't load files of the documents folder. */
  | { html: string; baseUrl?: string };

export type WebNavigation = {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
};

type WebEvent<Values = unknown> = { nativeEvent: { url: string } & Values };

export type WebViewHandle = {
  /** In the browser a page of another server can't be stopped. */
  stopLoading(): void;
  /**
   * Loads the page again where the reader is. In the browser a page of another server doesn't tell where that is: it
   * stays as it is.
   */
  reload(): void;
  /** Nothing happens in the browser, which keeps a page's history to itself. */
  goBack(): void;
  goForward(): void;
  /** In the browser only documents given as `html` can run it. */
  injectJavaScript(script: string): void;
};

/**
 * Shows a page without giving it anything of the app: no storage, no origin, no access to its window. Addresses other
 * than http, https and (on Android) stored files are not loaded.
 *
 * A browser sends its own user agent and no extra headers, and shows no server that forbids being framed. Stored files
 * run no scripts there, since they would run with the app's origin.
 */
export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  children?: ReactNode;

  userAgent?: string;
  applicationNameForUserAgent?: string;
  /** For the server of the source's address and no other. A browser asks the reader instead. */
  basicAuthCredential?: { username: string; password: string };
  originWhitelist?: string[];
  sharedCookiesEnabled?: boolean;
  incognito?: boolean;

  /** On unless false. */
  javaScriptEnabled?: boolean;
  /** Runs in every loaded page; in the browser only in documents given as `html`. */
  injectedJavaScript?: string;
  injectedJavaScriptBeforeContentLoaded?: string;

  /** Shows `renderLoading` until the first page has loaded. */
  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  scalesPageToFit?: boolean;
  scrollEnabled?: boolean;
  bounces?: boolean;
  nestedScrollEnabled?: boolean;
  allowsFullscreenVideo?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  androidLayerType?: 'none' | 'software' | 'hardware';

  onLoadStart?: (event: WebEvent) => void;
  onLoad?: (event: WebEvent) => void;
  onLoadEnd?: (event: WebEvent) => void;
  onError?: (event: WebEvent<{ description: string }>) => void;
  /** Never called in the browser. */
  onHttpError?: (event: WebEvent<{ statusCode: number }>) => void;
  /** A text that the page sent with `window.ReactNativeWebView.postMessage`. Anybody may have written it. */
  onMessage?: (event: WebEvent<{ data: string }>) => void;
  /** In the browser it tells the first address only, pages from outside don't tell where they lead. */
  onNavigationStateChange?: (navigation: WebNavigation) => void;
  /**
   * Return false to stay. In the browser it is asked for links in documents given as `html` and in pages of the app's own
   * server; other pages keep to themselves where they lead.
   */
  onShouldStartLoadWithRequest?: (request: { url: string; isTopFrame: boolean }) => boolean;
  onRenderProcessGone?: (event: { nativeEvent: { didCrash: boolean } }) => void;
  onContentProcessDidTerminate?: () => void;
};
