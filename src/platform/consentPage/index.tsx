import { StyleSheet } from 'react-native';
import { WebView } from '../webView';
import { consentDocument, readConsentMessage } from './consentDocument';
import type { ConsentPageProps } from './types';

export function ConsentPage({ script, domain, isForced, onEvent, onFailure, style, testID }: ConsentPageProps) {
  return (
    <WebView
      source={{ html: consentDocument(script, domain, isForced), baseUrl: `https://${domain}/` }}
      originWhitelist={['*']}
      sharedCookiesEnabled
      style={[styles.page, style]}
      testID={testID}
      onMessage={({ nativeEvent }) => {
        const event = readConsentMessage(nativeEvent.data);
        if (event === 'failure') onFailure();
        else if (event) onEvent(event);
      }}
      onError={onFailure}
      onRenderProcessGone={onFailure}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
