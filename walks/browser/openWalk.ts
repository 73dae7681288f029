/*
 * Walks the app in a real browser. prepareWalks starts one harness, and each openWalk resets its
 * newspaper and opens a new device, so walks on the same harness must not overlap. What the reader
 * does comes from createReader, which asks getPage for the page of the moment; the other methods
 * steer the network, the storage, the clock and the desk. Meanwhile, listeners on the context
 * gather log lines, errors and requests, which `look` and `tell` give out.
 */
import type { Page } from 'playwright-core';
import { Harness } from '../../e2e/harness/app';
import { setVisible } from '../../e2e/harness/visibility';
import { whenKept } from '../../e2e/harness/whenKept';
import type { BackendKind } from '../../publisher/http/types';
import type { WalkedApp } from '../app';
import { createHaste } from '../haste';
import { createReader } from './createReader';
import { readScreen, type Shown } from './readScreen';
import { createTime, HURRY } from './time';

/** The phone sleeps soon after the app was left. */
const AWAKE = 1000;
/**
 * With its offset, a day begins at the same moment whatever time zone the machine is in.
 */
const BREAKFAST = 'T07:00:00+01:00';

/** One newspaper and one browser, and any number of phones after each other. */
export async function prepareWalks(firstDay: string) {
  const harness = new Harness();
  await harness.start(firstDay);
  const openWalk = (server: BackendKind) => createWalk(server, harness, firstDay);
  return { openWalk, stop: () => harness.stop() };
}

/** An error in a timer reaches the console only. */
const isThrown = (text: string) => /^(Uncaught )?\w*Error\b/.test(text);

async function createWalk(server: BackendKind, harness: Harness, firstDay: string): Promise<WalkedApp> {
  await harness.desk('reset');
  await harness.openToAll();
  const now = new Date(firstDay + BREAKFAST);
  const context = await harness.newDevice({ now });
  const time = await createTime(context, now);
  const lines: string[] = [];
  const thrown: string[] = [];
  const haste = createHaste();
  let page: Page | undefined;
  let isKept = false;
  // Asked anew at each use, since every start brings another page. Between `close` and `start` it
  // throws.
  const getPage = () => {
    if (!page) throw new Error('The app is closed.');
    return page;
  };
  const note = (text: string) => void lines.push(`${new Date(time.now()).toISOString()} ${text}`);
  context.on('request', (request) => {
    const { pathname } = new URL(request.url());
    note(`asks: ${request.method()} ${pathname}`);
    haste.note(`${request.method()} ${pathname}`, time.now());
  });
  context.on('console', (line) => {
    note(line.text());
    if (isThrown(line.text())) thrown.push(line.text());
  });
  context.on('weberror', (error) => thrown.push(error.error().message));

  const walk: WalkedApp = {
    async start() {
      // The context outlives its pages, so what the app has stored is there again after a close.
      page = await context.newPage();
      await page.goto(harness.address(server));
      if (isKept) return;
      // A phone has an app before it is first started.
      await whenKept(page);
      isKept = true;
    },
    async close() {
      if (!page) return;
      // The app first learns that it is hidden and gets a second of its own time, before the page
      // goes.
      await walk.leave();
      await page.close();
      page = undefined;
    },
    async leave() {
      await setVisible(getPage(), 'hidden');
      await time.pass(AWAKE);
    },
    comeBack: () => setVisible(getPage(), 'visible'),
    ...createReader(getPage, time),

    async setNetwork(connection) {
      await context.setOffline(connection === 'none');
    },
    async setFull(isFull) {
      const answer = `async () => ({ quota: ${isFull ? 0 : 1e10}, usage: 0 })`;
      // Empty frames have no storage.
      const fill = `if (navigator.storage) navigator.storage.estimate = ${answer}`;
      // This reaches documents that are loaded later, and the evaluation below the one that is
      // open now.
      await context.addInitScript(fill);
      await page?.evaluate(fill);
    },
    async setFault(fault) {
      time.setSlow(fault?.path);
      await harness.clearFaults();
      // Time goes on while requests to the fault's path are open, so the wait is shortened: a
      // delay of 5000 goes to the desk as 100.
      if (fault) await harness.desk('faults', { ...fault, delay: fault.delay && fault.delay / HURRY });
    },
    async turnTo(day) {
      await time.sleepUntil(Date.parse(day + BREAKFAST));
      await walk.desk('today', { day });
    },
    desk: (task, order) => harness.desk(task, order),

    pass: time.pass,
    async look() {
      const shown: Shown = page ? await readScreen(page) : { tabs: [], bookmarks: [] };
      return { ...shown, thrown, hurried: haste.list() };
    },
    tell: () => lines.join('\n'),
    end: () => context.close(),
  };
  return walk;
}
