import { applog } from '@/foundation/log/applog';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { RootState } from '../types';
import { readAgain } from './readAgain';
import type { RecordLayout } from './recordLayouts';
import { type Members, type Pause, parse, parseRecord, RecordText } from './recordText';
import { recordKey } from './storedFields';

const log = applog.extend('persistence');

export type RestoredStore = {
  getState(): RootState;
  /** The state as far as the app has made it by itself. */
  getOwnState(): RootState;
  /** Replaces whole slices. */
  apply(slices: Record<string, Members>): void;
};

/** One record of the key-value store. */
export class StoredRecord {
  readonly name: string;
  private readonly key: string;
  private readonly text = new RecordText();
  /** A text that the key-value store has not taken yet. */
  private unwritten?: string;
  private reading?: Promise<void>;
  private isRead = false;
  private writing = Promise.resolve();

  constructor(
    private readonly layout: RecordLayout,
    private readonly storage: KeyValueStore,
    private readonly store: RestoredStore,
  ) {
    this.name = layout.name;
    this.key = recordKey(layout.name);
  }

  /** Puts what is stored into the store. A damaged part costs only itself. */
  restore(): Promise<void> {
    this.reading ??= this.read().finally(() => {
      this.reading = undefined;
    });
    return this.reading;
  }

  private async read(): Promise<void> {
    let text: string | null;
    try {
      text = await readAgain(() => this.storage.get(this.key));
    } catch (error) {
      return log.error(`the stored record ${this.name} cannot be read: ${error}`);
    }
    this.isRead = true;
    const stored = text === null ? {} : parseRecord(text);
    if (!stored) log.error(`the stored record ${this.name} is damaged and left out`);
    const members: Members = {};
    for (const [member, memberText] of Object.entries(stored ?? {})) {
      const value = this.layout.accepts(member) ? parse(memberText) : undefined;
      this.text.keep(member, memberText, value);
      if (value !== undefined) members[member] = value;
      else if (this.layout.accepts(member)) {
        log.error(`${member} of the stored record ${this.name} is damaged and left out`);
      }
    }
    const { getState, getOwnState, apply } = this.store;
    if (Object.keys(members).length > 0) apply(this.layout.toSlices(members, getState(), getOwnState()));
  }

  /**
   * Writes what changed. A record that could not be read is read anew first: defaults must never replace what is
   * stored.
   */
  async write(pause: Pause): Promise<void> {
    if (!this.isRead) {
      // It may take for ever, and nobody is to wait for that.
      void this.restore().then(() => (this.isRead ? this.write(pause) : undefined));
      return;
    }
    this.writing = this.writing.then(() => this.writeChanges(pause));
    await this.writing;
  }

  private async writeChanges(pause: Pause): Promise<void> {
    const text = await this.text.update(this.layout.toMembers(this.store.getState()), this.layout.serialise, pause);
    this.unwritten = text ?? this.unwritten;
    if (this.unwritten === undefined) return;
    try {
      await this.storage.set(this.key, this.unwritten);
      this.unwritten = undefined;
    } catch (error) {
      log.error(`the record ${this.name} cannot be written: ${error}`);
    }
  }
}
