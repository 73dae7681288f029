/*
 * Checks `unzip` and `readArchive` with archives that fflate builds in memory. `store` writes each
 * one to the same path, so the checks have to run one after another. They cover which entries land
 * where, how `rename` and `prepare` steer that, and that damaged or aborted work leaves nothing
 * behind.
 */
import { strToU8, type Zippable, zipSync } from 'fflate';
import { documents } from '@/platform/documents';
import { readArchive, unzip } from '@/platform/zip';
import { fails, same } from './expectations';

const folder = `${documents.root}contract zip/`;
const archive = `${folder}archive.zip`;
const store = (files: Zippable) => documents.write(archive, zipSync(files) as Uint8Array<ArrayBuffer>);

export const zipContract = {
  'unpacks files into folders': async () => {
    // 1,200,000 bytes that shrink well; the archive holds them once compressed and once, at level
    // 0, as they are.
    const long = 'Zeile '.repeat(200_000);
    await store({
      'a.txt': strToU8('a'),
      'empty.txt': new Uint8Array(),
      'tiefer/größe.txt': strToU8(long),
      'tiefer/stored.txt': [strToU8(long), { level: 0 }],
      'folder/': new Uint8Array(),
    });
    // An older file in the way must be replaced.
    await documents.write(`${folder}out/a.txt`, 'old');
    const { written, skipped } = await unzip(archive, `${folder}out/`);
    // The entry 'folder/' is in neither list, as it holds no content.
    same([written, skipped], [['a.txt', 'empty.txt', 'tiefer/größe.txt', 'tiefer/stored.txt'], []]);
    same(await documents.readText(`${folder}out/a.txt`), 'a');
    same(await documents.readText(`${folder}out/empty.txt`), '');
    same((await documents.readText(`${folder}out/tiefer/größe.txt`)) === long, true);
    same((await documents.readText(`${folder}out/tiefer/stored.txt`)) === long, true);
  },

  'never writes outside of the folder': async () => {
    // Ways out by a parent, by a parent behind a folder, by an absolute path, by a drive and by
    // backslashes. The harmless './good' is written as 'good'.
    const outside = ['../evil', 'a/../../evil', '/evil', 'c:\\evil', '..\\evil'];
    await store(Object.fromEntries([...outside, './good'].map((name) => [name, strToU8(name)])));
    same(await unzip(archive, `${folder}safe`), { written: ['good'], skipped: outside });
    same(await documents.list(`${folder}safe`), ['good']);
    // This is where '../evil' would have landed from the folder 'safe'.
    same(await documents.exists(`${folder}evil`), false);
  },

  'lets the caller choose and rename': async () => {
    await store({ 'top/a': strToU8('a'), 'top/b': strToU8('b'), 'top/c': strToU8('c') });
    const names: Record<string, string | null> = { 'top/a': 'first/a', 'top/b': null, 'top/c': '../c' };
    // Null leaves an entry out without a word, so 'top/b' is in neither list. A new name is
    // checked like any other: '../c' is skipped and reported under its name in the archive.
    const result = await unzip(archive, `${folder}chosen`, { rename: (entry) => names[entry] ?? null });
    same(result, { written: ['first/a'], skipped: ['top/c'] });
  },

  'lets the caller prepare the folder, or refuse': async () => {
    const target = `${folder}prepared/`;
    await documents.write(`${target}old`, 'old');
    await store({ a: strToU8('a'), 'b/c': strToU8('c') });
    const refuse = async (paths: string[]) => {
      throw new Error(`no ${paths.join()}`);
    };
    // `prepare` gets the paths about to be written and runs before the first of them, so its
    // refusal leaves the folder as it was.
    await fails(unzip(archive, target, { prepare: refuse }), /^Error: no a,b\/c$/);
    same(await documents.list(target), ['old']);
    // Clearing the folder here works because `prepare` is awaited before anything is written;
    // 'old' goes, the new files stay.
    await unzip(archive, target, { prepare: () => documents.remove(target) });
    same(await documents.list(target), ['a', 'b']);
    // Even with nothing to write `prepare` is asked, with an empty list, hence the message that
    // ends after 'no '.
    await fails(unzip(archive, target, { rename: () => null, prepare: refuse }), /^Error: no $/);
  },

  'reads chosen files alone': async () => {
    const long = 'Zeile '.repeat(200_000);
    const files = {
      'a/größe.xml': strToU8('ä'),
      'pages.bin': [new Uint8Array(3_000_000).fill(7), { level: 0 }],
      'a/long.xml': strToU8(long),
      'a/../../evil': strToU8('evil'),
      'a/stored.xml': [strToU8('s'), { level: 0 }],
      'a/empty.xml': new Uint8Array(),
      'a/': new Uint8Array(),
    } satisfies Zippable;
    await store(files);
    // 'a/../../evil' passes this filter and still must not be returned, nor must the folder 'a/'
    // itself.
    const read = await readArchive(archive, (entry) => entry.startsWith('a/'));
    const texts = [...read].map(([name, content]) => [name, new TextDecoder().decode(content)]);
    same(texts, [
      ['a/größe.xml', 'ä'],
      ['a/long.xml', long],
      ['a/stored.xml', 's'],
      ['a/empty.xml', ''],
    ]);
    same([...(await readArchive(archive, () => false))], []);
    same((await readArchive(archive)).get('pages.bin')?.length, 3_000_000);

    const damaged = zipSync(files) as Uint8Array<ArrayBuffer>;
    // The sevens of 'pages.bin' are stored uncompressed, so this changes one byte of content and
    // no length; the checksum is what gives it away.
    damaged[damaged.indexOf(7, 100) + 1000] = 0;
    await documents.write(archive, damaged);
    await fails(readArchive(archive), /Error/);
  },

  'rejects damaged archives and stops when told': async () => {
    const good = zipSync({ a: strToU8('hello '.repeat(1000)) }) as Uint8Array<ArrayBuffer>;
    const changed = good.slice();
    // The local header takes 30 bytes and the name 'a' one, so these bytes lie in the compressed
    // data while the directory stays whole.
    changed.fill(0, 40, 50);
    // Cutting off 30 bytes takes the 22-byte end record along with a part of the directory.
    for (const bytes of [good.slice(0, -30), good.slice(0, 10), changed, new Uint8Array()]) {
      await documents.write(archive, bytes);
      await fails(unzip(archive, `${folder}damaged`), /Error/);
    }
    // An entry that turns out to be damaged must not leave a partial file.
    same(await documents.list(`${folder}damaged`), []);
    await documents.write(archive, good);
    // The archive is whole again, so the signal is all that can stop this.
    await fails(unzip(archive, `${folder}damaged`, { signal: AbortSignal.abort() }), /^AbortError/);
    await fails(unzip(`${folder}missing.zip`, folder), /Error/);
  },
};
