/*
 * Builds the Answer objects that handlers return, with the content type looked up from a file
 * name's ending. Nothing is sent here; reply turns the object into a response.
 */
import type { Answer } from './types';

const types: Record<string, string> = {
  css: 'text/css; charset=utf-8',
  gif: 'image/gif',
  html: 'text/html; charset=utf-8',
  ico: 'image/x-icon',
  jpg: 'image/jpeg',
  js: 'text/javascript; charset=utf-8',
  json: 'application/json; charset=utf-8',
  mjs: 'text/javascript; charset=utf-8',
  mp3: 'audio/mpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  svg: 'image/svg+xml',
  ttf: 'font/ttf',
  txt: 'text/plain; charset=utf-8',
  wasm: 'application/wasm',
  wav: 'audio/wav',
  webm: 'video/webm',
  webp: 'image/webp',
  woff2: 'font/woff2',
  xml: 'application/xml; charset=utf-8',
  zip: 'application/zip',
};

/**
 * Takes what follows the last dot, so '.json' and 'Page.JSON' give the same type; an unknown
 * ending counts as plain bytes.
 */
export const typeOf = (fileName: string): string =>
  types[fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream';

/**
 * The extra fields are spread last, so they can replace type and body too.
 */
export const json = (value: unknown, more: Partial<Answer> = {}): Answer => ({
  type: typeOf('.json'),
  body: JSON.stringify(value),
  ...more,
});

export const xml = (body: string, modified: Date): Answer => ({
  type: typeOf('.xml'),
  body: `<?xml version="1.0" encoding="UTF-8"?>\n${body}`,
  modified,
});

/**
 * Only with download does the answer carry a name, which makes reply send it as an attachment.
 */
export const file = (fileName: string, body: Uint8Array, modified: Date, download = false): Answer => ({
  type: typeOf(fileName),
  body,
  modified,
  fileName: download ? fileName : undefined,
});

export const refused = (status: number, text: string): Answer => ({ status, type: typeOf('.txt'), body: text });
