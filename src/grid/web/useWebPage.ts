import { useRef, useState } from 'react';
import { isSameSite, onlyOnSite } from '@/foundation/site';
import type { WebNavigation, WebViewHandle } from '@/platform/webView/types';

type Target = {
  uri: string;
  /** Of the cell's own site, the only one that may learn who the reader is. */
  isOwn: boolean;
  /** Counts the loads of an address that is the target already. */
  round: number;
};

export type WebPage = ReturnType<typeof useWebPage>;

/** What a web cell shows, and the ways to lead it elsewhere. */
export function useWebPage(start: string) {
  const [target, setTarget] = useState<Target>({ uri: start, isOwn: true, round: 0 });
  const [isLoading, setIsLoading] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(false);
  const view = useRef<WebViewHandle>(null);
  const address = useRef(start);

  const load = (uri: string) => {
    address.current = uri;
    setTarget((last) => ({
      uri,
      isOwn: isSameSite(uri, start),
      round: last.uri === uri ? last.round + 1 : last.round,
    }));
  };
  const run = (script: string) => view.current?.injectJavaScript(`${onlyOnSite(script, start)}\ntrue;`);

  return {
    start,
    target,
    isLoading,
    hasLoaded,
    load,
    run,
    /** A configured step: its script, else the way to its address. */
    apply: ({ script, url }: { script?: string; url?: string }) => {
      if (script) run(script);
      else if (url) load(url.startsWith('#') ? address.current.split('#')[0] + url : url);
    },
    isAtStart: () => address.current.split('#')[0] === start.split('#')[0],
    go: (steps: number) => (steps < 0 ? view.current?.goBack() : view.current?.goForward()),
    events: {
      ref: view,
      onLoadStart: () => setIsLoading(true),
      onLoadEnd: () => {
        setIsLoading(false);
        setHasLoaded(true);
      },
      onNavigationStateChange: ({ url }: WebNavigation) => {
        address.current = url;
      },
    },
  };
}
