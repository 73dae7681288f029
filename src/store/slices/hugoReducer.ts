/*
 * Keeps a token and, for each edition, the supplements of its issue days. Both actions return the
 * current state when the value is already there, so repeated results cause no change.
 */
import { deepEqual } from '@/foundation/deepEqual';
import type { HugoInlayDefinition } from '@/foundation/records/edition';

export type HugoState = {
  /** Encrypted bearer token of the Hugo server; "" until it is built. */
  jwt: string;
  /** By edition id, one entry for each issue day. */
  supplements: Record<string, { pubday: string; supplements: HugoInlayDefinition[] }[]>;
};

const defaults: HugoState = { jwt: '', supplements: {} };

export const setHugoJWT = (value: string) => ({ type: 'SET_HUGO_JWT', value }) as const;
export const setHugoSupplements = (edition: string, pubday: string, data: HugoInlayDefinition[]) =>
  ({ type: 'SET_HUGO_SUPPLEMENTS', value: { edition, pubday, data } }) as const;

export type HugoAction = ReturnType<typeof setHugoJWT | typeof setHugoSupplements>;

export function hugoReducer(state = defaults, action: HugoAction): HugoState {
  switch (action.type) {
    case 'SET_HUGO_JWT':
      return state.jwt === action.value ? state : { ...state, jwt: action.value };
    case 'SET_HUGO_SUPPLEMENTS': {
      const { edition, pubday, data } = action.value;
      // Copied before the splice, which would otherwise alter the list in the current state.
      const list = [...(state.supplements[edition] ?? [])];
      const index = list.findIndex((entry) => entry.pubday === pubday);
      // For a day not yet listed the index is -1, so the left side is undefined and not an error.
      if (deepEqual(list[index]?.supplements, data)) return state;
      // A known day has its supplements replaced as a whole and keeps its position; a new day goes
      // to the end.
      list.splice(index < 0 ? list.length : index, 1, { pubday, supplements: data });
      return { ...state, supplements: { ...state.supplements, [edition]: list } };
    }
    default:
      return state;
  }
}
