import { getUserAgentHeaders } from '@/foundation/headers';

/** Headers of a request whose answer no cache on the way may give. */
export const uncachedHeaders = (appName: string, extra?: Record<string, string>): Record<string, string> =>
  getUserAgentHeaders(appName, {
    'Cache-Control': 'no-cache, no-store, must-revalidate',
    Pragma: 'no-cache',
    Expires: '0',
    ...extra,
  });
