import { useEffect } from 'react';
import { askUntilAnswered } from '@/foundation/retryPause';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Online } from './fetchConfigDocument';
import { resolveConfigIncludes } from './resolveConfigIncludes';

/** Completes the configuration with its include files after each load, and again while one is missing. Mounted once. */
export function useConfigIncludeData(online: Online): void {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ session, config }) => session.staticFilesLoaded === true && !config.isLoading);
  useEffect(() => {
    if (!isDue) return;
    const controller = new AbortController();
    const stop = askUntilAnswered(
      async () => (await dispatch(resolveConfigIncludes(online, controller.signal))) || online !== true,
    );
    return () => {
      stop();
      controller.abort();
    };
  }, [isDue, online, dispatch]);
}
