import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { after, afterEach, before, type TestContext } from 'node:test';
import { type Browser, type BrowserContext, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { JournalEntry } from '../../publisher/desk/journal';
import type { BackendKind } from '../../publisher/http/types';
import { type Publisher, startPublisher } from '../../publisher/main';

const sizes = {
  phone: { viewport: { width: 412, height: 915 }, deviceScaleFactor: 2, isMobile: true, hasTouch: true },
  tablet: { viewport: { width: 1280, height: 800 }, deviceScaleFactor: 1, isMobile: true, hasTouch: true },
} satisfies Record<string, BrowserContextOptions>;

export type AppOptions = {
  size?: keyof typeof sizes;
  backend?: BackendKind;
  colorScheme?: 'light' | 'dark';
  locale?: string;
  /** What the app and the newspaper take for now; timers still run. */
  now?: Date;
  /** Opened instead of the start page. */
  path?: string;
};

const SHOWN_REQUESTS = 60;
/** Each start asks for hundreds of these. */
const appFiles = /^\/(_expo|assets|pdfjs|config\/(icons|fonts))\//;
/** Longer than any test takes. Then the device goes, and with it whatever waits for an answer of its pages for ever. */
const LIFETIME = 240_000;

export const testNow = new Date('2027-01-15T09:00:00+01:00');

/** The browser and the newspaper of a test file, which begin and end with it. Each test finds the desk in order. */
export function setUpHarness(): Harness {
  const harness = new Harness();
  before(() => harness.start(testNow.toISOString().slice(0, 10)));
  afterEach(() => harness.desk('reset'));
  after(() => harness.stop());
  return harness;
}

/** One browser and one newspaper; each test opens apps of its own with empty storage. */
export class Harness {
  /** What the newspaper was asked until its desk was last put in order. */
  private asked: string[] = [];

  browser!: Browser;
  publisher!: Publisher;

  /** Without a day, the newspaper follows the real date. */
  async start(today?: string): Promise<void> {
    [this.browser, this.publisher] = await Promise.all([
      chromium.launch({
        executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
        // The second is for the Android app's web views, which read its files.
        args: ['--autoplay-policy=no-user-gesture-required', '--allow-file-access-from-files'],
      }),
      startPublisher({
        port: 0,
        host: '127.0.0.1',
        today,
        webRoot: process.env.WEB_ROOT,
      }),
    ]);
  }

  async stop(): Promise<void> {
    await this.browser.close();
    await this.publisher.stop();
  }

  address(backend: BackendKind = 'zarn'): string {
    return `http://tidegram.localhost:${this.publisher.ports[backend]}`;
  }

  /** Has the newspaper misbehave or change, as its desk allows: `desk('faults', { path: 'config', status: 503 })`. */
  async desk(task: string, order: object = {}): Promise<void> {
    if (task === 'reset') this.asked = await this.listRequests();
    const answer = await fetch(this.deskAddress(task), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(order),
    });
    if (!answer.ok) throw new Error(`The desk refused ${task}: ${await answer.text()}`);
  }

  /** The newspaper is well again; what else has changed stays. */
  async clearFaults(): Promise<void> {
    await fetch(this.deskAddress('faults'), { method: 'DELETE' });
  }

  private deskAddress(task: string): string {
    return `http://127.0.0.1:${this.publisher.ports.zarn}/_desk/${task}`;
  }

  /** What the desk has noted: `read('analytics')`. */
  async read<Notes>(task: string): Promise<Notes> {
    return (await fetch(this.deskAddress(task))).json();
  }

  /** What the newspaper was asked since the desk was last put in order, where the address has this part. */
  requests(path = ''): Promise<JournalEntry[]> {
    return this.read(`requests?path=${encodeURIComponent(path)}`);
  }

  private async listRequests(): Promise<string[]> {
    return (await this.requests())
      .filter(({ path, status }) => !appFiles.test(path) || (status ?? 500) >= 400)
      .map(({ at, method, path, status = 'unanswered' }) => `${at.slice(14, 23)} ${method} ${path}: ${status}`);
  }

  /** Lets everybody read these many pages with their articles. No full-page ad gets in the way. */
  async openToAll(pageCount = 99): Promise<void> {
    const merge = { previewOptions: { pageCount, showArticle: true }, globalPurchase: { interstitials: null } };
    await this.desk('documents', { path: '/config/config.json', merge });
  }

  /** A fresh device, for whoever gives it back. */
  async newDevice(options: AppOptions = {}): Promise<BrowserContext> {
    const context = await this.browser.newContext({
      ...sizes[options.size ?? 'phone'],
      locale: options.locale ?? 'de-DE',
      timezoneId: 'Europe/Berlin',
      colorScheme: options.colorScheme ?? 'light',
    });
    context.setDefaultTimeout(30_000);
    // Files get their times from the computer. On another day than the app's, it would take new ones for old.
    await context.addInitScript(
      (ahead) => {
        const read = Object.getOwnPropertyDescriptor(File.prototype, 'lastModified')?.get;
        Object.defineProperty(File.prototype, 'lastModified', {
          get() {
            return read?.call(this) + ahead;
          },
        });
      },
      (options.now ?? testNow).getTime() - Date.now(),
    );
    return context;
  }

  /**
   * A fresh device, which is gone when the test ends. When the test fails, its pages are photographed and the last
   * requests to the newspaper are listed.
   */
  async device(t: TestContext, options: AppOptions = {}): Promise<BrowserContext> {
    const context = await this.newDevice(options);
    await context.clock.setSystemTime(options.now ?? testNow);
    const end = setTimeout(() => void context.close(), LIFETIME);
    t.after(async () => {
      clearTimeout(end);
      if (!('passed' in t) || t.passed !== true) {
        await keepPictures(context, t.name);
        for (const line of [...this.asked, ...(await this.listRequests())].slice(-SHOWN_REQUESTS)) t.diagnostic(line);
      }
      await context.close();
    });
    return context;
  }

  /** The app on a fresh device. */
  async open(t: TestContext, options: AppOptions = {}): Promise<Page> {
    const context = await this.device(t, options);
    const page = await context.newPage();
    await page.goto(this.address(options.backend) + (options.path ?? '/'));
    return page;
  }
}

async function keepPictures(context: BrowserContext, name: string): Promise<void> {
  const folder = join('dist', 'e2e');
  mkdirSync(folder, { recursive: true });
  const file = name.replace(/[^\p{L}\d]+/gu, '-');
  for (const [index, page] of context.pages().entries()) {
    await page.screenshot({ path: join(folder, `${file}-${index + 1}.png`) }).catch(() => undefined);
  }
}
