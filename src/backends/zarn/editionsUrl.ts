/*
 * Builds the address of the list of issue days from a configured template. The server is put
 * before a bare path, then come the window of days, the access ticket and, if configured, the
 * hashed identifiers for analytics. The address for one paper differs only in its template.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { dayjs } from '@/foundation/dayjs';
import { urlParameterSeparator } from '@/foundation/httpUrl';
import { applog } from '@/foundation/log/applog';
import type { RootState } from '@/store/types';

const log = applog.extend('paperData');

/** Days back from today; `from` is the newer end. */
function findWindow(state: RootState, pubday?: string, from?: number, count = 0): { from: number; to: number } {
  if (from !== undefined) return { from, to: from + count };
  const newest = selectConfig(state, 'epaper.area.from') ?? 0;
  // A configured zero counts as unset here and gives 10, while a zero for the newer end is kept.
  const reach = selectConfig(state, 'epaper.area.to') || 10;
  if (!pubday) {
    const day = dayjs().date();
    // On the 15th with a reach of 10 this gives 14, back to the first of the month. On the 5th it
    // gives 35, back to the first of a previous month that has 31 days.
    return { from: newest, to: day > reach ? day - 1 : day + 30 };
  }
  const parts = pubday.split('-');
  // A day that doesn't split into three parts gets the plain reach.
  if (parts.length !== 3) return { from: newest, to: reach };
  const day = Number(parts[2]);
  return { from: newest, to: day > reach ? day - 1 : reach + 31 };
}

function buildUrl(state: RootState, template: string | undefined, pubday?: string, from?: number, count?: number) {
  if (!template) {
    log.error('epaper.editions is missing in the configuration');
    // Callers take the empty address as a sign that there is nothing to ask.
    return template;
  }
  const server = selectConfig(state, 'epaper.servername') || selectConfig(state, 'servername') || '';
  const base = template.startsWith('/') ? server + template : template;
  const window = findWindow(state, pubday, from, count);
  let url = `${base}${urlParameterSeparator(base)}from=${window.from}&to=${window.to}`;
  const { plakorticket, hashedUsername } = state.loginReducer;
  // A template may already carry the ticket, which then isn't added again.
  if (plakorticket && !url.includes(plakorticket)) {
    url += plakorticket === 'guest' ? '&guest=true' : `&alf_ticket=${plakorticket}`;
  }
  if (selectConfig(state, 'analytics.appendUrlParam') !== true) return url;
  const { hashedAppID } = state.settingsReducer;
  if (hashedAppID) url += `&uuid1=${hashedAppID}`;
  return hashedUsername ? `${url}&uuid2=${hashedUsername}` : url;
}

/**
 * Address of the list of issue days: `count` further days from `from` days back, or the month around a day or today.
 * Empty without a configured address.
 */
export const buildZarnEditionsUrl = (state: RootState, pubday?: string, from?: number, count?: number) =>
  buildUrl(state, selectConfig(state, 'epaper.editions'), pubday, from, count);

/** The same for one paper. */
export function buildZarnEditionsUrlWithTitle(
  state: RootState,
  title: string | undefined,
  pubday?: string,
  from?: number,
  count?: number,
) {
  // The general address is the fallback. If it has no placeholder, it stays as it is and the paper
  // isn't named in it.
  const template = selectConfig(state, 'epaper.editionsTitle') || selectConfig(state, 'epaper.editions');
  return buildUrl(
    state,
    template?.replace('<title>', () => title ?? ''),
    pubday,
    from,
    count,
  );
}
