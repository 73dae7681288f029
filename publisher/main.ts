import { readdirSync, statSync } from 'node:fs';
import { readdir, rm } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { createApplication } from './application';
import { greeting } from './greeting';
import { type BackendKind, backendKinds } from './http/types';

export type PublisherOptions = {
  /** The maker's server listens here, the other backends on the next ports. 0 takes free ones. */
  port: number;
  host: string;
  /** YYYY-MM-DD; without it the paper follows the real date. */
  today?: string;
  /** The built app. */
  webRoot?: string;
  /** Where drawn pages are kept. */
  cacheDir?: string;
  /** The account that the Hugo token must carry. Without it, the one of the build values. */
  hugoAccount?: { user?: string; password?: string };
  /** New readers are welcomed before they see the paper. */
  hasWelcome?: boolean;
  /** Thinner issues load faster. */
  mostPages?: number;
};

export type Publisher = { ports: Record<BackendKind, number>; stop(): Promise<void> };

const root = resolve(__dirname, '..');
const defaultCache = join(root, '.cache/publisher');
const DAY = 86_400_000;

/** Pages drawn by older code are no longer this paper's pages. */
function lastEdited(): Date {
  const names = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  return new Date(Math.max(...names.map((name) => statSync(join(__dirname, name)).mtimeMs)));
}

/** Every change of the sources begins a new folder. The day's older ones stay: their servers may still run. */
async function removeOldPages(current: string): Promise<void> {
  const names = await readdir(defaultCache).catch(() => []);
  const old = names.filter((name) => name !== current && Number.parseInt(name, 36) < Date.now() - DAY);
  await Promise.all(old.map((name) => rm(join(defaultCache, name), { recursive: true, force: true })));
}

const listen = (server: Server, port: number, host: string) =>
  new Promise<number>((done, failed) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      failed(isTaken ? new Error(`Port ${port} is in use: end the program that uses it, or choose another.`) : error);
    });
    server.listen(port, host, () => done((server.address() as AddressInfo).port));
  });

export async function startPublisher(options: PublisherOptions): Promise<Publisher> {
  const { port, host, today, hugoAccount, mostPages } = options;
  const edited = lastEdited();
  const version = edited.getTime().toString(36);
  const application = createApplication({
    edited,
    today,
    webRoot: options.webRoot ?? join(root, 'dist/web'),
    // Archives of thin issues have the names of whole ones.
    cacheDir: join(options.cacheDir ?? defaultCache, version, String(mostPages ?? 'whole')),
    hasWelcome: options.hasWelcome,
    mostPages,
    hugoAccount: hugoAccount ?? { user: process.env.HUGO_USER, password: process.env.HUGO_PASSWORD },
  });
  const servers = backendKinds.map((kind) => createServer((message, response) => application(kind, message, response)));
  const stop = async () => {
    for (const server of servers) server.closeAllConnections();
    await Promise.all(servers.map((server) => new Promise((done) => server.close(done))));
  };
  try {
    const taken = await Promise.all(
      servers.map((server, index) => listen(server, port === 0 ? 0 : port + index, host)),
    );
    const ports = Object.fromEntries(backendKinds.map((kind, index) => [kind, taken[index]]));
    removeOldPages(version).catch((error) => console.warn(`Could not remove old pages: ${error}`));
    return { ports: ports as Publisher['ports'], stop };
  } catch (error) {
    await stop();
    throw error;
  }
}

async function run(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '8080' },
      host: { type: 'string', default: '127.0.0.1' },
      today: { type: 'string' },
      cache: { type: 'string' },
      app: { type: 'string' },
      welcome: { type: 'boolean' },
    },
  });
  const { host, today, cache } = values;
  const port = Number(values.port);
  if (!Number.isInteger(port) || port < 0 || port > 65533) {
    throw new Error(`"${values.port}" is not a port: choose a number like 9000.`);
  }
  const { ports } = await startPublisher({ port, host, today, cacheDir: cache, hasWelcome: values.welcome });
  console.log(greeting(ports, values.app));
}

if (require.main === module) {
  run().catch((error) => {
    console.error(error instanceof Error ? error.message : error);
    process.exitCode = 1;
  });
}
