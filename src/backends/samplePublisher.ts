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

/** For tests: the sample newspaper with its three servers, on a day of its own. */
export async function startSamplePublisher(today: string) {
  const child = spawn(
    process.execPath,
    [join(root, 'node_modules/tsx/dist/cli.mjs'), join(root, 'publisher/main.ts'), '--port', '0', '--today', today],
    { env: process.env, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  const ports = await new Promise<number[]>((resolve, reject) => {
    let output = '';
    child.stdout.on('data', (chunk) => {
      output += chunk;
      const found = /localhost:(\d+)[\s\S]*ports (\d+) \(Hugo\) and (\d+) \(fCMS\)/.exec(output);
      if (found) resolve(found.slice(1).map(Number));
    });
    child.once('exit', () => reject(new Error(`The newspaper didn't start: ${output}`)));
  });
  findOwnNames();
  const origins = ports.map((port) => `http://tidegram.localhost:${port}`);
  return {
    origins: { zarn: origins[0] ?? '', hugo: origins[1] ?? '', fcms: origins[2] ?? '' },
    stop: () => child.kill(),
  };
}
