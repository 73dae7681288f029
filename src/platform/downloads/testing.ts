/*
 * Downloads with Node's file system, through the same queue and `transfer`, and replaces the file
 * only after status 200.
 */
import { open } from 'node:fs/promises';
import { replaceFile } from '../documents/testing';
import { takeTurn } from './takeTurn';
import { transfer } from './transfer';
import type { Download, DownloadResult } from './types';

export const download: Download = (url, to, options = {}) =>
  takeTurn(async () => {
    let result: DownloadResult = { status: 0, headers: {}, size: 0, beginning: new Uint8Array() };
    await replaceFile(to, async (path) => {
      const file = await open(path, 'w');
      try {
        // Each write is awaited, so the pieces land one after the other. `void` drops Node's
        // answer, because `write` returns nothing.
        result = await transfer(url, options, async (piece) => void (await file.write(piece)));
      } finally {
        await file.close();
      }
      return result.status === 200;
    });
    return result;
  }, options);
