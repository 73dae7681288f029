/*
 * Describes the settings for services around the app: usage tracking, crash reports, feedback by
 * mail, the version check and the consent notices. The exported formats stand side by side and do
 * not use one another; the unexported ones above them are their building blocks.
 */
import { Type } from '@sinclair/typebox';
import { closed, oneOf } from '../schema';
import { alignItems, alignSelf, border, colorDef, justifyContent } from '../shared';
import { textBlockKeys } from '../textBlock';

/**
 * The required keys do not depend on `enabled`: a block with nothing but `enabled: false` still
 * logs the other four as missing.
 */
const snowplow = closed(
  {
    enabled: Type.Boolean(),
    namespace: Type.String(),
    endpoint: Type.String(),
    method: Type.String(),
    trackerConfig: closed({ appId: Type.String() }, ['appId']),
  },
  ['enabled', 'namespace', 'endpoint', 'method', 'trackerConfig'],
);
const trackValue = closed({ label: Type.String(), value: Type.String(), default: Type.String() }, ['label', 'value']);
const trackType = closed({ name: oneOf('page', 'inlay', 'ad', 'inlaySelected', 'article'), value: Type.String() }, [
  'name',
  'value',
]);

/**
 * No service is required, so an empty object passes; a service that is present has to be complete.
 * `siteId` may be written as 7 or as '7'.
 */
export const analytics = closed({
  snowplow,
  matomo: closed(
    { enabled: Type.Boolean(), urlBase: Type.String(), siteId: Type.Union([Type.Number(), Type.String()]) },
    ['enabled', 'urlBase', 'siteId'],
  ),
  upscore: closed({ enabled: Type.Boolean(), urlBase: Type.String() }, ['enabled', 'urlBase']),
  firebase: closed({ enabled: Type.Boolean() }, ['enabled']),
  firebaseCrashlytics: Type.Boolean(),
  askUser: Type.Boolean(),
  appendUrlParam: Type.Boolean(),
  trackValues: Type.Array(trackValue, { minItems: 1, uniqueItems: true }),
  trackTypes: Type.Array(trackType),
});

/** Crash reports. */
export const sentry = closed(
  {
    attachScreenshot: Type.Boolean(),
    maxBreadcrumbs: Type.Integer(),
    replaysSessionSampleRate: Type.Number(),
  },
  ['attachScreenshot'],
);

/**
 * `email` is a list even for one address, and a bare text is logged. `logUrl` alone may be left
 * out.
 */
export const feedback = closed(
  {
    email: Type.Array(Type.String()),
    logUrl: Type.String(),
    logFilter: Type.String(),
    timeFilter: Type.String(),
  },
  ['email', 'logFilter', 'timeFilter'],
);

export const versioncheck = closed({ enabled: Type.Boolean(), androidStore: Type.String(), iosStore: Type.String() }, [
  'enabled',
  'androidStore',
  'iosStore',
]);

/**
 * `text` comes after the spread, so it is a plain string here whatever the shared keys hold.
 */
const consentText = closed({ ...textBlockKeys, text: Type.String() }, ['text']);
/** What stands in place of an outside service's content until the user agrees to it. */
const consentNotice = closed({
  type: Type.String(),
  frame: closed({ justifyContent, alignItems, alignSelf, backgroundColor: colorDef, border }),
  info: consentText,
  link: consentText,
  activate: consentText,
});
export const consentInfo = Type.Array(consentNotice);
