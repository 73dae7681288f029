/*
 * Keeps what the app knows about the current run: what is on show, which dialogs have appeared,
 * which loads are wanted or running, and one-off commands. The action creators build plain
 * actions, and a table maps their types to the single field each one fills. The reducer itself
 * handles just what the table can't express, namely the reset, the two lists and the logged
 * switches, and hands the rest to `reduceField`. A new plain field therefore needs a member in the
 * state, a creator and a row in the table.
 */
import { applog } from '@/foundation/log/applog';
import type { SearchState } from '@/foundation/records/search';
import { type FieldAction, reduceField } from '../fieldActions';
import type { SharedAction } from '../sharedActions';

const log = applog.extend('session');

/** Without an edition it is about the main one, whose issue goes on show as well. */
export type ReadingLink = { publicationDay: string; edition?: string; page?: string };

export type ListRequest = { edition?: string; state: 'running' | 'answered' | 'failed' };

/**
 * Members without a question mark have a start value in `defaults`. The optional ones begin
 * undefined, which readers can tell from false: `allowAnalytics`, for instance, is undefined until
 * something has decided it.
 */
export type SessionState = {
  /** The issue day on show, "YYYY-MM-DD". */
  publicationDay?: string;
  supplementDeepLink?: { title: string; publicationDay?: string };
  /** An edition that a link wants opened, as soon as it is known whether the reader may. */
  readingDeepLink?: ReadingLink;
  /** Where the PDF reader opens next; negative for an inlay page. */
  jumpPageNo?: number;

  showEditionSelection: boolean;
  showCalendar: boolean;
  showCalendarRange?: boolean;
  showAllowDownload: boolean;
  /** Mobile data may be used until the current download ends. */
  allowDownload: boolean;
  allowDownloadShowed: boolean;

  emergencyShowed: boolean;
  lastMessageShowed: boolean;
  helpPageShowed: boolean;
  allMessagesShowed: boolean;

  staticFilesLoaded?: boolean;
  messageConfigLoaded: boolean;
  articleConfigLoaded?: boolean;

  /** A permission dialog of the system is open, which itself sends the app to the background. */
  notificationAction: boolean;
  firebaseAction: boolean;

  /**
   * Names of services in the order they were added, each one once, as the reducer ignores a name
   * it already holds.
   */
  trackingProvider: string[];
  allowAnalytics?: boolean;

  isEditionsLoading: boolean;
  /** The issue list is to be loaded. */
  loadEditions: boolean;
  /** The last request for the issue list, with the edition that was the main one. */
  listRequest?: ListRequest;
  /** The current issue day is to be deleted and loaded anew. */
  reloadPubday: boolean;
  usePdf: boolean;
  pdfDpi?: number;
  pdfMaxZoom?: number;
  pdfCompatibilityMode?: boolean;
  zipIsLoading?: boolean;
  /** "YYYY-MM", in the order of loading. */
  loadedCalendarMonth: string[];
  /** Fetched once per run; a list that couldn't be had is empty. */
  mostViewedArticles?: SearchState;

  /** Commands from the header to the web view, which clears them. */
  navigationGo?: number;
  webMainMenu?: string;
  /** The reader has gone on without an answer to the consent page, which comes again in the next run. */
  consentPostponed?: boolean;
  redirectUrl?: string;
  headerLogoTouched?: boolean;

  /** The web view's own user agent. */
  userAgent?: string;
};

/**
 * Returned as it is by a reset, so this one object can be the state several times in a run. It
 * must not be changed in place; the reducer's own branches copy before they add.
 */
const defaults: SessionState = {
  showEditionSelection: false,
  showCalendar: false,
  showAllowDownload: false,
  allowDownload: false,
  allowDownloadShowed: false,
  emergencyShowed: false,
  lastMessageShowed: false,
  helpPageShowed: false,
  allMessagesShowed: false,
  messageConfigLoaded: false,
  notificationAction: false,
  firebaseAction: false,
  trackingProvider: [],
  isEditionsLoading: false,
  loadEditions: false,
  reloadPubday: false,
  usePdf: false,
  loadedCalendarMonth: [],
};

/**
 * A missing or empty title clears the link, even if a day is given. `setSupplementDeepLink()` is
 * thus the way to take it back, and a stored link has a title that isn't empty.
 */
export const setSupplementDeepLink = (title?: string, publicationDay?: string) =>
  ({ type: 'SET_SUPPLEMENT_DEEP_LINK', value: title ? { title, publicationDay } : undefined }) as const;
