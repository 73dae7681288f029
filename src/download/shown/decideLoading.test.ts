/*
 * Runs `decideLoading` over a table in which each row names the expected answer and what differs
 * from an issue that is ready to load.
 */
import { decideLoading, type ShownIssueMoment } from './decideLoading';

/**
 * Nothing speaks against this issue, so a row needs to name only the fields that matter to it.
 */
const missing: ShownIssueMoment = {
  state: { infilesystem: false },
  hasPageList: true,
  isReading: false,
  isOtherFirst: false,
  isSupplementLinkWaiting: false,
  isRemoved: false,
  autoLoading: true,
  accessAllowed: true,
  previewMode: false,
  isRefused: false,
};
/**
 * Whole only together with a page list: with `hasPageList: false` the same state passes the check
 * for wholeness and ends at `load`.
 */
const whole = { infilesystem: true, isLoaded: true };

it.each<[ReturnType<typeof decideLoading>, Partial<ShownIssueMoment>]>([
  ['load', {}],
  ['an issue is being read', { isReading: true }],
  ['the issue that the reader opened goes first', { isOtherFirst: true }],
  ['a link to a supplement goes first', { isSupplementLinkWaiting: true }],
  ['the reader has removed it', { isRemoved: true, state: undefined }],
  ['it is whole', { state: whole }],
  ['load', { state: whole, hasPageList: false }],
  // It is to be checked for changes.
  ['load', { state: { ...whole, hasToLoad: true } }],
  // Another day was on show, and the app has forgotten its pages.
  ['load', { state: { infilesystem: true }, autoLoading: false, accessAllowed: false }],
  // Nobody has looked for it on the device.
  ['load', { state: undefined, autoLoading: false, accessAllowed: false, isRefused: true }],
  ['the publisher wants it loaded when it is opened', { autoLoading: false }],
  ['the reader has no access', { accessAllowed: false }],
  ['load', { accessAllowed: false, previewMode: true }],
  ['load', { accessAllowed: undefined }],
  ['there is no room', { state: { infilesystem: false, spaceLeft: 0 } }],
  ['the reader wants no mobile data used for it', { isRefused: true }],
])('%s: %j', (decision, change) => {
  // `change` is spread last, and a field given as `undefined` counts too: `accessAllowed:
  // undefined` replaces `true`.
  expect(decideLoading({ ...missing, ...change })).toBe(decision);
});
