/*
 * Records what is handed over instead of opening another app. Files are read during the call, so
 * removing or changing them afterwards leaves the entry in `received` as it was.
 */
import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';

type Received = { files: [name: string, content: string][]; subject: string | null; text: string | null };

/** What other apps have got, as they see it. */
export const received: Received[] = [];

/**
 * The results keep the order of `files`; one unreadable file rejects the call before anything is
 * recorded.
 */
const readAll = (files: string[]) =>
  Promise.all(
    files.map(async (file): Promise<[string, string]> => {
      const path = fileURLToPath(file);
      return [basename(path), await readFile(path, 'utf8')];
    }),
  );

/** Like HandOverModule.kt. */
export const handOver = {
  async share(file: string, _type: string, subject: string | null, text: string | null) {
    received.push({ files: await readAll([file]), subject, text });
  },
  async mail(_recipients: string[], subject: string, html: string, files: string[]) {
    // The HTML takes the place of `text`; the recipients leave no trace.
    received.push({ files: await readAll(files), subject, text: html });
  },
};
