/*
 * Shows a player in a web view, as a page loaded under `baseUrl`. A given page is passed on as it
 * is. An address is framed by `framePage` if `isSafeWebAddress` accepts it, and leaves the page
 * empty otherwise.
 */
import { applicationId } from 'expo-application';
import { useState } from 'react';
import { WebView } from '../webView';
import { isSafeWebAddress } from '../webView/isSafeWebAddress';
import { framePage } from './playerFrame';
import type { EmbeddedPlayerProps } from './types';

/** Services know an app by the address that its name makes. */
const baseUrl = `https://${applicationId ?? 'localhost'}/`;

export function EmbeddedPlayer({ source, ...props }: EmbeddedPlayerProps) {
  // Serves as the `key`: a new number makes React mount a new web view, since the old one is of no
  // use once its render process has gone.
  const [round, setRound] = useState(0);
  const html = 'html' in source ? source.html : isSafeWebAddress(source.uri) ? framePage(source.uri) : '';
  return (
    <WebView
      {...props}
      key={round}
      source={{ html, baseUrl }}
      originWhitelist={['*']}
      sharedCookiesEnabled
      allowsFullscreenVideo
      scrollEnabled={false}
      bounces={false}
      onRenderProcessGone={() => setRound((count) => count + 1)}
    />
  );
}
