/*
 * Checks the banner kind and the state icon chosen for an edition, both as pure functions without
 * rendering.
 */
import { chooseStateIcon } from '../removal/chooseStateIcon';
import { type BannerInfo, chooseBanner } from './chooseBanner';

/**
 * The least that can be known of an edition; the cases below change single fields of it.
 */
const unknown: BannerInfo = {
  accessAllowed: undefined,
  previewMode: false,
  editionIsRead: undefined,
  isOnDevice: false,
};

// The second and third rows fix the order: denied access outweighs files on the device, and
// preview mode outweighs both.
it.each<[Partial<BannerInfo>, string]>([
  [{}, 'buy'],
  [{ accessAllowed: false, isOnDevice: true }, 'buy'],
  [{ accessAllowed: false, previewMode: true, isOnDevice: true }, 'preview'],
  [{ accessAllowed: true }, 'download'],
  [{ accessAllowed: true, editionIsRead: true }, 'read'],
  [{ isOnDevice: true }, 'read'],
])('an edition with %j has the banner "%s"', (change, kind) => {
  expect(chooseBanner({ ...unknown, ...change })).toBe(kind);
});

it('marks an edition by what the publisher has an icon for', () => {
  const [read, download, buy] = ['a', 'b', 'c'].map((iconName) => ({ iconName }));
  expect(chooseStateIcon({ read, download, buy }, true, false)).toBe(read);
  // A stored edition without a read icon gets none, rather than falling back to download.
  expect(chooseStateIcon({ download, buy }, true, true)).toBeUndefined();
  expect(chooseStateIcon({ download, buy }, false, true)).toBe(download);
  expect(chooseStateIcon({ download, buy }, false, undefined)).toBe(buy);
});
