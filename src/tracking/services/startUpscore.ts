/*
 * Reports articles and pages to the Upscore service as JSON. The handle from startUpscore puts
 * each event in a queue; when its turn comes, trackUpscore has upscoreBody build the text and
 * posts it. Failed requests are logged here and not passed on.
 */
import { isElement, member } from '@/config/look/element';
import { applog } from '@/foundation/log/applog';
import type { TrackingEvent } from '@/foundation/records/tracking';
import { sendHttpRequest } from '@/platform/http';
import { inOrder } from './inOrder';
import type { TrackingHandle } from './trackingHandles';

const log = applog.extend('tracking');

const beforeTitle = ['url', 'object_id', 'object_type', 'section', 'taxonomy'];
const afterTitle = [
  'custom_app',
  'custom_video',
  'custom_audio',
  'content_type',
  'content_blocked',
  'conversion',
  'user_status',
];

/** What Upscore learns of an event; undefined when the event is about nothing that it counts. */
export function upscoreBody({ messageInfo }: TrackingEvent, now: Date): string | undefined {
  const subject = Object.values(messageInfo).find(isElement);
  const info = member(subject, 'upscoreInfo');
  // Events without upscoreInfo, such as plain screen views, end here and cause no request.
  if (!member(info, 'object_type')) return undefined;
  const pick = (names: string[]) => Object.fromEntries(names.map((name) => [name, member(info, name)]));
  // The hit_id is the time without its year: 2024-05-02T10:20:30.123Z becomes
  // -05-02T10:20:30.123Z. Fields that are undefined are left out by JSON.stringify.
  return JSON.stringify({
    hit_id: now.toISOString().slice(-20),
    ...pick(beforeTitle),
    pubdate: member(subject, 'pubday'),
    title: member(subject, 'title'),
    ...pick(afterTitle),
    article_seen: member(subject, 'articleSeen'),
    timespent: member(subject, 'timeSpent'),
  });
}

async function trackUpscore(urlBase: string, event: TrackingEvent): Promise<void> {
  // The time is taken when the event's turn comes, which may be later than the event itself.
  const body = upscoreBody(event, new Date());
  if (!body) {
    log.info(`could not track event, empty object_type for screenType ${event.screenType}.`);
    return;
  }
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  try {
    const response = await sendHttpRequest({ url: urlBase, method: 'POST', headers, body, timeout: 3000, retries: 3 });
    if (response.status === 200) log.info(`successfully stored: ${body}`);
    else log.warn('upscore response: ', response);
  } catch (error) {
    log.warn('error during storing upscore event: ', error);
  }
}

export function startUpscore(block: unknown): TrackingHandle {
  const urlBase = member(block, 'urlBase');
  if (typeof urlBase !== 'string' || !urlBase) {
    throw new Error(`Unable to initialize the Upscore tracker with the config: ${JSON.stringify(block)}`);
  }
  const inTurn = inOrder();
  // The next event waits until this request has ended, its retries included.
  return (event) => inTurn(() => trackUpscore(urlBase, event));
}
