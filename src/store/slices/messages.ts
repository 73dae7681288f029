/*
 * Keeps the messages document together with what the reader has already seen or been asked. Seven
 * of the eight actions carry a plain `value` and find their field through the table; the document
 * travels under its own name, so the reducer stores it itself before handing anything else to
 * `reduceField`.
 */
import type { MessagesConfig } from '@/foundation/records/document';
import { type FieldAction, reduceField } from '../fieldActions';

export type MessagesState = {
  /** Empty when the configuration names no messages document. */
  messagesJSONConfig?: MessagesConfig;
  /**
   * Storing a document does not touch this text. `setMessagesConfigError()` without an argument
   * carries undefined for it.
   */
  loadingError?: string;
  /** Number of the last list message that the reader has seen. */
  lastMsgNr: number;
  /** The emergency message is due. */
  emergencyUrlIsValid: boolean;
  suppressListMessages: boolean;
  showConsentBanner: boolean;
  /** `version` of the document whose start-up request was answered. */
  startupRequestVersion: number;
  /** `startupInfo.index` of the help pages last shown. */
  helpPageIndex: number;
};

/**
 * The consent banner is on from the start and stays so until an action turns it off.
 */
const defaults: MessagesState = {
  lastMsgNr: 0,
  emergencyUrlIsValid: false,
  suppressListMessages: false,
  showConsentBanner: true,
  startupRequestVersion: 0,
  helpPageIndex: 0,
};

export const setMessagesConfig = (messagesJSONConfig: MessagesConfig) =>
  ({ type: 'SET_MESSAGES_CONFIG', messagesJSONConfig }) as const;
export const setMessagesConfigError = (value?: string) =>
  ({ type: 'SET_MESSAGES_CONFIG_LOADING_ERROR', value }) as const;
export const setLastReadedMessageNumber = (value: number) =>
  ({ type: 'SET_MESSAGES_LAST_READED_MSG_NUMBER', value }) as const;
export const setSuppressListMessages = (value: boolean) =>
  ({ type: 'SET_MESSAGES_SUPPRESS_LIST_MESSAGES', value }) as const;
export const setShowConsentBanner = (value: boolean) => ({ type: 'SET_SHOW_CONSENT_BANNER', value }) as const;
export const setStartupRequestVersion = (value: number) => ({ type: 'SET_STARTUP_REQUEST_VERSION', value }) as const;
export const setEmergencyIsValid = (value: boolean) => ({ type: 'SET_EMERGENCY_URL_IS_VALID', value }) as const;
export const setHelpPageIndex = (value: number) => ({ type: 'SET_HELP_PAGE_INDEX', value }) as const;

const fields = {
  SET_MESSAGES_CONFIG_LOADING_ERROR: 'loadingError',
  SET_MESSAGES_LAST_READED_MSG_NUMBER: 'lastMsgNr',
  SET_MESSAGES_SUPPRESS_LIST_MESSAGES: 'suppressListMessages',
  SET_SHOW_CONSENT_BANNER: 'showConsentBanner',
  SET_STARTUP_REQUEST_VERSION: 'startupRequestVersion',
  SET_EMERGENCY_URL_IS_VALID: 'emergencyUrlIsValid',
  SET_HELP_PAGE_INDEX: 'helpPageIndex',
} as const;

/**
 * The document's action has no `value`, so it cannot be derived from the table and joins the union
 * by hand.
 */
export type MessagesAction = FieldAction<MessagesState, typeof fields> | ReturnType<typeof setMessagesConfig>;

/**
 * The test also narrows the type: in the last branch only table actions are left, which is what
 * `reduceField` takes. A document gives a new state object even when it is the one already stored.
 */
export const messages = (state = defaults, action: MessagesAction): MessagesState =>
  action.type === 'SET_MESSAGES_CONFIG'
    ? { ...state, messagesJSONConfig: action.messagesJSONConfig }
    : reduceField(state, fields, action);
