/*
 * Describes the keys for the account server and for single sign-on. In the first block nine keys
 * are required and the rest may be left out; in the second all are optional, so an empty sso
 * object passes.
 */
import { Type } from '@sinclair/typebox';
import { closed } from '../schema';

/**
 * Lets a document write null for a value as well as leave the key out, so readers have to handle
 * both.
 */
const optionalText = Type.Union([Type.String(), Type.Null()]);

/** The account server. */
export const globalPurchase = closed(
  {
    servername: Type.String(),
    accessid: closed({ android: Type.String(), ios: Type.String() }, ['android', 'ios']),
    appid: Type.String(),
    login: Type.String(),
    purchases: Type.String(),
    getNoAuth: Type.String(),
    loginWithCode: Type.String(),
    plakorticket: Type.String(),
    devices: Type.String(),
    getPapersAndEditions: Type.String(),
    readBookmarks: Type.String(),
    writeBookmarks: Type.String(),
    interstitials: optionalText,
    newsstandzip: Type.String(),
  },
  [
    'servername',
    'accessid',
    'login',
    'purchases',
    'getNoAuth',
    'plakorticket',
    'devices',
    'getPapersAndEditions',
    'newsstandzip',
  ],
);

/** Single sign-on: a page of the publisher, or a route, in place of the login form. */
export const sso = closed({
  native: closed({ login: Type.String(), logout: Type.String() }),
  zarnlogin: Type.Boolean(),
});
