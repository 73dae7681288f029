import { useEffect, useState } from 'react';
import { nextTurn } from '@/foundation/nextTurn';
import type { TrackingEvent } from '@/foundation/records/tracking';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resetTrackingEvents } from '@/store/slices/tracking';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { sendTrackingEvents } from './sendTrackingEvents';

/** Empties the stored queue before anything is sent, so that nothing is sent twice. */
const takeEvents = (): AppThunk<readonly TrackingEvent[]> => (dispatch, getState) => {
  // Not what was rendered last: an event that has come since would be lost.
  const { trackingEvents } = getState().tracking;
  dispatch(resetTrackingEvents());
  return trackingEvents;
};

/** Takes events out of the stored queue while the device is online, and has them sent once a service has started. */
export function TrackingTool() {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isWaiting = useAppSelector(({ tracking }) => tracking.trackingEvents.length > 0);
  const services = useAppSelector(({ session }) => session.trackingProvider);
  const [workList, setWorkList] = useState<readonly TrackingEvent[]>([]);
  const isIdle = workList.length === 0;

  useEffect(() => {
    if (!isOnline || !isWaiting || !isIdle) return;
    const events = dispatch(takeEvents());
    setWorkList((list) => [...list, ...events]);
  }, [isOnline, isWaiting, isIdle, dispatch]);

  useEffect(() => {
    if (!isOnline || services.length === 0 || workList.length === 0) return;
    // Not in the frame of the page turn that is tracked.
    void nextTurn().then(() => sendTrackingEvents(workList, services));
    setWorkList((list) => list.slice(workList.length));
  }, [isOnline, services, workList]);
  return null;
}
