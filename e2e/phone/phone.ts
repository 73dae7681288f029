import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestContext } from 'node:test';
import type { Browser, Page } from 'playwright-core';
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

let manifest: Promise<string> | undefined;

/** A new phone on which the app was built for a newspaper, as the README says. */
export async function createPhone(harness: Harness): Promise<Phone> {
  findLocalHosts();
  // Where the newspaper's readers live.
  process.env.TZ = 'Europe/Berlin';
  manifest ??= readManifest({ REMOTE_CONFIG_URL: `${harness.address()}/config/config.json` });
  const folder = await mkdtemp(join(tmpdir(), 'tidegram-phone-'));
  return new Phone(`${folder}/`, await manifest, harness.browser);
}

/**
 * The same for a test. The phone is gone when that ends, and it fails if the app has thrown anything or wanted something
 * unknown of its native side.
 */
export async function buyPhone(t: TestContext, harness: Harness): Promise<Phone> {
  const phone = await createPhone(harness);
  t.after(async () => {
    await phone.discard();
    if (!('passed' in t) || t.passed !== true) for (const line of phone.log.slice(-SHOWN_LINES)) t.diagnostic(line);
    assert.deepEqual(phone.faults, []);
  });
  return phone;
}

/** A phone with one app, and what its owner does with it. */
export class Phone {
  /** To be changed while the app is closed. */
  hasNetwork = true;
  /** What must not happen. */
  readonly faults: string[] = [];
  /** What the app has written to the console. */
  readonly log: string[] = [];
  /** Titles of the notifications that the app has shown. */
  readonly notifications: string[] = [];
  /** What the secure storage keeps. */
  readonly secrets = new Map<string, string>();
  private running?: RunningApp;

  constructor(
    /** Where the app's files lie, with a slash at the end. */
    readonly folder: string,
    /** The app's configuration, as the build has packed it. */
    readonly manifest: string,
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

  /** Opens the app, through a link if one is given. */
  async open(link?: string): Promise<void> {
    const { app } = await this.start({ link });
    app.call('AppRegistry', 'runApplication', 'main', { initialProps: {}, rootTag: 1, fabric: true });
  }

  /** Leaves the app, which Android ends as soon as it has stored what it has to. */
  async leave(): Promise<void> {
    const { running } = this;
    if (!running) return;
    this.running = undefined;
    running.app.call('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', { app_state: 'background' });
    await nextTurn();
    running.app.end();
    await running.device.webViews.close();
  }

  async discard(): Promise<void> {
    await this.leave();
    // A download may still be writing there.
    await rm(this.folder, { recursive: true, maxRetries: 10 });
  }

  /** Hands the closed app a push message, and lets it run until it has done with it. */
  async receive(message: Record<string, string>): Promise<void> {
    const { app, device } = await this.start({ isAsleep: true });
    app.call('AppRegistry', 'startHeadlessTask', 1, PUSH_TASK, message);
    await this.until('the end of the task', () => device.finishedTasks.includes(1));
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
