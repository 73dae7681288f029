// Shows the app with the sample newspaper: `npm start`, or `npm start -- --port 9000`.
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import { installPackages, root } from './lib/install.mjs';
import { isFree } from './lib/ports.mjs';
import { say, stop } from './lib/say.mjs';

const { values } = parseArgs({ options: { port: { type: 'string', default: '8080' } } });
const port = Number(values.port);
if (!Number.isInteger(port) || port < 1 || port > 65533)
  stop(`"${values.port}" is not a port: choose a number like 9000.`);

installPackages();
for (const needed of [port, port + 1, port + 2]) {
  if (!(await isFree(needed))) {
    stop(
      `Port ${needed} is in use: stop the program that uses it, or choose another with: npm start -- --port ${port + 1000}`,
    );
  }
}

say('Building the app for the browser (half a minute the first time) …');
const { buildWeb } = await import('./lib/buildWeb.mjs');
const built = await buildWeb();
if (built.code !== 0) {
  console.error(built.output);
  stop('The app could not be built: the lines above say why.');
}

const { bin } = await import('./lib/run.mjs');
const publisher = spawn(bin('tsx'), ['publisher/main.ts', '--port', String(port)], { cwd: root, stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => publisher.kill(signal));
publisher.on('exit', (code) => process.exit(code ?? 0));
