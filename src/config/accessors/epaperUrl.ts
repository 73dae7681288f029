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

const selectServers = (state: RootState) =>
  [selectConfig<string>(state, 'epaper.servername'), selectConfig<string>(state, 'servername')] as const;

/** Others than the newspaper may serve some things, such as a news agency. */
function isOfStranger(state: RootState, address: string | undefined): boolean {
  const servers = selectServers(state);
  const url = getEpaperUrl(...servers, undefined, address) ?? '';
  return !servers.some((server) => server && isSameSite(url, server));
}

/** The address of something that may be a stranger's. Strangers get neither the reader's ticket nor the identifiers. */
export const selectMediaUrl = (state: RootState, address: string | undefined): string | undefined =>
  isOfStranger(state, address)
    ? getEpaperUrl(...selectServers(state), undefined, address)
    : selectEpaperUrl(state, address);

/** The address of an article's picture, in the configured size. */
export function selectPictureUrl(state: RootState, address: string): string {
  const url = selectMediaUrl(state, address) ?? '';
  const parameter = selectConfig(state, 'epaper.imageParameter') ?? '';
  // Publishers write it as it follows the ticket, which strangers don't get.
  return url + (url.includes('?') ? parameter : parameter.replace(/^&/, '?'));
}

type PageList = Pick<EditionInfo, 'pages' | 'type'>;

const isSupplement = ({ type }: PageList) => type === 'S' || type === 'B';

/** The address of an edition's page list. Supplements may come from others. */
export const selectPageListUrl = (state: RootState, edition: PageList) =>
  (isSupplement(edition) ? selectMediaUrl : selectEpaperUrl)(state, edition.pages);

/** The pages of an edition belong to whoever has listed them. */
export const isForeignEdition = (state: RootState, edition: PageList): boolean =>
  isSupplement(edition) && isOfStranger(state, edition.pages);

/** The address of a page's file. */
export function selectPageUrl(state: RootState, edition: PageList, address: string): string {
  const ticket = isForeignEdition(state, edition) ? undefined : state.loginReducer.plakorticket;
  return getEpaperUrl(...selectServers(state), ticket, address) ?? address;
}
