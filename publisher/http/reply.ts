/*
 * Sends an Answer over HTTP and decides how much of it has to travel. Common headers come first;
 * anything but a 200 to GET or HEAD then goes out whole. Other answers get a tag from their
 * content and pass, in this order, the check for an unchanged copy, the attempt to pack them and
 * the request for a range. The sending itself can be slowed down or cut off, as Line says.
 */
import { createHash } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { compressed } from './compressed';
import type { Answer, PublisherRequest } from './types';

export type Line = { cutAfter?: number; bytesPerSecond?: number };

/**
 * Both ends are included, as in the Range header.
 */
type Part = { from: number; to: number };

function readRange(header: string | undefined, size: number): Part | 'none' | undefined {
  // For 1000 bytes, bytes=900-2000 gives 900 to 999, bytes=-200 gives 800 to 999, and bytes=1000-
  // gives 'none'. Other forms, such as several ranges at once, count as no range and bring the
  // whole body.
  const match = /^bytes=(\d*)-(\d*)$/.exec(header ?? '');
  if (!match || (!match[1] && !match[2])) return undefined;
  const from = match[1] ? Number(match[1]) : Math.max(0, size - Number(match[2]));
  const to = match[1] && match[2] ? Math.min(Number(match[2]), size - 1) : size - 1;
  return from > to ? 'none' : { from, to };
}

/**
 * HTTP dates have no fractions of a second; with them a file would look newer than its own
 * Last-Modified.
 */
const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

function isUnchanged({ headers }: PublisherRequest, etag: string, modified?: Date): boolean {
  const known = headers['if-none-match'];
  // A tag decides alone; the date counts only when no tag was sent. An unreadable date becomes
  // NaN, and the comparison below is then false.
  if (known) return known === '*' || known.split(/,\s*/).some((tag) => tag.replace(/^W\//, '') === etag);
  const since = Date.parse(headers['if-modified-since'] ?? '');
  return modified !== undefined && seconds(modified) <= since / 1000;
}

function mayResume({ headers }: PublisherRequest, etag: string, modified?: Date): boolean {
  // A part only fits onto the same content, so an If-Range that matches neither tag nor date leads
  // to the whole body.
  const condition = headers['if-range'];
  return typeof condition !== 'string' || condition === etag || condition === modified?.toUTCString();
}

async function write(response: ServerResponse, body: Uint8Array, line: Line): Promise<void> {
  const end = Math.min(body.length, line.cutAfter ?? body.length);
  // Each step holds a tenth of a second's bytes: 5000 per second go out as 500 every 100 ms.
  // Without a speed everything goes in one step.
  const step = line.bytesPerSecond ? Math.max(1, Math.ceil(line.bytesPerSecond / 10)) : end;
  for (let at = 0; at < end && !response.destroyed; at += step) {
    response.write(body.subarray(at, Math.min(at + step, end)));
    if (line.bytesPerSecond) await pause(100);
  }
  if (end === body.length) response.end();
  // Ends the connection, not the answer: the caller gets what was written and then misses the rest.
  else response.socket?.end();
}

/** Sends the whole answer, the part that was asked for, or only the news that nothing changed. */
export async function reply(request: PublisherRequest, response: ServerResponse, answer: Answer, line: Line = {}) {
  const body = typeof answer.body === 'string' ? Buffer.from(answer.body) : answer.body;
  const status = answer.status ?? 200;
  const readable = status === 200 && (request.method === 'GET' || request.method === 'HEAD');
  for (const [name, value] of Object.entries(answer.headers ?? {})) response.setHeader(name, value);
  response.setHeader('Content-Type', answer.type);
  response.setHeader('Content-Length', body.length);
  if (answer.modified) response.setHeader('Last-Modified', answer.modified.toUTCString());
  if (answer.fileName) response.setHeader('Content-Disposition', `attachment; filename="${answer.fileName}"`);
  if (!readable) {
    response.writeHead(status);
    return write(response, body, line);
  }

  const etag = `"${createHash('sha1').update(body).digest('base64url')}"`;
  response.setHeader('ETag', etag);
  response.setHeader('Accept-Ranges', 'bytes');
  // The answer's own headers are set already, so a Cache-Control from there stays.
  if (!response.hasHeader('Cache-Control')) response.setHeader('Cache-Control', 'no-cache');
  if (isUnchanged(request, etag, answer.modified)) {
    response.removeHeader('Content-Length');
    response.writeHead(304).end();
    return;
  }
  // A line with a fault counts the bytes of the text itself.
  const hasFault = line.cutAfter !== undefined || line.bytesPerSecond !== undefined;
  const packed = hasFault ? undefined : await compressed(request, answer.type, body, etag);
  if (packed) {
    // Ranges are cut from the unpacked bytes, so a packed answer does not offer them.
    response.removeHeader('Accept-Ranges');
    response.setHeader('Content-Encoding', 'gzip');
    response.setHeader('Vary', 'Accept-Encoding');
    response.setHeader('Content-Length', packed.length);
    response.writeHead(200);
    return write(response, packed, line);
  }
  const range = mayResume(request, etag, answer.modified) ? readRange(request.headers.range, body.length) : undefined;
  if (range === 'none') {
    response.removeHeader('Content-Length');
    response.writeHead(416, { 'Content-Range': `bytes */${body.length}` }).end();
    return;
  }
  // subarray leaves out its end, while range.to is included.
  const part = range ? body.subarray(range.from, range.to + 1) : body;
  if (range) {
    response.setHeader('Content-Range', `bytes ${range.from}-${range.to}/${body.length}`);
    response.setHeader('Content-Length', part.length);
  }
  response.writeHead(range ? 206 : 200);
  if (request.method === 'HEAD') response.end();
  else await write(response, part, line);
}
