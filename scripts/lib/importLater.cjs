// Takes the place of the bundler's own import(). What several later screens share has a script of its own, which the page
// names: it comes with the first of them, so that the first screen doesn't wait for it.
const importNow = require('expo/internal/async-require-module');

const sharedScript = () =>
  globalThis.document?.querySelector('link[rel="shared-code"]')?.getAttribute('href') ?? undefined;

function importLater(...place) {
  const path = sharedScript();
  // The second time it is there already.
  return path ? globalThis.__loadBundleAsync(path).then(() => importNow(...place)) : importNow(...place);
}

module.exports = Object.assign(importLater, importNow);
