/*
 * Drives `loadZipFile` against a local HTTP server, from the request to the removal of the
 * temporary file. Each test sets its answers by path and ends by checking that the temporary
 * folder is empty, so a file left behind by one test would also fail those after it.
 */
import { strToU8, zipSync } from 'fflate';
import { applog } from '@/foundation/log/applog';
import { getTempFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents/testing';
import { readArchive } from '@/platform/zip';
import { startTestServer } from './testServer.testing';
import { loadZipFile } from './zipDownload';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

/**
 * The entry holds the path it is served under, so that a mix-up of two downloads shows in the
 * text.
 */
const archive = (text: string) => Buffer.from(zipSync({ 'a/ü.json': strToU8(text) }));
const load = (path: string, id: string, read: (archive: string) => Promise<unknown>) =>
  loadZipFile({
    url: server.root + path,
    edition: 'Süd',
    id,
    log: applog.extend('test'),
    read,
  });
const filesInTemp = () => documents.list(getTempFolder());
const nobody = async () => {};

// Only the first header yields a usable name, `page.zip`, which both downloads want at once;
// `claim` gives the second `page.zip-1`. With the other three the archive stays under its
// temporary name, and there the equal edition and id can clash too when both start in the same
// millisecond.
it.each(['attachment; filename="x/page.zip"', 'attachment; filename=".."', 'attachment; filename=""', undefined])(
  'loads side by side, named %s',
  async (disposition) => {
    for (const path of ['/1.zip', '/2.zip']) {
      const headers = disposition ? { 'Content-Disposition': disposition } : undefined;
      server.answers[path] = { body: archive(path), headers };
    }
    const texts = await Promise.all(
      ['/1.zip', '/2.zip'].map(async (path) => {
        let text = '';
        await load(path, 'same', async (file) => {
          text = new TextDecoder().decode((await readArchive(file)).get('a/ü.json'));
        });
        return text;
      }),
    );
    expect(texts).toEqual(['/1.zip', '/2.zip']);
    expect(await filesInTemp()).toEqual([]);
  },
);

// Once an archive has arrived, errors of `read` end in the log: both loads resolve, and the
// archive is removed all the same.
it('only logs a damaged archive or a failing caller', async () => {
  server.answers['/broken.zip'] = { body: 'no archive' };
  server.answers['/fine.zip'] = { body: archive('x') };
  await load('/broken.zip', 'b', readArchive);
  const failing = jest.fn().mockRejectedValue(new Error('no'));
  await load('/fine.zip', 'f', failing);
  expect(failing).toHaveBeenCalledTimes(1);
  expect(await filesInTemp()).toEqual([]);
});

// These fail before `loadZipFile` reaches its own removal, so the empty folder at the end also
// shows that the download itself leaves nothing behind. The request without an address stops
// before a path is claimed.
it('rejects when no archive arrives', async () => {
  server.answers['/empty.zip'] = { body: '' };
  await expect(load('/empty.zip', 'e', nobody)).rejects.toThrow(/^zip file empty: /);
  await expect(load('/missing.zip', 'm', nobody)).rejects.toThrow(/^error loading url, status=404, url=/);
  const request = { url: undefined, edition: 'a', id: 1, log: applog.extend('test'), read: nobody };
  await expect(loadZipFile(request)).rejects.toThrow('Broken newsstandUrl.');
  expect(await filesInTemp()).toEqual([]);
});
