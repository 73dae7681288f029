/*
 * Hands the header of a grid document to `useMainHeader`, with its background colour resolved for
 * the current scheme. A second, separate step logs `headerHideOnScroll` where the document sets
 * it.
 */
import { useEffect } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import type { GridHeader } from '@/config/formats/gridHeader';
import { getColorFromConfig } from '@/config/look/colors';
import { applog } from '@/foundation/log/applog';
import { useMainHeader } from '@/navigation/header/useMainHeader';
import type { AppNavigation } from '@/navigation/routes';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

const log = applog.extend('grid');

type Place = { navigation: AppNavigation; routeName: string; isTab: boolean };

/** The header as the screen's document has it. Without a word there, tabs show the logo and other screens their title. */
export function useGridHeader(header: GridHeader | undefined, { navigation, routeName, isTab }: Place): void {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const commonBreaks = useConfig('commonGui.headerButtons.breaks');
  const { title, breaks, backgroundColor, headerHideOnScroll } = header ?? {};
  // The common breaks apply only if there is no header at all; a header without `breaks` gets
  // none. The two nav bars count only together with the header's own `breaks`. The border needs a
  // header too, and `noborder: true` takes it away.
  useMainHeader({
    navigation,
    routeName,
    title,
    breaks: header ? breaks : commonBreaks,
    leftNavBar: breaks && header?.leftNavBar,
    rightNavBar: breaks && header?.rightNavBar,
    backgroundColor: backgroundColor ? getColorFromConfig(customColors, backgroundColor, scheme) : undefined,
    hasBorder: header !== undefined && header.noborder !== true,
    isEnabled: isTab || header !== undefined,
  });

  // As an effect this logs once for each change of the value or route, not on every render.
  useEffect(() => {
    if (headerHideOnScroll !== undefined) log.info(`${routeName}: headerHideOnScroll ${headerHideOnScroll}`);
  }, [headerHideOnScroll, routeName]);
}
