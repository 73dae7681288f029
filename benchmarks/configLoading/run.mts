/*
 * Measures how long loading a configuration blocks the thread at a stretch, not only how long it
 * takes in all. A child process serves the files, so its work doesn't count. A timer that ticks
 * all the while notes the longest gap between two ticks during each step. The steps run in order
 * on one store: the include files follow the configuration, and the last two repeat the first two.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { DownloadRow } from '@/files/downloadDatabase';

// How long a big configuration holds up the interface at a time: npm run bench -- configLoading
const ALLOWED_MS = 100;

const folder = mkdtempSync(join(tmpdir(), 'tidegram-'));
// Has to be set before the app's modules are loaded. Static imports would run ahead of this line,
// hence the awaited ones below.
process.env.TESTING_FOLDER = folder;
const server = fork(join(import.meta.dirname, 'server.mts'));
/**
 * The server's only message is its port, sent once it listens.
 */
const [port] = await once(server, 'message');

const { keyValueStore } = await import('@/platform/keyValueStore');
const { secureStorage } = await import('@/platform/secureStorage');
const { configureStore } = await import('@/store/configureStore');
const { setLoadConfigUrl } = await import('@/store/slices/config');
const { loadRemoteConfig } = await import('@/config/loading/loadRemoteConfig');
const { resolveConfigIncludes } = await import('@/config/loading/resolveConfigIncludes');
const { db } = await import('@/files/downloadDatabase');
await import('@/config/formats/remoteConfig');
await fetch(`http://127.0.0.1:${port}/include0.json`);

const { store } = configureStore({ keyValueStore, secureStorage });

let last = 0;
let longest = 0;
// Without a delay Node ticks about every millisecond, so a gap of 80 ms means that something held
// the thread for about that long.
setInterval(() => {
  longest = Math.max(longest, performance.now() - last);
  last = performance.now();
});

async function measure(name: string, work: () => Promise<unknown>): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 500));
  // Reset after the pause, so that what the step before left behind isn't charged to this one.
  longest = 0;
  const start = performance.now();
  await work();
  // Lets the timer tick once more. Otherwise a block at the very end of the work would go
  // unnoticed.
  await new Promise((resolve) => setTimeout(resolve, 5));
  const verdict = longest < ALLOWED_MS ? 'good' : 'TOO LONG';
  const total = performance.now() - start;
  console.log(`${name}: ${total.toFixed(0)} ms, at most ${longest.toFixed(0)} ms at a time (${verdict})`);
  if (longest >= ALLOWED_MS) process.exitCode = 1;
}

store.dispatch(setLoadConfigUrl(`http://127.0.0.1:${port}/config.json`));

// On Node SQLite would work on the thread that is measured, which it never does in the app.
const rows = new Map<string, DownloadRow>();
Object.assign(db, {
  fileInfo: async (url: string) => rows.get(url),
  modifyFileInDatabase: async (row: DownloadRow) => void rows.set(row.url, row),
  renewDownload: async () => {},
});

await measure('first configuration', () => store.dispatch(loadRemoteConfig(true)));
await measure('include files', () => store.dispatch(resolveConfigIncludes(true)));
await measure('unchanged configuration', () => store.dispatch(loadRemoteConfig(true)));
await measure('unchanged include files', () => store.dispatch(resolveConfigIncludes(true)));
rmSync(folder, { recursive: true });
server.kill();
// The timer would keep the process alive. Without an argument, the exit code set by a failed step
// stays.
process.exit();
