import type { JsonRecord } from './document';

/** A queued analytics event: a named screen, or the values of a configured label list. */
export type TrackingEvent = {
  screenType: string;
  screenName?: string;
  trackObj?: JsonRecord;
  messageInfo: JsonRecord;
};
