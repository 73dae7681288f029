import { useEffect } from 'react';
import { useConfig, useIsConfigAvailable } from '@/config/accessors/configValue';
import { deviceFacts } from '@/platform/device';
import { batch } from '@/store/batch';
import { useAppDispatch } from '@/store/hooks';
import { setPdfCompatibilityMode, setPdfDpi, setPdfMaxZoomFactor, setUsePdf } from '@/store/slices/session';
import { setReachabilitySettings } from '@/store/slices/settingsReducer';
import { choosePageFormat } from './choosePageFormat';

/** Carries over what the configuration decides for the whole app. */
export function useConfiguredSettings(): void {
  const dispatch = useAppDispatch();
  const pdfView = useConfig('pdfView');
  const url = useConfig('reachability.url');
  const status = useConfig('reachability.status');

  useEffect(() => {
    if (!pdfView) return;
    const { usePdf, dpi, maxZoomFactor, compatibilityMode } = choosePageFormat(pdfView, deviceFacts.systemVersion);
    batch(() => {
      dispatch(setUsePdf(usePdf));
      dispatch(setPdfDpi(dpi));
      dispatch(setPdfMaxZoomFactor(maxZoomFactor));
      dispatch(setPdfCompatibilityMode(compatibilityMode));
    });
  }, [pdfView, dispatch]);

  const hasConfig = useIsConfigAvailable();
  useEffect(() => {
    // An address that the publisher has taken back may be gone one day, and the app would take itself for offline.
    if (hasConfig) dispatch(setReachabilitySettings(url && status ? { url, status } : undefined));
  }, [hasConfig, url, status, dispatch]);
}
