/*
 * Starts CleverPush with the configured id, attaches a logging listener to each of three events
 * and subscribes to the default topic. The listeners go through replaceListener, so a second run
 * removes those of the first before it sets its own.
 */
import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { applog } from '@/foundation/log/applog';
import { cleverPush } from '@/platform/cleverPush';
import { replaceListener } from './subscriptions';
import { subscripeToTopic } from './topics';

const log = applog.extend('notifications');

const events = ['opened', 'received', 'subscribed'] as const;

export async function setUpCleverPush({ id = '', topics }: NotificationConfig): Promise<void> {
  cleverPush.start({ id, language: 'de', country: 'DE' });
  for (const event of events) {
    replaceListener(`CleverPush ${event}`, () => {
      cleverPush.setListener(event, (notification) => log.info(`CleverPush ${event}: `, notification));
      return () => cleverPush.setListener(event, undefined);
    });
  }
  const offered = await cleverPush.listTopics();
  // The configuration holds a name but addTopic takes an id, so the offered topics translate it;
  // without a match nothing is subscribed.
  const topic = offered.find(({ name }) => name === topics?.default);
  if (topic) await subscripeToTopic('cleverpush', topic.id, topic.name);
}
