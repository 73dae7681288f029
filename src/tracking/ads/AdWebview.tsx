/*
 * Shows an ad that is a web page, scaled to the room its slot really gets. AdWebview lets only
 * complete configs through, SizedAd measures the room and fits a frame into it, useAdUrl derives
 * the address from that frame, and AdPage loads it. Nothing is requested before the first layout,
 * because the address carries the scale. Navigation that leaves the ad is moved out of the frame
 * into the app's web view screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import type { AppNavigation } from '@/navigation/routes';
import type { WebViewHandle } from '@/platform/webView/types';
import { useAppSelector } from '@/store/hooks';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useReachable } from '@/ui/device/useReachable';
import { NoConnection } from '@/ui/kit/NoConnection';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ViewWait } from '@/ui/kit/ViewWait';
import { ZarnWebView } from '@/ui/kit/ZarnWebView';
import { type AdSlotConfig, type Frame, fillAdUrl, fitFrame, leavesAd } from './adSlot';

const log = applog.extend('AdWebview');

type Size = { width: number; height: number };

/** An ad that is a web page, in the ratio that it was made for. */
export function AdWebview({ config }: { config: AdSlotConfig }) {
  const { width, height } = config.size;
  // A width or height of 0 counts as missing too, which keeps the later divisions by the size away
  // from zero.
  const isComplete = Boolean(config.webUrl && width && height);
  useEffect(() => {
    if (!isComplete) log.error('AdWebview Config Fehler: ', JSON.stringify(config));
  }, [isComplete, config]);
  // Width and height are tested again so that the compiler knows them as numbers; isComplete alone
  // would not narrow them.
  return width && height && isComplete ? <SizedAd webUrl={config.webUrl} size={{ width, height }} /> : null;
}

/** The address for the frame and the edition. It stays when the network or the app's state changes. */
function useAdUrl(webUrl: string, size: Size, frame: Frame | undefined): string | undefined {
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.name ?? '');
  const isReachable = useReachable() === true;
  const isInBackground = useAppState() === 'background';
  // The scale is the fitted height over the configured one: a 300 by 250 ad in a room 225 wide
  // gets a frame 187.5 high, so 0.75.
  const wanted = frame && fillAdUrl(webUrl, frame.height / size.height, edition);
  const [url, setUrl] = useState<string>();
  // Set while rendering, which ends by itself because wanted equals url in the next pass. Offline
  // or in the background the last address is kept, and a changed one is taken over only
  // afterwards.
  if (wanted && wanted !== url && isReachable && !isInBackground) setUrl(wanted);
  useEffect(() => {
    if (url) log.info(`ad url: ${url}`);
  }, [url]);
  return url;
}

function SizedAd({ webUrl, size }: { webUrl: string; size: Size }) {
  const { size: room, measured } = useMeasuredSize();
  const frame = room && fitFrame(size, room);
  const url = useAdUrl(webUrl, size, frame);
  const isReachable = useReachable();
  // Reachability has three states: while it is still unknown, neither the notice nor the ad is
  // drawn. The key gives each new address a fresh page instead of steering the old one, which
  // would look like navigation.
  return (
    <View {...measured} style={[styles.room, size]}>
      {isReachable === false ? <NoConnection /> : null}
      {isReachable && frame && url ? <AdPage key={url} url={url} frame={frame} /> : null}
    </View>
  );
}

function AdPage({ url, frame }: { url: string; frame: Frame }) {
  const navigation = useNavigation<AppNavigation>();
  const userAgent = useAppSelector(({ session }) => session.userAgent);
  const view = useRef<WebViewHandle>(null);

  useEffect(() => addBreadcrumb('webview', url), [url]);
  // This return has to stay below the hooks, since the user agent may arrive in a later render.
  if (!userAgent) return null;
  return (
    <ZarnWebView
      ref={view}
      source={{ uri: url }}
      style={[styles.page, frame]}
      accessibilityLabel={locale('global.advertisement')}
      userAgent={userAgent}
      scalesPageToFit
      startInLoadingState
      renderLoading={() => <ViewWait />}
      javaScriptEnabled
      sharedCookiesEnabled
      scrollEnabled={false}
      bounces={false}
      onLoad={() => log.info(`onLoad webUrl: ${url}`)}
      onNavigationStateChange={({ url: address }) => {
        if (!leavesAd(url, address)) return;
        // Stopped first, so that the frame does not go on loading the page that the new screen is
        // about to show.
        view.current?.stopLoading();
        navigation.navigate('WebViewScreen', {
          title: locale('global.advertisement'),
          url: address,
          sharingAllowed: true,
        });
      }}
    />
  );
}

const styles = StyleSheet.create({
  room: { maxWidth: '100%', overflow: 'hidden' },
  page: { position: 'absolute', backgroundColor: 'transparent' },
});
