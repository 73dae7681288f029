import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestContext } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import type { BackendKind } from '../../publisher/http/types';
import { type Harness, testNow } from '../harness/app';
import { phone as look } from '../packed/packedFrame';
import { findLocalHosts } from './native/localhost';
import { readManifest } from './native/manifest';
import { namesOf, press } from './screen/press';
import { createScreen, textOf, type View } from './screen/screen';
import { createWebViews } from './screen/webViews';
import { type RunningApp, startApp } from './startApp';

/** Milliseconds in which the app shows what it is expected to show. */
const PATIENCE = 30_000;
/** The name under which the app registers what it does with a push message (`native/push/common/PushJob.kt`). */
const PUSH_TASK = 'ReactNativeFirebaseMessagingHeadlessTask';
const SHOWN_LINES = 60;

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const manifests = new Map<string, Promise<string>>();

/** The app as it was built for the newspaper at this address, in the way of the README. */
function buildFor(address: string): Promise<string> {
  const manifest = manifests.get(address) ?? readManifest({ REMOTE_CONFIG_URL: `${address}/config/config.json` });
  manifests.set(address, manifest);
  return manifest;
}

/** A new phone with the app of a newspaper. */
export async function createPhone(harness: Harness, backend?: BackendKind): Promise<Phone> {
  findLocalHosts();
  // Where the newspaper's readers live.
  process.env.TZ = 'Europe/Berlin';
  const folder = await mkdtemp(join(tmpdir(), 'tidegram-phone-'));
  return new Phone(`${folder}/`, await buildFor(harness.address(backend)), harness.browser);
}

/**
 * The same for a test. The phone is gone when that ends, and it fails if the app has thrown anything or wanted something
 * unknown of its native side.
 */
export async function buyPhone(t: TestContext, harness: Harness, backend?: BackendKind): Promise<Phone> {
  const phone = await createPhone(harness, backend);
  t.after(async () => {
    await phone.discard();
    if (!('passed' in t) || t.passed !== true) for (const line of phone.log.slice(-SHOWN_LINES)) t.diagnostic(line);
    assert.deepEqual(phone.faults, []);
  });
  return phone;
}

/** A phone with one app, and what its owner does with it. */
export class Phone {
  /** To be changed while the app isn't in front. */
  network: 'wifi' | 'cellular' | 'none' = 'wifi';
  /** What must not happen. */
  readonly faults: string[] = [];
  /** What the app has written to the console. */
  readonly log: string[] = [];
  /** Titles of the notifications that the app has shown. */
  readonly notifications: string[] = [];
  /** What the secure storage keeps. */
  readonly secrets = new Map<string, string>();
  private running?: RunningApp;
  /** The number under which React Native draws the app's activity, while there is one. */
  private activity?: number;
  private lastActivity = 1;
  /** How many messages have woken the app. */
  private tasks = 0;

  constructor(
    /** Where the app's files lie, with a slash at the end. */
    readonly folder: string,
    /** The app's configuration, as the build has packed it. */
    public manifest: string,
    private readonly browser: Browser,
  ) {}

  fail(fault: string): void {
    if (!this.faults.includes(fault)) this.faults.push(fault);
  }

  /** Runs the app's script, which draws nothing by itself. */
  async start({ link = null, isAsleep = false }: { link?: string | null; isAsleep?: boolean } = {}) {
    await this.leave();
    const screen = await createScreen(look.viewport);
    const webViews = await createWebViews(this.browser, screen);
    this.running = startApp({ phone: this, screen, webViews, link, isAsleep }, testNow.getTime() - Date.now());
    return this.running;
  }

  /** Installs a new version of the app, which asks for its configuration at another address. */
  async update(address: string): Promise<void> {
    await this.leave();
    this.manifest = await buildFor(address);
  }

  /** Opens the app, through a link if one is given. If Android still has it in memory, it goes on. */
  async open(link?: string): Promise<void> {
    if (this.running && link) this.running.device.emit('url', { url: link });
    const { app, device } = this.running ?? (await this.start({ link }));
    if (device.isAsleep) {
      device.isAsleep = false;
      device.wakes.tell();
      device.emit('appStateDidChange', { app_state: 'active' });
    }
    if (this.activity) return;
    device.link = link ?? null;
    this.activity = this.lastActivity += 10;
    app.call('AppRegistry', 'runApplication', 'main', { initialProps: {}, rootTag: this.activity, fabric: true });
  }

  /** Looks at something else. Android keeps the app in memory. */
  putAside(): void {
    if (!this.running) return;
    this.running.device.isAsleep = true;
    this.running.device.emit('appStateDidChange', { app_state: 'background' });
  }

  /** Android ends the app's activity, as it may while the reader looks at something else, but not the app. */
  endActivity(): void {
    this.putAside();
    if (this.activity) this.running?.app.stopSurface(this.activity);
    this.activity = undefined;
  }

  /** Leaves the app, which Android ends as soon as it has stored what it has to. */
  async leave(): Promise<void> {
    const { running } = this;
    if (!running) return;
    this.putAside();
    this.running = undefined;
    this.activity = undefined;
    await nextTurn();
    running.app.end();
    await running.device.webViews.close();
  }

  async discard(): Promise<void> {
    await this.leave();
    // A download may still be writing there.
    await rm(this.folder, { recursive: true, maxRetries: 10 });
  }

  /** Hands the app a push message while it isn't in front, and lets it run until it has done with it. */
  async receive(message: Record<string, string>, meanwhile?: () => Promise<void>): Promise<void> {
    const { app, device } = this.running ?? (await this.start({ isAsleep: true }));
    const task = ++this.tasks;
    app.call('AppRegistry', 'startHeadlessTask', task, PUSH_TASK, message);
    await meanwhile?.();
    await this.until('the end of the task', () => device.finishedTasks.includes(task));
    // `PushJob.kt` ends what it has started, unless the reader has opened it.
    if (!this.activity) await this.leave();
  }

  /** Waits for what `look` finds. */
  async until<Found>(what: string, look: () => Found | Promise<Found>): Promise<NonNullable<Found>> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await pause(20)) {
      assert.deepEqual(this.faults, []);
      const found = await look();
      if (found) return found;
    }
    return assert.fail(`There is no ${what}. On the screen: ${this.texts().join(' | ')}`);
  }

  private views(): View[] {
    return [...(this.running?.device.screen.shown() ?? [])];
  }

  texts(): string[] {
    return this.views()
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);
  }

  /** Waits for a text, or a button of this name; a part of it is enough when it's given as an expression. */
  see(name: string | RegExp): Promise<View> {
    const isMeant = (text: string) => (typeof name === 'string' ? text === name : name.test(text));
    return this.until(String(name), () => this.views().find((view) => namesOf(view).some(isMeant)));
  }

  async press(name: string | RegExp): Promise<void> {
    const view = await this.see(name);
    if (this.running) press(this.running.device.screen, view);
  }

  /** Whether the app has stored this file. */
  has(file: string): boolean {
    return existsSync(join(this.folder, 'files', file));
  }

  /** The address of what is playing. */
  get sound(): string | undefined {
    return this.running?.device.sound;
  }

  /** The pages in the app's web views. */
  async webPages(): Promise<Page[]> {
    return (await this.running?.device.webViews.pages()) ?? [];
  }
}
