/** Where an address of an edition's own data leads: a web page, another app, or nowhere. */
export type LandingLink = { kind: 'web' | 'app'; url: string } | { kind: 'refused' };

/** These run script or read what lies on the device. */
const forbidden = /^(javascript|vbscript|data|file|content|blob|filesystem|about|view-source|intent):/i;

/** Publishers write addresses as they are printed, often without "http://". */
export function readLandingLink(address: string): LandingLink {
  const url = address.trim();
  if (url === '' || forbidden.test(url)) return { kind: 'refused' };
  if (/^https?:\/\//i.test(url)) return { kind: 'web', url };
  if (/^[a-z][a-z\d+.-]*:\/\//i.test(url) || /^(mailto|tel):/i.test(url)) return { kind: 'app', url };
  return { kind: 'web', url: `http://${url}` };
}
