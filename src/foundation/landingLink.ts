/** Where an address of an edition or an article leads: a web page, another app, or nowhere. */
export type LandingLink = { kind: 'web' | 'app'; url: string } | { kind: 'refused' };

/** These run script or read what lies on the device. */
const forbidden = /^(javascript|vbscript|data|file|content|blob|filesystem|about|view-source|intent):/i;

/** Browsers drop these from an address, so that "java\nscript:" would still run. */
const hidden = /[\p{Cc}\p{Cf}\p{Z}]/gu;

/** Publishers write addresses as they are printed, often without "http://". */
export function readLandingLink(address: string): LandingLink {
  const url = address.trim();
  if (url === '' || forbidden.test(url.replace(hidden, ''))) return { kind: 'refused' };
  if (/^https?:\/\//i.test(url)) return { kind: 'web', url };
  if (/^[a-z][a-z\d+.-]*:\/\//i.test(url) || /^(mailto|tel):/i.test(url)) return { kind: 'app', url };
  return { kind: 'web', url: `http://${url}` };
}
