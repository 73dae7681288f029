import { applog } from '@/foundation/log/applog';
import type { CalendarData, EditionInfo, PubdayEntry } from '@/foundation/records/edition';
import { type FieldAction, reduceField } from '../fieldActions';
import { keepEqual } from '../keepEqual';
import type { SharedAction } from '../sharedActions';
import { mergeIssueDays } from './mergeIssueDays';

const log = applog.extend('paperData');

export type PaperDataState = {
  /** The issue days and their editions. */
  editions: CalendarData;
  loadingError?: string;
  /** The day on show is the newest day of the main edition. */
  latestPubday?: boolean;
  /** The issue list is that of an earlier run; the next loaded one takes its place. */
  isOutdated?: boolean;
  /** What has been added to an outdated list. It stays when the list goes. */
  additions?: CalendarData;
};

const defaults: PaperDataState = { editions: {}, latestPubday: true };

/** The only action whose constant is not its text. */
export const SET_IS_LATEST_PUBDAY = 'SET_LATEST_PUBDAY';

export const setPaperQueryError = (value?: string) => ({ type: 'SET_PAPER_DATA_LOADING_ERROR', value }) as const;
export const setIsLatestPubday = (value?: boolean) => ({ type: SET_IS_LATEST_PUBDAY, value }) as const;
export const setCalendarData = (value: CalendarData) => ({ type: 'SET_CALENDAR_DATA', value }) as const;
export const addCalendarData = (value: { pubday: string; edition: EditionInfo } | { publicationList: PubdayEntry[] }) =>
  ({ type: 'ADD_CALENDAR_DATA', value }) as const;
export const resetCalendarData = () => ({ type: 'RESET_CALENDAR_DATA' }) as const;
/** Has the issue list built anew, but keeps the stored one until there is another: its issues can still be read. */
export const renewCalendarData = () => ({ type: 'RENEW_CALENDAR_DATA' }) as const;

/** The issue days that loaded ones are added to. */
export const calendarToExtend = ({ editions, isOutdated }: PaperDataState): CalendarData =>
  isOutdated ? defaults.editions : editions;

const fields = {
  SET_PAPER_DATA_LOADING_ERROR: 'loadingError',
  SET_LATEST_PUBDAY: 'latestPubday',
  SET_CALENDAR_DATA: 'editions',
} as const;

export type PaperDataAction =
  | FieldAction<PaperDataState, typeof fields>
  | ReturnType<typeof addCalendarData | typeof resetCalendarData | typeof renewCalendarData>
  | SharedAction;

export function paperData(state = defaults, action: PaperDataAction): PaperDataState {
  switch (action.type) {
    case 'ADD_CALENDAR_DATA': {
      const days = 'edition' in action.value ? [toIssueDay(state, action.value)] : action.value.publicationList;
      const editions = mergeIssueDays(state.editions, days);
      if (state.isOutdated) return { ...state, editions, additions: mergeIssueDays(state.additions ?? {}, days) };
      return editions === state.editions ? state : { ...state, editions };
    }
    case 'SET_CALENDAR_DATA':
      if (!state.isOutdated) return reduceField(state, fields, action);
      if (action.value?.publicationList?.length) {
        const { additions } = state;
        const editions = additions ? mergeIssueDays(additions, action.value.publicationList) : action.value;
        return { ...state, editions, isOutdated: undefined, additions: undefined };
      }
      // Nothing is published; what was read before stays readable.
      return state.editions.publicationList ? state : reduceField(state, fields, action);
    case 'RENEW_CALENDAR_DATA':
      return { ...state, isOutdated: true };
    case 'RESET_CALENDAR_DATA':
      log.console('RESET_CALENDAR_DATA');
      return keepEqual(state, defaults);
    case 'SET_MAIN_EDITION':
      log.console('SET_MAIN_EDITION: latestPubday');
      return keepEqual(state, { ...state, latestPubday: true });
    case 'CLEAR_PAPER_DATA':
      log.console('CLEAR_PAPER_DATA');
      return keepEqual(state, { ...state, latestPubday: true });
    case 'RESET_SESSION_DATA':
      log.console('RESET_SESSION_DATA');
      return keepEqual(state, { ...defaults, editions: state.editions });
    default:
      return reduceField(state, fields, action);
  }
}

function toIssueDay(state: PaperDataState, { pubday, edition }: { pubday: string; edition: EditionInfo }): PubdayEntry {
  const issue = `${edition.id}/${pubday}`;
  log.info(`add ${edition.id}/${JSON.stringify(pubday)}`);
  const day = state.editions.publicationList?.find((entry) => entry.pubday === pubday);
  if (!day) log.info(`edition/pubday are new: ${issue}`);
  else if (day.edition?.some(({ id }) => id === edition.id)) log.info(`edition/pubday already exist: ${issue}`);
  else log.info(`edition is new/pubday exists: ${issue}`);
  return { pubday, edition: [edition] };
}
