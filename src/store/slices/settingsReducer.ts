/*
 * Keeps the reader's choices and the installation's identifiers, and fills gaps from the
 * publisher's configuration without overruling a choice. Each action first passes `describe`,
 * which words a log line from the state before the change. After that the reducer treats the
 * toggles, lists, free settings and configuration itself and leaves the plain fields to
 * `reduceField` and its table. Since older stored records may lack fields, the code that reads
 * optional ones works with undefined.
 */
import { applog } from '@/foundation/log/applog';
import type { ApplicationData } from '@/foundation/records/account';
import type { RemoteConfig } from '@/foundation/records/document';
import type { EditionDefinition } from '@/foundation/records/edition';
import { type FieldAction, reduceField } from '../fieldActions';
import type { SharedAction } from '../sharedActions';

const log = applog.extend('settingsReducer');

/** A section of a section bar in the reader's order; the configured members stay with it. */
export type SectionEntry = { name?: string; key: number; visible: boolean; [member: string]: unknown };
/** A tab of the bottom bar in the reader's order. */
export type TabEntry = { name: string; visible: boolean; [member: string]: unknown };

export type ColorSchemeSetting = 'dark' | 'light' | 'system';

/** A record that was stored before a field existed lacks it: readers cope with every optional field being unset. */
export type SettingsState = {
  /** Identifier of this installation; "" until it is created. */
  appID: string;
  hashedAppID?: string;
  applicationData: ApplicationData | null;
  mainEdition?: EditionDefinition;
  /** The edition that a push message downloads. */
  newsStandDefEdition?: EditionDefinition;
  /** Kept until its registration at the server is withdrawn. */
  oldNewsStandDefEdition?: EditionDefinition;
  doublePage?: boolean;
  singlePageInLandscape?: boolean;
  /**
   * Unset means that neither the reader nor a configuration has decided yet. The first
   * `SET_CONFIG` settles it, after which the field holds a boolean.
   */
  showNextButton?: boolean;
  autoDownloadEdition?: boolean;
  /** Editions may use mobile data without asking. */
  mobileDownloadEdition?: boolean;
  archivedDeleteDays?: number;
  /** 0 is not chosen. */
  fontSize: number;
  fontSizeCurView: number;
  /** Percent of the configured size; 0 reads as 100. */
  fontSizeSliderValue: number;
  speechSpeed?: number;
  /** Newest first. */
  searchWordList: string[];
  /** By tab or grid name. */
  sectionList: Record<string, SectionEntry[]>;
  bottomLineConfig?: TabEntry[];
  /** `urlPath` of the tab to open at start. */
  startTabItem?: string;
  standardHeaderHeight?: number;
  colorScheme?: ColorSchemeSetting;
  notificationToken?: string;
  /** The token that the fCMS server knows. */
  notificationOldToken?: string;
  notifTopics?: string[];
  /** Decisions by consent type. */
  consentZarnSettings?: Record<string, boolean>;
  onboardingCounter?: number;
  appendLogFile?: boolean;
  sendMailMsg?: string;
  reachabilitySettings?: { url: string; status: number };
};

/**
 * `showNextButton` is left out on purpose of the rules below: a value here would count as the
 * reader's choice, and `fillFromConfig` would no longer take the configured one. `sectionList`
 * starts empty for the same effect, as a tab without an entry may still be filled.
 */
const defaults: SettingsState = {
  appID: '',
  applicationData: null,
  doublePage: true,
  singlePageInLandscape: false,
  autoDownloadEdition: true,
  mobileDownloadEdition: false,
  fontSize: 0,
  fontSizeCurView: 0,
  fontSizeSliderValue: 0,
  speechSpeed: 1,
  searchWordList: [],
  sectionList: {},
  appendLogFile: true,
};

export const setAppID = (value: string) => ({ type: 'SET_APP_ID', value }) as const;
export const setHashedAppID = (value: string) => ({ type: 'SET_HASHED_APP_ID', value }) as const;
export const setApplicationData = (value: ApplicationData) => ({ type: 'SET_APPLICATION_DATA', value }) as const;
/** What the publisher says of the main edition now. It remains the same one, so that nothing of its issues is forgotten. */
export const renewMainEdition = (value: EditionDefinition) => ({ type: 'RENEW_MAIN_EDITION', value }) as const;
export const setNewsStandDefEdition = (value?: EditionDefinition) =>
  ({ type: 'SET_NEWSSTAND_DEFEDITION', value }) as const;
