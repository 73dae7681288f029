import { getEnvVersion } from './buildValues';

/** The headers of every request that the app makes. An extra header replaces one of the same name. */
export function getUserAgentHeaders(userAgent: string, extra: Record<string, string> = {}): Record<string, string> {
  return { 'User-Agent': userAgent, 'X-Marlex-Client': `Marlex/${getEnvVersion()}(android)`, ...extra };
}

export function applicationNameForUserAgent(deviceUserAgent?: string): string {
  const name = 'zarn Tidegram (Android)';
  return deviceUserAgent ? `${deviceUserAgent}, ${name}` : name;
}

/** The server's change stamp of an answer. */
export const getLastModified = (headers: Record<string, string>): string | undefined =>
  headers['last-modified'] ?? headers['Last-Modified'];
