/*
 * Builds the parts of the newspaper once and returns the one function that answers requests for
 * every backend kind. All kinds share the same newsroom, accounts, journal and faults, so what the
 * desk changes holds for each of them. A request goes to the desk, or else through the journal,
 * the cross-origin step and the faults to the router of its kind, then to the web build. What was
 * found passes through the changed documents before it is sent.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { Accounts } from './accounts/accounts';
import { accountRoutes } from './accounts/routes';
import { signOnRoutes } from './accounts/signOn';
import { webPages } from './accounts/webPages';
import { Collectors } from './analytics/collectors';
import { analyticsRoutes } from './analytics/routes';
import { AppStore, appStoreRoutes } from './appStore';
import { articleAdRoutes } from './articleAds';
import { brochureRoutes } from './brochures/routes';
import { createClock } from './clock';
import { configRoutes } from './config/routes';
import { welcomeOn } from './config/welcome';
import { consentPlatformRoutes } from './consentPlatform';
import { ChangedDocuments } from './desk/changedDocuments';
import { Faults } from './desk/faults';
import { Journal } from './desk/journal';
import { deskRoutes } from './desk/routes';
import { PushSubscriptions } from './fcms/pushSubscriptions';
import { fcmsRoutes } from './fcms/routes';
import { galleryRoutes } from './galleries';
import { refused } from './http/answers';
import { allowOtherOrigins } from './http/cors';
import { FileCache } from './http/fileCache';
import { reply } from './http/reply';
import { readRequest } from './http/request';
import { createRouter } from './http/router';
import type { BackendKind } from './http/types';
import { createWebBuild } from './http/webBuild';
import { hugoRoutes } from './hugo/routes';
import { type HugoAccount, HugoTokens } from './hugo/tokens';
import { Newsroom } from './newsroom';
import { newsstandRoutes } from './newsstand/routes';
import { onlineRoutes } from './online/routes';
import { weatherRoutes } from './online/weather/routes';
import { createPaper } from './paper/paper';
import { Podcasts } from './podcasts/podcasts';
import { podcastRoutes } from './podcasts/routes';
import { PressFiles } from './pressFiles';
import { speechServiceRoutes } from './speechService';
import { zarnRoutes } from './zarn/routes';

type Options = {
  /**
   * As YYYY-MM-DD. With it the clock starts at 06:00 UTC of that day and runs on, while its
   * today() stays on the day; without it the day is the current one in Berlin.
   */
  today?: string;
  webRoot: string;
  cacheDir: string;
  hugoAccount: HugoAccount;
  /** When the newspaper's own sources last changed. */
  edited: Date;
  /** New readers are welcomed. */
  hasWelcome?: boolean;
  mostPages?: number;
};

/** One newspaper behind three ports. Returns what answers a request to the port of a backend kind. */
export function createApplication({ today, webRoot, cacheDir, hugoAccount, edited, hasWelcome, mostPages }: Options) {
  // Comes first, because the files, the podcasts and most routes are built on it or its clock.
  const newsroom = new Newsroom(createPaper(mostPages), createClock(today));
  const files = new PressFiles(newsroom, new FileCache(cacheDir));
  const accounts = new Accounts();
  const hugoTokens = new HugoTokens(hugoAccount);
  const journal = new Journal();
  const faults = new Faults();
  const documents = new ChangedDocuments();
  // Entered as a changed document, so it takes effect where documents are applied in answer, not
  // in the config routes.
  if (hasWelcome) documents.add({ path: '/config/messages.json', merge: welcomeOn });
  const appStore = new AppStore();
  const collectors = new Collectors();
  const podcasts = new Podcasts(newsroom.clock);
  const push = new PushSubscriptions((id) => newsroom.edition(id) !== undefined);
  const backend = { newsroom, files, accounts };
  // Where two of these groups hold the same key, the later one replaces the earlier without a
  // word.
  const common = {
    ...accountRoutes(accounts, newsroom),
    ...signOnRoutes(accounts),
    ...webPages,
    ...appStoreRoutes(appStore),
    ...onlineRoutes(newsroom, files),
    ...weatherRoutes(newsroom, files),
    ...brochureRoutes(newsroom, files),
    ...configRoutes({ newsroom, files, tokens: hugoTokens, edited }),
    ...galleryRoutes(files, newsroom.clock, edited),
    ...speechServiceRoutes(files, edited),
    ...consentPlatformRoutes,
    ...analyticsRoutes(collectors),
    ...articleAdRoutes(files, edited),
    ...podcastRoutes(podcasts, files, edited),
  };
  const routers = {
    zarn: createRouter(common, zarnRoutes(backend), newsstandRoutes(backend)),
    hugo: createRouter(common, hugoRoutes(backend, hugoTokens), newsstandRoutes(backend)),
    fcms: createRouter(common, fcmsRoutes(backend, push)),
  };
  // The desk gets the very objects that the routes above work with, so its switches act on the
  // running newspaper.
  const desk = createRouter(
    deskRoutes({ journal, faults, documents, newsroom, accounts, push, podcasts, appStore, collectors }),
  );
  const webBuild = createWebBuild(webRoot);

  async function answer(kind: BackendKind, message: IncomingMessage, response: ServerResponse): Promise<void> {
    const request = readRequest(message, kind);
    const { pathname } = request.url;
    // Desk requests turn off before the journal and the faults. The desk thus stays within reach
    // while a fault is set, and its own calls don't show up in the journal.
    if (pathname.startsWith('/_desk/')) {
      return reply(request, response, (await desk(request)) ?? refused(404, 'The desk has no such switch.'));
    }
    const entry = journal.add(request);
    // The status is known only at the end. The event 'close' also comes when the connection breaks
    // off, so a stalled request gets its entry completed too.
    response.once('close', () => {
      entry.status = response.statusCode;
    });
    if (allowOtherOrigins(request, response)) return;
    const fault = faults.meet(request);
    // The delay comes first and combines with the rest: a fault with a delay of 3000 and the
    // status 503 waits three seconds and then refuses.
    if (fault?.delay) await pause(fault.delay);
    // Nothing is written and the response stays open, so the client is left waiting.
    if (fault?.stall) return;
    if (fault?.status) return reply(request, response, refused(fault.status, 'So ordered by the desk.'));
    // The routes win over a file of the web build with the same path, which is only looked for
    // when they yield nothing.
    const found = (await routers[kind](request)) ?? (await webBuild(request));
    const current = found ? documents.apply(pathname, found) : refused(404, 'Not found');
    return reply(request, response, current, fault);
  }

  return (kind: BackendKind, message: IncomingMessage, response: ServerResponse): void => {
    // Nobody awaits this promise. Without the catch, one failing handler would be an unhandled
    // rejection, which by default ends the Node process.
    answer(kind, message, response).catch((error) => {
      console.error(`${message.method} ${message.url}:`, error);
      // Once the headers are out the status can't change any more; cutting the connection shows
      // the client that the answer is incomplete.
      if (response.headersSent) response.destroy();
      else response.writeHead(500, { 'Content-Type': 'text/plain' }).end('The server failed.');
    });
  };
}
