import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Publisher, startPublisher } from '../../publisher/main';
import type { OpenWalk, WalkedApp } from '../app';
import { createHaste } from '../haste';
import { bundle } from './bundle';
import type { World } from './line';
import { type LoadApp, runApp } from './runApp';

/** The phone sleeps soon after the app was left. */
const AWAKE = 1000;

/** An issue of four spreads has room for a magazine, and loads fast. */
const MOST_PAGES = 8;

const morningOf = (day: string) => Date.parse(`${day}T07:00:00+01:00`);

/** As phones tell the app. */
const networks = {
  none: { type: 'none', isConnected: false, isInternetReachable: false },
  wifi: { type: 'wifi', isConnected: true, isInternetReachable: true },
  mobile: { type: 'cellular', isConnected: true, isInternetReachable: true },
} as const;

type Phone = typeof import('./phone');
type LoadPhone = Awaited<ReturnType<typeof bundle<Phone>>>;
type Parts = { newspaper: Publisher; loadPhone: LoadPhone; loadApp: LoadApp; firstDay: string };

/** Walks on Node: one newspaper, and one phone after the other. */
export async function prepareWalks(firstDay: string): Promise<{ openWalk: OpenWalk; stop(): Promise<void> }> {
  Object.assign(process.env, { TZ: 'Europe/Berlin', HUGO_USER: 'reader', HUGO_PASSWORD: 'secret' });
  const [newspaper, loadPhone, loadApp] = await Promise.all([
    startPublisher({ port: 0, host: '127.0.0.1', today: firstDay, mostPages: MOST_PAGES }),
    bundle<Phone>('phone.ts'),
    bundle<typeof import('./app')>('app/index.tsx', [
      '@/platform/keyValueStore',
      '@/platform/secureStorage',
      '@/platform/sql',
    ]),
  ]);
  const parts = { newspaper, loadPhone, loadApp, firstDay };
  return { openWalk: (server) => openWalk(server, parts), stop: newspaper.stop };
}

async function openWalk(server: keyof Publisher['ports'], parts: Parts): Promise<WalkedApp> {
  const { newspaper, loadPhone, loadApp, firstDay } = parts;
  const origin = `http://tidegram.localhost:${newspaper.ports[server]}`;
  const folder = mkdtempSync(join(tmpdir(), 'walk-'));
  const env = {
    ...process.env,
    TESTING_FOLDER: folder,
    // The app tells all that it does.
    ENABLE_TEST_IDS: 'true',
    REMOTE_CONFIG_URL: `${origin}/config/config.json`,
    EPAPER_TEST_URL: `${origin}/cache-test-object.html`,
  };
  const phone = loadPhone({}, {});
  // Its machinery takes a moment, which would come between the app's first steps.
  await phone.openSqlDatabase('ready');

  const world: World = { connection: 'wifi', isFull: false, haste: createHaste() };
  const lines: string[] = [];
  const thrown: string[] = [];
  const noteThrown = (error: unknown) => void thrown.push(String(error instanceof Error ? error.stack : error));
  process.on('uncaughtException', noteThrown).on('unhandledRejection', noteThrown);

  let now = morningOf(firstDay);
  let run: ReturnType<typeof runApp> | undefined;

  const walk: WalkedApp = {
    async start() {
      run = runApp({ loadApp, phone, world, env, now, log: (line) => void lines.push(line) });
      run.app.changeNetwork(networks[world.connection]);
      void run.app.open();
    },
    async close() {
      await walk.leave();
      run = undefined;
    },
    async leave() {
      run?.app.changeAppState('background');
      await walk.pass(AWAKE);
    },
    comeBack: async () => run?.app.changeAppState('active'),

    chooseEdition: async (title) => run?.app.shown.touch?.chooseEdition(title) === true,
    chooseDay: async (day) => run?.app.shown.touch?.chooseDay(day) === true,
    pull: async () => run?.app.shown.touch?.pull(),
    switchTab: async (place) => run?.app.shown.touch?.switchTab(place),
    logIn: async (name, password) => run?.app.shown.touch?.logIn(name, password) === true,
    logOut: async () => run?.app.shown.touch?.logOut() === true,

    allowMobileData: async (answer) => run?.app.shown.touch?.allowMobileData(answer),

    openEdition: async () => run?.app.shown.home?.open(),
    removeEdition: async () => run?.app.shown.home?.remove(),
    closeEdition: async () => run?.app.shown.reader?.close(),
    turnPages: async (count) => run?.app.shown.reader?.turn(count),
    bookmark: async () => run?.app.shown.reader?.bookmark(),
    turnDevice: async () => run?.app.turnDevice(),
    followLink: async (path) => run?.app.receiveLink(`tidegram://org.example.tidegram/${path}`),

    async setNetwork(connection) {
      world.connection = connection;
      // Another network is another line.
      run?.cut();
      run?.app.changeNetwork(networks[connection]);
    },
    async setFull(isFull) {
      world.isFull = isFull;
    },
    async setFault(fault) {
      world.fault = fault;
    },
    async turnTo(day) {
      now = Math.max(now, morningOf(day));
      run?.sleepUntil(now);
      await walk.desk('today', { day });
    },
    async desk(task, order) {
      const answer = await fetch(`http://127.0.0.1:${newspaper.ports.zarn}/_desk/${task}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(order),
      });
      if (!answer.ok) throw new Error(`The desk refused ${task}: ${await answer.text()}`);
    },
    async pass(time) {
      now += time;
      await run?.workUntil(now);
    },

    async look() {
      await run?.settle();
      const hidden = run?.app.shown.reader ? (['home'] as const) : undefined;
      return { ...(run?.app.shown ?? { tabs: [], bookmarks: [] }), hidden, thrown, hurried: world.haste.list() };
    },
    tell: () => lines.join('\n'),
    async end() {
      await walk.close();
      process.off('uncaughtException', noteThrown).off('unhandledRejection', noteThrown);
      rmSync(folder, { recursive: true, force: true });
    },
  };
  await walk.desk('reset', {});
  return walk;
}
