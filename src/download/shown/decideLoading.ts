import type { EditionLoadState } from '@/store/slices/editionlist';

export type ShownIssueMoment = {
  /** What the app knows of the issue on show. */
  state: EditionLoadState | undefined;
  /** Pages that came with another issue, which they are bound into, have brought no list to read them by. */
  hasPageList: boolean;
  /** This issue is open, or another one. */
  isReading: boolean;
  /** The reader has opened another issue, with which the loader isn't done. */
  isOtherFirst: boolean;
  isSupplementLinkWaiting: boolean;
  /** The reader has taken it off the device. */
  isRemoved: boolean;
  /** The publisher wants issues on the device before anybody opens them. */
  autoLoading: boolean;
  /** Undefined while it isn't known, which denies nothing. */
  accessAllowed: boolean | undefined;
  previewMode: boolean;
  /** There is no Wi-Fi, and the reader wants no mobile data used for it. */
  isRefused: boolean;
};

/** Whether the issue on show is to be loaded now, or what speaks against it. */
export function decideLoading({ state, hasPageList, ...moment }: ShownIssueMoment) {
  if (moment.isReading) return 'an issue is being read';
  if (moment.isOtherFirst) return 'the issue that the reader opened goes first';
  if (moment.isSupplementLinkWaiting) return 'a link to a supplement goes first';
  if (moment.isRemoved) return 'the reader has removed it';
  if (hasPageList && state?.infilesystem && state.isLoaded && !state.hasToLoad) return 'it is whole';
  // It may lie on the device, where nobody has looked yet. Taking it up costs nothing.
  if (state?.infilesystem !== false) return 'load';
  if (!moment.autoLoading) return 'the publisher wants it loaded when it is opened';
  if (moment.accessAllowed === false && !moment.previewMode) return 'the reader has no access';
  if (state.spaceLeft !== undefined) return 'there is no room';
  if (moment.isRefused) return 'the reader wants no mobile data used for it';
  return 'load';
}
