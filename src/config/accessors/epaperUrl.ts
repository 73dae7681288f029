import { urlParameterSeparator } from '@/foundation/httpUrl';
import type { EditionInfo } from '@/foundation/records/edition';
import { isSameSite } from '@/foundation/site';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { selectConfig } from './configValue';
import { joinServer } from './globalUrl';

const withParameter = (url: string, parameter: string): string => url + urlParameterSeparator(url) + parameter;

/** An address of the e-paper server with the reader's access ticket. */
export function getEpaperUrl(
  epaperServername: string | undefined,
  servername: string | undefined,
  ticket: string | undefined,
  address: string | undefined,
): string | undefined {
  if (!address) return address;
  let url = address.startsWith('/') ? joinServer(epaperServername || servername, address) : address;
  if (ticket && !address.includes(ticket)) {
    url = withParameter(url, ticket === 'guest' ? 'guest=true' : `alf_ticket=${ticket}`);
  }
  return url.replace('alfresco/d/d', 'alfresco/gd/d');
}

/** `getEpaperUrl` from the state, with the hashed identifiers where the configuration asks for them. */
export function selectEpaperUrl(state: RootState, address: string | undefined): string | undefined {
  const url = getEpaperUrl(
    selectConfig<string>(state, 'epaper.servername'),
    selectConfig<string>(state, 'servername'),
    state.loginReducer.plakorticket,
    address,
  );
  if (!url || selectConfig(state, 'analytics.appendUrlParam') !== true) return url;
  const { hashedAppID } = state.settingsReducer;
  const { hashedUsername } = state.loginReducer;
  const withApp = hashedAppID ? withParameter(url, `uuid1=${hashedAppID}`) : url;
  return hashedUsername ? withParameter(withApp, `uuid2=${hashedUsername}`) : withApp;
}

/** @public */
export const useEpaperUrl = (address: string | undefined): string | undefined =>
  useAppSelector((state) => selectEpaperUrl(state, address));

/**
 * The address of something that others than the newspaper may serve, such as a news agency. Strangers get neither the
 * reader's ticket nor the identifiers.
 */
export function selectMediaUrl(state: RootState, address: string | undefined): string | undefined {
  const servers = [selectConfig<string>(state, 'epaper.servername'), selectConfig<string>(state, 'servername')];
  const url = getEpaperUrl(servers[0], servers[1], undefined, address);
  return servers.some((server) => server && isSameSite(url ?? '', server)) ? selectEpaperUrl(state, address) : url;
}

/** The address of an article's picture, in the configured size. */
export function selectPictureUrl(state: RootState, address: string): string {
  const url = selectMediaUrl(state, address) ?? '';
  const parameter = selectConfig(state, 'epaper.imageParameter') ?? '';
  // Publishers write it as it follows the ticket, which strangers don't get.
  return url + (url.includes('?') ? parameter : parameter.replace(/^&/, '?'));
}

/** The address of an edition's page list. Supplements may come from others. */
export const selectPageListUrl = (state: RootState, { pages, type }: Pick<EditionInfo, 'pages' | 'type'>) =>
  (type === 'S' || type === 'B' ? selectMediaUrl : selectEpaperUrl)(state, pages);
