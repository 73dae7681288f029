import { resetPubdayEditionData } from '@/store/sharedActions';
import type { AppThunk } from '@/store/types';

/** Forgets what was on the device of an edition that is gone. The others can be read on. */
export const forgetEdition =
  (pubday: string, edition: string): AppThunk =>
  (dispatch, getState) => {
    const { readingData, editionlist } = getState();
    const inlays = Object.values(editionlist.data).flatMap(({ inlayData = [] }) => inlayData);
    const others = [...Object.values(readingData.data), ...inlays].filter(
      (record) => record.pubday !== pubday || record.edition !== edition,
    );
    const pages = others.flatMap((record) => record.pages.map(({ id }) => id));
    dispatch(resetPubdayEditionData(pubday, edition, pages));
  };
