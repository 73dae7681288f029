// Takes the place of the bundler's own import(). What several later screens share has a script of its own, which the page
// names: it comes with the first of them, so that the first screen doesn't wait for it. The page also names the scripts
// that do without it.
const importNow = require('expo/internal/async-require-module');

const LONGEST_PAUSE = 30_000;
/** Milliseconds for the start page: the script itself may come meanwhile. */
const PATIENCE = 5000;
const LEFT_RELEASES = 'left-releases';

const sharedCode = () => globalThis.document?.querySelector('link[rel="shared-code"]');

const releaseOf = (page) => page.querySelector('script[defer][src*="/index-"]')?.getAttribute('src');

/**
 * After a new release, the parts of this one may be gone for good: then the app loads itself anew. Each release does so
 * only once in a tab, or servers that don't agree would send it to and fro.
 */
async function leaveFormerRelease() {
  const signal = AbortSignal.timeout(PATIENCE);
  const page = await fetch('/', { cache: 'no-cache', signal }).catch(() => caches.match('/'));
  const current = releaseOf(new DOMParser().parseFromString(await page.text(), 'text/html'));
  const own = releaseOf(document);
  const left = sessionStorage.getItem(LEFT_RELEASES) ?? '';
  if (!current || current === own || left.includes(own)) return;
  sessionStorage.setItem(LEFT_RELEASES, left + own);
  window.location.reload();
}

/** Who wants a script asks only once, and without it a screen, or all of the app, would be gone until the next start. */
async function insist(load, pause = 1000) {
  try {
    return await load();
  } catch (error) {
    // Code that has come, and fails, would fail again.
    if (error?.name !== 'AsyncRequireError') throw error;
    await leaveFormerRelease().catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, pause));
    return insist(load, Math.min(2 * pause, LONGEST_PAUSE));
  }
}

function importLater(id, paths, ...rest) {
  const load = () => importNow(id, paths, ...rest);
  const link = sharedCode();
  if (!link) return load();
  if (link.dataset.without.split(' ').includes(paths?.[id])) return insist(load);
  // The second time it is there already.
  return insist(() => globalThis.__loadBundleAsync(link.getAttribute('href')).then(load));
}

module.exports = Object.assign(importLater, importNow);
