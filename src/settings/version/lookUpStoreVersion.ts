import { applog } from '@/foundation/log/applog';
import { sendHttpRequest } from '@/platform/http';

const log = applog.extend('versionCheck');

const TIMEOUT = 10_000;

/** Where store pages name the version: in the data of the store's own page, or in the form that search engines read. */
const places = [
  /\[\[\["(\d+(?:\.\d+)+)"\]\]/,
  /"softwareVersion"\s*:\s*"(\d+(?:\.\d+)*)"/,
  /itemprop="softwareVersion"[^>]*>\s*(\d+(?:\.\d+)*)/,
];

const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Compares part by part: 1.10 is newer than 1.9, and 1.0 the same as 1. */
export function isNewer(version: string, than: string): boolean {
  const [own, other] = [partsOf(version), partsOf(than)];
  for (let index = 0; index < Math.max(own.length, other.length); index++) {
    const difference = (own[index] ?? 0) - (other[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

export type StoreAnswer = { result: 'new' | 'current'; storeVersion: string; localVersion: string };

/** Asks the app's page in the store for its version. Rejects when that doesn't tell. */
export async function lookUpStoreVersion(
  localVersion: string,
  storePage: string | undefined,
  country = 'de',
): Promise<StoreAnswer> {
  if (!storePage) throw new Error('no store page configured');
  const url = new URL(storePage);
  url.searchParams.set('hl', country);
  url.searchParams.set('gl', country.toUpperCase());
  const { text } = await sendHttpRequest({ url: url.href, timeout: TIMEOUT });
  const storeVersion = places.map((place) => place.exec(text)?.[1]).find(Boolean);
  if (!storeVersion) throw new Error(`${url.host} names no version`);
  const answer = {
    result: isNewer(storeVersion, localVersion) ? 'new' : 'current',
    storeVersion,
    localVersion,
  } as const;
  log.info(`store version: ${JSON.stringify(answer)}`);
  return answer;
}
