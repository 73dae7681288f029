import { createHash, randomUUID } from 'node:crypto';
import { guest, type Reader, readers } from './readers';

export type Device = { devicename: string; application: string; lastaccess: number };

type Code = { reader: Reader; challenge: string; expires: number };

const CODE_LIFETIME = 120_000;
const KEPT_SESSIONS = 2000;

/** A map that forgets its oldest entries, so that a long test run doesn't fill the memory. */
function remember<T>(map: Map<string, T>, value: T): string {
  const key = randomUUID();
  map.set(key, value);
  const [oldest] = map.keys();
  if (map.size > KEPT_SESSIONS && oldest) map.delete(oldest);
  return key;
}

/** Who is logged in. Lives as long as the server. */
export class Accounts {
  /** Whether devices without an account may read through the shared one. */
  anonymousAccess = false;
  private readonly tokens = new Map<string, Reader>();
  private readonly tickets = new Map<string, true>();
  private readonly codes = new Map<string, Code>();
  /** One text with a version for each account. */
  readonly bookmarks = new Map<Reader, { version: number; content: string }>();
  private readonly devices = new Map<Reader, Map<string, Device>>();

  check(username: unknown, password: unknown): Reader | undefined {
    const known = this.anonymousAccess ? [...readers, guest] : readers;
    return known.find((reader) => reader.username === username && reader.password === password);
  }

  login(reader: Reader): string {
    return remember(this.tokens, reader);
  }

  byToken(authorization: string | undefined): Reader | undefined {
    return this.tokens.get(authorization?.replace(/^Bearer\s+/i, '') ?? '');
  }

  newTicket(): string {
    return remember(this.tickets, true);
  }

  /** The e-paper server lets guests read its lists; what they may open is the app's question to the grants. */
  mayRead(url: URL): boolean {
    return url.searchParams.get('guest') === 'true' || this.tickets.has(url.searchParams.get('alf_ticket') ?? '');
  }

  expire(what: { tickets: boolean; tokens: boolean }): void {
    if (what.tickets) this.tickets.clear();
    if (what.tokens) this.tokens.clear();
  }

  newCode(reader: Reader, challenge: string): string {
    return remember(this.codes, { reader, challenge, expires: Date.now() + CODE_LIFETIME });
  }

  /** A code works once, and only for the device whose page asked for it. */
  exchange(code: string, verifier: string): string | undefined {
    const issued = this.codes.get(code);
    this.codes.delete(code);
    const challenge = createHash('sha256').update(verifier, 'latin1').digest('base64url');
    const isValid = issued && issued.expires > Date.now() && issued.challenge === challenge;
    return isValid ? this.login(issued.reader) : undefined;
  }

  seen(reader: Reader, id: string, device: Device): void {
    const devices = this.devices.get(reader) ?? new Map<string, Device>();
    this.devices.set(reader, devices.set(id, device));
  }

  devicesOf(reader: Reader): Device[] {
    return [...(this.devices.get(reader)?.values() ?? [])];
  }
}
