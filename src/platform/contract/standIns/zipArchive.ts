// Keeps the rules of react-native-zip-archive's RNZipArchiveModule.java with real files.
import * as fs from 'node:fs/promises';
import { dirname, join, normalize } from 'node:path';
import { inflateInMemory } from '../../zip/inflateEntry';
import { readZipDirectory } from '../../zip/zipDirectory';

let isCancelled = false;

/** For all running jobs. */
export async function cancel() {
  isCancelled = true;
}

/** Takes paths; one selected entry that leads outside refuses the whole archive. */
export async function unzip(source: string, target: string, { entries }: { entries?: string[] }) {
  if (entries?.length === 0) throw new Error('unzip: entries must be a non-empty array when provided');
  // A cancel meant for an earlier job would otherwise stop this one at its first file.
  isCancelled = false;
  const bytes = new Uint8Array(await fs.readFile(source));
  // Gives views into the one buffer, not copies; a range beyond the end comes back shorter.
  const read = (at: number, length: number) => bytes.subarray(at, at + length);
  await fs.mkdir(target, { recursive: true });
  for (const entry of await readZipDirectory(bytes.length, read)) {
    const { name, isFolder } = entry;
    // Names must match those in the archive exactly. Folder entries are passed over, so empty
    // folders are not made.
    if (isFolder || (entries && !entries.includes(name))) continue;
    // Looked at between files: the ones already written stay.
    if (isCancelled) throw new Error('Operation cancelled');
    const path = join(target, name);
    // `join` has resolved the dots: '../evil' in '/x/out' becomes '/x/evil'. The slash keeps
    // '/x/outer' from passing as '/x/out', and requires a target without a closing slash of its
    // own.
    if (!path.startsWith(`${normalize(target)}/`))
      throw new Error(`Found Zip Path Traversal Vulnerability with ${path}`);
    await fs.mkdir(dirname(path), { recursive: true });
    await fs.writeFile(path, await inflateInMemory(entry, bytes.length, read));
  }
  return target;
}
