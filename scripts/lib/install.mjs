/*
 * Finds the repository's root and brings node_modules in line with the lock file, after a check of
 * Node's version. A hash of the lock file, kept in a mark, tells whether npm has to run.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { say, stop } from './say.mjs';

/**
 * Older releases of Node lack import.meta.dirname; the fallback lets them load this module and
 * reach the message of checkNode.
 */
export const root = join(import.meta.dirname ?? new URL('.', import.meta.url).pathname, '..', '..');

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(
      `This needs Node 20.19 or later; you have ${process.versions.node}. Install a newer one from nodejs.org and try again.`,
    );
  }
}

/** Installs the packages of the lock file unless they are there already. */
export function installPackages() {
  checkNode();
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const mark = join(root, 'node_modules', '.installed-for');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;
  say('Installing the packages (about a minute, only this once) …');
  const result = spawnSync('npm', ['ci', '--no-fund', '--no-audit'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (result.status !== 0)
    stop('The packages could not be installed: see the lines above, check the network and try again.');
  // Written only after success, so a failed installation is tried again next time.
  writeFileSync(mark, lock);
}
