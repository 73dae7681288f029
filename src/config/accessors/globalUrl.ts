import { getEnvRemoteConfigUrl } from '@/foundation/buildValues';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import { resolvePath } from '@/foundation/resolvePath';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { selectConfig } from './configValue';

/** Puts an address that begins with "/" behind a server's name. */
export const joinServer = (servername: string | undefined, address: string): string =>
  servername?.endsWith('/') ? servername + address.slice(1) : (servername ?? '') + address;

/** A configured reference made absolute: against the server, or against the folder of `config.json`. */
export function getGlobalUrl(servername: string | undefined, reference: string, configUrl?: string): string;
export function getGlobalUrl(
  servername: string | undefined,
  reference: string | undefined,
  configUrl?: string,
): string | undefined;
export function getGlobalUrl(
  servername: string | undefined,
  reference: string | undefined,
  configUrl?: string,
): string | undefined {
  if (!reference || reference.startsWith('http')) return reference;
  if (reference.startsWith('/')) return joinServer(servername, reference);
  const base = configUrl || getEnvRemoteConfigUrl();
  return `${base.slice(0, base.lastIndexOf('/'))}/${reference}`;
}

export const selectGlobalUrl = (state: RootState, reference: string | undefined): string | undefined =>
  getGlobalUrl(selectConfig<string>(state, 'servername'), reference, state.config.loadConfigUrl);

/** The reference at a path, made absolute. The default stands in only where the way to it is missing. */
export function selectUrlFromConfig(state: RootState, path: string, defaultValue?: string): string | undefined {
  const reference = resolvePath(state.config.data, path, defaultValue);
  return typeof reference === 'string' ? selectGlobalUrl(state, reference) : undefined;
}

export const useGlobalUrl = (reference: string | undefined): string | undefined =>
  useAppSelector((state) => selectGlobalUrl(state, reference));

/** The file on the device that a static file was loaded into. */
export const useStaticUrl = (reference: string | undefined): string | undefined =>
  buildLocalStaticFileUri(useGlobalUrl(reference));

/** @public */
export const useUrlFromConfig = (path: string, defaultValue?: string): string | undefined =>
  useAppSelector((state) => selectUrlFromConfig(state, path, defaultValue));
