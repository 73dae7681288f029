import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';

export type Topic = { name: string; topic: string };

/** The topics that readers can choose, and the service that they belong to: the first one in use. */
export function chooseTopics(services: readonly NotificationConfig[]): { type?: string; topics: Topic[] } {
  const service = services.find((entry) => entry?.enabled === true);
  const { enabled, list } = service?.topics?.user ?? {};
  return { type: service?.type, topics: enabled === true && Array.isArray(list) ? (list as Topic[]) : [] };
}
