/*
 * Tests the rules for a press as pure functions, without a screen, store or network. The table
 * starts from one moment that leads to 'open' and changes a few fields per row, so a row shows
 * which rule wins over the others.
 */
import { chooseOpenStep, choosePressStep, type PressMoment } from './pressRules';

/**
 * Reachable, on Wi-Fi and with access, so nothing stands in the way. The fileCheck 'preview' means
 * that no page files count as local, and isStored is undefined as before the lookup.
 */
const subscriber: PressMoment = {
  isFocused: true,
  isForced: false,
  access: true,
  isPreviewMode: false,
  isLoginRunning: false,
  hasDefinition: true,
  hasPreviewBanner: false,
  isStored: undefined,
  fileCheck: 'preview',
  isReachable: true,
  isWifi: true,
  mobileDownloadEdition: false,
  allowDownload: false,
};
/**
 * Without access, yet allowed to open because of preview mode, as long as no preview banner claims
 * that for itself.
 */
const visitor = { access: false, isPreviewMode: true };
const offline = { isReachable: false, isWifi: false };
/**
 * Reachability stays true from the base moment, which the permission question requires.
 */
const mobile = { isWifi: false };

// Several rows pin the order of the tests. Offline with nothing stored gives 'offline' even
// without access, since the source is tested before access. An unknown network gives 'network'
// even with page files present, since only a completely stored edition is accepted before that.
it.each<[string, Partial<PressMoment>, string]>([
  ['online with access', {}, 'open'],
  ['on a screen in the background', { isFocused: false }, 'ignore'],
  ['on the preview banner there', { ...visitor, isFocused: false, isForced: true }, 'open'],
  ['without access while a login runs', { access: false, isLoginRunning: true }, 'wait for login'],
  ['with unknown access while a login runs', { access: undefined, isLoginRunning: true }, 'access'],
  ['without access', { access: false }, 'deny'],
  ['without access, offline and with nothing stored', { access: false, ...offline, isStored: false }, 'offline'],
  ['for a preview', visitor, 'open'],
  ['on the cover beside a preview banner', { ...visitor, hasPreviewBanner: true }, 'deny'],
  ['on the preview banner', { ...visitor, hasPreviewBanner: true, isForced: true }, 'open'],
  ['offline with nothing stored', { ...offline, isStored: false }, 'offline'],
  ['offline before the device was looked through', offline, 'device'],
  ['offline with the edition stored', { ...offline, isStored: true }, 'open'],
  ['offline with the page files stored', { ...offline, isStored: false, fileCheck: 'pdf' }, 'open'],
  ['before the network is known', { isReachable: null, fileCheck: 'pdf' }, 'network'],
  ['before the network is known, with the edition stored', { isReachable: undefined, isStored: true }, 'open'],
  ['for an edition that is no longer configured', { hasDefinition: false }, 'ignore'],
  ['over mobile data', mobile, 'permission'],
  ['over mobile data with the edition stored', { ...mobile, isStored: true }, 'open'],
  ['over mobile data once allowed', { ...mobile, allowDownload: true }, 'open'],
  ['over mobile data always allowed', { ...mobile, mobileDownloadEdition: true }, 'open'],
  ['over mobile data without access', { ...mobile, access: false }, 'deny'],
])('a press %s: %j leads to %s', (_when, change, step) => {
  expect(choosePressStep({ ...subscriber, ...change })).toBe(step);
});

it('tests the network again when the permission comes', () => {
  // The same offline moment differs only in fileCheck: 'preview' offers nothing local, 'all' does.
  expect(chooseOpenStep({ isStored: false, fileCheck: 'preview', isReachable: false })).toBe('offline');
  expect(chooseOpenStep({ isStored: false, fileCheck: 'all', isReachable: false })).toBe('open');
});
