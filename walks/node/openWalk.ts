/*
 * Sets up the newspaper and the bundled programs once, and then opens walks that share them. A
 * walk holds what outlasts a run of the app: the folder, the phone's storage, the network, the
 * time and the log. `run` is the current run of the app, or undefined while it is closed. The
 * app's timers move on just in `pass`, so the app's longer work is started without waiting for it.
 * A walk must be ended with `end`, which takes away its folder and its listeners.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Publisher, startPublisher } from '../../publisher/main';
import type { OpenWalk, WalkedApp } from '../app';
import { createHaste } from '../haste';
import { bundle } from './bundle';
import { createReader } from './createReader';
import { findWrongFiles } from './findWrongFiles';
import type { World } from './line';
import { type LoadApp, runApp } from './runApp';
import { readScreens } from './screens';

/** The phone sleeps soon after the app was left. */
const AWAKE = 1000;

/** An issue of four spreads has room for a magazine, and loads fast. */
const MOST_PAGES = 8;

/**
 * The offset is fixed, so this is 06:00 UTC all year, and 08:00 in Berlin in summer.
 */
const morningOf = (day: string) => Date.parse(`${day}T07:00:00+01:00`);

/** As phones tell the app. */
const networks = {
  none: { type: 'none', isConnected: false, isInternetReachable: false },
  wifi: { type: 'wifi', isConnected: true, isInternetReachable: true },
  mobile: { type: 'cellular', isConnected: true, isInternetReachable: true },
} as const;

type Phone = typeof import('./phone');
/**
 * What `bundle` resolves to for the phone: a function that makes a fresh phone at each call.
 */
type LoadPhone = Awaited<ReturnType<typeof bundle<Phone>>>;
type Parts = { newspaper: Publisher; loadPhone: LoadPhone; loadApp: LoadApp; firstDay: string };

/** Walks on Node: one newspaper, and one phone after the other. */
export async function prepareWalks(firstDay: string): Promise<{ openWalk: OpenWalk; stop(): Promise<void> }> {
  // Comes first, because each walk copies `process.env` for its app.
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
  // Shared by all walks, which therefore have to follow one another: they change the same
  // newspaper.
  const parts = { newspaper, loadPhone, loadApp, firstDay };
  return { openWalk: (server) => openWalk(server, parts), stop: newspaper.stop };
}

