import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Online } from './fetchConfigDocument';
import { resolveConfigIncludes } from './resolveConfigIncludes';

/** Completes the configuration with its include files after each load. Mounted once. */
export function useConfigIncludeData(online: Online): void {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ session, config }) => session.staticFilesLoaded === true && !config.isLoading);
  useEffect(() => {
    if (!isDue) return;
    const controller = new AbortController();
    void dispatch(resolveConfigIncludes(online, controller.signal));
    return () => controller.abort();
  }, [isDue, online, dispatch]);
}
