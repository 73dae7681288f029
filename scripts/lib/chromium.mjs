/*
 * Finds a Chromium or Chrome for the browser tests: first from the CHROMIUM variable, then among
 * the commands on the path, then in usual places of macOS and Windows. If there is none, root on a
 * Linux with apt-get gets one installed and the search runs again; otherwise the command ends with
 * a message.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { say, stop } from './say.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

function find() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of names) {
    const found = spawnSync(process.platform === 'win32' ? 'where' : 'which', [name], { encoding: 'utf8' });
    // The Windows command can print several paths, one to a line; the first is taken, and trim
    // drops its carriage return.
    if (found.status === 0) return found.stdout.split('\n')[0].trim();
  }
  return places.find((place) => existsSync(place));
}

/** The path of a Chromium, installed first where the system's packages allow it. */
export function chromium() {
  const found = find();
  if (found) return found;
  if (process.platform === 'linux' && process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0) {
    say('Installing Chromium for the browser tests …');
    const options = { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    spawnSync('apt-get', ['update', '-qq'], options);
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], options);
    const installed = find();
    if (installed) return installed;
  }
  stop('The browser tests need Chromium or Chrome: install one, or set CHROMIUM to its path, and try again.');
}
