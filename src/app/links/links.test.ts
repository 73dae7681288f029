/*
 * Checks the way of a link from address to target, on to navigation state and back to an address,
 * and the time limit on the wait for a supplement. The link tests run on invented tabs without a
 * store; the last test needs a store with test storage and fake timers.
 */
import { readLink } from '@/navigation/readLink';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { findLinkTarget } from './findLinkTarget';
import { getPathFromState, getStateFromTarget } from './screenPaths';
import { waitForSupplement } from './waitForSupplement';

const app = 'tidegram://org.example.tidegram';
/**
 * "leben" is there both by itself and as the way to "kultur", so matching has to compare whole
 * paths.
 */
const tabs = [['heute'], ['leben'], ['leben', 'kultur']];
const follow = (address: string) => {
  const link = readLink(address);
  return link && findLinkTarget(link, tabs);
};

// toEqual ignores properties that are undefined, so /openarticle may yield a uuid of undefined.
// /%E0%A4%A has a broken percent sequence and must yield nothing instead of throwing.
it.each([
  ['/heute', { kind: 'tab', path: ['heute'] }],
  ['/leben/kultur', { kind: 'tab', path: ['leben', 'kultur'] }],
  ['/article/20270101:7', { kind: 'article', uuid: '20270101:7' }],
  ['/reading/2027-01-01/nord', { kind: 'reading', publicationDay: '2027-01-01', edition: 'nord' }],
  ['/tidegram/reading/2027-01-01/nord', { kind: 'reading', publicationDay: '2027-01-01', edition: 'nord' }],
  ['/login?url=https%3A%2F%2Fa.example%2Fb%3Fc%3Dd', { kind: 'login', redirectUrl: 'https://a.example/b?c=d' }],
  ['/pubday/2027-01-01', { kind: 'day', day: '2027-01-01' }],
  ['/edition/nord', { kind: 'edition', edition: 'nord' }],
  ['/edition-pubday/nord/2027-01-01', { kind: 'edition', edition: 'nord', day: '2027-01-01' }],
  ['/opensupplement/Reise%20%26%20Meer/2027-01-01', { kind: 'supplement', title: 'Reise & Meer', day: '2027-01-01' }],
  ['/openarticle/7', { kind: 'onlineArticle', uuid: '7' }],
  ['/openarticle', { kind: 'onlineArticle' }],
  ['?code=c&state=%7B%7D', { kind: 'signOn', code: 'c', state: '{}' }],
  ['/unsinn', undefined],
  ['/pubday/gestern', undefined],
  ['/edition-pubday/nord', undefined],
  ['/heute/mehr', undefined],
  ['/%E0%A4%A', undefined],
  ['fremd/heute', undefined],
])('%s', (path, target) => expect(follow(app + path)).toEqual(target));

it('leaves other addresses alone', () => {
  expect(follow('https://www.example.org/heute')).toBeUndefined();
  expect(follow('tidegram://org.example.other/heute')).toBeUndefined();
});

it.each(['/heute', '/leben/kultur', '/article/20270101%3A7', '/reading/2027-01-01/nord'])(
  'the address %s leads to a screen with this address',
  (path) => {
    // The colon of the article is written as %3A in this list because `getPathFromState` encodes
    // each part; a bare colon would come back changed.
    const state = getStateFromTarget(follow(app + path));
    expect(state && getPathFromState(state)).toBe(path);
  },
);

it('names screens that no link leads to', () => {
  const edition = { pubday: '2027-01-01', configEdition: { name: 'nord' } };
  // This state has no index, so the last route is taken as the open one.
  const open = (name: string, params?: object) =>
    getPathFromState({ routes: [{ name: 'MainNavigator' }, { name, params }] });
  expect(open('SearchScreen', { main: true })).toBe('/SearchScreen');
  expect(open('PDFViewScreen', edition)).toBe('/reading/2027-01-01/nord');
});

it('waits a while for a supplement, which may not exist', () => {
  jest.useFakeTimers();
  const { store } = configureStore({ keyValueStore, secureStorage });
  const waitsFor = () => store.getState().session.supplementDeepLink?.title;
  // The wait for Reise ends at 60 s, but by then Garten has taken its place and stays. Garten's
  // own wait runs from 40 s to 100 s, so it is still there at 80 s and gone at 120 s.
  store.dispatch(waitForSupplement('Reise', '2027-01-01'));
  jest.advanceTimersByTime(40_000);
  store.dispatch(waitForSupplement('Garten', '2027-01-01'));
  jest.advanceTimersByTime(40_000);
  expect(waitsFor()).toBe('Garten');
  jest.advanceTimersByTime(40_000);
  expect(waitsFor()).toBeUndefined();
  jest.useRealTimers();
});
