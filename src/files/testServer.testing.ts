import { createServer, type IncomingHttpHeaders, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

export type Answer = {
  status?: number;
  /** The change stamp; none when absent. */
  stamp?: string;
  /** The stamp of HEAD answers, where it differs. */
  headStamp?: string | null;
  body?: string | Buffer;
  headers?: Record<string, string>;
  /** Milliseconds before the answer. */
  delay?: number;
};

/** A server for tests: answers by path from `answers`, 404 elsewhere, and remembers what it was asked. */
export async function startTestServer() {
  const answers: Record<string, Answer> = {};
  const requests: string[] = [];
  const received: Record<string, IncomingHttpHeaders> = {};
  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const path = request.url ?? '';
    requests.push(`${request.method} ${path}`);
    received[`${request.method} ${path}`] = request.headers;
    const found = answers[path] ?? { status: 404, body: 'not found' };
    if (found.delay) await new Promise((resolve) => setTimeout(resolve, found.delay));
    const stamp = request.method === 'HEAD' && found.headStamp !== undefined ? found.headStamp : found.stamp;
    response.writeHead(found.status ?? 200, { ...found.headers, ...(stamp && { 'Last-Modified': stamp }) });
    response.end(request.method === 'HEAD' ? undefined : found.body);
  };
  const server = createServer(answer);
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  return {
    root: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    answers,
    received,
    /** The requests since the last call. */
    takeRequests: () => requests.splice(0),
    stop: () => {
      server.closeAllConnections();
      return new Promise((done) => server.close(done));
    },
  };
}
