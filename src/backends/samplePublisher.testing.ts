import { spawn } from 'node:child_process';
import dns from 'node:dns';
import { join } from 'node:path';

const root = join(__dirname, '../..');

/** Browsers know that names below "localhost" are this computer, Node asks around. */
function findOwnNames(): void {
  const { lookup } = dns;
  Object.assign(dns, {
    lookup: (name: string, ...rest: unknown[]) =>
      Reflect.apply(lookup, dns, [name.endsWith('.localhost') ? '127.0.0.1' : name, ...rest]),
  });
}

/** For tests: the sample newspaper with its servers, on a day of its own. */
export async function startSamplePublisher(today: string) {
  // The app and its Hugo server know one another by it.
  Object.assign(process.env, { HUGO_USER: 'app', HUGO_PASSWORD: 'secret' });
  const args = ['--import', 'tsx', 'publisher/main.ts', '--port', '0', '--today', today];
  // Jest's own environment, which a child doesn't get by itself.
  const { env } = process;
  const child = spawn(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'pipe', 'inherit'] });
  const patience = setTimeout(() => child.kill(), 20_000);
  findOwnNames();
  const origins = await new Promise<Record<string, string>>((resolve, reject) => {
    let output = '';
    child.stdout.on('data', (chunk) => {
      output += chunk;
      const found = [...output.matchAll(/^(\w+)\s+(http:\S+)$/gm)];
      if (output.includes('Ctrl+C')) resolve(Object.fromEntries(found.map(([, kind, origin]) => [kind, origin])));
    });
    child.once('exit', () => reject(new Error(`The newspaper didn't start: ${output}`)));
  });
  clearTimeout(patience);
  return {
    /** Of the server of a kind. */
    originOf: (kind: string) => origins[kind] ?? '',
    /** Has the newspaper change or misbehave: `desk('faults', { path: '/papers', status: 500 })`. */
    desk: (task: string, order: object) =>
      fetch(`${origins.zarn}/_desk/${task}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(order),
      }),
    stop: () =>
      new Promise((done) => {
        child.once('close', done);
        child.kill();
      }),
  };
}
