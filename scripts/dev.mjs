// Like start, with live reload: the page comes from the bundler, everything else from the sample newspaper.
import { spawn } from 'node:child_process';
import { installPackages, root } from './lib/install.mjs';

installPackages();
const { bin } = await import('./lib/run.mjs');

const paper = 'http://tidegram.localhost:8080';
const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  REMOTE_CONFIG_URL: `${paper}/config/config.json`,
  EPAPER_TEST_URL: `${paper}/cache-test-object.html`,
};
const children = [
  spawn(bin('tsx'), ['publisher/main.ts', '--port', '8080'], { cwd: root, stdio: 'inherit' }),
  spawn(bin('expo'), ['start', '--web', '--port', '8090'], { cwd: root, stdio: 'inherit', env }),
];
const end = () => {
  for (const child of children) child.kill();
};
process.on('SIGINT', end);
process.on('SIGTERM', end);
for (const child of children) child.on('exit', end);
