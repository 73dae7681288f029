import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { getLastLogfileAsString } from '@/foundation/log/logFiles';
import { sendHttpRequest } from '@/platform/http';
import type { AppThunk } from '@/store/types';
import { features } from '../features';

const log = applog.extend('errorHandler');

const TIMEOUT = 8000;
/** An error that comes with every render is reported once. */
const reported = new Set<string>();

async function uploadLog(url: string): Promise<void> {
  const body = new URLSearchParams({ msg: await getLastLogfileAsString() }).toString();
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  await sendHttpRequest({ url, method: 'POST', headers, body, timeout: TIMEOUT });
}

/** Writes an error that nobody has caught into the log, and sends the log to where the publisher wants it. */
export const reportError =
  (error: unknown): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const text = error instanceof Error ? `${error.message}\n${error.stack}` : String(error);
    log.error(`unhandled error: ${text}`);
    if (reported.has(text)) return;
    reported.add(text);
    try {
      const url = selectConfig(getState(), 'feedback.logUrl');
      if (url) await uploadLog(url);
      else await dispatch(features.sendFeedbackMail());
    } catch (problem) {
      log.warn('error not reported: ', problem);
    }
  };
