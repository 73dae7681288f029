import { buildWeb } from './buildWeb.mjs';
import { chromium } from './chromium.mjs';
import { bin, run } from './run.mjs';

const servers = ['zarn', 'hugo', 'fcms'];

/** Walks on each kind of server at the same time, unless one is chosen. In a browser, they are those of the built app. */
export async function walk({ server, browser, ...options }) {
  const env = browser ? { CHROMIUM: chromium() } : {};
  const built = browser ? await buildWeb({ ENABLE_TEST_IDS: 'true' }) : undefined;
  if (built?.code) return built;
  const chosen = server ? [server] : servers;
  const given = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
  if (browser) given.push('--browser');
  const results = await Promise.all(
    chosen.map((one) => run(bin('tsx'), ['walks/main.ts', '--server', one, ...given], { env, show: true })),
  );
  return { code: Math.max(...results.map(({ code }) => code)), output: results.map(({ output }) => output).join('') };
}
