/*
 * Turns tracking events into form posts to a Matomo server. startMatomo checks the configuration,
 * reports the start of the app and returns the handle. Both go through track, which gathers what
 * is known and queues the request with inOrder.
 */
import { member } from '@/config/look/element';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { sendHttpRequest } from '@/platform/http';
import { inOrder } from './inOrder';
import type { TrackingHandle } from './trackingHandles';

const log = applog.extend('tracking');

const TIMEOUT = 5000;

/** The event's information without what is meant for Upscore. */
function withoutUpscoreInfo(info: JsonRecord): JsonRecord {
  // Only the first entry that carries upscoreInfo is changed, and in a copy, since the other
  // services get the same event. JSON.stringify later drops the undefined field.
  const found = Object.entries(info).find(([, subject]) => member(subject, 'upscoreInfo'));
  if (!found) return info;
  const [name, subject] = found;
  return { ...info, [name]: { ...(subject as JsonRecord), upscoreInfo: undefined } };
}

const toText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

function toForm(values: JsonRecord): string {
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(values)) {
    if (value !== undefined && value !== null) form.append(name, toText(value));
  }
  return form.toString();
}

/** Reports the start of the app at once. */
export function startMatomo(block: unknown): TrackingHandle {
  const urlBase = member(block, 'urlBase');
  const siteId = member(block, 'siteId');
  if (typeof urlBase !== 'string' || !urlBase || !siteId) {
    throw new Error(`Unable to initialize the Matomo tracker with the config: ${JSON.stringify(block)}`);
  }
  // A base that ends in "/stats" and one that ends in "/stats/" both lead to "/stats/matomo.php".
  const url = `${urlBase}${urlBase.endsWith('/') ? '' : '/'}matomo.php`;
  const inTurn = inOrder();
  /** Everything that was told of the reader's way so far goes with each request. */
  let known: JsonRecord = {};

  const track = (action: string, page?: unknown, info: JsonRecord = {}): Promise<void> => {
    known = { ...known, ...info };
    // Built before the request waits its turn, so it holds what was known at its own event. The
    // fixed fields follow the gathered ones and win over equal names.
    const body = toForm({
      ...known,
      idsite: siteId,
      rec: 1,
      apiv: 1,
      send_image: 0,
      action_name: action,
      url: page,
    });
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    return inTurn(async () => {
      await sendHttpRequest({ url, method: 'POST', headers, body, timeout: TIMEOUT });
    });
  };

  track('App / start').catch((error: unknown) => log.warn('Error tracking with matomo: ', error));
  return ({ trackObj, screenName, messageInfo }) => {
    if (!trackObj) return track(`Screen / ${screenName}`, undefined, withoutUpscoreInfo(messageInfo));
    // Thrown at once, not as a rejected promise; sendTrackingEvents logs both alike.
    if (!trackObj.name) throw new Error('Matomo needs the name of a screen.');
    return track(`Screen / ${trackObj.name}`, trackObj.url);
  };
}
