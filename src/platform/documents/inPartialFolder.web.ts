import { clearPartialFiles } from './clearPartialFiles';
import { openFolder, PARTIAL } from './privateFiles';

/** A folder for unfinished files, which is gone after the work. */
export async function inPartialFolder(work: (path: string[]) => Promise<void>): Promise<void> {
  await clearPartialFiles();
  const name = crypto.randomUUID();
  await openFolder([PARTIAL, name], true);
  try {
    await work([PARTIAL, name]);
  } finally {
    await (await openFolder([PARTIAL])).removeEntry(name, { recursive: true });
  }
}
