import { applog } from '@/foundation/log/applog';
import type { SecureStorage } from '@/platform/secureStorage/types';
import type { RootState } from '../types';
import { type Members, parse } from './recordText';
import type { Slice } from './storedFields';

const log = applog.extend('persistence');

/** One credential of the store in the secure storage. Log lines name it and never hold it. */
export class StoredSecret {
  readonly name: string;
  private saved: unknown;

  constructor(
    private readonly slice: Slice,
    private readonly field: string,
    private readonly storage: SecureStorage,
    initial: RootState,
  ) {
    this.name = secretName(slice, field);
    this.saved = this.valueIn(initial);
  }

  async restore(getState: () => RootState, apply: (slices: Record<string, Members>) => void): Promise<void> {
    const initial = this.saved;
    try {
      const text = await this.storage.get(this.name);
      const value = text === null ? undefined : parse(text);
      if (value === undefined || !Object.is(this.valueIn(getState()), initial)) return;
      this.saved = value;
      apply({ [this.slice]: { ...getState()[this.slice], [this.field]: value } });
    } catch (error) {
      log.error(`${this.name} cannot be read: ${error}`);
    }
  }

  async write(state: RootState): Promise<void> {
    const value = this.valueIn(state);
    if (Object.is(value, this.saved)) return;
    try {
      if (value) await this.storage.set(this.name, JSON.stringify(value));
      else await this.storage.remove(this.name);
      this.saved = value;
    } catch (error) {
      log.error(`${this.name} cannot be written: ${error}`);
    }
  }

  private valueIn(state: RootState): unknown {
    const members: Members = { ...state[this.slice] };
    return members[this.field];
  }
}

export const secretName = (slice: Slice, field: string): string => `${slice}.${field}`;
