export type BannerInfo = {
  /** Undefined while it isn't known. */
  accessAllowed: boolean | undefined;
  previewMode: boolean;
  editionIsRead: boolean | undefined;
  isOnDevice: boolean;
};

export type BannerKind = 'buy' | 'download' | 'read' | 'preview';

/** What the banner says of an edition; the order of the tests matters. */
export function chooseBanner({ accessAllowed, previewMode, editionIsRead, isOnDevice }: BannerInfo): BannerKind {
  if (previewMode) return 'preview';
  if (accessAllowed === false) return 'buy';
  if ((accessAllowed && editionIsRead) || isOnDevice) return 'read';
  return accessAllowed ? 'download' : 'buy';
}
