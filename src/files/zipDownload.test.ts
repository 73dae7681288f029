import { strToU8, zipSync } from 'fflate';
import { applog } from '@/foundation/log/applog';
import { getTempFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents/testing';
import { startTestServer } from './testServer.testing';
import { loadZipFile } from './zipDownload';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const archive = (text: string) => Buffer.from(zipSync({ 'a/ü.json': strToU8(text), '../../evil.txt': strToU8('x') }));
const load = (path: string, id: string, process?: (folder: string) => Promise<unknown>) =>
  loadZipFile({
    url: server.root + path,
    edition: 'Süd',
    pubday: '2025-12-22',
    id,
    log: applog.extend('test'),
    process,
  });
const filesInTemp = async () => (await documents.list(getTempFolder())).filter((name) => !name.startsWith('2025'));

it.each(['attachment; filename="x/page.zip"', 'attachment; filename=".."', 'attachment; filename=""', undefined])(
  'unpacks side by side, named %s',
  async (disposition) => {
    for (const path of ['/1.zip', '/2.zip']) {
      const headers = disposition ? { 'Content-Disposition': disposition } : undefined;
      server.answers[path] = { body: archive(path), headers };
    }
    const texts = await Promise.all(
      ['/1.zip', '/2.zip'].map(async (path) => {
        let text = '';
        await load(path, 'same', async (folder) => {
          text = await documents.readText(`${folder}a/ü.json`);
        });
        return text;
      }),
    );
    expect(texts).toEqual(['/1.zip', '/2.zip']);
    expect(await filesInTemp()).toEqual([]);
    expect(await documents.exists(`${documents.root}evil.txt`)).toBe(false);
  },
);

it('only logs a damaged archive or a failing caller', async () => {
  server.answers['/broken.zip'] = { body: 'no archive' };
  server.answers['/fine.zip'] = { body: archive('x') };
  const process = jest.fn().mockRejectedValue(new Error('no'));
  await load('/broken.zip', 'b', process);
  expect(process).not.toHaveBeenCalled();
  expect(await documents.exists(`${getTempFolder()}2025-12-22_Süd_b`)).toBe(false);
  await load('/fine.zip', 'f', process);
  expect(process).toHaveBeenCalledTimes(1);
  expect(await filesInTemp()).toEqual([]);
});

it('rejects when no archive arrives', async () => {
  server.answers['/empty.zip'] = { body: '' };
  await expect(load('/empty.zip', 'e')).rejects.toThrow(/^zip file empty: /);
  await expect(load('/missing.zip', 'm')).rejects.toThrow(/^error loading url, status=404, url=/);
  const request = { url: undefined, edition: 'a', pubday: 'b', id: 1, log: applog.extend('test') };
  await expect(loadZipFile(request)).rejects.toThrow('Broken newsstandUrl.');
  expect(await filesInTemp()).toEqual([]);
});
