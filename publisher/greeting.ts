import { readers } from './accounts/readers';
import type { BackendKind } from './http/types';

const addressOf = (port: number) => `http://tidegram.localhost:${port}`;

/**
 * What stands in the terminal once the newspaper is open: where to look, and who can log in. While somebody works on the
 * app, it comes from an address of its own, and reads the newspaper of the maker's server.
 */
export function greeting(ports: Record<BackendKind, number>, liveApp?: string): string {
  const accounts = readers.map(
    ({ username, password, about }) => `  ${username.padEnd(8)} password ${password.padEnd(12)} ${about}`,
  );
  if (liveApp)
    return `
The newspaper is out. The app that follows your changes (it takes a moment the first time):

  ${liveApp}
  ${liveApp}/KitPage   all parts that screens are made of

Readers who can log in:

${accounts.join('\n')}

Ctrl+C ends both.
`;
  const servers = Object.entries(ports).map(([kind, port]) => `${kind}  ${addressOf(port)}`);
  return `
The newspaper is out. Open it in a browser:

  ${addressOf(ports.zarn)}

Readers who can log in:

${accounts.join('\n')}

The same app with each kind of e-paper server:

${servers.join('\n')}

Ctrl+C closes the newspaper.
`;
}