export const setOldNewsStandDefEdition = (value?: EditionDefinition) =>
  ({ type: 'SET_OLD_NEWSSTAND_DEFEDITION', value }) as const;
/** Flips `doublePage`. */
export const toggleSinglePageInLandscape = () => ({ type: 'TOGGLE_DOUBLE_PAGE' }) as const;
/** Flips `singlePageInLandscape`. */
export const togglePageFullWidth = () => ({ type: 'TOGGLE_SINGLE_PAGE_IN_LANDSCAPE' }) as const;
export const setShowNextButton = (value: boolean) => ({ type: 'SHOW_NEXT_BUTTON', value }) as const;
export const setAutoDownloadEdition = (value: boolean) => ({ type: 'SET_AUTO_DOWNLOAD_EDITION', value }) as const;
export const setMobileDownloadEdition = (value: boolean) => ({ type: 'SET_MOBILE_DOWNLOAD_EDITION', value }) as const;
export const setArchivedDeleteDays = (value: number) => ({ type: 'SET_ARCHIVED_DELETE_DAYS', value }) as const;
export const setFontSize = (value: number) => ({ type: 'SET_FONT_SIZE', value }) as const;
export const setFontSizeCurView = (value: number) => ({ type: 'SET_FONT_SIZE_CURVIEW', value }) as const;
export const setFontSizeSliderValue = (value: number) => ({ type: 'SET_FONT_SIZE_SLIDER_VALUE', value }) as const;
export const setSpeechSpeed = (value: number) => ({ type: 'SET_SPEECH_SPEED', value }) as const;
/**
 * Carries its payload as `searchWordList` instead of `value`, which is why the reducer has a case
 * for it and the table has no row.
 */
export const setSearchWordList = (searchWordList: string[]) =>
  ({ type: 'SET_SEARCH_WORD_LIST', searchWordList }) as const;
/**
 * Undefined sections remove the tab's entry, which lets the next configuration fill it again. An
 * empty array is stored and counts as an order of the reader's own.
 */
export const setSectionList = (sectionList: SectionEntry[] | undefined, tabname: string) =>
  ({ type: 'SET_SECTION_LIST', sectionList, tabname }) as const;
export const setBottomLineConfig = (value?: TabEntry[]) => ({ type: 'SET_BOTTOM_LINE_CONFIG', value }) as const;
export const setStartTabItem = (value?: string) => ({ type: 'START_TAB_ITEM', value }) as const;
export const setStandardHeaderHeight = (value: number) => ({ type: 'SET_STANDARD_HEADER_HEIGHT', value }) as const;
export const setColorScheme = (value: ColorSchemeSetting) => ({ type: 'SET_COLOR_SCHEME', value }) as const;
export const setNotificationToken = (value?: string) => ({ type: 'NOTIFICATION_TOKEN', value }) as const;
export const setNotificationOldToken = (value?: string) => ({ type: 'NOTIFICATION_OLDTOKEN', value }) as const;
export const setNotifationTopics = (value: string[]) => ({ type: 'SET_NOTIF_TOPICS', value }) as const;
export const setConsentZarnSettings = (value: Record<string, boolean>) =>
  ({ type: 'CONSENT_ZARN_SETTINGS', value }) as const;
export const setOnboardingCounter = (value: number) => ({ type: 'ONBOARDING_COUNTER', value }) as const;
export const setAppendLogFile = (value: boolean) => ({ type: 'SET_APPEND_LOGFILE', value }) as const;
export const setSendMailMsg = (value?: string) => ({ type: 'SEND_MAIL_MSG', value }) as const;
export const setReachabilitySettings = (value?: { url: string; status: number }) =>
  ({ type: 'REACHABILITY_SETTINGS', value }) as const;
/** A value of the configurable settings table; `variable` tells that it came from a number row. */
export const setSetting = (name: string, value: unknown, variable?: boolean) =>
  ({ type: 'SET_SETTING', value: { name, value, variable } }) as const;

/**
 * Two types write `mainEdition`. The difference lies in who else listens: readingData drops its
 * pages on `SET_MAIN_EDITION` with another name, but has no case for `RENEW_MAIN_EDITION`.
 * Choosing the wrong one would forget the open issue or keep a stale one.
 */
