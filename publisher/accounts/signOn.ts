/*
 * Shows a sign-on form and takes its post, then sends the browser back to the app with a code.
 * Challenge, state and return address travel through the form itself, so nothing is kept between
 * the two requests. A wrong password shows the form again with the same values; a right one
 * redirects, and the app trades the code for a token at POST /konto/code.
 */
import { refused, typeOf } from '../http/answers';
import type { Answer, PublisherRequest, Routes } from '../http/types';
import type { Accounts } from './accounts';
import { signOnPage } from './signOnPage';

/** The app on a device catches links with its own scheme, the app in the browser those with its own address. */
function returnAddress(asked: string | null, { url, headers }: PublisherRequest): URL {
  const fallback = /\(Android\)/.test(headers['user-agent'] ?? '') ? 'tidegram://tidegram/' : `${url.origin}/`;
  try {
    // Parsed without a base, so a relative address such as '/lesen' throws and ends at the
    // fallback, as does any address of another site. The code therefore goes only to this origin
    // or to the app's scheme.
    const back = new URL(asked || fallback);
    const isOwn = back.origin === url.origin || back.protocol === 'tidegram:';
    return isOwn ? back : new URL(fallback);
  } catch {
    return new URL(fallback);
  }
}

const page = (body: string): Answer => ({ type: typeOf('.html'), body, headers: { 'Cache-Control': 'no-store' } });

export function signOnRoutes(accounts: Accounts): Routes {
  return {
    'GET /konto/anmelden': (request) => {
      const query = request.url.searchParams;
      const challenge = query.get('code_challenge');
      if (!challenge) return refused(400, 'Der Anmeldelink ist unvollständig.');
      const back = returnAddress(query.get('back'), request).href;
      return page(signOnPage({ challenge, state: query.get('state') ?? '', back }));
    },
    'POST /konto/anmelden': async (request) => {
      const form = new URLSearchParams(await request.text());
      const challenge = form.get('code_challenge') ?? '';
      const state = form.get('state') ?? '';
      // Tested again, since a posted field need not hold what the form was given.
      const back = returnAddress(form.get('back'), request);
      const reader = accounts.check(form.get('username'), form.get('password'));
      if (!reader) {
        const message = 'Benutzername oder Passwort stimmt nicht.';
        return page(signOnPage({ challenge, state, back: back.href, message }));
      }
      // Replaces a code already in the address instead of adding a second one.
      back.searchParams.set('code', accounts.newCode(reader, challenge));
      back.searchParams.set('state', state);
      // After a 303 the browser fetches the new address with GET and doesn't post the password
      // again.
      return { ...refused(303, ''), headers: { Location: back.href } };
    },
  };
}