export const setReadingDeepLink = (value?: ReadingLink) => ({ type: 'SET_READING_DEEP_LINK', value }) as const;
export const setJumpPageNo = (value?: number) => ({ type: 'SET_JUMP_PAGE_NO', value }) as const;
export const setShowEditionSelection = (value: boolean) => ({ type: 'SET_SHOW_EDITION_SELECTION', value }) as const;
export const setShowCalendar = (value: boolean) => ({ type: 'SET_SHOW_CALENDAR', value }) as const;
/**
 * The type says "duration", but the field it fills is `showCalendarRange`. The table, the log
 * prefixes and the reducer's case use this same string, so it can only be renamed in all of them
 * together.
 */
export const setShowCalendarRange = (value: boolean) => ({ type: 'SET_SHOW_DURATION', value }) as const;
export const setShowAllowDownload = (value: boolean) => ({ type: 'SET_SHOW_ALLOW_DOWNLOAD', value }) as const;
export const setAllowDownload = (value: boolean) => ({ type: 'SET_ALLOW_DOWNLOAD', value }) as const;
export const setAllowDownloadShowed = (value: boolean) => ({ type: 'SET_ALLOW_DOWNLOAD_SHOWED', value }) as const;
export const setEmergencyIsShowed = (value: boolean) => ({ type: 'SET_EMERGENCY_MESSAGES_SHOWED', value }) as const;
export const setMessageFromListIsShowed = (value: boolean) => ({ type: 'SET_LIST_MESSAGE_SHOWED', value }) as const;
export const setHelpPageShowed = (value: boolean) => ({ type: 'SET_HELP_PAGE_SHOWED', value }) as const;
export const setAllMessagesShowed = (value: boolean) => ({ type: 'SET_ALL_MESSAGES_SHOWED', value }) as const;
export const setStaticFilesLoaded = (value: boolean) => ({ type: 'SET_STATIC_FILES_LOADED', value }) as const;
export const setMessageConfigLoaded = (value: boolean) => ({ type: 'SET_MESSAGE_CONFIG_LOADED', value }) as const;
export const setArticleConfigLoaded = (value: boolean) => ({ type: 'SET_ARTICLE_CONFIG_LOADED', value }) as const;
export const setNotificationAction = (value: boolean) => ({ type: 'SET_NOTIFICATION_ACTION', value }) as const;
export const setFirebaseAction = (value: boolean) => ({ type: 'SET_FIREBASE_ACTION', value }) as const;
export const addTrackingProvider = (value: string) => ({ type: 'ADD_TRACKING_PROVIDER', value }) as const;
export const setAllowAnalytics = (value: boolean) => ({ type: 'SET_ALLOW_ANALYTICS', value }) as const;
export const setConsentPostponed = (value: boolean) => ({ type: 'SET_CONSENT_POSTPONED', value }) as const;
/**
 * Easily confused with the next one: this fills `isEditionsLoading`, that a load is under way,
 * while `setLoadEditions` fills `loadEditions`, that one is wanted.
 */
export const setIsEditionsLoading = (value: boolean) => ({ type: 'SET_PAPER_DATA_ISLOADING', value }) as const;
export const setLoadEditions = (value: boolean) => ({ type: 'SET_LOAD_PAPER_DATA', value }) as const;
export const setListRequest = (value: ListRequest) => ({ type: 'SET_LIST_REQUEST', value }) as const;
export const setReloadPubday = (value: boolean) => ({ type: 'SET_RELOAD_PUBDAY', value }) as const;
export const setUsePdf = (value: boolean) => ({ type: 'USE_PDF', value }) as const;
export const setPdfDpi = (value?: number) => ({ type: 'PDF_DPI', value }) as const;
export const setPdfMaxZoomFactor = (value?: number) => ({ type: 'PDF_MAXZOOM', value }) as const;
export const setPdfCompatibilityMode = (value?: boolean) => ({ type: 'PDF_COMPAMODE', value }) as const;
export const setZipIsLoading = (value: boolean) => ({ type: 'SET_ZIP_IS_LOADING', value }) as const;
/**
 * The spelling "CALENDER" is part of the type string and has to match the reducer's case.
 */
export const addLoadedMonth = (value: string) => ({ type: 'ADD_LOADED_CALENDER_MONTH', value }) as const;
export const setMostViewedArticles = (value?: SearchState) => ({ type: 'SET_MOST_VIEWED_ARTICLES', value }) as const;
export const setNavigationGo = (value?: number) => ({ type: 'NAVIGATION_GO', value }) as const;
export const setWebMainMenu = (value?: string) => ({ type: 'WEB_MAIN_MENU', value }) as const;
export const setRedirectUrl = (value?: string) => ({ type: 'REDIRECT_URL', value }) as const;
export const setHeaderLogoTouched = (value?: boolean) => ({ type: 'HEADERLOGO_TOUCHED', value }) as const;
export const setUserAgent = (value: string) => ({ type: 'USER_AGENT', value }) as const;

