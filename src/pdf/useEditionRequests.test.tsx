/*
 * Renders the hook in a test store, once for the opening and once more with a copy of the same
 * edition, and compares what it left in the store with what is expected. The copy stands for a
 * reloaded issue list, which must not queue the edition a second time.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { selectBackend } from '@/backends/backends';
import { openTestStore } from '@/backends/openTestStore.testing';
import type { RemoteConfig } from '@/foundation/records/document';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useEditionRequests } from './useEditionRequests';

// The hook writes a marker file for a read edition and asks for the network state; both modules
// are mocked, so the test sets the latter itself.
jest.mock('@/files/markers');
jest.mock('@/ui/device/NetInfoProvider');

const edition: IssuedEdition = { id: 'stadt', name: 'stadt', uuid: 'u1', publicationDay: '2027-01-01' };

async function open(config: RemoteConfig, first: IssuedEdition, isInternetReachable = true) {
  const store = await openTestStore(config);
  jest.mocked(useNetInfo).mockReturnValue({ isInternetReachable } as ReturnType<typeof useNetInfo>);
  const ads = jest.fn(() => async () => {});
  const server = selectBackend(store.getState());
  // The spy is put in only where the server can read ads. With one that can't, it is never called
  // and asksForAds stays false.
  if (server?.readInterstitials) server.readInterstitials = ads;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const hook = renderHook((shown: IssuedEdition) => useEditionRequests(shown, shown.uuid, 'glocke'), {
    wrapper,
    initialProps: first,
  });
  // The issue list was loaded anew.
  await act(async () => hook.rerender({ ...first }));
  const state = store.getState();
  return {
    queued: state.loadEditionRequest.requests.map(({ uuid }) => uuid),
    hasToLoad: state.editionlist.data.u1?.hasToLoad,
    isRead: state.editionlist.data.u1?.isread,
    tracked: state.tracking.trackingEvents[0]?.screenName,
    asksForAds: ads.mock.calls.length > 0,
  };
}

const title = 'Edition | 2027-01-01 | stadt';
/**
 * What an opening leaves behind when no ads are asked for. The rows below name only what differs
 * from it.
 */
const usual = { queued: ['u1'], hasToLoad: true, isRead: true, tracked: title, asksForAds: false };
const zarn = { epaper: { interface: 'zarn' } };

// Offline, the edition is still queued, marked as read and tracked; only the ads are left out. In
// the last row trackValues is set, which is enough to keep the edition itself from being tracked.
it.each([
  ['an edition', zarn, edition, true, { asksForAds: true }],
  ['an edition offline', zarn, edition, false, {}],
  ['an edition of another server', { epaper: { interface: 'hugo' } }, edition, true, {}],
  ['pages that the publisher counts', { analytics: { trackValues: [{}] } }, edition, true, { tracked: undefined }],
])('opens %s', async (_name, config, shown, isOnline, expected) => {
  expect(await open(config, shown, isOnline)).toEqual({ ...usual, ...expected });
});
