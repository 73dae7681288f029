/*
 * Starts command-line tools and collects what they print, both streams in one text. Callers learn
 * of a failure from the exit code: a command that can't be started gives code 1 and the error's
 * message.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { root } from './install.mjs';

export const bin = (name) => join(root, 'node_modules', '.bin', name);

/**
 * These win over the environment of this process, and lose to the env that a caller gives.
 */
const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Runs a command to its end and gives its exit code with all that it printed. */
export function run(command, args, { env = {}, show = false, folder = root } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: folder,
      env: { ...process.env, ...quiet, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    const take = (data) => {
      output += data;
      if (show) process.stdout.write(data);
    };
    child.stdout.on('data', take);
    child.stderr.on('data', take);
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}\n` }));
    // A process ended by a signal has no code and counts as failed.
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}
