import type { SearchQueryConfig } from '@/config/formats/remoteConfig/search';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { urlParameterSeparator } from '@/foundation/httpUrl';
import type { EditionInfo } from '@/foundation/records/edition';

// Servers read these addresses by the order of their keys, too. Only the word is encoded.

const addDays = (day: string | undefined, count: number) => dayjs(day).add(count, 'day').format(PUBDAY_FORMAT);

/** `offset` is 0 for the first hit. */
export function buildZarnSearchQuery(
  url: string,
  query: SearchQueryConfig,
  edition: string | undefined,
  word: string,
  offset: number,
  count: number,
): string {
  const { channel = 'Online', stylesheet = 'channelObjectsTidegram', locale = 'de_DE', onlyWithImage = true } = query;
  const { status, section } = query;
  const keys = [
    `channel=${channel}`,
    'sort=publication',
    `start=${offset + 1}`,
    `count=${count}`,
    `stylesheet=${stylesheet}`,
    'ignorePublication=false',
    'ignoreValid=false',
    `locale=${locale}`,
    `onlyWithImage=${onlyWithImage}`,
    ...(status ? [`status=${status}`] : []),
    ...(section && edition ? [`section=${section.replace('%EDITION%', () => edition)}`] : []),
    `query=${encodeURIComponent(word)}`,
  ];
  return url + urlParameterSeparator(url) + keys.join('&');
}

/**
 * `offset` is 1 for the first hit. `begin` and `end` are days from `pubday`; with `isPublication` the search keeps to the
 * issue of that day.
 */
export function buildHugoSearchQuery(
  servername: string,
  editions: readonly string[],
  pubday: string | undefined,
  begin: number,
  end: number,
  word: string,
  offset: number,
  limit: number,
  isPublication: boolean,
): string {
  const block = `query=${encodeURIComponent(word)}&offset=${offset}&limit=${limit}`;
  if (isPublication) {
    const day = addDays(pubday, 0);
    return `${servername}searchResults/publication/${day}?${block}&editionDefId=${editions[0] ?? ''}`;
  }
  const days = `publicationDateStart=${addDays(pubday, begin)}&publicationDateEnd=${addDays(pubday, end)}`;
  const names = editions.length > 0 ? editions : [''];
  return `${servername}searchResults?${days}&${block}${names.map((name) => `&editionDefId=${name}`).join('')}`;
}

/** `offset` is 0 for the first hit. With `isByDate`, `begin` and `end` are days from today. */
export function buildFcmsSearchQuery(
  servername: string,
  edition: Pick<EditionInfo, 'uuid' | 'name'>,
  word: string,
  begin: number | undefined,
  end: number | undefined,
  offset: number,
  isByDate: boolean,
): string {
  const term = `fs-term=${encodeURIComponent(word)}`;
  if (!isByDate) return `${servername}/epaper/${edition.uuid}/bereichsuche/?${term}&fs-bereich-offset=${offset}`;
  const keys = [
    'fs-date-type=frei',
    `fs-edition-ids=${edition.name}`,
    term,
    'fs-sort=newfirst',
    `fs-bereich-offset=${offset}`,
  ];
  if (begin !== undefined || end !== undefined) {
    keys.push(`fs-date-start=${addDays(undefined, begin ?? 0)}`, `fs-date-end=${addDays(undefined, end ?? 0)}`);
  }
  return `${servername}/bereichsuche/?${keys.join('&')}`;
}
