/*
 * Serves files from the built app's folder and falls back to index.html for addresses that are
 * screens. read maps a path to a file and its cache rule, or gives undefined; the returned handler
 * tries that first and decides about the start page afterwards.
 */
import { readFile, stat } from 'node:fs/promises';
import { join, resolve, sep } from 'node:path';
import { file, refused, typeOf } from './answers';
import type { Answer, PublisherRequest } from './types';

/** File names with a hash in them never change their content. */
const isHashed = (path: string) => /[-.][0-9a-f]{16,}\.\w+$/.test(path);

/** The built app. An address without a file is a screen of the app, so it gets the start page. */
export function createWebBuild(root: string) {
  const folder = resolve(root);

  async function read(path: string): Promise<Answer | undefined> {
    const target = resolve(join(folder, path));
    // The separator matters: without it a sibling folder such as build-old would pass for a part
    // of build.
    if (target !== folder && !target.startsWith(folder + sep)) return undefined;
    const info = await stat(target).catch(() => undefined);
    if (!info?.isFile()) return undefined;
    const cache = isHashed(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
    return { ...file(path, await readFile(target), info.mtime), headers: { 'Cache-Control': cache } };
  }

  return async ({ method, url, headers }: PublisherRequest): Promise<Answer | undefined> => {
    if (method !== 'GET' && method !== 'HEAD') return undefined;
    let path: string;
    try {
      path = decodeURIComponent(url.pathname);
    } catch {
      return undefined;
    }
    if (path.includes('\0')) return undefined;
    const found = path === '/' ? undefined : await read(path);
    const isPage = headers['sec-fetch-mode'] === 'navigate' || headers.accept?.includes('text/html');
    // Apart from the root, an address with an extension is no screen, so a missing script stays
    // unanswered instead of receiving HTML.
    const isScreen = path === '/' || (isPage && !/\.\w+$/.test(path));
    if (found || !isScreen) return found;
    const start = await read('/index.html');
    return start ?? { ...refused(503, 'The app is not built yet. Run "npm start".'), type: typeOf('.txt') };
  };
}
