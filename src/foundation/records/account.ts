/** An edition that the reader may open, for all days or for some. */
export type AccessGrant = {
  edition: string;
  /** "YYYYMMDD". */
  fromDay?: string;
  toDay?: string;
  /** Seven values from Monday; "false" means not allowed. */
  weekdays?: (string | boolean)[];
};

/** The account server's answer on anonymous access. */
export type NoAuthData = {
  success?: boolean;
  /** Anonymous access is granted. */
  noauth?: boolean;
  /** User name of the shared account. */
  abono?: string;
};

export type UserData = {
  username?: string;
  abos?: string[];
  token?: string;
  puid?: string;
  [field: string]: unknown;
};

/** The device description that goes with account requests. */
export type ApplicationData = {
  deviceName: string;
  type: string;
  version: string;
  system: string;
  platform: 'native';
  androidId: string;
  detectDeviceType: 'phone' | 'tablet' | 'other';
};

/** The route to open once access has been gained. */
export type GotoRoute = {
  name: string;
  params?: { [name: string]: unknown };
  /** Wait until the grants are known. */
  doWait?: boolean;
};

/** Travels through the sign-on page and back. */
export type SsoState = {
  close?: { name: string };
  goto?: GotoRoute;
  /** The web cell loads it after the login. */
  redirectUrl?: string;
  /** Proves that this app asked for the sign-on. */
  random?: string;
};
