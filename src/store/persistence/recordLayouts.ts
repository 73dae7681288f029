import { isObject } from '@/foundation/deepMerge';
import type { RootState } from '../types';
import { renewForm } from './earlierForms';
import { mergeRestored } from './mergeRestored';
import type { Members } from './recordText';
import {
  collections,
  emptiedAtStart,
  ownRecords,
  ROOT_RECORD,
  rootSlices,
  type Slice,
  secretsOf,
} from './storedFields';

/** How the state and the members of one stored record belong together. */
export type RecordLayout = {
  name: string;
  toMembers(state: RootState): Members;
  serialise(member: string, value: unknown): string | undefined;
  /** Whether the app takes the member back at a restore. */
  accepts(member: string): boolean;
  /** The slices as they are once the restored members are in them. `own` is the state as far as the app made it. */
  toSlices(restored: Members, state: RootState, own: RootState): Record<string, Members>;
};

const ownLayouts = ownRecords.map(({ slice, fields }): RecordLayout => {
  const isKept = (field: string) => fields[field] === 'stored';
  return {
    name: slice,
    toMembers: (state) => Object.fromEntries(Object.entries(state[slice]).filter(([field]) => isKept(field))),
    serialise: (_field, value) => JSON.stringify(value),
    accepts: (field) => isKept(field) && !emptiedAtStart.includes(slice),
    toSlices: (restored, state, own) => ({
      [slice]: merge(slice, { ...own[slice], ...renewForm(slice, restored) }, state, own),
    }),
  };
});

const restoredFromRoot = rootSlices.filter(
  (name) => !emptiedAtStart.includes(name) && !ownRecords.some(({ slice }) => slice === name),
);

const rootLayout: RecordLayout = {
  name: ROOT_RECORD,
  toMembers: (state) => Object.fromEntries(rootSlices.map((slice) => [slice, state[slice]])),
  serialise: (name, value) => {
    const secrets = secretsOf(name as Slice);
    return JSON.stringify(secrets.length > 0 && isObject(value) ? omit(value, secrets) : value);
  },
  accepts: (name) => restoredFromRoot.some((slice) => slice === name),
  toSlices: (restored, state, own) => {
    const slices: Record<string, Members> = {};
    for (const slice of restoredFromRoot) {
      const stored = restored[slice];
      if (!isObject(stored)) continue;
      // The slice is replaced whole: what its stored form lacks is unset afterwards, but for the secrets.
      const secrets = secretsOf(slice);
      const values = secrets.length > 0 ? { ...pick(own[slice], secrets), ...omit(stored, secrets) } : stored;
      slices[slice] = state[slice] === own[slice] ? values : merge(slice, values, state, own);
    }
    return slices;
  },
};

export const recordLayouts: readonly RecordLayout[] = [...ownLayouts, rootLayout];

const merge = (slice: Slice, restored: Members, state: RootState, own: RootState): Members =>
  mergeRestored({ ...own[slice] }, { ...state[slice] }, restored, collections[slice]);

const omit = (members: Members, names: readonly string[]): Members =>
  Object.fromEntries(Object.entries(members).filter(([name]) => !names.includes(name)));

const pick = (members: object, names: readonly string[]): Members =>
  Object.fromEntries(Object.entries(members).filter(([name]) => names.includes(name)));
