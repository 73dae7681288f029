import type { IncludeEntry, RemoteConfig } from '@/foundation/records/document';
import type { EditionDefinition, EditionInfo } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';

// Actions that several slices answer. They stand apart so that slices need not import one another.

export const setConfig = (config: RemoteConfig, includeList?: IncludeEntry[]) =>
  ({ type: 'SET_CONFIG', value: { config, includeList } }) as const;

export const setMainName = (value?: EditionDefinition) => ({ type: 'SET_MAIN_EDITION', value }) as const;

/** The plain action; screens use `setPublicationDay`, which knows when nothing has to change. */
export const publicationDayChanged = (value?: string) => ({ type: 'SET_PUBLICATION_DAY', value }) as const;

export const setEditionData = (value: EditionInfo) => ({ type: 'SET_EDITION_DATA', value }) as const;

export const clearPaperData = () => ({ type: 'CLEAR_PAPER_DATA' }) as const;

export const resetSessionData = () => ({ type: 'RESET_SESSION_DATA' }) as const;

export const resetPubdayData = (pubday: string) => ({ type: 'RESET_PUBDAY_DATA', value: pubday }) as const;

/** `otherPages` are those of other editions, which are still on the device. */
export const resetPubdayEditionData = (pubday: string, edition: string, otherPages: readonly PageEntry['id'][] = []) =>
  ({ type: 'RESET_PUBDAY_EDITION_DATA', value: { pubday, edition, otherPages } }) as const;

export type SharedAction = ReturnType<
  | typeof setConfig
  | typeof setMainName
  | typeof publicationDayChanged
  | typeof setEditionData
  | typeof clearPaperData
  | typeof resetSessionData
  | typeof resetPubdayData
  | typeof resetPubdayEditionData
>;
