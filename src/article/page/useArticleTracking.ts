import { useEffect, useEffectEvent, useRef } from 'react';
import { applog } from '@/foundation/log/applog';
import { useAppState } from '@/ui/device/AppStateProvider';

const log = applog.extend('ArticleView');

/** Seconds. Somebody who leaves sooner was only passing. */
const PASSING = 0.9;
/** Seconds, for an article that is closed and for a return from another app. */
const GLANCE = 0.5;

/** Share of an article that was seen down to the current position, in per cent. */
export function getReadShare(contentHeight: number, viewHeight: number, position: number): number {
  if (contentHeight <= viewHeight) return 100;
  return Math.min(100, Math.round((10_000 * (viewHeight + position)) / contentHeight) / 100);
}

const secondsSince = (time: number | undefined) => (time === undefined ? 0 : (Date.now() - time) / 1000);

/** Reports how long an article was read, each time that the reader leaves it. */
export function useArticleTracking(uuid: string, isVisible: boolean, report: (seconds: number) => void): void {
  const appState = useAppState();
  const start = useRef<number>(undefined);
  const isClosing = useRef(false);

  const leave = useEffectEvent(() => {
    const seconds = secondsSince(start.current);
    start.current = undefined;
    if (seconds > (isClosing.current ? GLANCE : PASSING)) report(seconds);
  });

  // Before the next one, which has to know it.
  useEffect(() => {
    isClosing.current = false;
    return () => {
      isClosing.current = true;
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another article is another visit
  useEffect(() => {
    if (!isVisible) return;
    start.current = Date.now();
    return () => leave();
  }, [uuid, isVisible]);

  useEffect(() => {
    if (appState !== 'active' || secondsSince(start.current) <= GLANCE) return;
    start.current = Date.now();
    log.info(`reading time of article ${uuid} is reset, because App was in background.`);
  }, [appState, uuid]);
}
