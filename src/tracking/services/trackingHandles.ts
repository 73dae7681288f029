import type { TrackingEvent } from '@/foundation/records/tracking';

/** In the order in which they start. */
export const trackingServices = ['snowplow', 'matomo', 'firebase', 'upscore'] as const;
export type TrackingService = (typeof trackingServices)[number];

/** Sends an event in the service's own form. */
export type TrackingHandle = (event: TrackingEvent) => void | Promise<void>;

/** The ways to the services that have started in this run. */
export const trackingHandles: { [name: string]: TrackingHandle | undefined } = {};
