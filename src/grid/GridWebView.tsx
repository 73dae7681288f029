/*
 * Shows a web page in a cell. `GridWebView` settles the address and puts an error in place of a
 * missing or invalid one; `Page` then keeps what belongs to that one address. The target from
 * `useWebPage` decides what is loaded, and the login values and header commands build on it, so
 * that hook has to come first. Headers and basic credentials go along only while the target is
 * marked `isOwn`, and both injected scripts pass through `onlyOnSite` with the starting address.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { WebviewConfig } from '@/config/formats/cells/webviewCell';
import { applicationNameForUserAgent } from '@/foundation/headers';
import { validateHttpUrl } from '@/foundation/httpUrl';
import { applog } from '@/foundation/log/applog';
import { onlyOnSite } from '@/foundation/site';
import { locale } from '@/foundation/texts/locale';
import { followAppLink } from '@/navigation/followAppLink';
import { isAppLink } from '@/navigation/readLink';
import { useReachable } from '@/ui/device/useReachable';
import { NoConnection } from '@/ui/kit/NoConnection';
import { useFadeIn } from '@/ui/kit/useFadeIn';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { GridError } from './components/GridError';
import { useBoxLook } from './components/useBoxLook';
import type { GridCellProps } from './gridParts';
import { readCredentials } from './web/loginValues';
import { useLoginValues } from './web/useLoginValues';
import { useWebCommands } from './web/useWebCommands';
import { useWebPage } from './web/useWebPage';

const log = applog.extend('GridWebView');

/** A web page that knows the reader's login and obeys the header's buttons. */
export function GridWebView({ config, pageIndex, curIndex }: GridCellProps) {
  // A page without a ground of its own is written for white paper, unless the cell says otherwise.
  const { backgroundColor = '#fff' } = useBoxLook(config);
  const { webviewConfig } = config;
  const url = useGlobalUrl(webviewConfig?.url);
  // The order counts: the address is known to exist before it is validated. Further down it serves
  // as the key of `Page`, so a changed address mounts a new one, with fresh state, instead of
  // steering the old one.
  if (!webviewConfig || !url) return <GridError message="GridWebView: missing webviewConfig.url" />;
  if (!validateHttpUrl(url)) return <GridError message={locale('global.invalidUrl').replaceAll('%URL%', () => url)} />;
  return (
    <Page key={url} config={webviewConfig} start={url} isOnShow={pageIndex === curIndex} ground={backgroundColor} />
  );
}

type Props = { config: WebviewConfig; start: string; isOnShow: boolean; ground: ViewStyle['backgroundColor'] };

function Page({ config, start, isOnShow, ground }: Props) {
  const opacity = useFadeIn();
  const isReachable = useReachable();
  const page = useWebPage(start);
  const { headers, cookieScript } = useLoginValues(config, page);
  // A login on the way does not start the page anew: it is told of it.
  const [request, setRequest] = useState({ target: page.target, headers });
  // Setting state while rendering makes React render again at once, before anything is drawn with
  // the old headers. The targets are compared by identity, so `useWebPage` has to return the same
  // object until there is something new to load; a new object at each render would never settle.
  // New headers alone leave the request as it is.
  if (request.target !== page.target) setRequest({ target: page.target, headers });
  useWebCommands(config, page, isOnShow);

  const { uri, isOwn } = page.target;
  // Just the names of the headers reach the log, not their values, and `logHeader: false` drops
  // the names as well.
  const headerNames = config.logHeader === false ? '' : `, headers: ${Object.keys(request.headers).join(', ')}`;
  useEffect(() => log.info(`load ${uri}${isOwn ? headerNames : ''}`), [uri, isOwn, headerNames]);

  // Unless reachability is confirmed, a first load does not begin: while it is still unknown
  // nothing is shown, and only a definite `false` brings the notice. Once the page has loaded it
  // stays mounted, even when the connection goes.
  if (!page.hasLoaded && isReachable !== true) return isReachable === false ? <NoConnection /> : null;
  return (
    <Animated.View style={[styles.fill, { opacity }]}>
      <ZarnWebView
        {...page.events}
        key={page.target.round}
        source={isOwn ? { uri, headers: request.headers } : { uri }}
        basicAuthCredential={isOwn ? readCredentials(config.credentials) : undefined}
        userAgent={config.pureUserAgent ? applicationNameForUserAgent() : undefined}
        incognito={config.incognito !== false}
        injectedJavaScriptBeforeContentLoaded={cookieScript && onlyOnSite(cookieScript, start)}
        injectedJavaScript={config.injectedJavascript && onlyOnSite(config.injectedJavascript, start)}
        style={[styles.fill, { backgroundColor: ground }]}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          // Returning false keeps the web view from loading an address the app opens itself.
          // Inside a frame such an address is loaded like any other.
          const isLink = isTopFrame && isAppLink(url);
          if (isLink) followAppLink(url);
          return !isLink;
        }}
      />
      {config.showWait && page.isLoading ? (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <ViewWait />
        </View>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
