import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { fillUnlessSized } from '../fillUnlessSized';
import { useNewLife } from '../useNewLife';
import { isSafeWebAddress } from './isSafeWebAddress';
import type { WebViewProps } from './types';
import { withCredential } from './withCredential';

export function WebView({ ref, source, style, testID, basicAuthCredential, ...props }: WebViewProps) {
  const { onShouldStartLoadWithRequest, onRenderProcessGone } = props;
  const view = useRef<NativeWebView>(null);
  const dead = useRef<NativeWebView>(null);
  const { life, end } = useNewLife();
  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    reload() {
      if (view.current !== dead.current) view.current?.reload();
    },
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  const address = 'uri' in source ? source.uri : undefined;
  const signedSource = 'uri' in source ? { ...source, uri: withCredential(source.uri, basicAuthCredential) } : source;
  return (
    <View style={[styles.view, fillUnlessSized(style)]} testID={testID}>
      <NativeWebView
        key={life}
        ref={view}
        {...props}
        onRenderProcessGone={(event) => {
          dead.current = view.current;
          end();
          onRenderProcessGone?.(event);
        }}
        style={styles.page}
        // Android asks for the top frame only, and doesn't say so.
        onShouldStartLoadWithRequest={
          onShouldStartLoadWithRequest &&
          (({ url, isTopFrame = true }) => onShouldStartLoadWithRequest({ url, isTopFrame }))
        }
        source={address === undefined || isSafeWebAddress(address) ? signedSource : { html: '' }}
        allowFileAccess={address?.startsWith('file:')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { backgroundColor: '#fff', overflow: 'hidden' },
  page: { flex: 1, backgroundColor: 'transparent' },
});
