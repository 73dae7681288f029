import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { RootState } from '../types';
import { type Members, parse, parseRecord } from './recordText';
import { ownRecords, ROOT_RECORD, recordKey, type Slice } from './storedFields';

/** A slice as it was last written, for processes that run without the store. Credentials are not in it. */
export async function readStoredSlice<Name extends Slice>(
  storage: KeyValueStore,
  slice: Name,
): Promise<Partial<RootState[Name]>> {
  const hasOwn = ownRecords.some((record) => record.slice === slice);
  const text = await storage.get(recordKey(hasOwn ? slice : ROOT_RECORD));
  const members = (text && parseRecord(text)) || {};
  const values: Members = {};
  for (const [name, member] of Object.entries(members)) values[name] = parse(member) ?? member;
  return (hasOwn ? values : (values[slice] ?? {})) as Partial<RootState[Name]>;
}
