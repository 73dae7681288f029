import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { isSafeWebAddress } from './isSafeWebAddress';
import type { WebViewProps } from './types';

export function WebView({ ref, source, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));
  const address = 'uri' in source ? source.uri : undefined;
  return (
    <NativeWebView
      ref={view}
      {...props}
      source={address === undefined || isSafeWebAddress(address) ? source : { html: '' }}
      allowFileAccess={address?.startsWith('file:')}
    />
  );
}