async function openWalk(server: keyof Publisher['ports'], parts: Parts): Promise<WalkedApp> {
  const { newspaper, loadPhone, loadApp, firstDay } = parts;
  const origin = `http://tidegram.localhost:${newspaper.ports[server]}`;
  const folder = mkdtempSync(join(tmpdir(), 'walk-'));
  // One object for all runs of the walk. `update` changes it in place, so it must not be replaced.
  const env: Record<string, string | undefined> = {
    ...process.env,
    TESTING_FOLDER: folder,
    // The app tells all that it does.
    ENABLE_TEST_IDS: 'true',
    EPAPER_TEST_URL: `${origin}/cache-test-object.html`,
  };
  // Loaded apart from the app, so its storage survives when a run is dropped.
  let phone = loadPhone({}, {});
  // Its machinery takes a moment, which would come between the app's first steps.
  await phone.openSqlDatabase('ready');
  let version = 1;
  // Version 2 gives "2.0" and "/config/2_0/config.json", which `ask` turns back into the one
  // configuration there is.
  const update = () => {
    env.VERSION = `${version}.0`;
    env.REMOTE_CONFIG_URL = `${origin}/config/${version}_0/config.json`;
  };
  update();

  // The line and the files of each run read this same object, so a change reaches a running app at
  // once.
  const world: World = { connection: 'wifi', isFull: false, haste: createHaste() };
  const lines: string[] = [];
  const thrown: string[] = [];
  const noteThrown = (error: unknown) => void thrown.push(String(error instanceof Error ? error.stack : error));
  // With these listeners an error of the app doesn't end Node, but is kept for `look`.
  process.on('uncaughtException', noteThrown).on('unhandledRejection', noteThrown);

  // The walk's time goes on while no app runs, and is where the next run's clock starts.
  let now = morningOf(firstDay);
  let run: ReturnType<typeof runApp> | undefined;
  let isInFront = false;

  /** The process, without a screen. */
  function wake() {
    // Within `wake` this name hides Node's own `process`.
    const process = runApp({ loadApp, phone, world, env, now, log: (line) => void lines.push(line) });
    // A new run knows nothing of the network yet, even if it changed long ago.
    process.app.changeNetwork(networks[world.connection]);
    return process;
  }

  // The methods call each other through `walk`, also those of the reader, whose `pass` is the one
  // below.
  const walk: WalkedApp = {
    async start() {
      // A push message may have woken it.
      run ??= wake();
      run.app.changeAppState('active');
      isInFront = true;
      // Waiting here could last forever, as the app's timers stand still until `pass` is called.
      void run.app.open();
    },
    async close() {
      // Leaving first gives the app its second in the background to finish its work. After that
      // nobody moves its clock.
      await walk.leave();
      run = undefined;
    },
    async update() {
      version += 1;
      update();
    },
    async replacePhone() {
      // Files and storage go, while version, network and time stay as they are.
      run = undefined;
      rmSync(folder, { recursive: true, force: true });
      phone = loadPhone({}, {});
      await phone.openSqlDatabase('ready');
    },
    async leave() {
      isInFront = false;
      run?.app.changeAppState('background');
      await walk.pass(AWAKE);
    },
    async comeBack() {
      isInFront = true;
      run?.app.changeAppState('active');
    },

    ...createReader(
      () => run?.app,
      (time) => walk.pass(time),
    ),

    async setNetwork(connection) {
      // Set before the cut, so that what the app asks again afterwards already meets the new
      // network.
      world.connection = connection;
      // Another network is another line.
      run?.cut();
      run?.app.changeNetwork(networks[connection]);
    },
    async setFull(isFull) {
      world.isFull = isFull;
    },
    async setFault(fault) {
      // Looked at when a request is sent, so those on their way keep the answer they were to get.
      world.fault = fault;
    },
    async turnTo(day) {
      // Time doesn't run backwards, even if it is already later than seven on that day.
      now = Math.max(now, morningOf(day));
      // Timers missed in the meantime run at the next `pass`. An interval of a minute runs once
      // then, not once for each minute of the night.
      run?.sleepUntil(now);
      await walk.desk('today', { day });
    },
    async announce(day) {
      const data = {
        content_available: '1',
        pubday: day,
        epaperDate: day,
        paper: 'morgenglocke',
        tenant: 'kuestenpresse',
      };
      // Android tells a running app that is in front, and has the others work on it without a screen.
      run ??= wake();
      if (isInFront) return run.app.deliver({ data });
      run.app.changeAppState('background');
      void run.app.receiveInBackground({ data });
    },
    async desk(task, order) {
      // Goes straight to the newspaper, so it works while the phone is offline or a fault is set.
      const answer = await fetch(`http://127.0.0.1:${newspaper.ports.zarn}/_desk/${task}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(order),
      });
      if (!answer.ok) throw new Error(`The desk refused ${task}: ${await answer.text()}`);
    },
    async pass(time) {
      // Also without a run, so that an app started later finds the later time.
      now += time;
      await run?.workUntil(now);
    },

    async look() {
      // Otherwise the screen could be read in the middle of a change.
      await run?.settle();
      const { tabs, bookmarks } = run?.app.shown ?? { tabs: [], bookmarks: [] };
      return { tabs, bookmarks, ...readScreens(run?.app), thrown, hurried: world.haste.list() };
    },
    async checkFiles() {
      await run?.settle();
      return run ? findWrongFiles(run.app) : [];
    },
    tell: () => lines.join('\n'),
    async end() {
      // The listeners are taken off after this, so that errors from the last second are still
      // caught.
      await walk.close();
      process.off('uncaughtException', noteThrown).off('unhandledRejection', noteThrown);
      rmSync(folder, { recursive: true, force: true });
    },
  };
  // The newspaper may still be as the walk before left it, so this precedes the changes below.
  await walk.desk('reset', {});
  // Readers without access may turn to every page, and no ad comes between.
  const merge = { previewOptions: { pageCount: 99, showArticle: true }, globalPurchase: { interstitials: null } };
  await walk.desk('documents', { path: '/config/config.json', merge });
  return walk;
}
