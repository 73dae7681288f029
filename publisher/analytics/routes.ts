/*
 * Takes the reports of three analytics services, each in its own format, and adds them to the
 * shared collectors. Matomo posts one event as form fields, Upscore one as JSON.
 */
import { json } from '../http/answers';
import type { Routes } from '../http/types';
import type { Collectors } from './collectors';

/** Where the app reports to: three analytics services that only take notes. */
export const analyticsRoutes = (collectors: Collectors): Routes => ({
  'POST /messung/matomo/matomo.php': async (request) => {
    collectors.add('matomo', Object.fromEntries(new URLSearchParams(await request.text())));
    return { status: 204, type: 'text/plain', body: '' };
  },
  'POST /messung/upscore': async (request) => {
    collectors.add('upscore', JSON.parse(await request.text()));
    return json({ stored: true });
  },
  'POST /messung/snowplow/com.snowplowanalytics.snowplow/tp2': async (request) => {
    const { data }: { data: object[] } = JSON.parse(await request.text());
    // Snowplow sends several events in one envelope; spreading them lets each count singly towards
    // the number the collectors keep.
    collectors.add('snowplow', ...data);
    return json({});
  },
});
