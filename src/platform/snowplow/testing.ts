/*
 * Records screen views in one list for tests, whatever the configuration says.
 */
import type { CreateSnowplowTracker, ScreenView } from './types';

export const seenBySnowplow: ScreenView[] = [];

export const createSnowplowTracker: CreateSnowplowTracker = async () => ({
  trackScreenView: (view) => void seenBySnowplow.push(view),
});
