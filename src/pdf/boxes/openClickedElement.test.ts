/*
 * Taps boxes of different types on one page and checks which screen opens, with a real store and a
 * mocked navigation. `tap` builds the store, the page and the network state from a few settings,
 * dispatches `openClickedElement` and returns the first navigation call with the number of tracked
 * events. The table covers the choice of route with a network; the last group covers ads without
 * one, where the device's files decide.
 */
import { Linking } from 'react-native';
import { openTestStore } from '@/backends/openTestStore.testing';
import { offlineAlert } from '@/foundation/offlineAlert';
import type { PageBox } from '@/foundation/records/page';
import type { AppNavigation } from '@/navigation/routes';
import { documents } from '@/platform/documents';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import { setUsePdf } from '@/store/slices/session';
import { localAdFile } from '../ads/localAdFile';
import { openClickedElement } from './openClickedElement';

// Stands in for the whole of react-native, so `Linking` is all that the code under test can use
// from it.
jest.mock('react-native', () => ({ Linking: { openURL: jest.fn(async () => true) } }));
jest.mock('@/foundation/offlineAlert', () => ({ offlineAlert: jest.fn(async () => {}) }));

const editionInfo = { id: 'stadt', uuid: 'e1', name: 'stadt', publicationDay: '2026-05-14' };
/**
 * The sizes are strings here, while the ad case expects `width: 1000` as a number: the conversion
 * on the way to the screen is tested along with the route.
 */
const page = { id: 'p7', page: 7, width: '1000', height: '1500', pdf: 'https://paper.example/p7.pdf' };

type Situation = {
  backend?: string;
  usePdf?: boolean;
  isOnline?: boolean;
  click?: object;
  openWebview?: boolean;
};

/**
 * Settings left out mean a server that draws pages, PDF pages, a network, no `click` config and a
 * tap beside the link mark.
 */
async function tap(box: PageBox, situation: Situation = {}) {
  const { backend = 'zarn', usePdf = true, isOnline = true, click, openWebview = false } = situation;
  const store = await openTestStore({ epaper: { interface: backend }, pdfView: { click } });
  store.dispatch(setUsePdf(usePdf));
  // Marks the page as stored, so that `openAd` has a file on the device to offer as
  // `localPreview`.
  store.dispatch(setPagePDFLoaded('2026-05-14', 'p7', true));
  const navigate = jest.fn();
  const readingEdition = { editionInfo, pages: [page] };
  const network = {
    isConnected: isOnline,
    isInternetReachable: isOnline,
    type: 'wifi' as const,
    wifiConnect: isOnline,
  };
  const element = {
    box,
    page: { ...page, typeUrl: usePdf ? 'pdf' : 'jpg' },
    pageStart: 0,
    boxes: [box],
    openWebview,
    readingEdition,
    network: { ...network, loadConfigUrl: '' },
  };
  await store.dispatch(openClickedElement(element, { navigate } as Partial<AppNavigation> as AppNavigation));
  // Without a navigation `opened` is an empty array, so `opened[0]` is undefined, which is what
  // the table expects for taps that lead nowhere.
  return { opened: navigate.mock.calls[0] ?? [], tracked: store.getState().tracking.trackingEvents.length };
}

const link = 'shop.example/item';

// Each row holds the name, the box, the situation, the expected route and a part of its
// parameters. Undefined as the route means that nothing may open.
test.each<[string, PageBox, Situation, string | undefined, object | undefined]>([
  ['an article', { type: 'AR', uuid: 'a1' }, {}, 'ArticleScreen', { uuid: 'a1', channel: 'Online', title: '' }],
  [
    'an article with a link',
    { type: 'AR', uuid: 'a1', mediaUrl: link },
    { openWebview: true },
    'WebViewScreen',
    { url: `http://${link}`, mainTitle: 'Seitenansicht' },
  ],
  ['an ad', { type: 'GR', mediaUrl: link }, {}, 'AdScreen', { pdfUrl: page.pdf, pdfId: 'p7', width: 1000 }],
  [
    'the mark of an ad',
    { type: 'GR', mediaUrl: link },
    { openWebview: true },
    'WebViewScreen',
    { url: `http://${link}`, title: 'Anzeige', javaScriptEnabled: true },
  ],
  [
    'an ad where links go first',
    { type: 'GR', mediaUrl: link, title: 'Laden' },
    { click: { enabled: false, javaScriptEnabled: false } },
    'WebViewScreen',
    { title: 'Laden', javaScriptEnabled: false },
  ],
  ['a link', { type: 'CUST', mediaUrl: link, mediaTitle: 'M', title: 'T' }, {}, 'WebViewScreen', { title: 'M' }],
  ['an article without id', { type: 'AR', uuid: '' }, {}, undefined, undefined],
  ['a script', { type: 'CUST', mediaUrl: 'javascript:alert(1)' }, {}, undefined, undefined],
])('a tap on %s', async (_name, box, situation, route, params) => {
  const { opened } = await tap(box, situation);
  expect(opened[0]).toBe(route);
  if (params) expect(opened[1]).toMatchObject(params);
});

// `inlay` is not among the ad types, so the box reaches the branch for plain links. That one
// tracks the tap before opening the address, hence one event and no navigation.
test('another app opens its own links', async () => {
  const { opened, tracked } = await tap({ type: 'inlay', mediaUrl: 'myapp://open/3' });
  expect([opened, tracked]).toEqual([[], 1]);
  expect(Linking.openURL).toHaveBeenCalledWith('myapp://open/3');
});

// In the first row the page's address on the server differs from its stored file, so the server is
// needed and the alert appears. In the second PDF use is off, and in the third both paths are the
// same, so the stored file is enough.
describe('without a network', () => {
  test.each<[string, Situation, boolean]>([
    ['a picture that only the server can draw', {}, false],
    ['pages that are pictures', { usePdf: false }, true],
    ['a server that draws none', { backend: 'fcms' }, true],
  ])('an ad is opened: %s', async (_name, situation, isOpened) => {
    // The count below is exact, so calls from earlier rows must not add to it.
    jest.mocked(offlineAlert).mockClear();
    const { opened } = await tap({ type: 'GR' }, { ...situation, isOnline: false });
    expect(opened[0]).toBe(isOpened ? 'AdScreen' : undefined);
    expect(offlineAlert).toHaveBeenCalledTimes(isOpened ? 0 : 1);
  });

  // The same situation as the first row above, except that a file now lies at the address that
  // `openAd` looks up. Its content doesn't matter, since only its existence is checked.
  test('an ad is opened from the picture that an earlier look at the page left', async () => {
    const { address } = await localAdFile('2026-05-14', 'stadt', 'p7');
    await documents.write(address, 'picture');
    expect((await tap({ type: 'GR' }, { isOnline: false })).opened[0]).toBe('AdScreen');
  });
});
