import { isAppLink } from '@/navigation/readLink';

type Brochures = { ruvivoMode?: boolean; ruvivoHost?: string };

const isBelow = (url: string, host: string, path: string) => url.startsWith(`${host.replace(/\/$/, '')}/${path}`);

/**
 * What becomes of an address that a page leads to: it is loaded, not loaded, followed as a link into the app, or it
 * closes the page. A page of brochures leads to nothing else, and back to its start means that the reader is done.
 */
export function decideWebNavigation(
  url: string,
  { ruvivoMode, ruvivoHost }: Brochures,
): 'load' | 'stop' | 'link' | 'close' {
  if (isAppLink(url)) return 'link';
  if (!ruvivoMode || !ruvivoHost) return 'load';
  if (url === ruvivoHost) return 'close';
  return isBelow(url, ruvivoHost, 'prospekt') || isBelow(url, ruvivoHost, 'api') ? 'load' : 'stop';
}
