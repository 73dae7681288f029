/*
 * Holds everything about the reader's account in one flat record. Each action creator wraps its
 * argument as `value` beside a type, the table further down names the field for that type, and the
 * reducer passes both to `reduceField`. One action stands for one field, so a login that succeeds
 * or fails takes several dispatches, and nothing here keeps the fields in step with each other.
 */
import type { AccessGrant, NoAuthData, UserData } from '@/foundation/records/account';
import { type FieldAction, reduceField } from '../fieldActions';

export type LoginState = {
  /** The name that the account server last accepted, never the shared anonymous account. */
  username: string;
  password: string;
  hashedUsername?: string;
  /** Access token of the account server. */
  token: string;
  /**
   * A flag of its own: neither `setToken` nor `setUserData` touches it, so whoever stores a token
   * has to dispatch `setIsLoggedIn` as well.
   */
  isloggedin: boolean;
  purchaselist: AccessGrant[];
  userData?: UserData;
  /** Access ticket of the maker's e-paper server, or "guest". */
  plakorticket: string;
  /** Single sign-on code that waits to be exchanged. */
  code?: string;
  /** JSON text of an `SsoState`. */
  nextScreen?: string;
  noAuthData?: NoAuthData;
  /**
   * The flag, the text and the code of an error are set by three separate actions. Clearing one
   * leaves the other two as they were.
   */
  error: boolean;
  errorMsg: string;
  errorCode: string;
  isLoading: boolean;
  checkPurchaseLoading?: boolean;
};

/**
 * Optional fields other than `code` are left out here and read as undefined until their action
 * comes.
 */
const defaults: LoginState = {
  username: '',
  password: '',
  token: '',
  isloggedin: false,
  purchaselist: [],
  plakorticket: '',
  code: '',
  error: false,
  errorMsg: '',
  errorCode: '',
  isLoading: false,
};

/**
 * `as const` keeps each text as a literal type. That is why the creators below need no `as const`
 * themselves for the reducer to tell their actions apart.
 */
export const loginConstants = {
  SET_USERNAME: 'SET_USERNAME',
  SET_PASSWORD: 'SET_PASSWORD',
  SET_HASHED_USERNAME: 'SET_HASHED_USERNAME',
  SET_TOKEN: 'SET_TOKEN',
  SET_IS_LOGGED_IN: 'SET_IS_LOGGED_IN',
  SET_PURCHASELIST: 'SET_PURCHASELIST',
  SET_USER_DATA: 'SET_USER_DATA',
  SET_PLAKORTICKET: 'SET_PLAKORTICKET',
  SET_CODE: 'SET_CODE',
  SET_NEXT_SCREEN: 'SET_NEXT_SCREEN',
  SET_NO_AUTH_DATA: 'SET_NO_AUTH_DATA',
  SET_ERROR: 'SET_ERROR',
  SET_LOGIN_ERROR: 'SET_LOGIN_ERROR',
  SET_LOGIN_ERROR_CODE: 'SET_LOGIN_ERROR_CODE',
  SET_ISLOADING: 'SET_ISLOADING',
  SET_CHECKPURCHASE_LOADING: 'SET_CHECKPURCHASE_LOADING',
} as const;

export const setUsername = (value: string) => ({ type: loginConstants.SET_USERNAME, value });
export const setPassword = (value: string) => ({ type: loginConstants.SET_PASSWORD, value });
export const setHashedUsername = (value?: string) => ({ type: loginConstants.SET_HASHED_USERNAME, value });
export const setToken = (value: string) => ({ type: loginConstants.SET_TOKEN, value });
export const setIsLoggedIn = (value: boolean) => ({ type: loginConstants.SET_IS_LOGGED_IN, value });
export const setPurchaseList = (value: AccessGrant[]) => ({ type: loginConstants.SET_PURCHASELIST, value });
export const setUserData = (value?: UserData) => ({ type: loginConstants.SET_USER_DATA, value });
export const setPlakorTicket = (value: string) => ({ type: loginConstants.SET_PLAKORTICKET, value });
export const setCode = (value?: string) => ({ type: loginConstants.SET_CODE, value });
export const setNextScreen = (value?: string) => ({ type: loginConstants.SET_NEXT_SCREEN, value });
export const setNoAuthData = (value?: NoAuthData) => ({ type: loginConstants.SET_NO_AUTH_DATA, value });
export const setError = (value: boolean) => ({ type: loginConstants.SET_ERROR, value });
export const setLoginErrorMsg = (value: string) => ({ type: loginConstants.SET_LOGIN_ERROR, value });
export const setLoginErrorCode = (value: string) => ({ type: loginConstants.SET_LOGIN_ERROR_CODE, value });
export const setIsLoading = (value: boolean) => ({ type: loginConstants.SET_ISLOADING, value });
export const setCheckPurchaseLoading = (value: boolean) => ({
  type: loginConstants.SET_CHECKPURCHASE_LOADING,
  value,
});

/**
 * The keys are those of `loginConstants`, while actions carry its values; the lookup works because
 * key and text are the same word. `satisfies` stops the build when a constant has no entry here or
 * an entry names no field of `LoginState`. The names do not always match: `SET_LOGIN_ERROR` fills
 * `errorMsg`, and the boolean `error` belongs to `SET_ERROR`.
 */
const fields = {
  SET_USERNAME: 'username',
  SET_PASSWORD: 'password',
  SET_HASHED_USERNAME: 'hashedUsername',
  SET_TOKEN: 'token',
  SET_IS_LOGGED_IN: 'isloggedin',
  SET_PURCHASELIST: 'purchaselist',
  SET_USER_DATA: 'userData',
  SET_PLAKORTICKET: 'plakorticket',
  SET_CODE: 'code',
  SET_NEXT_SCREEN: 'nextScreen',
  SET_NO_AUTH_DATA: 'noAuthData',
  SET_ERROR: 'error',
  SET_LOGIN_ERROR: 'errorMsg',
  SET_LOGIN_ERROR_CODE: 'errorCode',
  SET_ISLOADING: 'isLoading',
  SET_CHECKPURCHASE_LOADING: 'checkPurchaseLoading',
} as const satisfies Record<keyof typeof loginConstants, keyof LoginState>;

/**
 * The defaults stand in only for a state that is undefined as a whole. A state that merely lacks
 * some fields is not filled up from them.
 */
export const loginReducer = (state = defaults, action: FieldAction<LoginState, typeof fields>): LoginState =>
  reduceField(state, fields, action);
