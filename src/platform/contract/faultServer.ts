import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

type Answer = (request: IncomingMessage, response: ServerResponse) => void;

const asked = new Map<string, number>();

/** What a server may do to the app. A part behind the name keeps the counts of two tests apart: "/flaky/1". */
const answers: Record<string, Answer> = {
  good: (_request, response) => response.setHeader('Last-Modified', 'today').end('good'),
  echo(request, response) {
    let body = '';
    request.on('data', (piece) => {
      body += piece;
    });
    request.on('end', () =>
      response.end(JSON.stringify({ method: request.method, own: request.headers['x-own'], body })),
    );
  },
  big: (_request, response) => response.end(Buffer.alloc(3_000_000, 'b')),
  empty: (_request, response) => response.end(),
  missing: (_request, response) => response.writeHead(404).end('not here'),
  // Less than announced, and no end of a chunked answer.
  short: (_request, response) =>
    response.writeHead(200, { 'Content-Length': 100 }).write('half', () => response.destroy()),
  torn: (_request, response) => response.write('half', () => response.destroy()),
  stalled: (_request, response) => response.write('half'),
  silent: () => {},
  flaky(request, response) {
    const count = (asked.get(request.url ?? '') ?? 0) + 1;
    asked.set(request.url ?? '', count);
    response.writeHead(count < 3 ? 503 : 200).end(String(count));
  },
};

/** Answers requests as told by their path, and all others with `otherwise`. */
export async function startFaultServer(otherwise?: Answer): Promise<{ address: string; stop: () => void }> {
  const server = createServer((request, response) => {
    const answer = answers[request.url?.split('/')[1] ?? ''] ?? otherwise;
    if (answer) answer(request, response);
    else response.writeHead(404).end();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${port}/`,
    stop() {
      server.close();
      server.closeAllConnections();
    },
  };
}
