import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

type Line = {
  /** Milliseconds there and back. */
  latency: number;
  bytesPerSecond: number;
};

export type Asked = { method: string; path: string; headers: Record<string, string>; body: string };

const PIECE = 16_000;

/** Headers that a page can't set, or that a copy of the request must not repeat. */
const ownHeaders =
  /^(host|connection|content-length|origin|referer|user-agent|if-|sec-|accept-encoding|accept-language)/;

/** A server on this machine as it looks from afar. All connections share the line, and it remembers what was asked. */
export async function startSlowLine(port: number, { latency, bytesPerSecond }: Line) {
  const asked: Asked[] = [];
  const known = new WeakSet<Socket>();
  const pages = new Map<string, string>();
  let freeAt = 0;

  async function send(piece: Uint8Array, response: ServerResponse): Promise<void> {
    freeAt = Math.max(freeAt, performance.now()) + (piece.length / bytesPerSecond) * 1000;
    await pause(freeAt - performance.now());
    response.write(piece);
  }

  async function answer(message: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = 'GET', url: path = '/', headers } = message;
    const parts: Buffer[] = [];
    for await (const part of message) parts.push(Buffer.from(part));
    const body = Buffer.concat(parts);
    const kept = Object.entries(headers).filter(([name]) => !ownHeaders.test(name));
    asked.push({ method, path, headers: Object.fromEntries(kept) as Record<string, string>, body: body.toString() });
    // A new connection needs a way there and back of its own.
    await pause(known.has(message.socket) ? latency : 2 * latency);
    known.add(message.socket);
    const page = pages.get(path);
    if (page !== undefined) return void response.writeHead(200, { 'Content-Type': 'text/html' }).end(page);
    const far = await new Promise<IncomingMessage>((resolve, reject) => {
      request({ host: '127.0.0.1', port, method, path, headers }, resolve).on('error', reject).end(body);
    });
    response.writeHead(far.statusCode ?? 502, far.headers);
    for await (const chunk of far) {
      for (let at = 0; at < chunk.length; at += PIECE) await send(chunk.subarray(at, at + PIECE), response);
    }
    response.end();
  }

  const server = createServer((message, response) => {
    answer(message, response).catch(() => response.destroy());
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  return {
    port: (server.address() as AddressInfo).port,
    asked,
    pages,
    stop: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}
