import { createRequire } from 'node:module';
import { buildWeb } from '../scripts/lib/buildWeb.mjs';

// The newspaper looks for its files beside its own, which only code that is required can do.
const { Harness }: typeof import('../e2e/harness/app') = createRequire(import.meta.url)('../e2e/harness/app');

/** The built app with the sample newspaper and a browser. Without a day, the newspaper follows the real date. */
export async function startApp(today?: string) {
  const build = await buildWeb({ ENABLE_TEST_IDS: 'true' });
  if (build.code !== 0) throw new Error(build.output);
  const app = new Harness();
  await app.start(today);
  return app;
}
