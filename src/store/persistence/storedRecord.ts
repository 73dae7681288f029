import { applog } from '@/foundation/log/applog';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { RootState } from '../types';
import type { RecordLayout } from './recordLayouts';
import { type Members, type Pause, parse, parseRecord, RecordText } from './recordText';
import { recordKey } from './storedFields';

const log = applog.extend('persistence');

/** One record of the key-value store. */
export class StoredRecord {
  readonly name: string;
  private readonly key: string;
  private readonly text = new RecordText();
  /** A text that the key-value store has not taken yet. */
  private unwritten?: string;
  private isRead = false;

  constructor(
    private readonly layout: RecordLayout,
    private readonly storage: KeyValueStore,
  ) {
    this.name = layout.name;
    this.key = recordKey(layout.name);
  }

  /** Hands the restored slices to `apply`. A damaged part costs only itself. */
  async restore(getState: () => RootState, initial: RootState, apply: (slices: Record<string, Members>) => void) {
    try {
      const text = await this.storage.get(this.key);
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
      if (Object.keys(members).length > 0) apply(this.layout.toSlices(members, getState(), initial));
    } catch (error) {
      log.error(`the stored record ${this.name} cannot be read: ${error}`);
    }
    this.isRead = true;
  }

  /** Writes what changed. Before the restore nothing is written: defaults must not replace what is stored. */
  async write(state: RootState, pause: Pause): Promise<void> {
    if (!this.isRead) return;
    const text = await this.text.update(this.layout.toMembers(state), this.layout.serialise, pause);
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
