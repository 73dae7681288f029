import type { CreateSnowplowTracker } from './types';

export const createSnowplowTracker: CreateSnowplowTracker = async ({ namespace, endpoint, method, trackerConfig }) => {
  const { newTracker } = await import('@snowplow/react-native-tracker');
  const tracker = await newTracker({
    ...trackerConfig,
    namespace,
    endpoint,
    eventMethod: method === 'get' ? 'get' : 'post',
    // The app reports what its publisher wants to know, and nothing by itself.
    lifecycleAutotracking: false,
  });
  return tracker && { trackScreenView: (view) => tracker.trackScreenViewEvent({ name: '', ...view }) };
};
