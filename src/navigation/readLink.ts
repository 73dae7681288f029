import { getEnvApplicationIdentifier, getEnvDeepLinkingScheme } from '@/foundation/buildValues';
import { pageOrigin } from '@/platform/origin';

export type Link = { path: string[]; query: URLSearchParams };

/** What links into the app begin with. Some servers write the scheme into the path as well. */
export function linkPrefixes(): string[] {
  const scheme = getEnvDeepLinkingScheme();
  const prefix = `${scheme}://${getEnvApplicationIdentifier()}`;
  return [`${prefix}/${scheme}`, prefix];
}

const decode = (part: string): string => {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
};

const findPrefix = (address: string, prefixes: string[]) =>
  prefixes.find((prefix) => address.startsWith(prefix) && /^$|^[/?#]/.test(address.slice(prefix.length)));

export const isAppLink = (address: string): boolean => findPrefix(address, linkPrefixes()) !== undefined;

/** The parts of a link into the app; nothing for any other address. In the browser the app's own addresses are links. */
export function readLink(address: string): Link | undefined {
  const origin = pageOrigin();
  const prefix = findPrefix(address, origin ? [...linkPrefixes(), origin] : linkPrefixes());
  if (prefix === undefined) return undefined;
  const [rest = ''] = address.slice(prefix.length).split('#');
  const [path = '', ...query] = rest.split('?');
  return { path: path.split('/').filter(Boolean).map(decode), query: new URLSearchParams(query.join('?')) };
}
