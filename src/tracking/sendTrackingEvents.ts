/*
 * Hands tracking events to the functions in trackingHandles, which initTracking fills once the
 * services have started. A failure is logged for its service and doesn't keep the event from the
 * others.
 */
import { applog } from '@/foundation/log/applog';
import type { TrackingEvent } from '@/foundation/records/tracking';
import { trackingHandles } from './services/trackingHandles';

const log = applog.extend('tracking');

/** Gives every event to every service, and waits for none of them. */
export function sendTrackingEvents(events: readonly TrackingEvent[], services: readonly string[]): void {
  for (const event of events) {
    for (const name of services) {
      const handle = trackingHandles[name];
      if (!handle) {
        log.warn(`No tracking handle found for provider: ${name}`);
        continue;
      }
      const fail = (error: unknown) => log.warn(`Error tracking with ${name}: `, error);
      const start = performance.now();
      try {
        // A handle may return nothing, return a promise or throw at once: Promise.resolve covers
        // the first two, the catch block the third.
        void Promise.resolve(handle(event)).catch(fail);
        log.debug(`Tracked event ${name}: `, event, ` took ${Math.round(performance.now() - start)} ms`);
      } catch (error) {
        fail(error);
      }
    }
  }
  log.info('working tracking event list finished.');
}
