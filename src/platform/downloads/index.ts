import { File } from 'expo-file-system';
import { replaceFile } from '../documents';
import { inTurn } from './inTurn';
import { transfer } from './transfer';
import type { Download, DownloadResult } from './types';

const downloadNow: Download = async (url, to, options = {}) => {
  const headers = options.noCache ? { 'Cache-Control': 'no-cache', ...options.headers } : options.headers;
  let result: DownloadResult = { status: 0, headers: {}, size: 0 };
  await replaceFile(to, async (uri) => {
    const file = new File(uri);
    file.create();
    const handle = file.open();
    try {
      result = await transfer(url, { ...options, headers }, (piece) => handle.writeBytes(piece));
    } finally {
      handle.close();
    }
    return result.status === 200;
  });
  return result;
};

export const download: Download = (url, to, options) => inTurn(() => downloadNow(url, to, options), options?.signal);
