const parse = (address: string): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** Whether an address leads to the server of `home`. A plain connection may become a secure one, never the other way. */
export function isSameSite(address: string, home: string): boolean {
  const [there, here] = [parse(address), parse(home)];
  if (!there || !here || there.hostname !== here.hostname) return false;
  return there.protocol === here.protocol ? there.port === here.port : there.protocol === 'https:' && !there.port;
}

/** A script that does nothing on pages of other sites: a page may lead anywhere, and takes the web view with it. */
export function onlyOnSite(script: string, home: string): string {
  const { protocol = '', host = '', hostname = '' } = parse(home) ?? {};
  const origins = [`${protocol}//${host}`, `https://${hostname}`];
  return `if (${JSON.stringify(origins)}.includes(location.origin)) {\n${script}\n}`;
}
