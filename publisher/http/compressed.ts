import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { PublisherRequest } from './types';

/** Shorter ones fit into one packet as they are. */
const SHORTEST = 1000;
const MOST_KEPT = 200;

const pack = promisify(gzip);
/** By the content's tag, so that a long script is packed once. */
const kept = new Map<string, Promise<Uint8Array>>();

const isText = (type: string) => /^text\/|javascript|json|xml|wasm/.test(type);

/** The body as a text is sent to callers that can unpack it; nothing where it has to go out as it is. */
export function compressed(
  { method, headers }: PublisherRequest,
  type: string,
  body: Uint8Array,
  tag: string,
): Promise<Uint8Array> | undefined {
  const isAccepted = /\bgzip\b/.test(String(headers['accept-encoding'] ?? ''));
  if (method !== 'GET' || !isAccepted || headers.range || !isText(type) || body.length < SHORTEST) return undefined;
  const packed = kept.get(tag) ?? pack(body);
  kept.delete(tag);
  kept.set(tag, packed);
  const [oldest] = kept.keys();
  if (oldest !== undefined && kept.size > MOST_KEPT) kept.delete(oldest);
  return packed;
}
