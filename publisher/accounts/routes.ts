/*
 * Answers the requests about reader accounts: signing in by password or by code, listing what a
 * reader may read, guest access, tickets and devices. The handlers keep nothing themselves;
 * tokens, codes and devices live in the accounts object they share. Where a request carries a
 * token, it is first turned into a reader, and without one the answer is a 401. Signing in and
 * asking for entitlements also record the device that the body describes.
 */
import { createHmac } from 'node:crypto';
import { json } from '../http/answers';
import type { Answer, PublisherRequest, Routes } from '../http/types';
import type { Newsroom } from '../newsroom';
import type { Accounts } from './accounts';
import { bookmarkRoutes } from './bookmarks';
import type { Reader } from './readers';

type Body = Record<string, unknown>;

/**
 * Text that isn't JSON, or is JSON but no object, becomes an empty body, so handlers meet missing
 * fields instead of an exception. The null check is needed because typeof null is 'object' too.
 * The values stay unknown, and callers test the type of each one they use.
 */
async function readBody(request: PublisherRequest): Promise<Body> {
  try {
    const body: unknown = JSON.parse(await request.text());
    return typeof body === 'object' && body !== null ? { ...body } : {};
  } catch {
    return {};
  }
}

/**
 * Each failure here has the status 401, so only error_code tells a wrong password (812) from a bad
 * token (903) or a bad code (805).
 */
const failure = (code: string, message: string): Answer => json({ error_code: code, message }, { status: 401 });
const invalidToken = () => failure('903', 'Token ungültig');

/** The subscription system knows a reader by a number, which travels in a signed token. */
function subscriptionToken({ username }: Reader): string {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  // Derived from the username alone, so the same reader gets the same twelve hex digits each time
  // and nothing has to be stored.
  const puid = createHmac('sha256', 'puid').update(username).digest('hex').slice(0, 12);
  const content = `${part({ alg: 'HS256', typ: 'JWT' })}.${part({ puid })}`;
  // The signature covers the two encoded parts with the dot between them, exactly as they are
  // sent; encoding them anew in another key order would no longer match it.
  return `${content}.${createHmac('sha256', 'demo').update(content).digest('base64url')}`;
}

export function accountRoutes(accounts: Accounts, newsroom: Newsroom): Routes {
  // A body without an application name records no device. A missing or empty device name is
  // replaced, and without an appid the name doubles as the id: a body with only an application is
  // recorded under 'Unbekanntes Gerät'.
  const note = (reader: Reader, body: Body) => {
    if (typeof body.application !== 'string') return;
    const devicename = typeof body.deviceName === 'string' && body.deviceName ? body.deviceName : 'Unbekanntes Gerät';
    const id = typeof body.appid === 'string' ? body.appid : devicename;
    accounts.seen(reader, id, { devicename, application: body.application, lastaccess: Date.now() });
  };

  return {
    'POST /konto/login': async (request) => {
      const body = await readBody(request);
      const reader = accounts.check(body.username, body.password);
      if (!reader) return failure('812', 'Benutzername oder Passwort stimmt nicht.');
      note(reader, body);
      return json({ access_token: accounts.login(reader) });
    },
    'POST /konto/berechtigungen': async (request) => {
      const reader = accounts.byToken(request.headers.authorization);
      if (!reader) return invalidToken();
      note(reader, await readBody(request));
      const { username, subscriptions } = reader;
      return json({
        purchases: reader.grants(newsroom.editions, newsroom.clock.today()),
        user: { username, abos: subscriptions, abono: subscriptionToken(reader) },
      });
    },
    'GET /konto/gastzugang': () => {
      const noauth = accounts.anonymousAccess;
      return json({ success: true, noauth, abono: noauth ? 'lesesaal' : '' });
    },
    'POST /konto/code': async (request) => {
      const { code, code_verifier: verifier } = await readBody(request);
      // A missing field becomes an empty string here; String alone would turn it into the word
      // 'undefined'.
      const token = accounts.exchange(String(code ?? ''), String(verifier ?? ''));
      return token ? json({ access_token: token }) : failure('805', 'Der Anmeldecode ist ungültig oder abgelaufen.');
    },
    'GET /konto/ticket': () => json({ ticket: accounts.newTicket() }),
    'GET /konto/geraete': ({ headers }) => {
      const reader = accounts.byToken(headers.authorization);
      return reader ? json({ devices: accounts.devicesOf(reader) }) : invalidToken();
    },
    ...bookmarkRoutes(accounts),
  };
}
