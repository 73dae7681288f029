/*
 * Passes a change of topic to the service named by the type and logs how it went. Both exported
 * functions work through one helper that swallows failures, so a caller looping over topics goes
 * on after one that failed.
 */
import { applog } from '@/foundation/log/applog';
import { cleverPush } from '@/platform/cleverPush';
import { pushService } from '@/platform/push';

const log = applog.extend('notifications');

/**
 * The work is called inside the try and awaited, which catches a synchronous throw as well as a
 * rejected promise.
 */
async function change(what: string, work: () => Promise<void> | void): Promise<void> {
  try {
    await work();
    log.info(what);
  } catch (error) {
    log.warn(`${what} failed: `, error);
  }
}

/** For "firebase" a topic is known by its name, for "cleverpush" by its id; other types have none. Never rejects. */
export async function subscripeToTopic(type: string | undefined, topic: string, name = topic): Promise<void> {
  if (type === 'firebase') await change(`subscribe to topic ${topic}`, () => pushService.subscribe(topic));
  if (type === 'cleverpush') await change(`subscribe to topic ${name}`, () => cleverPush.addTopic(topic));
}

export async function unsubscribeFromTopic(type: string | undefined, topic: string): Promise<void> {
  if (type === 'firebase') await change(`unsubscribe from topic ${topic}`, () => pushService.unsubscribe(topic));
  if (type === 'cleverpush') await change(`unsubscribe from topic ${topic}`, () => cleverPush.removeTopic(topic));
}
