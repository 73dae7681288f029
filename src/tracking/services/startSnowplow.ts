/*
 * Starts the Snowplow tracker and wraps it in a handle for screen views. The configuration is
 * checked first, and both a gap in it and a failed creation end in an error, which initTracking
 * logs.
 */
import { member } from '@/config/look/element';
import { applog } from '@/foundation/log/applog';
import { createSnowplowTracker } from '@/platform/snowplow';
import type { SnowplowConfig } from '@/platform/snowplow/types';
import type { TrackingHandle } from './trackingHandles';

const log = applog.extend('tracking');

const isComplete = (block: unknown): block is SnowplowConfig =>
  Boolean(member(block, 'endpoint') && member(block, 'namespace') && member(member(block, 'trackerConfig'), 'appId'));

export async function startSnowplow(block: unknown): Promise<TrackingHandle | undefined> {
  if (!isComplete(block)) {
    throw new Error(`Unable to initialize the SnowPlow tracker with the config: ${JSON.stringify(block)}`);
  }
  const tracker = await createSnowplowTracker(block).catch((error: unknown) => {
    throw new Error(`Snowplow Tracker is not part of the APP: ${error}`);
  });
  if (!tracker) log.error('Error activating SnowPlow tracking.');
  // Without a tracker the result is undefined, and initTracking then registers no provider for
  // this service.
  return (
    tracker &&
    (({ trackObj, screenName, screenType }) =>
      tracker.trackScreenView(trackObj ?? { name: screenName, type: screenType }))
  );
}
