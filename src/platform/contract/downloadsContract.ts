/*
 * Checks `download`, and `transfer` directly for the stall limit, against a server that answers
 * well or breaks off in known ways. Each check takes the server's address, which has to end with a
 * slash because paths are appended to it, and reads stored files back through `documents`. It
 * passes by resolving and fails by the error that `same` or `fails` throws.
 */
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { transfer } from '../downloads/transfer';
import { fails, same } from './expectations';

const folder = `${documents.root}contract downloads/`;

export const downloadsContract = {
  'stores an answer and tells its headers': async (server: string) => {
    const { status, headers, size, beginning } = await download(`${server}good`, `${folder}new/good`);
    same([status, headers['last-modified'], size, String.fromCharCode(...beginning)], [200, 'today', 4, 'good']);
    same(await documents.readText(`${folder}new/good`), 'good');
    // Goes to the same path as before, so this also shows that a finished download replaces the
    // older file.
    await download(`${server}echo`, `${folder}new/good`, { headers: { 'X-Own': 'mine' }, noCache: true });
    same(JSON.parse(await documents.readText(`${folder}new/good`)).own, 'mine');
    const progress: number[] = [];
    const big = await download(`${server}big`, `${folder}big`, { onProgress: (received) => progress.push(received) });
    // `beginning` is cut at 1024 bytes: the 4 bytes of 'good' came whole, these 3,000,000 do not.
    same(big.beginning.length, 1024);
    same([progress.at(-1), (await documents.readBytes(`${folder}big`)).length], [3_000_000, 3_000_000]);
  },

  'leaves the file alone when anything goes wrong': async (server: string) => {
    const file = `${folder}kept/file`;
    await documents.write(file, 'old');
    // A 404 resolves with its status instead of rejecting, yet its body 'not here' must not
    // replace 'old'.
    same((await download(`${server}missing`, file)).status, 404);
    await fails(download(`${server}empty`, file), /Empty answer/);
    await fails(download(`${server}short`, file), /Error/);
    await fails(download(`${server}torn`, file), /Error/);
    await fails(download('http://no-server.localhost:1/', file), /Error/);
    const controller = new AbortController();
    const aborted = download(`${server}stalled`, file, { signal: controller.signal });
    setTimeout(() => controller.abort(), 50);
    await fails(aborted, /^AbortError/);
    // The signal is aborted before the call, so even a path that answers well has to reject.
    await fails(download(`${server}good`, file, { signal: controller.signal }), /^AbortError/);
    same(await documents.readText(file), 'old');
    // A partial file left beside the target would show up in this list.
    same(await documents.list(`${folder}kept`), ['file']);
  },

  'gives up when no byte comes': async (server: string) => {
    for (const path of ['stalled', 'silent']) {
      // 'stalled' sends four bytes and then nothing, 'silent' not even headers; the 50
      // milliseconds are told as 0.05 seconds in both cases.
      await fails(
        transfer(server + path, { stallAfter: 50 }, () => {}),
        /No data for 0.05 seconds/,
      );
    }
  },

  'lets long files hold up nobody else': async (server: string) => {
    const controller = new AbortController();
    const episodes = Array.from({ length: 8 }, (_, i) =>
      download(`${server}stalled`, `${folder}long/${i}`, { isLong: true, signal: controller.signal }),
    );
    // The handlers are attached before the abort, so no rejection goes unhandled.
    const stopped = Promise.all(episodes.map((episode) => fails(episode, /^AbortError/)));
    // All eight long downloads are still open here, so this one would hang if they took up the
    // places of ordinary ones.
    same((await download(`${server}good`, `${folder}page`)).status, 200);
    controller.abort();
    await stopped;
  },

  'takes many at once': async (server: string) => {
    const files = Array.from({ length: 40 }, (_, i) => `${folder}many/${i}`);
    await Promise.all(files.map((file) => download(`${server}good`, file)));
    // 40 files of 4 bytes each make 160.
    same(await documents.folderSize(`${folder}many`), 160);
  },
};
