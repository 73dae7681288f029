/*
 * Carries one field of one slice between the store and the secure storage, as JSON text. Both
 * directions share `saved`: restoring sets it along with the store, and writing compares the store
 * with it to find out whether there is anything to do.
 */
import { applog } from '@/foundation/log/applog';
import type { SecureStorage } from '@/platform/secureStorage/types';
import { readAgain } from './readAgain';
import { type Members, parse } from './recordText';
import type { Slice } from './storedFields';
import type { RestoredStore } from './storedRecord';

const log = applog.extend('persistence');

/** One credential of the store in the secure storage. Log lines name it and never hold it. */
export class StoredSecret {
  readonly name: string;
  private saved: unknown;
  private writing = Promise.resolve();

  constructor(
    private readonly slice: Slice,
    private readonly field: string,
    private readonly storage: SecureStorage,
    private readonly store: RestoredStore,
  ) {
    this.name = secretName(slice, field);
    // The value at the start counts as saved, so a write that comes before the restore does not
    // delete the stored credential.
    this.saved = this.value();
  }

  async restore(): Promise<void> {
    const initial = this.saved;
    try {
      const text = await readAgain(() => this.storage.get(this.name));
      const value = text === null ? undefined : parse(text);
      // A field that changed during the read wins: a late answer must not overwrite a newer value.
      if (value === undefined || !Object.is(this.value(), initial)) return;
      this.saved = value;
      this.store.apply({ [this.slice]: { ...this.store.getState()[this.slice], [this.field]: value } });
    } catch (error) {
      log.error(`${this.name} cannot be read: ${error}`);
    }
  }

  async write(): Promise<void> {
    // Writes queue up, so an older value cannot land after a newer one.
    this.writing = this.writing.then(() => this.writeChange());
    await this.writing;
  }

  private async writeChange(): Promise<void> {
    const value = this.value();
    if (Object.is(value, this.saved)) return;
    try {
      // A falsy value deletes the entry.
      if (value) await this.storage.set(this.name, JSON.stringify(value));
      else await this.storage.remove(this.name);
      // Set after success alone, so the next call tries a failed write again.
      this.saved = value;
    } catch (error) {
      log.error(`${this.name} cannot be written: ${error}`);
    }
  }

  private value(): unknown {
    const members: Members = { ...this.store.getState()[this.slice] };
    return members[this.field];
  }
}

const secretName = (slice: Slice, field: string): string => `${slice}.${field}`;
