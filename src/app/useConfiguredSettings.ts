import { useEffect } from 'react';
import { useConfig } from '@/config/accessors/configValue';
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

  useEffect(() => {
    if (url && status) dispatch(setReachabilitySettings({ url, status }));
  }, [url, status, dispatch]);
}
