/*
 * Checks the account's decisions that need neither store nor server: whether grants open an
 * edition on a day, when a preview is shown, which key takes a session up, and how server data and
 * ages are read. Each function gets plain values and its result is compared directly, mostly in
 * tables where one row is one rule. The fixtures at the top are varied by spreading, so a change
 * to one reaches several rows.
 */
import type { LoginState } from '@/store/slices/loginReducer';
import { checkAccessForEdition } from './checkAccessForEdition';
import { chooseSessionKey } from './chooseSessionKey';
import { toAccessGrants, toUserData } from './grants';
import { isPreviewMode } from './previewMode';
import { describeAge } from './usedDevices';

/**
 * Three different names, so that a row shows by which of them the edition was found.
 */
const edition = { name: '7', authname: 'hafen', shortname: 'haf' };
const SATURDAY = '2026-05-16';
/**
 * Both ends belong to the span: 1 and 31 May are open, 1 June is not.
 */
const may = { edition: 'hafen', fromDay: '20260501', toDay: '20260531' };
/**
 * The list begins with Monday: index 5 is Saturday and closes 16 May 2026, index 6 is Sunday and
 * leaves 17 May open.
 */
const noSaturday = ['true', 'true', 'true', 'true', 'true', 'false', 'true'];

// The columns after the name are grants, edition, day, free editions and the expected answer. One
// grant that fits is enough, and free editions need no day. JSON.parse brings in a grant without
// an edition, which the types would refuse.
it.each([
  ['no edition at all', [], undefined, SATURDAY, [], true],
  ['an edition known by name only', [], '7', SATURDAY, [], false],
  ['a free edition by its name', [], edition, SATURDAY, [{ edition: '7' }], true],
  ['a free edition by its account name', [], edition, undefined, [{ edition: 'hafen' }], true],
  ['a free edition by its short name', undefined, edition, SATURDAY, [{ edition: 'haf' }], true],
  ['no day', [{ edition: 'hafen' }], edition, undefined, [], false],
  ['a grant without days', [{ edition: 'hafen' }], edition, SATURDAY, [], true],
  ['a grant of another edition', [{ edition: 'berg' }], edition, SATURDAY, [], false],
  ['a grant without an edition', JSON.parse('[{}]'), { name: '7' }, SATURDAY, [], false],
  ['the first granted day', [may], edition, '2026-05-01', [], true],
  ['the last granted day', [may], edition, '2026-05-31T05:00', [], true],
  ['the day after', [may], edition, '2026-06-01', [], false],
  ['an open end', [{ ...may, toDay: undefined }], edition, '2030-01-01', [], true],
  ['an open beginning', [{ ...may, fromDay: undefined }], edition, '2026-06-01', [], false],
  ['a weekday that is left out', [{ ...may, weekdays: noSaturday }], edition, SATURDAY, [], false],
  ['that weekday in a push message', [{ ...may, weekdays: noSaturday }], edition, '20260516', [], false],
  ['the weekday after it', [{ ...may, weekdays: noSaturday }], edition, '2026-05-17', [], true],
  ['a second grant that fits', [{ ...may, weekdays: noSaturday }, may], edition, SATURDAY, [], true],
])('decides on %s', (_name, grants, definition, pubday, free, expected) => {
  expect(checkAccessForEdition(grants, definition, pubday, free)).toBe(expected);
});

// A preview needs three things: access that is false and not merely undefined, options with at
// least one page, and a page whose type is neither 'S' nor 'B'. A page that is undefined still
// counts.
it('shows a preview only where access is known to be missing', () => {
  const options = { pageCount: 2 };
  const modes = [
    isPreviewMode({}, false, options),
    isPreviewMode(undefined, false, options),
    isPreviewMode({}, undefined, options),
    isPreviewMode({}, true, options),
    isPreviewMode({ type: 'S' }, false, options),
    isPreviewMode({ type: 'B' }, false, options),
    isPreviewMode({}, false, { pageCount: 0 }),
    isPreviewMode({}, false, undefined),
  ];
  expect(modes).toEqual([true, true, false, false, false, false, false, false]);
});

const nobody: LoginState = {
  username: '',
  password: '',
  token: '',
  isloggedin: false,
  purchaselist: [],
  plakorticket: '',
  error: false,
  errorMsg: '',
  errorCode: '',
  isLoading: false,
};
const own = { username: 'wiebke', password: 'pw' };
const shared = { noAuthData: { noauth: true, abono: 'saal' } };
const test = { username: 'tester', password: 'pw' };

// The rows fix the order of preference: a token comes before a password, the reader's own password
// before the credentials of a test build, and those before the shared account. In the fourth row
// the token 'U' in the user data is passed over, as isloggedin is false.
it.each([
  ['nothing', {}, undefined, undefined],
  ['the token', { ...own, isloggedin: true, token: 'T', userData: { token: 'U' } }, test, { token: 'T' }],
  ['the token of the user data', { isloggedin: true, userData: { token: 'U' } }, undefined, { token: 'U' }],
  ['the password once the token is gone', { ...own, ...shared, userData: { token: 'U' } }, test, own],
  ['the credentials of a test build', shared, test, test],
  ['the shared account', shared, undefined, { username: 'saal', password: 'saal', isShared: true }],
  [
    'nothing while the shared account is withdrawn',
    { noAuthData: { noauth: false, abono: 'saal' } },
    undefined,
    undefined,
  ],
  ['the token of a sign-on whose grant check failed', { ...shared, token: 'T' }, undefined, { token: 'T' }],
])('takes a session up with %s', (_name, login, autoLogin, expected) => {
  expect(chooseSessionKey({ ...nobody, ...login }, autoLogin)).toEqual(expected);
});

it('reads grants and user data as servers write them', () => {
  // Numbers become strings and the weekdays are split at the comma. The entry without an edition
  // and the null are dropped, so four entries give two grants.
  const purchases = [
    { edition: 7, weekdays: 'true, false' },
    { fromDay: '20260101' },
    null,
    { edition: 'b', toDay: 20260102 },
  ];
  expect(toAccessGrants(purchases)).toEqual([
    { edition: '7', weekdays: ['true', 'false'] },
    { edition: 'b', toDay: '20260102' },
  ]);
  // The claims are the middle part of the token. The '>' and '?' in the name put '-' and '_' into
  // the encoding, the two characters in which base64url differs from base64.
  const claims = Buffer.from(JSON.stringify({ puid: 'p1', name: 'Jürgen >>>???' })).toString('base64url');
  expect(toUserData({ username: 'a', abono: `x.${claims}.y` })).toMatchObject({ username: 'a', puid: 'p1' });
  // Claims that cannot be read leave the user data as they were instead of failing.
  expect(toUserData({ username: 'a', abono: 'x.broken' })).toEqual({ username: 'a', abono: 'x.broken' });
  expect(toUserData(undefined)).toBeUndefined();
});

// Anything below a full minute is "gerade eben", also a negative age, which arises when the
// device's clock is behind the server's.
it.each([
  [-5, 'gerade eben'],
  [59_999, 'gerade eben'],
  [60_000, '1 Minute'],
  [7_200_000, '2 Stunden'],
  [86_400_000, '1 Tag'],
])('tells the age %i', (age, expected) => {
  expect(describeAge(age)).toBe(expected);
});
