/*
 * Serves a generated configuration and its include files from memory, and reports its port to the
 * process that forked it.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

// A configuration of 5 MB that names 200 include files and uses them everywhere.
const names = Array.from({ length: 200 }, (_, index) => `include${index}`);
const text = 'A line of text as long as those that a configuration holds, an address or a label. ';
/**
 * The names go round: cell 205 includes "include5". The index makes each text and padding
 * different.
 */
const cells = Array.from({ length: 20_000 }, (_, index) => ({
  text: text.repeat(2) + index,
  style: { '@include': [names[index % names.length]], padding: { top: index } },
}));
const includeFiles = names.map((name) => ({ name, url: `${name}.json` }));
const tabbar = { tabs: [{ name: 'Heute' }] };
const config = `// Comments are allowed\n${JSON.stringify({ includes: names, includeFiles, tabbar, cells })}`;
const values = { color: 'red', padding: { left: 1, right: 2 }, border: { width: 1, color: 'blue' } };

const server = createServer(({ method, url = '' }, response) => {
  // Cuts the slash and the ending: "/include7.json" becomes "include7".
  const name = url.slice(1, -'.json'.length);
  const body = name === 'config' ? config : JSON.stringify({ includes: [{ name, values }] });
  // The date stays the same, so a repeated request shows the file as unchanged.
  response.setHeader('Last-Modified', 'Mon, 01 Jan 2024 00:00:00 GMT');
  response.end(method === 'HEAD' ? undefined : body);
});
// Port 0 lets the system pick a free one.
server.listen(0, '127.0.0.1', () => process.send?.((server.address() as AddressInfo).port));
