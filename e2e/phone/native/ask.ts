import type { Device } from './device';

/** Asks a server as the phone's network does, or fails like it. */
export async function ask({ phone }: Device, url: string, options: RequestInit = {}): Promise<Response> {
  if (phone.network === 'none') throw new Error(`Unable to resolve host "${new URL(url).hostname}"`);
  return fetch(url, options);
}
