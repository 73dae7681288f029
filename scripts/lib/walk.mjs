import { bin, run } from './run.mjs';

const servers = ['zarn', 'hugo', 'fcms'];

/** Walks on each kind of server at the same time, unless one is chosen. */
export async function walk({ server, ...options }) {
  const chosen = server ? [server] : servers;
  const given = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
  const results = await Promise.all(
    chosen.map((one) => run(bin('tsx'), ['walks/node/main.ts', '--server', one, ...given], { show: true })),
  );
  return { code: Math.max(...results.map(({ code }) => code)), output: results.map(({ output }) => output).join('') };
}
