/*
 * Sets the headers that let scripts of other origins call this server, and answers the browser's
 * preflight request itself. It has to run before the response's headers are sent.
 */
import type { ServerResponse } from 'node:http';
import type { PublisherRequest } from './types';

const readable = [
  'Accept-Ranges',
  'Content-Disposition',
  'Content-Length',
  'Content-Range',
  'ETag',
  'Expires',
  'Last-Modified',
];

/** Lets the app call from any address. Answers the browser's question beforehand, then returns true. */
export function allowOtherOrigins({ method, headers }: PublisherRequest, response: ServerResponse): boolean {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Expose-Headers', readable.join(', '));
  if (method !== 'OPTIONS') return false;
  // The browser's list of wanted headers goes back unchanged, so whatever it asks for is allowed.
  const asked = headers['access-control-request-headers'];
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, HEAD, POST, PUT, DELETE',
    ...(asked && { 'Access-Control-Allow-Headers': asked }),
    'Access-Control-Max-Age': '600',
  });
  response.end();
  return true;
}
