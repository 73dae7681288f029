// Takes the place of the bundler's own import(). What several later screens share has a script of its own, which the page
// names: it comes with the first of them, so that the first screen doesn't wait for it. The page also names the scripts
// that do without it.
const importNow = require('expo/internal/async-require-module');

const sharedCode = () => globalThis.document?.querySelector('link[rel="shared-code"]');

function importLater(id, paths, ...rest) {
  const link = sharedCode();
  if (!link || link.dataset.without.split(' ').includes(paths?.[id])) return importNow(id, paths, ...rest);
  // The second time it is there already.
  return globalThis.__loadBundleAsync(link.getAttribute('href')).then(() => importNow(id, paths, ...rest));
}

module.exports = Object.assign(importLater, importNow);