/**
 * Action type to the field that takes its `value`. `as const` keeps the literal names, from which
 * `FieldAction` derives the accepted actions; with plain strings that link between type and field
 * would be lost. `SET_PUBLICATION_DAY` is a type that readingData answers too, so a new day moves
 * this field and empties the page lists there.
 */
const fields = {
  SET_PUBLICATION_DAY: 'publicationDay',
  SET_SUPPLEMENT_DEEP_LINK: 'supplementDeepLink',
  SET_READING_DEEP_LINK: 'readingDeepLink',
  SET_JUMP_PAGE_NO: 'jumpPageNo',
  SET_SHOW_EDITION_SELECTION: 'showEditionSelection',
  SET_SHOW_CALENDAR: 'showCalendar',
  SET_SHOW_DURATION: 'showCalendarRange',
  SET_SHOW_ALLOW_DOWNLOAD: 'showAllowDownload',
  SET_ALLOW_DOWNLOAD: 'allowDownload',
  SET_ALLOW_DOWNLOAD_SHOWED: 'allowDownloadShowed',
  SET_EMERGENCY_MESSAGES_SHOWED: 'emergencyShowed',
  SET_LIST_MESSAGE_SHOWED: 'lastMessageShowed',
  SET_HELP_PAGE_SHOWED: 'helpPageShowed',
  SET_ALL_MESSAGES_SHOWED: 'allMessagesShowed',
  SET_STATIC_FILES_LOADED: 'staticFilesLoaded',
  SET_MESSAGE_CONFIG_LOADED: 'messageConfigLoaded',
  SET_ARTICLE_CONFIG_LOADED: 'articleConfigLoaded',
  SET_NOTIFICATION_ACTION: 'notificationAction',
  SET_FIREBASE_ACTION: 'firebaseAction',
  SET_ALLOW_ANALYTICS: 'allowAnalytics',
  SET_CONSENT_POSTPONED: 'consentPostponed',
  SET_PAPER_DATA_ISLOADING: 'isEditionsLoading',
  SET_LOAD_PAPER_DATA: 'loadEditions',
  SET_LIST_REQUEST: 'listRequest',
  SET_RELOAD_PUBDAY: 'reloadPubday',
  USE_PDF: 'usePdf',
  PDF_DPI: 'pdfDpi',
  PDF_MAXZOOM: 'pdfMaxZoom',
  PDF_COMPAMODE: 'pdfCompatibilityMode',
  SET_ZIP_IS_LOADING: 'zipIsLoading',
  SET_MOST_VIEWED_ARTICLES: 'mostViewedArticles',
  NAVIGATION_GO: 'navigationGo',
  WEB_MAIN_MENU: 'webMainMenu',
  REDIRECT_URL: 'redirectUrl',
  HEADERLOGO_TOUCHED: 'headerLogoTouched',
  USER_AGENT: 'userAgent',
} as const;

/**
 * Log prefixes for the switches that the reducer singles out. The loose `Record<string, string>`
 * won't make the compiler report a gap: a case added there without a row here would log
 * "undefinedtrue".
 */
const logged: Record<string, string> = {
  SET_SHOW_EDITION_SELECTION: 'showEditionSelection: ',
  SET_SHOW_CALENDAR: 'showCalendar: ',
  SET_SHOW_DURATION: 'showCalendarRange: ',
};

/**
 * The two list actions stand apart from the table because their value is one element to append,
 * not the new content of the field.
 */
export type SessionAction =
  | FieldAction<SessionState, typeof fields>
  | ReturnType<typeof addTrackingProvider | typeof addLoadedMonth>
  | SharedAction;

export function session(state = defaults, action: SessionAction): SessionState {
  switch (action.type) {
    case 'RESET_SESSION_DATA':
      // Goes back to the start of a run as a whole: the day on show, pending links, loaded months
      // and the added services are gone as well.
      return defaults;
    case 'ADD_TRACKING_PROVIDER':
      // Adding "matomo" to ["snowplow", "matomo"] returns the same state, so a service that
      // reports twice neither appears twice nor causes an update.
      return state.trackingProvider.includes(action.value)
        ? state
        : { ...state, trackingProvider: [...state.trackingProvider, action.value] };
    case 'ADD_LOADED_CALENDER_MONTH':
      // Appended without a look for duplicates, unlike the services above: a month added twice
      // stands twice, and the last element is the latest addition.
      return { ...state, loadedCalendarMonth: [...state.loadedCalendarMonth, action.value] };
    case 'SET_SHOW_EDITION_SELECTION':
    case 'SET_SHOW_CALENDAR':
    case 'SET_SHOW_DURATION':
      // Logged before the field is reduced, and also when the value is the one already held. The
      // shared cases end in the same `reduceField` call as the default, so logging is their only
      // difference.
      log.info(`${logged[action.type]}${action.value}`);
      return reduceField(state, fields, action);
    default:
      return reduceField(state, fields, action);
  }
}
