/*
 * Describes the settings of a web page shown in the app, of which only the address is required.
 * Headers and cookies share one form, and so do the scripts for login and logout.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, open } from '../schema';

/** A value of the login state for the page. */
const loginValue = closed({ name: Type.String(), item: Type.String(), value: Type.String() }, ['name', 'item']);
export type LoginValue = Static<typeof loginValue>;

/**
 * Open, so further keys pass; neither script nor url has to be given.
 */
const onLogin = open({ script: Type.String(), url: Type.String() });
/**
 * Only the tag is required: an entry may have a script, an address, both or neither.
 */
const menuItem = closed({ tag: Type.String(), script: Type.String(), url: Type.String() }, ['tag']);

export const webviewConfig = closed(
  {
    url: Type.String(),
    credentials: Type.String(),
    logHeader: Type.Boolean(),
    headers: Type.Array(loginValue),
    pureUserAgent: Type.Boolean(),
    incognito: Type.Boolean(),
    showWait: Type.Boolean(),
    injectedJavascript: Type.String(),
    onLogout: onLogin,
    onLogin,
    onMainMenu: Type.Array(menuItem),
    cookies: Type.Array(loginValue),
  },
  ['url'],
);
export type WebviewConfig = Static<typeof webviewConfig>;
