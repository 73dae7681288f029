import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';

/** How a new edition is announced. */
export type NewsstandConfig = NonNullable<NotificationConfig['newsstand']>;

/** That of the first push service that has one. */
export const getNewsstandConfig = (services: readonly NotificationConfig[] | undefined): NewsstandConfig | null =>
  services?.find(({ newsstand }) => newsstand)?.newsstand ?? null;
