import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Browser, Page } from 'playwright-core';

const root = join(import.meta.dirname, '../..');

type Values = Record<string, unknown>;
type Message = { type: string; data: { uid: string; actionId: string; args: unknown[] } };

/** The screen of a phone, and how its web views may read files. */
export const phone = { viewport: { width: 412, height: 780 }, deviceScaleFactor: 2, isMobile: true, hasTouch: true };
export const browserArgs = ['--no-sandbox', '--allow-file-access-from-files'];

/** Gives a page what Expo's web view gives it to talk with the app (`DomWebView.kt`). `start` is asked for as it begins. */
export async function addBridge(page: Page, start: string, onMessage: (text: string) => void) {
  await page.exposeFunction('postToApp', onMessage);
  await page.addInitScript({
    content: `window.ReactNativeWebView = {
      postMessage: (text) => void postToApp(text),
      injectedObjectJson: () => ${JSON.stringify(start)},
    };`,
  });
}

/**
 * A component with "use dom" as a device shows it: the files of `scripts/lib/buildAndroid.mjs`, opened as files, with
 * the app's side of Expo's web view (`webview-wrapper.tsx`) played here. Functions among the
 * values are what the component may call. `setUp` is a script that runs before all others.
 */
export async function openPackedFrame(browser: Browser, component: string, values: Values, setUp = '') {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  if (setUp) await page.addInitScript({ content: setUp });
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  let current = values;

  /** A script that finds no page, or one that isn't listening yet, is lost. */
  const tell = (detail: unknown) =>
    page
      .evaluate((told) => void window.dispatchEvent(new CustomEvent('$$dom_event', { detail: told })), detail)
      .catch(() => undefined);

  const marshal = () => {
    const entries = Object.entries(current);
    const names = entries.filter(([, value]) => typeof value === 'function').map(([name]) => name);
    return { names, props: Object.fromEntries(entries.filter(([name]) => !names.includes(name))) };
  };

  /** Gives the component other values, as a new render of its parent does. */
  const update = async (next: Values) => {
    current = { ...current, ...next };
    await tell({ type: '$$props', data: marshal() });
  };

  const start = JSON.stringify({ EXPO_DOM_HOST_OS: 'android', initialProps: marshal() });
  await addBridge(page, start, async (text) => {
    const { type, data }: Message = JSON.parse(text);
    if (type !== '$$native_action') return;
    const { uid, actionId, args } = data;
    const action = current[actionId];
    const outcome = await Promise.resolve()
      .then(() => (typeof action === 'function' ? action(...args) : Promise.reject(new Error(`No ${actionId}`))))
      .then(
        (result) => ({ result }),
        ({ message }: Error) => ({ error: { message } }),
      );
    await tell({ type: '$$native_action_result', data: { uid, actionId, ...outcome } });
  });

  // The bundler names the page of a component after its file.
  const name = createHash('md5')
    .update(pathToFileURL(join(root, component)).href)
    .digest('hex');
  const loading = page.goto(pathToFileURL(join(root, `dist/android/www.bundle/${name}.html`)).href);
  return { page, errors, update, loading, close: () => context.close() };
}

/** Waits for something that the component tells the app. */
export function createSignal<Value>() {
  const told: Value[] = [];
  const waiting: (() => void)[] = [];
  return {
    told,
    tell(value: Value) {
      told.push(value);
      for (const goOn of waiting.splice(0)) goOn();
    },
    async atLeast(count: number): Promise<Value[]> {
      while (told.length < count) await new Promise<void>((resolve) => waiting.push(resolve));
      return told;
    },
  };
}

/** Colours of the page on show: a white or transparent canvas has one. To be evaluated in a frame's page. */
export const countColours = () => {
  const canvas = document.querySelector('canvas');
  const data = canvas?.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data ?? [];
  const colours = new Set<number>();
  for (let i = 0; i < data.length; i += 400) colours.add(((data[i] ?? 0) << 8) + (data[i + 1] ?? 0));
  return colours.size;
};
