/*
 * Shows the consent page in a web view and passes its reports on to the app. Messages that
 * `readConsentMessage` doesn't know are dropped.
 */
import { Linking, StyleSheet } from 'react-native';
import { WebView } from '../webView';
import { consentDocument, readConsentMessage } from './consentDocument';
import type { ConsentPageProps } from './types';

/** Links to explanations open outside: in place of the questions, there would be no way back to them. */
function stays(url: string, ownAddress: string): boolean {
  // The page itself and addresses that aren't of the web, such as about:blank, load in place.
  // Other web addresses go to the system, and false stops the view from following them.
  if (url.startsWith(ownAddress) || !/^https?:/i.test(url)) return true;
  Linking.openURL(url).catch(() => undefined);
  return false;
}

export function ConsentPage({ script, domain, isForced, onEvent, onFailure, style, testID }: ConsentPageProps) {
  // The closing slash matters to `stays`: without it, a longer domain with the same beginning
  // would pass for the page's own.
  const baseUrl = `https://${domain}/`;
  return (
    <WebView
      source={{ html: consentDocument(script, domain, isForced), baseUrl }}
      originWhitelist={['*']}
      sharedCookiesEnabled
      style={[styles.page, style]}
      testID={testID}
      onMessage={({ nativeEvent }) => {
        const event = readConsentMessage(nativeEvent.data);
        if (event === 'failure') onFailure();
        else if (event) onEvent(event);
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || stays(url, baseUrl)}
      onError={onFailure}
      onRenderProcessGone={onFailure}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
