type Credential = { username: string; password: string };

/**
 * Puts a login into an address. The system's web view would give it to every server that asks, and with it to each ad
 * on a page; what stands in an address is for its own server.
 */
export function withCredential(address: string, credential: Credential | undefined): string {
  if (!credential || !/^https?:\/\/[^/?#@]+([/?#]|$)/i.test(address)) return address;
  const { username, password } = credential;
  return address.replace('://', () => `://${encodeURIComponent(username)}:${encodeURIComponent(password)}@`);
}
