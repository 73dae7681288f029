/*
 * Queues tracking events until they are sent and then empties the queue as a whole. Events go
 * through `removeTickets` when the action is created, before the store sees them.
 */
import type { TrackingEvent } from '@/foundation/records/tracking';
import { removeTickets } from '@/foundation/removeTickets';

export type TrackingState = {
  /** Events that wait to be sent, oldest first. */
  trackingEvents: TrackingEvent[];
};

const defaults: TrackingState = { trackingEvents: [] };

/** Where no service ever starts, the queue would grow with every view. */
const LONGEST_QUEUE = 1000;

export const addTrackingEvent = (event: TrackingEvent) =>
  ({ type: 'ADD_TRACKING_EVENT', value: removeTickets(event) }) as const;
export const resetTrackingEvents = () => ({ type: 'RESET_TRACKING_EVENTS' }) as const;

export type TrackingAction = ReturnType<typeof addTrackingEvent | typeof resetTrackingEvents>;

export function tracking(state = defaults, action: TrackingAction): TrackingState {
  switch (action.type) {
    case 'ADD_TRACKING_EVENT':
      // A negative start keeps the end of the list: with 1000 waiting, the new event makes 1001
      // and the oldest falls out. Shorter queues are kept whole.
      return { ...state, trackingEvents: [...state.trackingEvents, action.value].slice(-LONGEST_QUEUE) };
    case 'RESET_TRACKING_EVENTS':
      return state.trackingEvents.length === 0 ? state : { ...state, trackingEvents: [] };
    default:
      return state;
  }
}
