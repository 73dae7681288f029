/*
 * Decides whether a settings row is shown. Each check flag on the item names a condition that must
 * hold, and the first one that fails hides the row; an item without flags is shown.
 */
import { type CustomColors, checkDarkEnabled } from './look/colors';

type Checks = { checkLoggedIn?: boolean; checkDesign?: boolean; checkConsent?: boolean; checkLandscape?: boolean };
type DeviceOrientation = { landscape?: { smartphone?: boolean; tablet?: boolean } };

/** Whether a row of the settings has something to set for this reader, device and publisher. */
export function settingsConfigAllowedItem(
  customColors: CustomColors,
  item: Checks,
  deviceType: string | undefined,
  deviceOrientation: DeviceOrientation | undefined,
  startupRequest: { enabled?: boolean } | undefined,
  isLoggedIn: boolean,
  mainColor: unknown,
): boolean {
  const { smartphone, tablet } = deviceOrientation?.landscape ?? {};
  // Only an explicit false bars landscape. A missing setting or another device type leaves the row
  // visible.
  const isPortraitOnly =
    (deviceType === 'phone' && smartphone === false) || (deviceType === 'tablet' && tablet === false);
  if (item.checkLoggedIn && !isLoggedIn) return false;
  if (item.checkDesign && !checkDarkEnabled(customColors, mainColor)) return false;
  // A request that is absent counts as not enabled.
  if (item.checkConsent && startupRequest?.enabled !== true) return false;
  return !(item.checkLandscape && isPortraitOnly);
}
