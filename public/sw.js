// Serves the documents folder under /documents/ and keeps the app itself for starts without a network.
// Each build of the app fills in its version and the paths of its files.
const VERSION = '__VERSION__';
const FILES = [
  /*__FILES__*/
];

const TYPES = {
  html: 'text/html; charset=utf-8',
  htm: 'text/html; charset=utf-8',
  css: 'text/css; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
  js: 'text/javascript',
  mjs: 'text/javascript',
  json: 'application/json',
  xml: 'application/xml',
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  webm: 'video/webm',
  gif: 'image/gif',
  svg: 'image/svg+xml',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  wav: 'audio/wav',
  mp4: 'video/mp4',
  woff: 'font/woff',
  woff2: 'font/woff2',
  ttf: 'font/ttf',
  otf: 'font/otf',
};
/** How long a start waits for a newer version of the app before it takes the kept one. */
const PATIENCE = 2000;

self.addEventListener('install', () => self.skipWaiting());
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()));

self.addEventListener('message', (event) => {
  if (event.data === 'claim') event.waitUntil(self.clients.claim());
  if (event.data === 'keep') {
    // A second order may follow a first one that is just failing.
    keeping = keeping.catch(() => {}).then(() => insistOnKeeping());
    event.waitUntil(keeping);
  }
});

self.addEventListener('fetch', (event) => {
  const { request } = event;
  const url = new URL(request.url);
  if (url.origin !== self.location.origin || request.method !== 'GET') return;
  if (url.pathname.startsWith('/documents/')) event.respondWith(answerFromDocuments(request, url));
  else if (request.mode === 'navigate' && !FILES.includes(url.pathname)) event.respondWith(answerWithApp(request));
  else if (isAppFile(url.pathname)) event.respondWith(answerWithFile(request));
});

self.addEventListener('push', (event) => event.waitUntil(receivePush(event.data?.json() ?? {})));
self.addEventListener('notificationclick', (event) => event.waitUntil(openApp(event.notification)));

/** An app that is still open from before the last release asks for files that this one doesn't have. */
const isAppFile = (path) => FILES.includes(path) || /^\/(_expo|assets)\//.test(path);

let keeping = Promise.resolve();

/** Stores what is missing of this version. The start page comes last: where it is, the version is complete. */
async function keepApp() {
  if (!FILES.length) return;
  const cache = await caches.open(VERSION);
  if (await cache.match('/')) return;
  const stored = new Set((await cache.keys()).map((request) => new URL(request.url).pathname));
  // One after the other: the newspaper needs the line too.
  for (const file of FILES) {
    if (!stored.has(file)) await cache.add(new Request(file, { cache: 'no-cache', priority: 'low' }));
  }
  await cache.add(new Request('/', { cache: 'no-cache' }));
  for (const name of await caches.keys()) if (name !== VERSION) await caches.delete(name);
}

/** What fails though there is a network gets another chance. The page tells when a lost one is back. */
async function insistOnKeeping([pause, ...later] = [1000, 5000, 15_000]) {
  try {
    await keepApp();
  } catch (error) {
    if (!pause || !navigator.onLine) throw error;
    await new Promise((resolve) => setTimeout(resolve, pause));
    await insistOnKeeping(later);
  }
}

async function keptStartPage() {
  for (const name of [VERSION, ...(await caches.keys())]) {
    const page = await caches.match('/', { cacheName: name });
    if (page) return page;
  }
}

async function answerWithApp(request) {
  const kept = await keptStartPage();
  const fresh = fetch(request);
  if (!kept) return fresh;
  // A frame mostly shows a page of the publisher's, which may be slow; the app is in it only after a link into the app.
  if (request.destination === 'iframe') return fresh.catch(() => kept);
  const late = new Promise((resolve) => setTimeout(resolve, PATIENCE, kept));
  return Promise.race([fresh.then((answer) => (answer.status < 500 ? answer : kept)).catch(() => kept), late]);
}

async function answerWithFile(request) {
  const kept = (await caches.match(request, { cacheName: VERSION })) ?? (await caches.match(request));
  return kept ?? fetch(request);
}

async function openDocument(path) {
  const names = path.split('/').filter(Boolean).map(decodeURIComponent);
  const name = names.pop();
  let folder = await navigator.storage.getDirectory();
  for (const part of names) folder = await folder.getDirectoryHandle(part);
  return (await folder.getFileHandle(name)).getFile();
}

async function answerFromDocuments(request, url) {
  let file;
  try {
    file = await openDocument(url.pathname);
  } catch {
    return new Response('Not found', { status: 404 });
  }
  const headers = {
    'Content-Type': TYPES[file.name.split('.').pop().toLowerCase()] ?? 'application/octet-stream',
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'no-store',
    // Stored pages come from outside, yet share the app's origin: they may look like something, never do something.
    'Content-Security-Policy': "script-src 'none'",
  };
  // Players and the PDF viewer ask for parts: "bytes=100-199", "bytes=100-", or "bytes=-100" for the last ones.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.get('range') ?? '') ?? [];
  if (!from && !to) return new Response(file, { headers: { ...headers, 'Content-Length': String(file.size) } });
  const first = from ? Number(from) : Math.max(0, file.size - Number(to));
  const last = from && to ? Math.min(Number(to), file.size - 1) : file.size - 1;
  if (first > last) {
    return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${file.size}` } });
  }
  return new Response(file.slice(first, last + 1), {
    status: 206,
    headers: {
      ...headers,
      'Content-Length': String(last - first + 1),
      'Content-Range': `bytes ${first}-${last}/${file.size}`,
    },
  });
}

const listPages = () => self.clients.matchAll({ type: 'window' });

/** Messages without a title are for the app alone, which also takes those that come while it is looked at. */
async function receivePush(message) {
  const pages = await listPages();
  for (const page of pages) page.postMessage({ type: 'push', message });
  const { title, body } = message.notification ?? {};
  const isInFront = pages.some(({ visibilityState }) => visibilityState === 'visible');
  if (!title || isInFront || Notification.permission !== 'granted') return;
  await self.registration.showNotification(title, { body, data: message });
}

async function openApp(notification) {
  notification.close();
  const pages = await listPages();
  // A click may bring one page to the front; which of them runs the app they know themselves.
  await (pages.length ? pages[0].focus() : self.clients.openWindow('/')).catch(() => undefined);
  if (notification.data) for (const page of pages) page.postMessage({ type: 'tapped', message: notification.data });
}
