// Like start, with live reload: the page comes from the bundler, everything else from the sample newspaper.
import { spawn } from 'node:child_process';
import { installPackages, root } from './lib/install.mjs';
import { choosePort } from './lib/ports.mjs';
import { sampleNewspaper } from './lib/sampleNewspaper.mjs';

// Comes before the dynamic import below, so that the packages are in place when run.mjs is loaded.
installPackages();
const { bin } = await import('./lib/run.mjs');

/**
 * The bundler listens this far above the publisher: with the publisher on 8080 it is on 8090.
 * choosePort gets the distance too, as both ports are needed.
 */
const LIVE_APP = 10;
const port = await choosePort('npm run dev', [LIVE_APP]);
const paper = `http://tidegram.localhost:${port}`;
const app = `http://tidegram.localhost:${port + LIVE_APP}`;
/**
 * The sample newspaper's values come last and so win over those already in the environment.
 */
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...sampleNewspaper(paper) };
const publisher = ['watch', '--clear-screen=false', 'publisher/main.ts', '--port', String(port), '--app', app];
const children = [
  spawn(bin('tsx'), publisher, { cwd: root, stdio: 'inherit' }),
  spawn(bin('expo'), ['start', '--web', '--port', String(port + LIVE_APP)], { cwd: root, stdio: 'inherit', env }),
];
/**
 * The two processes are of use only together: when one exits, or this script is interrupted, both
 * are ended, so none is left holding its port.
 */
const end = () => {
  for (const child of children) child.kill();
};
process.on('SIGINT', end);
process.on('SIGTERM', end);
for (const child of children) child.on('exit', end);
