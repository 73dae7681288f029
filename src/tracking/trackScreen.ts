/*
 * Queues a screen view in the store as an event without a trackObj, so the service handles build
 * their report from screenName and screenType instead.
 */
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { addTrackingEvent } from '@/store/slices/tracking';
import type { AppThunk } from '@/store/types';

const log = applog.extend('tracking');

/** Queues a screen view for the analytics services. */
export const trackScreen =
  (screenType: string, screenName: string, messageInfo: JsonRecord = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    log.info(`trackScreen: ${screenType}, ${screenName}`);
    dispatch(addTrackingEvent({ screenType, screenName, messageInfo }));
  };
