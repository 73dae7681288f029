/*
 * Gathers the colours, device type, config values and login state that decide about a row, and
 * leaves the decision to settingsConfigAllowedItem.
 */
import { useIsSubscriber } from '@/account/loggedIn';
import { useConfig } from '@/config/accessors/configValue';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { settingsConfigAllowedItem } from '@/config/settingsConfigAllowedItem';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** Whether the row has something to set for this reader, device and publisher. */
export function useIsRowEnabled(row: SettingsElement): boolean {
  const mainColor = useConfig('listingUI.main.backgroundColor');
  const orientation = useConfig('deviceOrientation');
  const startupRequest = useMessagesConfig()?.startupRequest;
  // Three of the arguments are hooks. They must run on every render in the same order, so no
  // condition or early return may come before this call.
  return settingsConfigAllowedItem(
    useCustomColors(),
    row,
    useDeviceType(),
    orientation,
    startupRequest,
    useIsSubscriber(),
    mainColor,
  );
}
