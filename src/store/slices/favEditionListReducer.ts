/*
 * Holds the list of favourite editions, which one action replaces as a whole, and logs the old and
 * new value each time.
 */
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';

const log = applog.extend('FavEditionListReducer');

export type FavEditionListState = {
  /** In the reader's order; the first is the main edition. */
  favoriteEditionList?: EditionDefinition[];
};

const defaults: FavEditionListState = {};

export const setFavoriteEditionList = (value: EditionDefinition[]) =>
  ({ type: 'SET_FAVORITE_EDITION_LIST', value }) as const;

export function favEditionListReducer(
  state = defaults,
  action: ReturnType<typeof setFavoriteEditionList>,
): FavEditionListState {
  if (action.type !== 'SET_FAVORITE_EDITION_LIST') return state;
  // Before the first list is set this is undefined, and the log line then reads "from
  // <undefined>".
  const previous = JSON.stringify(state.favoriteEditionList);
  log.info(`set favorite edition list to <${JSON.stringify(action.value)}> from <${previous}>`);
  // Compares by reference: an equal list in a new array still makes a new state.
  return state.favoriteEditionList === action.value ? state : { ...state, favoriteEditionList: action.value };
}
