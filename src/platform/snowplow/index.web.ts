import { createUuid } from '../uuid';
import type { CreateSnowplowTracker } from './types';

/** The kind of event that the tracker on Android sends. */
const SCREEN_VIEW = 'iglu:com.snowplowanalytics.mobile/screen_view/jsonschema/1-0-0';

export const createSnowplowTracker: CreateSnowplowTracker = async ({ namespace, endpoint, method, trackerConfig }) => {
  const client = await import('@snowplow/browser-tracker');
  client.newTracker(namespace, endpoint, {
    ...trackerConfig,
    eventMethod: method === 'get' ? 'get' : 'post',
    platform: 'app',
  });
  // The address bar may hold more than the collector should know.
  client.setCustomUrl(`${window.location.origin}/`, [namespace]);
  client.setReferrerUrl('', [namespace]);
  return {
    trackScreenView: (view) =>
      client.trackSelfDescribingEvent({ event: { schema: SCREEN_VIEW, data: { id: createUuid(), ...view } } }, [
        namespace,
      ]),
  };
};
