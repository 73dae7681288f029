/*
 * Gives the bytes for a name from memory, from disk or, failing both, from the caller's make
 * function. Callers that ask for the same name at the same time share one load. New bytes are
 * written to disk first and then remembered, which drops older entries once the total passes the
 * limit.
 */
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/** Drawn pages are kept on disk, the newest ones in memory too, up to a fixed size. */
export class FileCache {
  private readonly recent = new Map<string, Uint8Array>();
  private readonly running = new Map<string, Promise<Uint8Array>>();
  private size = 0;

  constructor(
    private readonly folder: string,
    private readonly limit = 48_000_000,
  ) {}

  get(name: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
    const recent = this.recent.get(name);
    if (recent) {
      // A Map iterates in order of insertion, so taking the entry out and putting it back makes it
      // the last to be dropped.
      this.recent.delete(name);
      this.recent.set(name, recent);
      return Promise.resolve(recent);
    }
    const running = this.running.get(name);
    if (running) return running;
    // Cleared after a failure too, so that the next call tries again instead of getting the old
    // error.
    const started = this.load(name, make).finally(() => this.running.delete(name));
    this.running.set(name, started);
    return started;
  }

  private async load(name: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
    const path = join(this.folder, name);
    const stored = await readFile(path).catch(() => undefined);
    const bytes = stored ?? (await make());
    // A failed write only warns: the caller still gets its bytes.
    if (!stored) await this.store(path, bytes).catch((error) => console.warn(`Could not keep ${name}: ${error}`));
    this.remember(name, bytes);
    return bytes;
  }

  private async store(path: string, bytes: Uint8Array): Promise<void> {
    await mkdir(dirname(path), { recursive: true });
    // Another process may read the same folder: it must never see half a file.
    const unfinished = `${path}.${process.pid}`;
    await writeFile(unfinished, bytes);
    await rename(unfinished, path);
  }

  private remember(name: string, bytes: Uint8Array): void {
    this.recent.set(name, bytes);
    this.size += bytes.length;
    // Drops from the front, where the longest unused entries are; a file larger than the limit
    // drops itself as well.
    for (const [oldest, { length }] of this.recent) {
      if (this.size <= this.limit) break;
      this.recent.delete(oldest);
      this.size -= length;
    }
  }
}
