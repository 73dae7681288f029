import { createHash } from 'node:crypto';
import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { copyPdfFiles } from './copyPdfFiles.cjs';
import { filesBelow, stateOfInputs } from './inputs.mjs';
import { root } from './install.mjs';
import { bin, run } from './run.mjs';
import { sampleNewspaper } from './sampleNewspaper.mjs';
import { deferSharedScript } from './sharedScript.mjs';

const dist = join(root, 'dist', 'web');

/** What each start needs besides the first script: the database with its worker, and the one for stored files. */
const startFiles = [
  /\/openExpoDatabase-[^/]+\.js$/,
  /\/worker-[^/]+\.js$/,
  /\/fileWorker-[^/]+\.js$/,
  /\/wa-sqlite\.[^/]+\.wasm$/,
];

/** These files come while the first script is still on its way, so that the line never rests. */
function fetchAhead(folder) {
  const page = join(folder, 'index.html');
  const paths = filesBelow(folder).map((file) => `/${relative(folder, file).split(sep).join('/')}`);
  const links = startFiles.map((name) => {
    const path = paths.find((one) => name.test(one));
    if (!path) throw new Error(`the build has no file like ${name}`);
    const kind = path.endsWith('.js') ? 'as="script"' : 'as="fetch" crossorigin';
    return `<link rel="preload" href="${path}" ${kind} fetchpriority="low">`;
  });
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${links.join('')}</head>`));
}

/**
 * Has browsers compile the script for the first screen while it loads, and keep the result. Else each start would compile
 * thousands of functions one by one, at their first call.
 */
function compileAhead(folder) {
  const [, path] = /<script src="([^"]+\/index-[^"]+)" defer>/.exec(readFileSync(join(folder, 'index.html'), 'utf8'));
  const script = join(folder, path);
  writeFileSync(script, `//# allFunctionsCalledOnLoad\n${readFileSync(script, 'utf8')}`);
}

/** The page's own colours until the app draws: the light one stands first. */
function colourPage(folder, { SPLASH_BACKGROUND: light, SPLASH_BACKGROUND_DARK: dark }) {
  const page = join(folder, 'index.html');
  const colours = [light, dark];
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace(/--splash: [^;]+/g, (kept) => {
      const colour = colours.shift();
      return colour ? `--splash: ${colour}` : kept;
    }),
  );
}

/** Tells the service worker which files make up this build, so that the app starts without a network. */
function stampServiceWorker(folder) {
  const worker = join(folder, 'sw.js');
  if (!existsSync(worker)) return;
  const hash = createHash('sha256');
  const kept = [];
  for (const file of filesBelow(folder).sort()) {
    const path = `/${relative(folder, file).split(sep).join('/')}`;
    if (path === '/sw.js' || path === '/metadata.json') continue;
    hash.update(path).update(readFileSync(file));
    const rarelyNeeded = /^\/pdfjs\/(cmaps|iccs)\//.test(path) || path.endsWith('.map');
    if (path !== '/index.html' && !rarelyNeeded) kept.push(path);
  }
  const text = readFileSync(worker, 'utf8')
    .replaceAll('__VERSION__', hash.digest('hex').slice(0, 16))
    .replace('/*__FILES__*/', kept.map((path) => JSON.stringify(path)).join(', '));
  writeFileSync(worker, text);
}

/** Without build values of its own, the app reads the newspaper that serves it. */
const defaults = { ...sampleNewspaper(), SPLASH_BACKGROUND: '', SPLASH_BACKGROUND_DARK: '' };

/** Exports the web app to dist/web; an unchanged one is kept. Resolves with the exit code and the output. */
export async function buildWeb(values = {}) {
  const env = { ...defaults, ...values };
  for (const name of Object.keys(defaults)) if (process.env[name]) env[name] = process.env[name];
  copyPdfFiles();
  const mark = join(root, 'dist', 'web.built-from');
  const state = stateOfInputs(env);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return { code: 0, output: 'unchanged\n' };
  // Whoever is using the last build keeps it until this one is complete.
  const fresh = `dist/web-${process.pid}`;
  const result = await run(bin('expo'), ['export', '-p', 'web', '--output-dir', fresh], { env });
  if (result.code === 0) {
    deferSharedScript(join(root, fresh));
    fetchAhead(join(root, fresh));
    compileAhead(join(root, fresh));
    colourPage(join(root, fresh), env);
    stampServiceWorker(join(root, fresh));
    rmSync(mark, { force: true });
    rmSync(dist, { recursive: true, force: true });
    renameSync(join(root, fresh), dist);
    writeFileSync(mark, state);
  }
  rmSync(join(root, fresh), { recursive: true, force: true });
  return result;
}
