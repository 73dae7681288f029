import { json } from '../http/answers';
import type { Answer, Routes } from '../http/types';
import type { Accounts } from './accounts';

/** These explain themselves in answers that are a success for HTTP. */
const refusal = (code: string | number, error: string): Answer =>
  json({ error_code: code, error, error_description: error });

/** The bookmarks of an account: a text that the apps write and read, and its version. */
export const bookmarkRoutes = (accounts: Accounts): Routes => ({
  'GET /konto/merkliste': ({ headers }) => {
    const reader = accounts.byToken(headers.authorization);
    if (!reader) return refusal('903', 'Token ungültig');
    return json(accounts.bookmarks.get(reader) ?? {});
  },
  'POST /konto/merkliste/:version': async (request) => {
    const reader = accounts.byToken(request.headers.authorization);
    if (!reader) return refusal('903', 'Token ungültig');
    const version = Number(request.params.version);
    if (version !== (accounts.bookmarks.get(reader)?.version ?? 0) + 1) return refusal(405, 'Andere Version');
    accounts.bookmarks.set(reader, { version, content: await request.text() });
    return json({});
  },
});
