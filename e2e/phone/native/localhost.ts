import dns from 'node:dns';

const { lookup } = dns;
const isHere = (host: unknown) => typeof host === 'string' && host.endsWith('.localhost');

/** Phones and browsers know that such a host is this computer. Node leaves it to the system, which may not. */
export function findLocalHosts(): void {
  Object.assign(dns, {
    lookup: (host: unknown, ...rest: unknown[]) =>
      Reflect.apply(lookup, dns, [isHere(host) ? '127.0.0.1' : host, ...rest]),
  });
}
