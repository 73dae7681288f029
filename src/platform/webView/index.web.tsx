import { type CSSProperties, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { fillUnlessSized } from '../fillUnlessSized';
import { framedDocument, readFrameMessage } from './framedDocument';
import { isSafeWebAddress } from './isSafeWebAddress';
import type { WebViewProps, WebViewSource } from './types';

const frameStyle: CSSProperties = { border: 0, width: '100%', height: '100%', display: 'block' };

const always = 'allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A page must never get both scripts and the app's own origin: it could then undo its frame and read everything. */
function sandbox(address: string | undefined, scripted: boolean): string {
  if (address === undefined) return scripted ? `${always} allow-scripts` : always;
  const isOwn = new URL(address, window.location.href).origin === window.location.origin;
  return isOwn || !scripted ? `${always} allow-same-origin` : `${always} allow-same-origin allow-scripts`;
}

const isWebAddress = (address: string) => /^https?:/i.test(address);

/** The address to load, or undefined for a document. What can't be parsed or may run scripts becomes an empty page. */
function addressOf(source: WebViewSource): string | undefined {
  if ('html' in source) return undefined;
  return isSafeWebAddress(source.uri) && URL.canParse(source.uri, window.location.href) ? source.uri : 'about:blank';
}

export function WebView(props: WebViewProps) {
  const { ref, source, style, testID, accessibilityLabel, children, renderLoading } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [round, setRound] = useState(0);
  const [isLoaded, setIsLoaded] = useState(false);
  const [followed, setFollowed] = useState<{ from: WebViewSource; uri: string }>();
  const address = followed?.from === source ? followed.uri : addressOf(source);
  const url = address ?? ('html' in source ? source.baseUrl : undefined) ?? 'about:blank';
  const scripted = props.javaScriptEnabled !== false;

  useImperativeHandle(ref, () => ({
    stopLoading: () => {
      try {
        frame.current?.contentWindow?.stop();
      } catch {
        // a page of another server
      }
    },
    reload: () => setRound((count) => count + 1),
    goBack: () => {},
    goForward: () => {},
    injectJavaScript: (run) => {
      if (address === undefined) frame.current?.contentWindow?.postMessage({ run }, '*');
    },
  }));

  useEffect(() => {
    const follow = (link: string) => {
      if (props.onShouldStartLoadWithRequest?.({ url: link, isTopFrame: true }) === false) return;
      if (isWebAddress(link)) setFollowed({ from: source, uri: link });
      else if (isSafeWebAddress(link) || /^(mailto|tel|sms):/i.test(link)) void Linking.openURL(link);
    };
    const receive = (event: MessageEvent) => {
      if (!frame.current || event.source !== frame.current.contentWindow) return;
      const message = readFrameMessage(event.data);
      if (message?.frame === 'message') props.onMessage?.({ nativeEvent: { url, data: message.data } });
      else if (message && address === undefined) follow(message.url);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  });

  const onLoad = () => {
    setIsLoaded(true);
    props.onLoad?.({ nativeEvent: { url } });
    props.onLoadEnd?.({ nativeEvent: { url } });
    props.onNavigationStateChange?.({ url, title: '', loading: false, canGoBack: false, canGoForward: false });
  };

  return (
    <View style={[styles.view, fillUnlessSized(style)]} testID={testID}>
      <iframe
        key={`${round} ${address}`}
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
