import type { TrackingEvent } from '@/foundation/records/tracking';

export type TrackingState = {
  /** Events that wait to be sent, oldest first. */
  trackingEvents: TrackingEvent[];
};

const defaults: TrackingState = { trackingEvents: [] };

export const addTrackingEvent = (value: TrackingEvent) => ({ type: 'ADD_TRACKING_EVENT', value }) as const;
export const resetTrackingEvents = () => ({ type: 'RESET_TRACKING_EVENTS' }) as const;

export type TrackingAction = ReturnType<typeof addTrackingEvent | typeof resetTrackingEvents>;

export function tracking(state = defaults, action: TrackingAction): TrackingState {
  switch (action.type) {
    case 'ADD_TRACKING_EVENT':
      return { ...state, trackingEvents: [...state.trackingEvents, action.value] };
    case 'RESET_TRACKING_EVENTS':
      return state.trackingEvents.length === 0 ? state : { ...state, trackingEvents: [] };
    default:
      return state;
  }
}
