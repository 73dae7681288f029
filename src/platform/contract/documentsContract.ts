/*
 * Holds what the documents facility has to do on each platform, as named functions that reject
 * when an expectation fails. Each uses names of its own below one folder, so they don't disturb
 * one another. Nothing is cleared away afterwards, and `info` must not be there at the start.
 */
import { documents } from '@/platform/documents';
import { fails, same } from './expectations';

const folder = `${documents.root}contract documents/`;
const bytes = new Uint8Array([0, 200, 255]);

/**
 * Something missing gets a size of -1, so the comparison fails with values to look at.
 */
async function facts(address: string) {
  const found = await documents.info(address);
  return found.exists ? found : { isFolder: false, size: -1, modified: -1 };
}

export const documentsContract = {
  'keeps texts and bytes under any name': async () => {
    // "%20" has to stay as written, and "#" and "?" must not cut the name short as they would in a
    // URL.
    const names = ['a b%20c.txt', 'größe #1?.txt', 'x&y=z+.txt'];
    for (const name of names) await documents.write(`${folder}new/deep/${name}`, `Ä ${name}`);
    same(await documents.list(`${folder}new/deep`), names);
    for (const name of names) same(await documents.readText(`${folder}new/deep/${name}`), `Ä ${name}`);
    await documents.write(`${folder}bytes`, bytes);
    same([...(await documents.readBytes(`${folder}bytes`))], [...bytes]);
    // The bytes 0, 200 and 255 make the six-bit groups 0, 12, 35 and 63, which are A, M, j and /.
    same(await documents.readBase64(`${folder}bytes`), 'AMj/');
    // Writing an empty text has to leave nothing of the three bytes.
    await documents.write(`${folder}bytes`, '');
    same([await documents.readText(`${folder}bytes`), await documents.readBase64(`${folder}bytes`)], ['', '']);
  },

  'tells what is there': async () => {
    same(await documents.info(`${folder}info`), { exists: false });
    same(await documents.list(`${folder}info`), []);
    same(await documents.folderSize(`${folder}info`), 0);
    await fails(documents.readText(`${folder}info`), /./);
    await documents.makeFolder(`${folder}info/a/b/`);
    // Making a folder that is there already has to succeed, with or without the closing slash.
    await documents.makeFolder(`${folder}info/a/b`);
    same(await facts(`${folder}info/`), { exists: true, isFolder: true, size: 0, modified: 0 });
    // Two seconds of leeway, for file systems that keep times coarsely.
    const before = Date.now() - 2000;
    await documents.write(`${folder}info/a/b/file`, '12345');
    await documents.write(`${folder}info/file`, '123');
    const file = await facts(`${folder}info/a/b/file`);
    same([file.isFolder, file.size, file.modified > before], [false, 5, true]);
    same((await facts(`${folder}info`)).modified, (await facts(`${folder}info/file`)).modified);
    same([await documents.exists(`${folder}info/a`), await documents.exists(`${folder}info/c`)], [true, false]);
    // 5 bytes from the deep file and 3 from the upper one.
    same(await documents.folderSize(`${folder}info/`), 8);
    same((await documents.freeSpace()) > 0, true);
  },

  'moves, copies and removes files and folders': async () => {
    await documents.write(`${folder}from/sub/a`, 'a');
    await documents.write(`${folder}from/b`, 'b');
    await documents.write(`${folder}to/b`, 'old');
    await documents.copy(`${folder}from`, `${folder}copy/of/it`);
    // Copying and moving both replace a file that is already there.
    await documents.copy(`${folder}from/b`, `${folder}to/b`);
    same(await documents.readText(`${folder}to/b`), 'b');
    await documents.move(`${folder}from/sub/a`, `${folder}to/b`);
    same(await documents.readText(`${folder}to/b`), 'a');
    await documents.move(`${folder}from`, `${folder}moved/from`);
    // `sub` is still there, though its only file was moved away before.
    same(await documents.list(`${folder}moved/from`), ['b', 'sub']);
    same(await documents.exists(`${folder}from`), false);
    same(await documents.readText(`${folder}copy/of/it/sub/a`), 'a');
    await documents.remove(`${folder}copy`);
    // Removing what has gone already is no failure, whereas moving or copying it is.
    await documents.remove(`${folder}copy`);
    await documents.remove(`${folder}no/such/file`);
    same(await documents.exists(`${folder}copy`), false);
    await fails(documents.move(`${folder}copy`, `${folder}to/c`), /./);
    await fails(documents.copy(`${folder}copy`, `${folder}to/c`), /./);
  },

  'stays inside': async () => {
    // The last address climbs out only at its second "..", so looking at the beginning of an
    // address isn't enough.
    for (const address of [`${documents.root}../secret`, '/etc/passwd', 'documents/a', `${documents.root}a/../../b`]) {
      await fails(documents.write(address, ''), /Not in the documents folder/);
      await fails(documents.remove(address), /Not in the documents folder/);
    }
  },
};