const fields = {
  SET_APP_ID: 'appID',
  SET_HASHED_APP_ID: 'hashedAppID',
  SET_APPLICATION_DATA: 'applicationData',
  SET_MAIN_EDITION: 'mainEdition',
  RENEW_MAIN_EDITION: 'mainEdition',
  SET_NEWSSTAND_DEFEDITION: 'newsStandDefEdition',
  SET_OLD_NEWSSTAND_DEFEDITION: 'oldNewsStandDefEdition',
  SHOW_NEXT_BUTTON: 'showNextButton',
  SET_AUTO_DOWNLOAD_EDITION: 'autoDownloadEdition',
  SET_MOBILE_DOWNLOAD_EDITION: 'mobileDownloadEdition',
  SET_ARCHIVED_DELETE_DAYS: 'archivedDeleteDays',
  SET_FONT_SIZE: 'fontSize',
  SET_FONT_SIZE_CURVIEW: 'fontSizeCurView',
  SET_FONT_SIZE_SLIDER_VALUE: 'fontSizeSliderValue',
  SET_SPEECH_SPEED: 'speechSpeed',
  SET_BOTTOM_LINE_CONFIG: 'bottomLineConfig',
  START_TAB_ITEM: 'startTabItem',
  SET_STANDARD_HEADER_HEIGHT: 'standardHeaderHeight',
  SET_COLOR_SCHEME: 'colorScheme',
  NOTIFICATION_TOKEN: 'notificationToken',
  NOTIFICATION_OLDTOKEN: 'notificationOldToken',
  SET_NOTIF_TOPICS: 'notifTopics',
  CONSENT_ZARN_SETTINGS: 'consentZarnSettings',
  ONBOARDING_COUNTER: 'onboardingCounter',
  SET_APPEND_LOGFILE: 'appendLogFile',
  SEND_MAIL_MSG: 'sendMailMsg',
  REACHABILITY_SETTINGS: 'reachabilitySettings',
} as const;

export type SettingsAction =
  | FieldAction<SettingsState, typeof fields>
  | ReturnType<
      | typeof toggleSinglePageInLandscape
      | typeof togglePageFullWidth
      | typeof setSearchWordList
      | typeof setSectionList
      | typeof setSetting
    >
  | SharedAction;

export function settingsReducer(state = defaults, action: SettingsAction): SettingsState {
  // Has to run before the switch, because the lines quote the old edition's name and work out the
  // flipped value from the state as it still is.
  const line = describe(state, action);
  if (line) log.info(line);
  switch (action.type) {
    case 'TOGGLE_DOUBLE_PAGE':
      // An unset field flips to true, as does false; only true becomes false.
      return { ...state, doublePage: !state.doublePage };
    case 'TOGGLE_SINGLE_PAGE_IN_LANDSCAPE':
      return { ...state, singlePageInLandscape: !state.singlePageInLandscape };
    case 'SET_SEARCH_WORD_LIST':
      return { ...state, searchWordList: action.searchWordList };
    case 'SET_SECTION_LIST':
      return setSections(state, action.tabname, action.sectionList);
    case 'SET_SETTING': {
      const { name, value, variable } = action.value;
      // The name is used as a key of the state itself, so a setting named like a field replaces
      // that field. `setSetting('fontSize', 3, true)` sets `fontSize` to 3 and "fontSize-variable"
      // to true. Without the third argument the companion key is written too, with undefined, so a
      // mark from an earlier call doesn't linger.
      return { ...state, [name]: value, [`${name}-variable`]: variable };
    }
    case 'SET_CONFIG':
      return fillFromConfig(state, action.value.config);
    default:
      return reduceField(state, fields, action);
  }
}

/**
 * Replaces or removes the order of one tab and leaves the other tabs' arrays as they are. Removing
 * a tab that has no entry returns the same state.
 */
function setSections(state: SettingsState, tabname: string, sections: SectionEntry[] | undefined): SettingsState {
  if (sections) return { ...state, sectionList: { ...state.sectionList, [tabname]: sections } };
  // The first check covers a stored record without `sectionList`; `in` would throw on undefined.
  if (!state.sectionList || !(tabname in state.sectionList)) return state;
  // Taking the tab out by destructuring builds a new object from the rest, so the previous state
  // keeps its entry.
  const { [tabname]: _removed, ...sectionList } = state.sectionList;
  return { ...state, sectionList };
}

/**
 * The members read from the configuration. It is asserted and not checked, hence the
 * `Array.isArray` tests at run time before the lists are walked.
 */
