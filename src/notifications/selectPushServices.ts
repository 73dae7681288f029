import { type ConfigHolder, selectConfig } from '@/config/accessors/configValue';
import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';

/** The configured push services. Older configurations have a single one, under another name. */
export function selectPushServices(state: ConfigHolder): NotificationConfig[] {
  const single = selectConfig<NotificationConfig>(state, 'notification');
  return selectConfig<NotificationConfig[]>(state, 'notifications') ?? (single ? [single] : []);
}
