import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { fillUnlessSized } from '../fillUnlessSized';
import { framedDocument, readFrameMessage } from './framedDocument';
import { isSafeWebAddress } from './isSafeWebAddress';
import type { WebViewProps, WebViewSource } from './types';

const frameStyle: CSSProperties = { border: 0, width: '100%', height: '100%', display: 'block' };

const always = 'allow-forms allow-popups allow-popups-to-escape-sandbox';

/** "null" for an empty page, which would take over the app's origin; undefined for what is no address. */
function originOf(address: string): string | undefined {
  try {
    return new URL(address, window.location.href).origin;
  } catch {
    return undefined;
  }
}

/** A page must never get both scripts and the app's own origin: it could then undo its frame and read everything. */
function sandbox(address: string | undefined, scripted: boolean): string {
  if (address === undefined) return scripted ? `${always} allow-scripts` : always;
  const isOutside = !['null', window.location.origin].includes(originOf(address) ?? 'null');
  return isOutside && scripted ? `${always} allow-same-origin allow-scripts` : `${always} allow-same-origin`;
}

const isWebAddress = (address: string) => /^https?:/i.test(address);

/** The address to load, or undefined for a document. What can't be parsed or may run scripts becomes an empty page. */
function addressOf(source: WebViewSource): string | undefined {
  if ('html' in source) return undefined;
  return isSafeWebAddress(source.uri) && originOf(source.uri) ? source.uri : 'about:blank';
}

/** Pages of other servers refuse. */
function whereAllowed(act: () => void): void {
  try {
    act();
  } catch {}
}

export function WebView(props: WebViewProps) {
  const { ref, source, style, testID, accessibilityLabel, children, renderLoading } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const [followed, setFollowed] = useState<{ from: WebViewSource; uri: string }>();
  const address = followed?.from === source ? followed.uri : addressOf(source);
  const url = address ?? ('html' in source ? source.baseUrl : undefined) ?? 'about:blank';
  const scripted = props.javaScriptEnabled !== false;

  useImperativeHandle(ref, () => ({
    stopLoading: () => whereAllowed(() => frame.current?.contentWindow?.stop()),
    reload: () => {
      const page = frame.current?.contentWindow;
      if (address === undefined && scripted) page?.postMessage({ run: 'location.reload()' }, '*');
      else whereAllowed(() => page?.location.reload());
    },
    goBack: () => {},
    goForward: () => {},
    injectJavaScript: (run) => {
      if (address === undefined) frame.current?.contentWindow?.postMessage({ run }, '*');
    },
  }));

  const follow = (link: string) => {
    if (props.onShouldStartLoadWithRequest?.({ url: link, isTopFrame: true }) === false) return;
    if (isWebAddress(link)) setFollowed({ from: source, uri: link });
    else if (/^(mailto|tel|sms):/i.test(link)) void Linking.openURL(link);
  };
  const receive = useEffectEvent((event: MessageEvent) => {
    if (!frame.current || event.source !== frame.current.contentWindow) return;
    const message = readFrameMessage(event.data);
    if (message?.frame === 'message') props.onMessage?.({ nativeEvent: { url, data: message.data } });
    else if (message && address === undefined) follow(message.url);
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const tellStart = useEffectEvent(() => props.onLoadStart?.({ nativeEvent: { url } }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each address is a load of its own
  useEffect(() => tellStart(), [address]);

  const askFirst = (event: MouseEvent) => {
    const link = (event.target as Element | null)?.closest('a')?.href;
    if (link && props.onShouldStartLoadWithRequest?.({ url: link, isTopFrame: true }) === false) event.preventDefault();
  };
  const onLoad = () => {
    // Only pages of the app's own server let it hear of a press.
    frame.current?.contentDocument?.addEventListener('click', askFirst);
    if (props.startInLoadingState) setIsLoaded(true);
    props.onLoad?.({ nativeEvent: { url } });
    props.onLoadEnd?.({ nativeEvent: { url } });
    props.onNavigationStateChange?.({ url, title: '', loading: false, canGoBack: false, canGoForward: false });
  };

  return (
    <View style={[styles.view, fillUnlessSized(style)]} testID={testID}>
      <iframe
        key={address}
        ref={frame}
        title={accessibilityLabel}
        sandbox={sandbox(address, scripted)}
        allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        src={address}
        srcDoc={'html' in source && address === undefined ? framedDocument(source.html, props) : undefined}
        style={frameStyle}
        onLoad={onLoad}
      />
      {props.startInLoadingState && !isLoaded && renderLoading ? (
        <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ view: { backgroundColor: '#fff', overflow: 'hidden' } });
