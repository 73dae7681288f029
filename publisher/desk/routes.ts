/*
 * Lets a caller on the same machine steer the running server: look at recorded requests, set
 * faults, change documents, move the clock, issue editions and expire logins. A handler reads its
 * JSON body, acts on one of the objects passed in, and answers through done or refused. Those
 * objects hold the state, so a change lasts until another call alters it. The last statement puts
 * guarded around every handler, which means that a new entry in the table gets the same checks.
 */
import type { Accounts } from '../accounts/accounts';
import type { Collectors } from '../analytics/collectors';
import type { AppStore } from '../appStore';
import type { PushSubscriptions } from '../fcms/pushSubscriptions';
import { json, refused } from '../http/answers';
import type { Handler, PublisherRequest, Routes } from '../http/types';
import type { Newsroom } from '../newsroom';
import type { Podcasts } from '../podcasts/podcasts';
import type { ChangedDocuments, DocumentChange } from './changedDocuments';
import type { Fault, Faults } from './faults';
import type { Journal } from './journal';

export type Desk = {
  journal: Journal;
  faults: Faults;
  documents: ChangedDocuments;
  newsroom: Newsroom;
  accounts: Accounts;
  push: PushSubscriptions;
  podcasts: Podcasts;
  appStore: AppStore;
  collectors: Collectors;
};

/**
 * The body that several routes share. Every field is optional, and each handler decides whether a
 * missing one has a default or is refused.
 */
type Issue = { edition?: string; day?: string; page?: number };

/**
 * An empty body counts as an empty object, so routes with defaults can be called without content.
 * The type argument has no effect at run time, hence the checks in the handlers. Broken JSON
 * throws, and guarded turns that into a 400.
 */
async function read<T extends object>(request: PublisherRequest): Promise<Partial<T>> {
  const text = await request.text();
  return text ? JSON.parse(text) : {};
}

/** Only for callers on this computer. A foreign page in their browser can't send JSON without asking first. */
const guarded =
  (handler: Handler): Handler =>
  async (request) => {
    if (!request.fromThisMachine) return refused(403, 'Only for this computer.');
    // Compares the beginning, because a charset may follow the type. A missing header leaves this
    // undefined, so even a POST without a body, such as the reset, has to name the type.
    const isJson = request.headers['content-type']?.startsWith('application/json');
    if (request.method === 'POST' && !isJson) return refused(415, 'Send JSON.');
    try {
      // The await matters: without it a rejected promise would leave the try block before catch
      // could answer.
      return await handler(request);
    } catch (error) {
      return refused(400, error instanceof Error ? error.message : String(error));
    }
  };

export function deskRoutes({
  journal,
  faults,
  documents,
  newsroom,
  accounts,
  push,
  podcasts,
  appStore,
  collectors,
}: Desk): Routes {
  const done = (value: object = {}) => json({ done: true, ...value });
  const routes: Routes = {
    'GET /_desk/requests': ({ url }) => json(journal.list(url.searchParams.get('path') ?? undefined)),
    'DELETE /_desk/requests': () => {
      journal.clear();
      return done();
    },
    'GET /_desk/faults': () => json(faults.list()),
    'POST /_desk/faults': async (request) => {
      const fault = await read<Fault>(request);
      if (!fault.path) return refused(400, 'Which "path"?');
      // Names path again because the check above narrows fault.path, but not the optional field in
      // the spread. A broken regular expression makes add throw, and the caller gets its message
      // with a 400.
      faults.add({ ...fault, path: fault.path });
      return done();
    },
    'DELETE /_desk/faults': () => {
      faults.clear();
      return done();
    },
    'POST /_desk/documents': async (request) => {
      const change = await read<DocumentChange>(request);
      if (!change.path) return refused(400, 'Which "path"?');
      documents.add({ ...change, path: change.path });
      return done();
    },
    'POST /_desk/pages': async (request) => {
      const { edition: id, day = newsroom.clock.today(), page = 1 } = await read<Issue>(request);
      // Without an edition the first in the list is meant. An empty body thus corrects page 1 of
      // that edition for the newsroom's current day, not the computer's.
      const edition = id ? newsroom.edition(id) : newsroom.editions[0];
      const corrected = edition && newsroom.correctPage(edition, day, page);
      return corrected ? done(corrected) : refused(404, 'No such page.');
    },
    'POST /_desk/publish': async (request) => done({ day: newsroom.publish((await read<Issue>(request)).day) }),
    'POST /_desk/withdraw': async (request) => done({ day: newsroom.withdraw((await read<Issue>(request)).day) }),
    'POST /_desk/today': async (request) => {
      newsroom.clock.turnTo((await read<Issue>(request)).day);
      // Answers with the day that the clock now shows, which also tells the caller the result when
      // no day was sent.
      return done({ day: newsroom.clock.today() });
    },
    'POST /_desk/bind': async (request) => {
      const { day } = await read<Issue>(request);
      if (!day) return refused(400, 'The supplements of which "day"?');
      newsroom.bindIn(day);
      return done();
    },
    'POST /_desk/books': async (request) => {
      const { page } = await read<Issue>(request);
      // Zero is refused just like a missing page.
      if (!page) return refused(400, 'With which "page" does the second book begin?');
      newsroom.secondBook = page;
      return done();
    },
    'POST /_desk/ready': async (request) => {
      // A missing time is passed on as 0.
      newsroom.holdBack((await read<{ time: string }>(request)).time ?? 0);
      return done();
    },
    'POST /_desk/rename': async (request) => {
      const { edition: id = '', title } = await read<Issue & { title: string }>(request);
      const edition = newsroom.edition(id);
      if (!edition || !title) return refused(404, 'Which edition, and what is its new "title"?');
      newsroom.rename(edition, title);
      return done();
    },
    'POST /_desk/episodes': async (request) =>
      done({ episode: podcasts.publish((await read<{ podcast: string }>(request)).podcast) }),
    'POST /_desk/expire': async (request) => {
      // Defaults apply field by field: an empty body expires tickets and spares tokens, while
      // {"tokens": true} expires both.
      const { tickets = true, tokens = false } = await read<{ tickets: boolean; tokens: boolean }>(request);
      accounts.expire({ tickets, tokens });
      return done();
    },
    'POST /_desk/anonymous': async (request) => {
      // Nothing but a literal true grants access. The text "true" or an empty body takes it away.
      accounts.anonymousAccess = (await read<{ granted: boolean }>(request)).granted === true;
      return done();
    },
    'POST /_desk/store': async (request) => {
      const { version } = await read<{ version: string }>(request);
      if (!version) return refused(400, 'Which "version"?');
      appStore.version = version;
      return done();
    },
    'GET /_desk/analytics': () => json(collectors.list()),
    'GET /_desk/push': () => json(push.list()),
    'POST /_desk/reset': () => {
      journal.clear();
      faults.clear();
      // Documents that had been changed get their old content back with a newer stamp, so an app
      // that holds a changed copy can tell that it is out of date.
      documents.clear();
      newsroom.clock.turnTo();
      newsroom.reset();
      podcasts.reset();
      appStore.reset();
      collectors.clear();
      accounts.anonymousAccess = false;
      accounts.bookmarks.clear();
      return done();
    },
  };
  return Object.fromEntries(Object.entries(routes).map(([key, handler]) => [key, guarded(handler)]));
}
