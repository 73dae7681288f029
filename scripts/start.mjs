// Shows the app with the sample newspaper: `npm start`, or `npm start -- --port 9000`. With `--welcome` it greets new readers.
import { spawn } from 'node:child_process';
import { installPackages, root } from './lib/install.mjs';
import { choosePort } from './lib/ports.mjs';
import { say, stop } from './lib/say.mjs';

installPackages();
const port = await choosePort('npm start');

say('Building the app for the browser (half a minute the first time) …');
/**
 * Loaded only after installPackages has run: a static import would be resolved before the first
 * statement of this script.
 */
const { buildWeb } = await import('./lib/buildWeb.mjs');
const built = await buildWeb();
if (built.code !== 0) {
  console.error(built.output);
  stop('The app could not be built: the lines above say why.');
}

const { bin } = await import('./lib/run.mjs');
const welcome = process.argv.includes('--welcome') ? ['--welcome'] : [];
const publisher = spawn(bin('tsx'), ['publisher/main.ts', '--port', String(port), ...welcome], {
  cwd: root,
  stdio: 'inherit',
});
// The signal goes to the publisher only; this process ends through the exit handler below, once
// the publisher is gone. A null code, as after a death by signal, counts as 0.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => publisher.kill(signal));
publisher.on('exit', (code) => process.exit(code ?? 0));
