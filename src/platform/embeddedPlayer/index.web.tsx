import { WebView } from '../webView';
import type { EmbeddedPlayerProps, PlayerSource } from './types';

/** The address of the player in a page; some pages keep it aside for a script that shows the frame. */
function findPlayer(html: string): string | undefined {
  const frame = new DOMParser().parseFromString(html, 'text/html').querySelector('iframe');
  return frame?.getAttribute('src') || frame?.getAttribute('data-src') || undefined;
}

export function EmbeddedPlayer({ source, ...props }: EmbeddedPlayerProps) {
  const uri = 'uri' in source ? source.uri : findPlayer(source.html);
  const shown: PlayerSource = uri ? { uri } : source;
  return <WebView {...props} source={shown} scrollEnabled={false} />;
}
