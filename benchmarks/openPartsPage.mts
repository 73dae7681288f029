import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { bundleParts, bundlePlatform } from '../e2e/platform/bundle';
import { startFaultServer } from '../src/platform/contract/faultServer';

/**
 * A page with parts of the app and no screen: the platform, and the benchmark's own script when there is one. Below
 * "/edition/" the server has what `contentOf` gives.
 */
export async function openPartsPage(contentOf: (url: string) => Buffer | undefined, script?: string) {
  const files = new Map([...(await bundlePlatform()), ...(script ? await bundleParts({ page: script }) : [])]);
  const server = await startFaultServer(({ url = '/' }, response) => {
    const content = url.startsWith('/edition/') && contentOf(url);
    if (content) return response.setHeader('Cache-Control', 'no-store').end(content);
    const file = files.get(url);
    response.setHeader('Content-Type', file ? 'text/javascript' : 'text/html');
    response.end(file ?? '<script>globalThis.__name = (wrapped) => wrapped</script><script src="/page.js"></script>');
  });
  // A profile on the disk: a private window would keep its files in memory.
  const profile = mkdtempSync(join(tmpdir(), 'tidegram-benchmark-'));
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  });
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error));
  await page.goto(server.address);
  const close = async () => {
    await browser.close();
    server.stop();
    rmSync(profile, { recursive: true, force: true });
  };
  return { page, close };
}
