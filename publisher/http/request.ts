import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import type { BackendKind, PublisherRequest } from './types';

const LARGEST_BODY = 5_000_000;
const PAPER_HOST = 'tidegram.localhost';

/** Apps refuse documents that name a bare address or "localhost", so those callers get the paper's own name. */
function ownHost(host: string | undefined, port: number): string {
  const name = (host ?? '').replace(/:\d+$/, '').toLowerCase();
  const usable = /^[a-z0-9-]+(\.[a-z0-9-]+)+$/.test(name) && isIP(name) === 0;
  const givenPort = /:(\d+)$/.exec(host ?? '')?.[1];
  if (!usable) return `${PAPER_HOST}:${port}`;
  return givenPort ? `${name}:${givenPort}` : name;
}

async function readText(message: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of message) {
    const bytes = Buffer.from(part);
    size += bytes.length;
    if (size > LARGEST_BODY) throw new Error('The request is too long.');
    parts.push(bytes);
  }
  return Buffer.concat(parts).toString('utf8');
}

export function readRequest(message: IncomingMessage, kind: BackendKind): PublisherRequest {
  const { localPort = 0, remoteAddress = '' } = message.socket;
  const origin = `http://${ownHost(message.headers.host, localPort)}`;
  let text: Promise<string> | undefined;
  return {
    kind,
    method: message.method ?? 'GET',
    // A path that begins with two slashes would otherwise be read as another host.
    url: new URL(origin + (message.url ?? '/').replace(/^[^/]*\/+/, '/')),
    headers: message.headers,
    fromThisMachine: /^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/.test(remoteAddress),
    params: {},
    text: () => {
      text ??= readText(message);
      return text;
    },
  };
}
