import { createServer } from 'node:net';
import { parseArgs } from 'node:util';
import { stop } from './say.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/**
 * The first of the newspaper's ports: `--port`, or 8080. Each of its three servers needs one; `further` ones lie at
 * these distances from the first.
 */
export async function choosePort(script, further = []) {
  const { values } = parseArgs({
    options: { port: { type: 'string', default: '8080' }, welcome: { type: 'boolean' } },
  });
  const port = Number(values.port);
  if (!Number.isInteger(port) || port < 1 || port > 65500) {
    stop(`"${values.port}" is not a port: choose a number like 9000.`);
  }
  for (const distance of [0, 1, 2, ...further]) {
    if (await isFree(port + distance)) continue;
    stop(
      `Port ${port + distance} is in use: stop the program that uses it, or choose another with: ${script} -- --port ${port + 1000}`,
    );
  }
  return port;
}
