import { readers } from './accounts/readers';
import type { BackendKind } from './http/types';

const addressOf = (port: number) => `http://tidegram.localhost:${port}`;

/** What stands in the terminal once the newspaper is open: where to look, and who can log in. */
export function greeting(ports: Record<BackendKind, number>): string {
  const accounts = readers.map(
    ({ username, password, about }) => `  ${username.padEnd(8)} password ${password.padEnd(12)} ${about}`,
  );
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
