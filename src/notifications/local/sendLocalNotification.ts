/*
 * Fills the edition's title into the configured texts, shows the notification, and then adds one
 * to the badge. The two platform steps fail separately: without a notification the badge stays as
 * it is, while a badge that can't be set leaves the notification standing.
 */
import type { Logger } from '@/foundation/log/applog';
import { badge } from '@/platform/badge';
import { deviceFacts } from '@/platform/device';
import { localNotifications } from '@/platform/localNotifications';
import { CHANNEL } from './channel';
import type { NewsstandConfig } from './getNewsstandConfig';

/** Older Androids have no channels. */
const FIRST_API_LEVEL = 26;
/**
 * A level of 0 doesn't count as old: 25 is refused, 26 and 0 pass.
 */
const isTooOld = () => deviceFacts.apiLevel > 0 && deviceFacts.apiLevel < FIRST_API_LEVEL;

/** Announces an edition, which raises the badge. Never rejects. */
export async function sendLocalNotification(
  { title, text }: NewsstandConfig,
  editionTitle: string,
  picture: string | undefined,
  log: Logger,
): Promise<void> {
  if (!title || !text) return log.info('no config to send local notification.');
  if (isTooOld()) return log.info('Skipping notification: Android version < 8.0 (API Level 26)');
  // The replacement is a function because replaceAll would interpret sequences such as $& in a
  // plain string.
  const withEdition = (template: string) =>
    template.replaceAll('%EDITION%', () => editionTitle || 'missingEditionTitle');
  try {
    const id = await localNotifications.show({
      channel: CHANNEL,
      title: withEdition(title),
      body: withEdition(text),
      picture,
    });
    log.info(`local notification sent: ${id}${picture ? ` with picture ${picture}` : ''}`);
  } catch (error) {
    return log.warn(`cannot send local notification: ${error}`);
  }
  try {
    await badge.set((await badge.count()) + 1);
  } catch (error) {
    log.warn(`cannot increment badge count: ${error}`);
  }
}
