/*
 * Holds the edition being read and the page lists belonging to it, and drops both when the issue
 * day or the main edition's name changes. Day and name outlive each reset, because the next action
 * is compared with them to tell a change from a repeat. A repeated day, name or record gives back
 * the same state object, so a comparison by reference sees no change.
 */
import type { IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord } from '@/foundation/records/page';
import type { SharedAction } from '../sharedActions';

export type ReadingDataState = {
  /** The edition that the edition loader took up last; after a reset only its day and name. */
  edition: Partial<IssuedEdition>;
  /** Belongs to the stored form; nothing fills it. */
  newsstandedition: Partial<IssuedEdition>;
  /** Page lists by `uuid` of the edition. */
  data: Record<string, EditionRecord>;
};

const defaults: ReadingDataState = { edition: {}, newsstandedition: {}, data: {} };

export const setReadingEditionData = (value: EditionRecord) => ({ type: 'SET_READING_EDITION_DATA', value }) as const;

export type ReadingDataAction = ReturnType<typeof setReadingEditionData> | SharedAction;

export function readingData(state = defaults, action: ReadingDataAction): ReadingDataState {
  const { publicationDay, name } = state.edition;
  switch (action.type) {
    case 'SET_EDITION_DATA':
      return state.edition === action.value ? state : { ...state, edition: action.value };
    case 'SET_READING_EDITION_DATA':
      return state.data[action.value.uuid] === action.value
        ? state
        : { ...state, data: { ...state.data, [action.value.uuid]: action.value } };
    case 'CLEAR_PAPER_DATA':
      return { ...defaults, edition: { publicationDay, name } };
    case 'SET_PUBLICATION_DAY':
      return publicationDay === action.value ? state : { ...defaults, edition: { publicationDay: action.value, name } };
    case 'SET_MAIN_EDITION':
      return name === action.value?.name
        ? state
        : { ...defaults, edition: { publicationDay, name: action.value?.name } };
    // Counts only for the day held here: while "2026-01-02" is held, a reset of "2026-01-01"
    // leaves the page lists alone.
    case 'RESET_PUBDAY_DATA':
      return publicationDay === action.value ? { ...defaults, edition: { publicationDay, name } } : state;
    default:
      return state;
  }
}
