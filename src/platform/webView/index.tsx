import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { fillUnlessSized } from '../fillUnlessSized';
import { isSafeWebAddress } from './isSafeWebAddress';
import type { WebViewProps } from './types';
import { withCredential } from './withCredential';

export function WebView({ ref, source, style, testID, basicAuthCredential, ...props }: WebViewProps) {
  const { onShouldStartLoadWithRequest } = props;
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  const address = 'uri' in source ? source.uri : undefined;
  const signedSource = 'uri' in source ? { ...source, uri: withCredential(source.uri, basicAuthCredential) } : source;
  return (
    <View style={[styles.view, fillUnlessSized(style)]} testID={testID}>
      <NativeWebView
        ref={view}
        {...props}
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
