/*
 * Collects supplements for each edition as they arrive one at a time, replacing an entry that has
 * the same uuid and appending a new one.
 */
import { deepEqual } from '@/foundation/deepEqual';
import type { SupplementEntry } from '@/foundation/records/supplement';

export type FcmsState = {
  /** By edition id, in the order of first arrival. */
  supplements?: Record<string, SupplementEntry[]>;
};

const defaults: FcmsState = {};

export const addFcmsSupplements = (edition: string, pubday: string, data: SupplementEntry) =>
  ({ type: 'FCMS_SUPPLEMENTS', value: { edition, pubday, data } }) as const;

export function fcmsReducer(state = defaults, action: ReturnType<typeof addFcmsSupplements>): FcmsState {
  if (action.type !== 'FCMS_SUPPLEMENTS') return state;
  const { edition, pubday, data } = action.value;
  const { suppubday, name, uuid, previewUuid, previewMedium, pagesUrl } = data;
  // A copy, because splice below would otherwise change the array in the current state.
  const list = [...(state.supplements?.[edition] ?? [])];
  const index = list.findIndex((entry) => entry.uuid === uuid);
  // Picks the fields by name, so others in the data are neither stored nor compared.
  const entry = { pubday, suppubday, name, uuid, previewUuid, previewMedium, pagesUrl };
  if (deepEqual(list[index], entry)) return state;
  // At index -1 it inserts at the end and removes nothing; at index 1 it replaces the second entry
  // in place.
  list.splice(index < 0 ? list.length : index, 1, entry);
  return { ...state, supplements: { ...state.supplements, [edition]: list } };
}
