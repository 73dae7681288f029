/** Browsers drop some of these characters from an address, so that "java\nscript:" would still run. */
const hidden = /[\p{Cc}\p{Cf}\p{Z}]/gu;

const loadable = ['http', 'https', 'file'];

/** False for addresses whose scheme can run a script, or that no web view can show. */
export function isSafeWebAddress(address: string): boolean {
  const scheme = /^([^/?#:]*):/.exec(address.replace(hidden, ''))?.[1];
  return scheme === undefined || loadable.includes(scheme.toLowerCase());
}
