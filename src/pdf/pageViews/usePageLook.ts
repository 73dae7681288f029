import { useMultipleConfigs } from '@/config/accessors/configValue';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { buildLocalStaticFileId } from '@/foundation/paths';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

const DEFAULT_ZOOM = 4;

/** What the page view takes from the configuration, whatever pages it shows. */
export function usePageLook() {
  const { pdfView } = useMultipleConfigs({ pdfView: 'pdfView' });
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const dpi = useAppSelector(({ session }) => session.pdfDpi);
  const maximumZoom = useAppSelector(({ session }) => session.pdfMaxZoom) ?? DEFAULT_ZOOM;
  const compatibilitymode = useAppSelector(({ session }) => session.pdfCompatibilityMode);
  const click = pdfView?.click;
  return {
    maximumZoom,
    native: {
      dpi,
      compatibilitymode,
      backgndColor: getConfigBackgroundColor(customColors, pdfView, scheme),
      clickicon: click?.enabled === false ? '' : buildLocalStaticFileId(click?.icon),
      clickiconsize: click?.size || 0,
      failuretext: locale('shell.pageFault'),
      renderscale: 1,
      scale: 1,
      showboxes: false,
      showboxinfos: false,
      debug: false,
      toastclick: false,
    } as const,
  };
}
