import type { RootState } from '@/store/types';

/** The reader has agreed, for once or for always, that editions come over mobile data. */
export const selectMobileDataAllowed = ({ session, settingsReducer }: RootState): boolean =>
  session.allowDownload || settingsReducer.mobileDownloadEdition === true;
