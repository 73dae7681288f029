/*
 * Wraps the platform's web view and reloads it whenever the app becomes active again or the
 * process behind the page is gone. Both ways lead through the one `view` ref, which also serves
 * the handle given to the owner. The subscription to app states lasts as long as the component is
 * mounted.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { applicationNameForUserAgent } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { appStateEvents } from '@/platform/appState';
import { WebView } from '@/platform/webView';
import type { WebViewHandle, WebViewProps } from '@/platform/webView/types';

const log = applog.extend('ZarnWebView');

/** The app's web view: loads its page again when the app returns or the page's process is lost. */
export function ZarnWebView({ ref, ...props }: WebViewProps) {
  const view = useRef<WebViewHandle>(null);
  // The owner's calls are passed on to whatever view is mounted at that moment; without one they
  // do nothing.
  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  useEffect(() => {
    // Kept for the log line alone; it has no part in the decision to reload.
    const created = appStateEvents.current();
    // The returned value is the effect's cleanup, which ends the subscription on unmount.
    return appStateEvents.onChange((state) => {
      log.info(`app state at creation: ${created}, now: ${state}`);
      // Going to the background is logged too, but only the return reloads.
      if (state !== 'active') return;
      log.warn('_handleAppStateChange: do reload');
      view.current?.reload();
    });
  }, []);

  // The caller's props come after the defaults and can replace them, the two process handlers
  // included. The label and `ref` come last, because the handle and the reloads depend on this
  // ref.
  return (
    <WebView
      applicationNameForUserAgent={applicationNameForUserAgent()}
      androidLayerType="software"
      onRenderProcessGone={({ nativeEvent }) => {
        // Android also reports a process that the system ended to regain memory; `didCrash` is
        // false then, and the page is reloaded all the same.
        log.error(`WebView Crashed: ${nativeEvent.didCrash}`);
        view.current?.reload();
      }}
      onContentProcessDidTerminate={() => {
        // The counterpart on iOS, which gives no reason.
        log.error('prozess did terminate -> reload');
        view.current?.reload();
      }}
      {...props}
      accessibilityLabel={props.accessibilityLabel ?? locale('global.pageview')}
      ref={view}
    />
  );
}
