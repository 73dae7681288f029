import { useConfig } from '@/config/accessors/configValue';
import { useAppSelector } from '@/store/hooks';

/** Whether two pages may be shown side by side. */
export function useShowDoublePage(): boolean {
  const isWanted = useAppSelector(({ settingsReducer }) => settingsReducer.doublePage) !== false;
  return useConfig('pdfView.allowDoublePage', true) && isWanted;
}

/** Whether a screen that is wider than high shows single pages in its full width. */
export function useSinglePageFullWidth(): boolean {
  const isWanted = useAppSelector(({ settingsReducer }) => settingsReducer.singlePageInLandscape) === true;
  return useConfig('pdfView.showAlwaysFullWidth', false) || isWanted;
}
