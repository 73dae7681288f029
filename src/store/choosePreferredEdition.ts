import type { EditionDefinition } from '@/foundation/records/edition';
import { batch } from './batch';
import { setNewsStandDefEdition, setOldNewsStandDefEdition } from './slices/settingsReducer';
import type { AppThunk } from './types';

/** Makes an edition the one that push messages are about. */
export const choosePreferredEdition =
  (edition: EditionDefinition): AppThunk =>
  (dispatch, getState) => {
    const { newsStandDefEdition, oldNewsStandDefEdition } = getState().settingsReducer;
    batch(() => {
      // The server may not have heard of the last choice yet, and still know the one before.
      dispatch(setOldNewsStandDefEdition(oldNewsStandDefEdition ?? newsStandDefEdition));
      dispatch(setNewsStandDefEdition(edition));
    });
  };
