/*
 * Sends push token requests to an fCMS server as form posts and boils the outcome down to one
 * value. The two subscription calls come from one factory, the token change builds its own
 * content, and all three end in the same request function, which makes a new client per call.
 * Nothing is kept between calls. A failure is returned and not thrown, so callers have to look at
 * the result.
 */
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import { createFcmsClient } from './createFcmsClient';

const log = applog.extend('fcms');

/** Messages on new issues, or other ones. */
export type PushType = 'EPAPER_ISSUE' | 'EPAPER_INFO';

type PushRequest = {
  name: string;
  path: string;
  servername: string;
  timeout: number;
  userAgent: string;
  content: Record<string, string | undefined>;
};

/** True when the server has carried it out, false when it refused, else the failure. Tokens stay out of the log. */
async function executePushTokenRequest(request: PushRequest): Promise<unknown> {
  const { name, path, servername, timeout, userAgent, content } = request;
  log.info(`${name}: ${servername} ${path}`);
  try {
    // The form has a single field whose value is JSON text. Members that are undefined drop out of
    // that text.
    const fWSin = JSON.stringify({ os: 'android', ...content });
    const response = await createFcmsClient(servername, timeout, userAgent).postForm(path, { fWSin });
    if (response.status !== 200) {
      log.warn(`fcms ${name} failed (2): ${response.status}`);
      return false;
    }
    // A body that is not JSON throws here and ends in the catch block, so the caller gets the
    // error and not false.
    const { status } = JSON.parse(response.text);
    if (status === 1) log.info(`fcms ${name} ok.`);
    else log.warn(`fcms ${name} failed (1): status ${status}`);
    // The comparison is strict: a status of "1" as text counts as refused.
    return status === 1;
  } catch (error) {
    log.warn(`fcms ${name} exception: `, error);
    // Returning the error lets a caller that sends several requests in a row carry on with the
    // next one. It is truthy, so success must be tested with === true.
    return error;
  }
}

/**
 * Binds the log name and the path once, so that activating and deactivating differ in nothing else
 * and send the same content.
 */
const subscriptionRequest =
  (name: string, path: string) =>
  (
    servername: string,
    timeout: number,
    edition: EditionDefinition,
    token: string,
    type: PushType,
    userAgent: string,
  ) => {
    // With || an empty short name falls back on the name, too, not just a missing one.
    const content = { token, type, objectId: edition.shortname || edition.name };
    return executePushTokenRequest({ name, path, servername, timeout, userAgent, content });
  };

export const fcmsActivatePushToken = subscriptionRequest(
  'activatePushToken',
  '_fWS/json/pushnotification_subscription/0/activate',
);

export const fcmsDeactivatePushToken = subscriptionRequest(
  'deactivatePushToken',
  '_fWS/json/pushnotification_subscription/0/deactivate/',
);

export const fcmsChangePushToken = (
  servername: string,
  timeout: number,
  newToken: string,
  oldToken: string,
  userAgent: string,
) =>
  executePushTokenRequest({
    name: 'changePushToken',
    path: '_fWS/json/pushnotification_devicetoken/0/changeToken',
    servername,
    timeout,
    userAgent,
    content: { newToken, oldToken },
  });
