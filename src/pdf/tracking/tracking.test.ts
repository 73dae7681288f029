/*
 * Runs the page and ad reports against a test store and looks at the events that end up in its
 * queue. The cases follow the paths a report can take: the default names, the two single events
 * for Upscore, and the publisher's own form with its placeholders filled in.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import type { RemoteConfig } from '@/foundation/records/document';
import type { PageEntry } from '@/foundation/records/page';
import type { AppThunk } from '@/store/types';
import { doTrackInterstitialSelected, doTrackInterstitials } from './trackInterstitials';
import { doTrackDoublePage, doTrackSelected, doTrackSinglePage } from './trackPages';

const edition = { name: 'Stadt', publicationDay: '2025-03-01' };
const sport: PageEntry = { id: 12, page: 4, section: 'Sport', url: 'https://x.example/12' };
const local: PageEntry = { id: 13, page: 5, section: 'Lokales' };
/**
 * Its edition differs from that of the issue, so that the expected names show which of the two was
 * used.
 */
const inlay: PageEntry = {
  id: 'i',
  page: 6,
  section: 'Möbel',
  isInlay: true,
  edition: 'ad7',
  landing: 'moebel.example',
};

/**
 * The queue is read right after the dispatch, with nothing awaited in between, so a report has to
 * queue its event synchronously to be seen here.
 */
async function report(analytics: RemoteConfig, thunk: AppThunk) {
  const store = await openTestStore({ analytics, object: 'Glocke' });
  store.dispatch(thunk);
  return store.getState().tracking.trackingEvents;
}

test.each([
  ['a page', doTrackSinglePage(edition, sport), 'PDFSingleView', 'PageSingleView | 2025-03-01 | 4 | Sport'],
  [
    'two',
    doTrackDoublePage(edition, sport, local),
    'PDFDoubleView',
    'PageDoubleView | 2025-03-01 | 4-5 | Sport-Lokales',
  ],
  [
    'an inlay',
    doTrackSinglePage(edition, inlay),
    'PDFInterstitial',
    'InterstitialView | ad7 | 2025-03-01 | Möbel | 6 | moebel.example',
  ],
  [
    'an ad over the pages',
    doTrackInterstitials('Stadt', '2025-03-01', 'Möbel', 6, ''),
    'PDFInterstitial',
    'InterstitialView | Stadt | 2025-03-01 | Möbel | 6 | -',
  ],
  [
    'its tap',
    doTrackInterstitialSelected('Stadt', '2025-03-01', 'Möbel', 6, 'moebel.example'),
    'PDFInterstitialSelected',
    'InterstitialSelected | Stadt | 2025-03-01 | moebel.example',
  ],
  ['a link', doTrackSelected(edition, local), 'PDFSingleView', 'PageSingleView | 2025-03-01 | 5 | Lokales'],
])('names %s', async (_what, thunk, screenType, screenName) => {
  // There are trackValues but no trackTypes. trackConfigured needs both, answers false, and the
  // default names are used. As toMatchObject also compares the length of an array, a second event
  // would fail the test.
  expect(await report({ trackValues: [{ label: 'a', value: 'b' }] }, thunk)).toMatchObject([
    { screenType, screenName },
  ]);
});

test('a service that counts pages gets one event for each', async () => {
  // With neither trackValues nor trackTypes the publisher's form is out of the way, and the double
  // page is split: 'Sport - 4' is the title of the left half.
  const events = await report({ upscore: { enabled: true } }, doTrackDoublePage(edition, sport, local));
  expect(events.map(({ messageInfo }) => messageInfo)).toMatchObject([
    { page: { id: 12, title: 'Sport - 4', upscoreInfo: { object_id: 12, taxonomy: 'Stadt,01.03.2025,epaper-app' } } },
    { page: { id: 13, upscoreInfo: { object_id: 13 } } },
  ]);
});

/**
 * %TYPE% becomes the value found under the kind's name, here 'P', and %OBJECT% the configured
 * 'Glocke'.
 */
const trackValues = [
  { label: 'ids', value: '%PAGEID%' },
  { label: 'what', value: '%OBJECT%/%TYPE%/%PAGENUMBER%/%SECTION%' },
];

// The second column is the one kind that the publisher names. In the last row that is 'page' while
// an inlay is shown, so the form applies but has no type, and no event may be queued.
test.each([
  ['two pages', 'page', doTrackDoublePage(edition, sport, local), { ids: '12-13', what: 'Glocke/P/4-5/Sport-Lokales' }],
  ['no left id', 'page', doTrackDoublePage(edition, { ...sport, id: '' }, local), { ids: '--13' }],
  ['no right id', 'page', doTrackDoublePage(edition, sport, { ...local, id: '' }), { ids: '12-' }],
  ['an inlay', 'inlay', doTrackSinglePage(edition, inlay), { ids: 'i' }],
  ['a link', 'ad', doTrackSelected(edition, sport), { ids: '12' }],
  ['a link of an inlay', 'inlaySelected', doTrackSelected(edition, inlay), { ids: 'i' }],
  ['a kind without a name', 'page', doTrackSinglePage(edition, inlay), undefined],
])("fills the publisher's own form: %s", async (_what, name, thunk, trackObj) => {
  // Without an expected object the queue has to be empty; a default event in its place would fail
  // too.
  const events = await report({ trackValues, trackTypes: [{ name, value: 'P' }] }, thunk);
  expect(events).toMatchObject(trackObj ? [{ trackObj }] : []);
});