type ConfiguredTabs = {
  tabbar?: { tabs?: { name?: string; sectionbar?: { sections?: Record<string, unknown>[] } }[] };
  pdfView?: { showArrows?: boolean };
};

/** The reader's own order and choice win; the configuration fills only what is unset. */
function fillFromConfig(state: SettingsState, config: RemoteConfig | undefined): SettingsState {
  const { tabbar, pdfView } = (config ?? {}) as ConfiguredTabs;
  // Collected apart from the state, so that a configuration with nothing new can be recognised by
  // this object staying empty.
  const added: Record<string, SectionEntry[]> = {};
  for (const { name, sectionbar } of Array.isArray(tabbar?.tabs) ? tabbar.tabs : []) {
    const sections = sectionbar?.sections;
    // A tab without a name has no key to be stored under, and one without sections has nothing to
    // order.
    if (!name || !Array.isArray(sections) || sections.length === 0) continue;
    // An order already in the state wins, even an empty one, since an empty array is truthy. Among
    // configured tabs of the same name the first with sections wins.
    if (state.sectionList?.[name] || added[name]) continue;
    // `key` is the configured position and stays with the section when the reader moves it. Two
    // sections get the keys 0 and 1, both visible. Both members come after the spread, so that
    // configured members of the same names can't replace them.
    added[name] = sections.map((section, key) => ({ ...section, key, visible: true }));
  }
  // `??` passes over null and undefined but keeps false: a reader's false stays, an unset field
  // takes a configured false, and with neither it becomes true. The result is stored, so a later
  // configuration no longer alters it.
  const showNextButton = state.showNextButton ?? pdfView?.showArrows ?? true;
  const sectionList = Object.keys(added).length > 0 ? { ...state.sectionList, ...added } : state.sectionList;
  // Once the first configuration is taken in, the same one again ends here with the same state
  // object, which spares a needless update.
  return sectionList === state.sectionList && showNextButton === state.showNextButton
    ? state
    : { ...state, sectionList, showNextButton };
}

/** The log line of an action, if it has one. */
function describe(state: SettingsState, action: SettingsAction): string | undefined {
  // Action types without a case, the notification tokens among them, fall through to undefined and
  // leave no line in the log.
  switch (action.type) {
    case 'SET_MAIN_EDITION':
      return `set main Edition to '${action.value?.name}' from '${state.mainEdition?.name}'`;
    case 'SET_NEWSSTAND_DEFEDITION':
    case 'SET_OLD_NEWSSTAND_DEFEDITION':
      return `set NewsStand Default Edition to '${action.value?.name}'.`;
    case 'TOGGLE_SINGLE_PAGE_IN_LANDSCAPE':
      return `toggling page full width action: value=${!state.singlePageInLandscape}`;
    case 'TOGGLE_DOUBLE_PAGE':
      // The words follow the creator, `toggleSinglePageInLandscape`, while the value is that of
      // `doublePage` after the flip. A true here means double pages.
      return `toggling single page in landscape action: value=${!state.doublePage}`;
    case 'SET_NOTIF_TOPICS':
      return `notification topics: ${JSON.stringify(action.value)}`;
    case 'SET_APPEND_LOGFILE':
      return `set appendLogFile to feedback email: value=${action.value}`;
    case 'SET_ARCHIVED_DELETE_DAYS':
      return `set archivedDeleteDays: value=${action.value}`;
    case 'SET_AUTO_DOWNLOAD_EDITION':
      return `set autoDownloadEdition: value=${action.value}`;
    case 'SET_MOBILE_DOWNLOAD_EDITION':
      return `set mobileDownloadEdition: value=${action.value}`;
    case 'REACHABILITY_SETTINGS':
      return `reachability settings: ${JSON.stringify(action.value)}`;
    case 'SET_SPEECH_SPEED':
      return `set speech speed: ${JSON.stringify(action.value)}`;
    case 'SET_SETTING':
      return `setSetting: ${action.value.name}/${action.value.value}`;
    case 'ONBOARDING_COUNTER':
      return `set onboardingCounter: ${JSON.stringify(action.value)}`;
    case 'SET_STANDARD_HEADER_HEIGHT':
      // Repeats of the same height are kept out of the log; the action itself still goes on to the
      // reducer.
      return action.value === state.standardHeaderHeight ? undefined : `set standardHeaderHeight: ${action.value}`;
  }
}
